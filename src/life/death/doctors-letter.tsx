import type { Email } from '../../core/record/mail';
import { inLanguage } from '../../i18n/in-language';
import { closeModal } from '../../shell/overlays/modal';
import { MainButton } from '../../ui/main-button';

/** The mail that tells the player how much time is left. Unlike other mails, everybody has to understand it. */
export const DoctorsLetter = ({ sender, body }: Pick<Email, 'sender' | 'body'>) => (
  <>
    <p dir="auto" class="whitespace-pre-line text-start">
      {inLanguage(body)}
    </p>
    <p class="mt-4 mb-5 text-start font-[640] text-ink">{sender}</p>
    <MainButton onClick={closeModal}>Continue</MainButton>
  </>
);
