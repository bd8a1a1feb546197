import { state } from '../../core/state';
import { openSheet } from '../../shell/overlays/sheet';
import { CeilingLine } from '../../sim/model/ceiling-line';
import { ProgressBar } from '../../ui/progress-bar';
import { useLive } from '../../ui/use-live';
import { expectedQuality, LUCK, qualityParts } from './quality';
import { receiptOf } from './receipt';
import { ReceiptLines } from './receipt-lines';
import { session } from './session';

export const openSessionSums = (): void => openSheet('This session', SessionSums);

const PARTS = {
  skills: 'Your skills',
  team: 'Your team',
  booth: 'The booth',
  sample: 'Sample',
  mastering: 'Mastering',
} as const;

/** Explains the quality and the cost of the song before it is recorded. */
function SessionSums() {
  const made = useLive(session);
  if (!made) return null;
  const parts = qualityParts(made, state.skills);
  return (
    <>
      <section>
        <h3 class="label pb-2">Expected quality</h3>
        {Object.entries(PARTS).map(([part, name]) => {
          const points = parts[part as keyof typeof PARTS];
          return (
            <div key={part} class="flex items-center gap-3 py-1.5">
              <span class="bar-text w-24 shrink-0 text-[14px]">{name}</span>
              <ProgressBar value={points / 65} />
              <b class="bar-text w-11 shrink-0 text-right text-body">{Math.round(points * 10) / 10}</b>
            </div>
          );
        })}
        <p class="small py-1">Luck can change this by up to {LUCK} points.</p>
        <CeilingLine quality={expectedQuality(made, state.skills)[1]} />
      </section>
      <section class="pt-3">
        <h3 class="label">Costs</h3>
        <ReceiptLines lines={receiptOf(made)} />
      </section>
    </>
  );
}
