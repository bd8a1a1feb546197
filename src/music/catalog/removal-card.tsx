/*
 * Shows a dialog that asks before music is removed, and leaves the removal itself to the caller's
 * callback. The card closes on either button, but only the confirming one goes on to the callback.
 */
import type { ComponentChildren } from 'preact';
import { refuseUnread } from '../../core/refusal';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';

interface Removal {
  heading?: ComponentChildren;
  /**
   * Drawn inside a paragraph, so it has to be text or inline elements.
   */
  children: ComponentChildren;
  /** The text of the button that removes the music. */
  yes: string;
  onYes: () => void;
}

/** Asks before music is removed for good. */
export const askToRemove = (title: string, removal: Removal): void => showModal(title, RemovalCard, removal);

function RemovalCard({ heading, children, yes, onYes }: Removal) {
  return (
    <div class="text-center">
      <Icon name="trash" class="mb-3 text-[30px] text-down" />
      {heading && <h3 class="title mb-2 break-words text-ink">{heading}</h3>}
      <p>{children}</p>
      <div class="mt-4 grid gap-2 text-ink [--button-glow:none] [--button:#dc2626]">
        <MainButton
          onClick={() => {
            // Comes first, so that a refusal thrown here leaves the card open and the music
            // untouched.
            refuseUnread();
            // Closes before the callback runs, so that a dialog opened by the callback isn't
            // closed with this one.
            closeModal();
            onYes();
          }}
        >
          {yes}
        </MainButton>
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
      </div>
    </div>
  );
}
