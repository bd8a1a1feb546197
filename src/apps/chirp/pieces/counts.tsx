import { formatCompact } from '../../../core/format';
import { ChirpIcon } from './chirp-icon';
import type { ChirpIconName } from './icons.data';
import css from './pieces.module.css';

/** The reactions to a post, as figures without buttons. */
export const Counts = ({ of }: { of: readonly (readonly [ChirpIconName, label: string, number])[] }) => (
  <p class={css.counts}>
    {of.map(([icon, label, count]) => (
      <span key={label}>
        <ChirpIcon name={icon} size={15} /> {formatCompact(count)} <span class="sr-only">{label}</span>
      </span>
    ))}
  </p>
);
