import { useEffect } from 'preact/hooks';
import { updateUI } from '../../core/page';
import type { Email } from '../../core/record/mail';
import { inLanguage } from '../../i18n/in-language';
import { closeModal } from '../../shell/overlays/modal';
import { MainButton } from '../../ui/main-button';

/** The mail that tells the player how much time is left. Unlike other mails, everybody has to understand it. */
export function DoctorsLetter({ letter }: { letter: Email }) {
  // It counts as read once it is closed. If the phone closes the game before, it opens again.
  useEffect(
    () => () => {
      letter.read = true;
      updateUI();
    },
    [],
  );
  return (
    <>
      <p dir="auto" class="whitespace-pre-line text-start">
        {inLanguage(letter.body)}
      </p>
      <p class="mt-4 mb-5 text-start font-[640] text-ink">{letter.sender}</p>
      <MainButton onClick={closeModal}>Continue</MainButton>
    </>
  );
}
