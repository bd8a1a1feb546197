/*
 * A sheet with one text field and a button that gives the artist the name typed there. The checks
 * are all left to executeRenameVIP.
 */
import { useState } from 'preact/hooks';
import { state } from '../../../core/state';
import { closeModal } from '../../../shell/overlays/modal';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { TextField } from '../../../ui/text-field';
import { executeRenameVIP } from './rebrand';

export function RebrandSheet() {
  const [name, type] = useState(state.name);
  // A refused name throws before closeModal is reached, so the sheet stays open with the text
  // still in it, and the player can correct it.
  const rename = () => {
    executeRenameVIP(name);
    closeModal();
  };
  return (
    <div class="grid gap-4 text-ink">
      <Icon name="id-card" class="justify-self-center text-[44px] text-violet-light" />
      <p class="text-center text-ink-2">Legally change your artist name.</p>
      <TextField
        id="vip-new-name"
        label="New Stage Name"
        placeholder="Your new name"
        longest={null}
        value={name}
        onChange={type}
      />
      <MainButton onClick={rename}>CONFIRM REBRAND</MainButton>
    </div>
  );
}
