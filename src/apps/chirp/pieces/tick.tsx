import type { TickKind } from '../ticks';
import css from './pieces.module.css';

const SEAL =
  'M14.8 3.4A3.1 3.1 0 0 1 19.3 6.7A3.1 3.1 0 0 1 21 12A3.1 3.1 0 0 1 19.3 17.3A3.1 3.1 0 0 1 14.8 20.6A3.1 3.1 0 0 1 9.2 20.6A3.1 3.1 0 0 1 4.7 17.3A3.1 3.1 0 0 1 3 12A3.1 3.1 0 0 1 4.7 6.7A3.1 3.1 0 0 1 9.2 3.4A3.1 3.1 0 0 1 14.8 3.4z';

const NAMES: Record<TickKind, string> = {
  silver: 'Verified artist',
  gold: 'Gold tick',
  blue: 'Verified',
};

/** The scalloped seal behind the name of a verified account. */
export function Tick({ kind, size = 17 }: { kind: TickKind | null; size?: number }) {
  if (!kind) return null;
  return (
    <svg viewBox="0 0 24 24" width={size} height={size} role="img" class={`shrink-0 ${css[kind]}`}>
      <title>{NAMES[kind]}</title>
      <path d={SEAL} />
      <path d="M8 12.3l2.8 2.8 5.4-5.7" class={css.check} />
    </svg>
  );
}
