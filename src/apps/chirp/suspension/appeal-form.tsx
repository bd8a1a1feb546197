/*
 * Lets the player write an appeal against a suspension and sends it to submitChirpAppeal. The text
 * is held by useTyped while the form is open.
 */
import { closeModal } from '../../../shell/overlays/modal';
import { useTyped } from '../../../ui/use-typed';
import card from '../pieces/card.module.css';
import { PillButton } from '../pieces/pill-button';
import { submitChirpAppeal } from './appeal';

export function AppealForm() {
  const { text, change, end } = useTyped();
  const submit = () => {
    // Blank text, hateful language or a running cooldown makes this call throw. The two steps
    // after it are then skipped, so the form stays open with the text.
    submitChirpAppeal(text);
    end();
    closeModal();
  };
  return (
    <div class={card.card}>
      <p class="text-ink-2">
        Explain why you believe this suspension was made in error. Appeals are reviewed by the Chirp Trust and
        Safety team. Success depends on your account reputation.
      </p>
      <textarea
        id="appeal-input"
        rows={5}
        dir="auto"
        placeholder="Write your appeal here..."
        aria-label="Your appeal"
        value={text}
        onInput={({ currentTarget }) => change({ text: currentTarget.value })}
      />
      <PillButton onClick={submit}>Submit Appeal</PillButton>
    </div>
  );
}
