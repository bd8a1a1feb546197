/*
 * Lets the player enter the optional birth name and stores it in the career. The card keeps the
 * text in the input itself and passes it to saveBirthName only on saving, so Cancel changes
 * nothing.
 */
import { useEffect, useRef } from 'preact/hooks';
import { typedOr } from '../../core/blank';
import { saveGame, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { later } from '../../core/this-career';
import { closeModal } from '../../shell/overlays/modal';
import { MainButton } from '../../ui/main-button';
import { FIELD } from '../../ui/text-field';

const LONGEST = 80;

/**
 * The state changes first, so that both the save and the redraw see the new name. The cut to 80
 * characters holds for any caller, not just for the field with its maxLength.
 */
export function saveBirthName(name: string): void {
  state.birthName = typedOr(name).slice(0, LONGEST);
  saveGame();
  updateUI();
}

export function BirthNameCard() {
  const field = useRef<HTMLInputElement>(null);
  // The field may be gone after the 50 ms if the card was closed quickly, hence the ?. before
  // focus.
  useEffect(() => later(50, () => field.current?.focus()), []);
  const save = () => {
    saveBirthName(field.current!.value);
    closeModal();
  };
  return (
    <form
      onSubmit={(event) => {
        // Without this, pressing Enter would make the browser submit the form and load a page.
        event.preventDefault();
        save();
      }}
    >
      <p class="text-ink-2">
        Optional. This appears publicly on your Webpedia article. Leave blank to keep it private.
      </p>
      <input
        ref={field}
        aria-label="Birth name"
        dir="auto"
        maxLength={LONGEST}
        class={FIELD}
        defaultValue={state.birthName ?? ''}
      />
      <button type="button" class="mt-4 min-h-12 w-full font-[650]" onClick={closeModal}>
        Cancel
      </button>
      <MainButton onClick={save}>Save</MainButton>
    </form>
  );
}
