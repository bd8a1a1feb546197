import { CHIRP_ICONS, type ChirpIconName } from './icons.data';

interface ChirpIconProps {
  name: ChirpIconName;
  /** In pixels. */
  size?: number;
  /** The action that the icon stands for has been done. */
  filled?: boolean;
  class?: string;
}

/** One of the app's line icons, in the colour of the text. */
export function ChirpIcon({ name, size = 22, filled, class: classes = '' }: ChirpIconProps) {
  return (
    <svg
      aria-hidden="true"
      viewBox="0 0 24 24"
      width={size}
      height={size}
      fill={filled ? 'currentColor' : 'none'}
      stroke="currentColor"
      stroke-width={name === 'more' ? 4 : 1.9}
      stroke-linecap="round"
      stroke-linejoin="round"
      class={`shrink-0 ${classes}`}
    >
      <path d={CHIRP_ICONS[name]} />
    </svg>
  );
}
