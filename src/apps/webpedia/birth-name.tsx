import { useState } from 'preact/hooks';
import { saveGame, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { closeBottomSheet } from '../../shell/overlays/sheet';
import { MainButton } from '../../ui/main-button';
import { TextField } from '../../ui/text-field';

const LONGEST = 80;

export function saveBirthName(name: string): void {
  state.birthName = name.trim().slice(0, LONGEST);
  saveGame();
  updateUI();
}

export function BirthNameSheet() {
  const [name, write] = useState(state.birthName ?? '');
  const save = () => {
    saveBirthName(name);
    closeBottomSheet();
  };
  return (
    <>
      <p class="text-ink-2">
        Optional. This appears publicly on your Webpedia article. Leave blank to keep it private.
      </p>
      <TextField
        id="wiki-birth-name"
        label="Birth name"
        placeholder="Private"
        longest={LONGEST}
        value={name}
        onChange={write}
      />
      <MainButton onClick={save}>Save</MainButton>
    </>
  );
}
