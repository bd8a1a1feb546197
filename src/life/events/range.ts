import { formatCompact } from '../../core/format';

/** "7 – 14": what an evening brings at its worst and at its best. */
export const range = ([least, most]: readonly [number, number]): string =>
  least === most ? formatCompact(least) : `${formatCompact(least)} – ${formatCompact(most)}`;
