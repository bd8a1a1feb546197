import type { FestivalEntry } from '../record';
import { fesStatusChip } from '../status';
import css from './hub.module.css';

/** Shows the state of this year's application on the festival's picture. */
export function StatusMark({ entry }: { entry: FestivalEntry | null }) {
  if (!entry) return null;
  const { label, tint } = fesStatusChip(entry);
  return (
    <span class={css.chip} style={{ '--tint': tint }}>
      {label}
    </span>
  );
}
