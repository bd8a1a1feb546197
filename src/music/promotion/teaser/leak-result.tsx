/*
 * Draws the closing card of a leaked snippet, either for a hit or for a takedown, through one
 * shared layout whose button closes the modal.
 */
import { closeModal } from '../../../shell/overlays/modal';
import { Icon } from '../../../ui/icon';
import { PlainButton } from '../../../ui/plain-button';

/**
 * The first line is set as text, later ones as large figures. The lines also serve as keys, so no
 * two may be equal.
 */
const Result = ({ icon, tone, children }: { icon: string; tone: string; children: string[] }) => (
  <div class="text-center text-ink">
    <Icon name={icon} class={`mt-2 text-[44px] ${tone}`} />
    {children.map((line, place) => (
      <p key={line} class={place === 0 ? 'mt-4 mb-2' : 'figure text-[20px]'}>
        {line}
      </p>
    ))}
    <div class="mt-5">
      <PlainButton onClick={closeModal}>Continue</PlainButton>
    </div>
  </div>
);

/**
 * These amounts are fixed text, so they have to change together with goViral.
 */
export const WentViral = () => (
  <Result icon="fire" tone="text-hype">
    {['The snippet is blowing up on ClipTok!', '+2500 Hype', '+15 Buzz']}
  </Result>
);

export const TakenDown = () => (
  <Result icon="triangle-exclamation" tone="text-gold">
    {['Your team scrubbed the leak immediately. Cash lost. Hype gained minimal traction.']}
  </Result>
);
