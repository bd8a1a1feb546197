import { Icon } from './icon';

interface AdviceButtonProps {
  next: { icon: string; name: string; why: string; go: () => void };
}

/** A button for the most useful thing to do now, with the reason. */
export const AdviceButton = ({ next: { icon, name, why, go } }: AdviceButtonProps) => (
  <button type="button" class="wide-button main-button mb-2 gap-3.5 px-4 py-3 text-left" onClick={go}>
    <Icon name={icon} class="w-6 text-center text-title" />
    <span class="min-w-0 flex-1">
      {name}
      <span class="mt-1 line-clamp-3 break-words font-[560] text-[13px] leading-snug">{why}</span>
    </span>
    <Icon name="chevron-right" class="text-small" />
  </button>
);
