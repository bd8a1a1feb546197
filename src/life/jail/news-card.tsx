import { textOrName } from '../../i18n/in-language';
import { closeModal } from '../../shell/overlays/modal';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import type { News, Way } from './news';

export function NewsCard({ headline, text, tone, figure, ways }: News & { ways: readonly Way[] }) {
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
      <div class="rests-first flex flex-col gap-2">
        {ways.map(([label, go], place) => {
          const Button = place === 0 ? MainButton : PlainButton;
          const leave = () => {
            closeModal();
            go();
          };
          return (
            <Button key={label} onClick={leave}>
              {label}
            </Button>
          );
        })}
      </div>
    </div>
  );
}
