/*
 * Draws one piece of news as a card with a single button; the tone colours both the headline and
 * the figure, and a missing figure or note leaves no gap.
 */
import { textOrName } from '../../i18n/in-language';
import { MainButton } from '../../ui/main-button';
import type { News } from './news';

interface NewsCardProps extends News {
  /** The text of the button. */
  label: string;
  /**
   * Must also close the modal, as the card doesn't do so itself.
   */
  leave: () => void;
}

export function NewsCard({ headline, text, tone, figure, note, label, leave }: NewsCardProps) {
  return (
    <div class="text-center">
      <p dir="auto" class={`title mt-2 break-words text-[22px] ${tone === 'up' ? 'text-up' : 'text-down'}`}>
        {textOrName(headline)}
      </p>
      <p class="mt-3 text-balance">{text}</p>
      {figure && (
        <p class="my-4">
          <span class="small block">{figure.label}</span>
          <span class={`figure text-[38px] ${tone === 'up' ? 'text-up' : 'text-down'}`}>{figure.text}</span>
        </p>
      )}
      {note && <p class="text-balance">{note}</p>}
      <div class="rests-first mt-5">
        <MainButton onClick={leave}>{label}</MainButton>
      </div>
    </div>
  );
}
