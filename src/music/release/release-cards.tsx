/*
 * Shows the sheets in which the player chooses formats or a release week, and the question before
 * a plan is cancelled. The strategy sheet leads either to dropSingle or on to the date sheet,
 * which ends in scheduleSingle. The sheets receive only the id and look the song up when they
 * draw. The final checks and the changes to the song are made in plan-single, so a sheet closes
 * only after the call there has returned without a refusal.
 */
import { useState } from 'preact/hooks';
import { refuseOnBreak } from '../../common/career-guard';
import { canPay, inDollars, whyNotPay } from '../../common/price';
import { open } from '../../core/page';
import { canComeOut, isScheduled } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { confirmSheet } from '../../shell/overlays/question';
import { CheckBox } from '../../ui/check-box';
import { MainButton } from '../../ui/main-button';
import { NumberInput } from '../../ui/number-input';
import { PlainButton } from '../../ui/plain-button';
import { SheetRow } from '../../ui/sheet-row';
import { songWith } from '../catalog/find';
import { usesUnclearedSample } from '../catalog/gone';
import { refuseUncleared } from './clearance';
import { cancelScheduledSingle, dropSingle, FURTHEST_WEEK, PRESSING, scheduleSingle } from './plan-single';
import { dateInWeeks } from './release-date';
import { SampleWarning } from './sample-warning';

export function openReleaseStrategy(id: number): void {
  const song = songWith(id);
  // Nothing opens for a song that is unknown or can't come out.
  if (!song || !canComeOut(song)) return;
  refuseOnBreak('release');
  // Refuses before the sheet appears, so the player doesn't choose formats in vain. A guest's
  // approval isn't checked until dropSingle runs.
  refuseUncleared(song);
  showModal('Release Strategy', ReleaseStrategy, { id });
}

function ReleaseStrategy({ id }: { id: number }) {
  const [digital, setDigital] = useState(true);
  // Copies start switched off, so the suggested release costs nothing. Ticking them makes
  // whyNotPay the obstacle of the drop button; without them the obstacle is null, however little
  // cash there is.
  const [physical, setPhysical] = useState(false);
  const song = songWith(id);
  // The song may be gone by the time the sheet is drawn again.
  if (!song) return null;
  const drop = () => {
    // Must come first. If it throws a refusal, the two lines below are skipped, and the sheet
    // stays open with the chosen formats.
    dropSingle(id, { digital, physical });
    closeModal();
    open('showSongDetails', { id });
  };
  // An uncleared sample doesn't block the release. The drop button only loses its prominent look,
  // next to the warning in the sheet.
  const DropButton = usesUnclearedSample(song) ? PlainButton : MainButton;
  return (
    <div class="text-ink">
      <p class="mb-2 break-words text-ink-2">{sentence`Select formats for "${<bdi>{song.title}</bdi>}".`}</p>
      <SheetRow
        icon="headphones"
        value="Streaming (Default)"
        line="Soundify, Tunix, VidTube"
        trailing={<CheckBox label="Streaming (Default)" isOn />}
      />
      <SheetRow
        icon="download"
        value="Digital Downloads"
        line="iMusic and other stores ($0.99/track)"
        trailing={
          <CheckBox
            id="dist-digital"
            label="Digital Downloads"
            isOn={digital}
            onChange={() => setDigital(!digital)}
          />
        }
      />
      <SheetRow
        icon="compact-disc"
        value="Physical Copies"
        line={
          <span class={canPay(PRESSING) ? '' : 'text-down'}>
            CDs & Vinyls (Costs {inDollars(PRESSING)} Upfront)
          </span>
        }
        trailing={
          <CheckBox
            id="dist-physical"
            label="Physical Copies"
            isOn={physical}
            onChange={() => setPhysical(!physical)}
          />
        }
      />
      <SampleWarning songs={[song]} />
      <div class="mt-4 grid gap-2">
        <DropButton obstacle={physical ? whyNotPay(PRESSING) : null} onClick={drop}>
          DROP IT NOW
        </DropButton>
        <PlainButton icon="calendar" onClick={() => promptReleaseDate(id)}>
          Set Release Date
        </PlainButton>
      </div>
    </div>
  );
}

/**
 * The weeks passed in only fill the custom field at the start. The ready-made choices stay the
 * same.
 */
export function promptReleaseDate(id: number, weeks = 8): void {
  const song = songWith(id);
  if (!song || !canComeOut(song)) return;
  refuseOnBreak('release');
  refuseUncleared(song);
  showModal(sentence`Set Release Date for "${song.title}"`, ReleaseDate, { id, advised: weeks });
}

/**
 * The numbers are weeks from now: in week 10, the second choice means week 14. They also serve as
 * the keys of the rows, so they must differ, and scheduleSingle refuses a number outside 1 to
 * FURTHEST_WEEK.
 */
const CHOICES = [
  ['Next Week (Fast Release)', 1],
  ['1 Month Out (Standard Promo)', 4],
  ['3 Months Out (Album Cycle)', 12],
] as const;

function ReleaseDate({ id, advised }: { id: number; advised: number }) {
  const [typed, setTyped] = useState<number | null>(advised);
  const song = songWith(id);
  // An empty field is null and becomes 0, which scheduleSingle refuses as too early. The sheet
  // then stays open for another try.
  const chosen = typed ?? 0;
  // Used by the ready-made rows and the custom button alike, so both go through the same range
  // check. The rows show their date through dateInWeeks, as scheduleSingle does when it saves the
  // plan, so the two texts agree.
  const schedule = (weeks: number) => {
    scheduleSingle(id, weeks);
    closeModal();
  };
  return (
    <div class="text-ink">
      <p class="text-ink-2">
        Choose a date to officially release your song. Once set, it is automatically released on that week.
      </p>
      {song && <SampleWarning songs={[song]} />}
      <div class="mt-2">
        {CHOICES.map(([name, weeks]) => (
          <SheetRow
            key={weeks}
            value={name}
            line={`${dateInWeeks(weeks)} (Week ${state.week + weeks})`}
            chevron
            onClick={() => schedule(weeks)}
          />
        ))}
      </div>
      <label class="mt-3 flex items-center justify-between gap-3">
        <span class="small">Custom Weeks Out (Max {FURTHEST_WEEK})</span>
        <NumberInput
          id="custom-release-weeks"
          class="figure h-11 w-20 rounded-tile bg-riser text-center text-[19px] outline-none"
          value={typed}
          onChange={setTyped}
        />
      </label>
      <div class="mt-3">
        <MainButton onClick={() => schedule(chosen)}>Set Custom Date</MainButton>
      </div>
    </div>
  );
}

export function cancelScheduledSongRelease(id: number): void {
  const song = songWith(id);
  // Only a planned song has a date to cancel, so the question isn't asked for others.
  if (!song || !isScheduled(song)) return;
  // Nothing changes until the player confirms. cancelScheduledSingle then looks the song up again
  // and does nothing if it is no longer scheduled.
  confirmSheet(
    sentence`"${song.title || 'This song'}" will return to your vault and will not release automatically.`,
    () => cancelScheduledSingle(id),
    { title: 'Cancel Scheduled Release?', yesLabel: 'Cancel release', noLabel: 'Keep date' },
  );
}
