import { useState } from 'preact/hooks';
import { closeModal } from '../../../shell/overlays/modal';
import { MainButton } from '../../../ui/main-button';
import { submitChirpAppeal } from './appeal';

export function AppealForm() {
  const [text, setText] = useState('');
  const submit = () => {
    submitChirpAppeal(text);
    closeModal();
  };
  return (
    <div class="flex flex-col gap-4">
      <p>
        Explain why you believe this suspension was made in error. Appeals are reviewed by the Chirp Trust and
        Safety team. Success depends on your account reputation.
      </p>
      <textarea
        id="appeal-input"
        rows={5}
        dir="auto"
        placeholder="Write your appeal here..."
        aria-label="Your appeal"
        class="w-full resize-none rounded-tile border border-line bg-riser p-3 text-ink"
        value={text}
        onInput={({ currentTarget }) => setText(currentTarget.value)}
      />
      <MainButton onClick={submit}>Submit Appeal</MainButton>
    </div>
  );
}
