/*
 * Offers the weeks to which a draft can be postponed, and hands the choice to `cvtScheduleChirp`.
 * On success, both the dialog and the composer beneath it close.
 */
import { state } from '../../../core/state';
import { closeModal } from '../../../shell/overlays/modal';
import { goBack } from '../../../shell/router/path';
import { SheetRow } from '../../../ui/sheet-row';
import type { ChirpDraft } from './draft';
import { cvtScheduleChirp } from './schedule';

/**
 * Counted from the current week: in week 12, the rows name weeks 13, 14 and 16.
 */
const WEEKS = [1, 2, 4];

/** Lets the player choose the week in which a post is published. */
export function ScheduleChoice(draft: ChirpDraft) {
  // Scheduling comes first because it can throw a refusal. Then neither the dialog nor the
  // composer closes, and the draft is still there.
  const schedule = (weeks: number) => {
    cvtScheduleChirp(draft, weeks);
    closeModal();
    // Closes the composer.
    goBack();
  };
  return (
    <>
      <p>Choose a future game week. The Chirp publishes automatically after Next Week finishes.</p>
      {draft.picture && (
        <p class="mt-2 text-verdict-modest">Only the text can be scheduled. The photo won't be posted.</p>
      )}
      <div class="mt-4 flex flex-col gap-2">
        {WEEKS.map((weeks) => (
          <div key={weeks} class="rounded-tile bg-riser px-3 text-ink">
            <SheetRow
              icon="calendar"
              value={`In ${weeks} week${weeks === 1 ? '' : 's'} · Week ${state.week + weeks}`}
              onClick={() => schedule(weeks)}
            />
          </div>
        ))}
      </div>
    </>
  );
}
