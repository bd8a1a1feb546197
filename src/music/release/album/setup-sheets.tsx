/*
 * Shows the two sheets that confirm how an album comes out: at once, or after a chosen number of
 * weeks. Both look up the project by id on each render and show nothing if it is gone. The
 * schedule sheet keeps what was typed apart from the week count derived from it, and the preview,
 * the step buttons and the final call use only the derived one.
 */
import { useState } from 'preact/hooks';
import { open } from '../../../core/page';
import { refuseUnread } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { untilEnd } from '../../../ui/at-end';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { NumberInput } from '../../../ui/number-input';
import { PlainButton } from '../../../ui/plain-button';
import { projectWith } from '../../catalog/find';
import { FURTHEST_WEEK } from '../plan-single';
import { movedBy } from '../release-date';
import { dropBySurprise, proposedWeeks, scheduleAlbum, weeksFrom } from './plan-album';

export function SurpriseSheet({ id }: { id: number }) {
  const project = projectWith(id);
  if (!project) return null;
  const title = project.title || 'this album';
  const drop = () => {
    // This check comes before the sheet closes, so if it throws, the sheet stays and nothing has
    // been released.
    refuseUnread();
    // After a refusal, the setup is open again.
    closeBottomSheet();
    // If the drop is refused, the error skips the next line, so the details open only after a
    // release.
    dropBySurprise(id);
    open('showProjectDetails', { id });
  };
  return (
    <div class="rests-first">
      <p class="break-words text-ink-2">
        {sentence`Are you sure you want to release ${<Work title={title} />} immediately? It will go live on every platform and tracks can no longer be edited.`}
      </p>
      <div class="mt-3 grid gap-2">
        <PlainButton onClick={closeBottomSheet}>Cancel</PlainButton>
        <MainButton icon="bolt" onClick={drop}>
          Yes, release now
        </MainButton>
      </div>
    </div>
  );
}

export function ScheduleSheet({ id }: { id: number }) {
  const project = projectWith(id);
  // The hook must run before the early return, so that the order of hooks stays the same when the
  // project disappears. The proposal is read on the first render only and doesn't overwrite later
  // typing.
  const [typed, setTyped] = useState<number | null>(() => (project ? proposedWeeks(project) : 4));
  if (!project) return null;
  // An empty field makes typed null, and weeksFrom still has to give a number for it. Leaving the
  // field writes that number back, so the field and the preview agree again.
  const weeks = weeksFrom(String(typed));
  const day = movedBy(weeks).toLocaleDateString('en-US', {
    month: 'long',
    day: 'numeric',
    year: 'numeric',
  });
  const schedule = () => {
    // Scheduling comes first: if it throws, the sheet stays open with the chosen week.
    scheduleAlbum(id, weeks);
    closeBottomSheet();
  };
  return (
    <div class="rests-first">
      <p class="break-words text-ink-2">
        {sentence`Choose how many game weeks until ${<Work title={project.title || 'the album'} />} releases.`}
      </p>
      <div class="my-4 flex items-center justify-between">
        <Step icon="minus" label="A week earlier" isAtEnd={weeks <= 1} onClick={() => setTyped(weeks - 1)} />
        <label class="text-center">
          <span class="label block">Weeks until release</span>
          <NumberInput
            id="ars-schedule-weeks"
            most={FURTHEST_WEEK}
            class="figure h-14 w-32 bg-transparent text-center text-[48px] outline-none"
            value={typed}
            usual={weeks}
            onChange={setTyped}
            onLeave={() => setTyped(weeks)}
          />
        </label>
        <Step
          icon="plus"
          label="A week later"
          isAtEnd={weeks >= FURTHEST_WEEK}
          onClick={() => setTyped(weeks + 1)}
        />
      </div>
      <p id="ars-schedule-preview" role="status" class="text-center font-[620]">
        Release date: {day} · Week {state.week + weeks}
      </p>
      <div class="mt-3">
        <MainButton icon="calendar" onClick={schedule}>
          Confirm release date
        </MainButton>
      </div>
    </div>
  );
}

interface StepProps {
  icon: string;
  label: string;
  isAtEnd: boolean;
  onClick: () => void;
}

/**
 * The caller decides where the end is: one week for minus, FURTHEST_WEEK for plus. Both step from
 * the derived week count, so they also work while the field is empty.
 */
const Step = ({ icon, label, isAtEnd, onClick }: StepProps) => (
  <button
    type="button"
    aria-label={label}
    class="grid size-14 place-items-center rounded-full bg-riser text-[18px] active:opacity-60 aria-disabled:opacity-40"
    {...untilEnd(isAtEnd, onClick)}
  >
    <Icon name={icon} />
  </button>
);

/**
 * The text direction follows the title itself, so a title in a right-to-left script reads
 * correctly inside the English sentence.
 */
const Work = ({ title }: { title: string }) => (
  <b dir="auto" class="text-ink">
    {title}
  </b>
);
