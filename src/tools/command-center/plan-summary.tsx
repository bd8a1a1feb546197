/*
 * Restates a planned batch on one card: its size, its sound and what is left of the four weeks. It
 * only shows what it is handed: `plan` has the shape that `planOf` returns with every figure held
 * to its limits, `room` that of `roomLeft`, and `isTooMuch` adds the warning.
 */
import { counted } from '../../common/counted';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import type { BatchPlan } from './plan';
import type { Room } from './quota';

interface PlanSummaryProps {
  of: BatchPlan;
  room: Room;
  isTooMuch: boolean;
}

/** What the batch will make, and how much of the four weeks is left. */
export function PlanSummary({ of: plan, room, isTooMuch }: PlanSummaryProps) {
  const { mode, albums, type, per, count, genre, low, high, promo } = plan;
  // Songs and albums show the same phrase. `planOf` holds `high` at or above `low`, so 80 and 60
  // typed read 80–80.
  const sound = sentence`${genre} · quality ${low}–${high} · ${inSense(promo, 'of a campaign')} promotion`;
  return (
    <section class="card mt-5 text-[14px]" aria-label="The plan">
      {mode === 'songs' ? (
        <p>
          <b>{counted(count, 'standalone song')}</b> · {sound}
        </p>
      ) : (
        <>
          <p>
            <b>{albums > 1 ? `${albums} ${type.replace(/y$/, 'ie')}s` : `1 ${type}`}</b> ·{' '}
            {sentence`${per} tracks each · ${count} total new songs`}
          </p>
          <p>{sound}</p>
        </>
      )}
      <p class="small mt-1.5">
        {sentence`This 4-week window: ${counted(room.tracks, 'track')} and ${counted(room.albums, 'album')} remaining · resets in Week ${room.resets}`}
      </p>
      {isTooMuch && (
        <b class="mt-1.5 block text-down">Reduce this batch to fit the four-week creation limit.</b>
      )}
    </section>
  );
}
