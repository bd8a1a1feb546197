import { textOrName } from '../../i18n/in-language';
import { MainButton } from '../../ui/main-button';
import type { News } from './news';

interface NewsCardProps extends News {
  /** The text of the button. */
  label: string;
  leave: () => void;
}

export function NewsCard({ headline, text, tone, figure, label, leave }: NewsCardProps) {
  return (
    <div class="text-center">
      <p dir="auto" class={`title mt-2 break-words text-[22px] ${tone === 'up' ? 'text-up' : 'text-down'}`}>
        {textOrName(headline)}
      </p>
      {figure && (
        <p class="my-4">
          <span class="small block">{figure.label}</span>
          <span class={`figure text-[38px] ${tone === 'up' ? 'text-up' : 'text-down'}`}>{figure.text}</span>
        </p>
      )}
      <p class="mt-3 mb-5 text-balance">{text}</p>
      <div class="rests-first">
        <MainButton onClick={leave}>{label}</MainButton>
      </div>
    </div>
  );
}
