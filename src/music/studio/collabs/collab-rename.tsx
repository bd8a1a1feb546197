/*
 * Shows a modal in which the player gives an artist another name. The text lives in the component
 * until SAVE NAME hands it to renameCollab under the artist's original name, which stays the key
 * whatever the artist is called now. Reset needs only that key, and Cancel closes without touching
 * either.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { later } from '../../../core/this-career';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { closeKeyboard } from '../../../ui/growing-field';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { collabName, renameCollab, resetCollabName } from '../../../world/artists/collab-names';

export const openRenameCollab = (origName: string): void =>
  showModal('Rename Artist', RenameArtist, { origName });

function RenameArtist({ origName }: { origName: string }) {
  // The initializer runs on the first render only, so the field starts with the name in use now
  // and typing isn't overwritten.
  const [name, setName] = useState(() => collabName(origName));
  const field = useRef<HTMLInputElement>(null);
  // The card takes the focus first, so wait a moment.
  useEffect(() => later(50, () => field.current?.focus()), []);
  // The modal closes only after the act has succeeded. A blank name makes renameCollab throw, so
  // the modal stays open with the typed text.
  const thenClose = (act: () => void) => () => {
    act();
    closeModal();
  };
  return (
    <>
      <p>Give this collaborator a custom name. It updates everywhere they appear in collabs.</p>
      <input
        ref={field}
        type="text"
        dir="auto"
        maxLength={80}
        aria-label="Custom name"
        autocomplete="off"
        enterkeyhint="done"
        class="mt-4 h-[52px] w-full rounded-tile border border-line bg-riser px-4 text-[16px] text-ink outline-none focus:border-violet"
        value={name}
        onInput={({ currentTarget }) => setName(currentTarget.value)}
        onKeyDown={closeKeyboard}
      />
      <div class="mt-4 grid gap-2 text-ink">
        <MainButton onClick={thenClose(() => renameCollab(origName, name))}>SAVE NAME</MainButton>
        <PlainButton onClick={thenClose(() => resetCollabName(origName))}>Reset to original</PlainButton>
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
      </div>
    </>
  );
}
