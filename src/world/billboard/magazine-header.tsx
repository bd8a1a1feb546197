import type { ComponentChildren } from 'preact';
import { open } from '../../core/page';
import { SignButton, type SignButtonProps } from '../../ui/sign-button';

interface MagazineHeaderProps {
  /** On the menu itself, this closes it. Everywhere else, the button opens the menu. */
  onClose?: () => void;
  /** Stands beside the name of the magazine. */
  children?: ComponentChildren;
}

/** The bar of all chart pages. */
export function MagazineHeader({ onClose, children }: MagazineHeaderProps) {
  return (
    <header class="bar-text flex min-h-13 shrink-0 items-center gap-1 px-edge pt-[max(env(safe-area-inset-top),12px)]">
      <BarButton
        icon={onClose ? 'xmark' : 'bars'}
        label={onClose ? 'Close chart menu' : 'Chart menu'}
        class="-ml-3"
        onClick={onClose ?? (() => open('cvtOpenChartMenu'))}
      />
      <span class="figure text-[22px]">tally</span>
      <div class="ml-auto flex min-w-0 items-center">{children}</div>
      <BarButton
        icon="arrow-right-from-bracket"
        label="Exit charts"
        class="-mr-3"
        onClick={() => open('world')}
      />
    </header>
  );
}

const BarButton = ({ class: place, ...props }: SignButtonProps & { class: string }) => (
  <SignButton {...props} class={`text-[18px] text-ink-2 active:text-ink ${place}`} />
);
