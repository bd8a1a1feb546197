import { useState } from 'preact/hooks';
import { LONGEST_NAME } from '../../../apps/soundify/artist/change-profile';
import { state } from '../../../core/state';
import { closeModal } from '../../../shell/overlays/modal';
import { MainButton } from '../../../ui/main-button';
import { TextField } from '../../../ui/text-field';
import { executeRenameVIP } from './rebrand';

export function RebrandSheet() {
  const [name, type] = useState(state.name);
  const rename = () => {
    executeRenameVIP(name);
    closeModal();
  };
  return (
    <div class="grid gap-4 text-ink">
      <p class="text-ink-2">
        Legally change your artist name. Your songs, charts and profiles will carry the new one, and your fans
        will hear about it.
      </p>
      <TextField
        id="vip-new-name"
        label="New Stage Name"
        placeholder="Your new name"
        longest={LONGEST_NAME}
        value={name}
        onChange={type}
      />
      <MainButton onClick={rename}>CONFIRM REBRAND</MainButton>
    </div>
  );
}
