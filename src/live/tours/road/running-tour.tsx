import type { ComponentType } from 'preact';
import { untilWeek } from '../../../common/distance';
import { capitalised, formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import type { Tour } from '../../../core/record/tour';
import { isDue, isPending, isPlayed, type TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { sentence } from '../../../i18n/sentence';
import { counted } from '../../../music/catalog/counted';
import { nextWeek } from '../../../sim/week/next-week';
import { Cover } from '../../../ui/cover';
import { DockedPage } from '../../../ui/docked-page';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { useLive } from '../../../ui/use-live';
import { TOUR_FORMATS } from '../draft/choices.data';
import { whyNotPlay } from '../night/why-not-play';
import { tourConfirmLaunch } from '../planning/begin-road';
import { soldSoFar } from '../ticket-sales';
import { isAtHome } from './at-home';
import { askToCancelTour } from './cancel-tour';
import { CrewPage } from './crew-page';
import { DatesPage } from './dates-page';
import { canStillRecord } from './live-release';
import { openLiveTourRecording } from './recording-sheet';
import { RecordsPage } from './records-page';
import { completeTour } from './tour-complete';

const PAGES = [
  ['dates', 'Dates'],
  ['crew', 'Crew & show'],
  ['records', 'Records'],
] as const;

type Page = (typeof PAGES)[number][0];

const CONTENTS: Record<Page, ComponentType<{ tour: Tour }>> = {
  dates: DatesPage,
  crew: CrewPage,
  records: RecordsPage,
};

const openPage = careerMemory<{ tour?: string; page: Page }>(() => ({ page: 'dates' }));

export function RunningTour({ tour }: { tour: Tour }) {
  const opened = useLive(openPage);
  // The last tab is only kept for the same tour.
  const page = opened.tour === tour.id ? opened.page : 'dates';
  const Contents = CONTENTS[page];
  const { name, format, reach, schedule } = tour;
  const role = TOUR_FORMATS.find(({ id }) => id === format)?.label ?? 'Headline';
  return (
    <DockedPage
      title={<bdi>{name}</bdi>}
      line={`${role} · ${capitalised(reach)} · ${counted(schedule.length, 'date')}`}
      dock={<NextMove tour={tour} />}
    >
      <NextNight tour={tour} />
      <div class="sticky top-0 z-10 -mx-edge bg-night px-edge py-2.5">
        <SegmentedTabs
          label="The tour"
          tabs={PAGES}
          current={page}
          onChange={(chosen) => openPage.set({ tour: tour.id, page: chosen })}
        />
      </div>
      <div class="-mt-2.5">
        <Contents key={page} tour={tour} />
      </div>
      {isEarly(tour) && (
        <div class="pt-7 pb-2">
          <PlainButton onClick={tourConfirmLaunch}>Begin performances</PlainButton>
        </div>
      )}
      <div class={`grid auto-cols-fr grid-flow-col gap-2 ${isEarly(tour) ? '' : 'pt-7'}`}>
        <PlainButton onClick={() => isAtHome.set(true)}>Tour home</PlainButton>
        {schedule.some(isPending) && (
          <PlainButton danger onClick={askToCancelTour}>
            Cancel remaining tour
          </PlainButton>
        )}
      </div>
    </DockedPage>
  );
}

/** The tour can begin before its first night is due, but that has no advantage. */
const isEarly = ({ phase, schedule }: Tour): boolean =>
  phase === 'selling' && !schedule.some((stop) => isDue(stop, state.week));

const nextNight = ({ schedule }: Tour): TourStop | undefined =>
  schedule.filter(isPending).sort((one, other) => one.scheduledWeek - other.scheduledWeek)[0];

/** The next show, with its ticket sales. */
function NextNight({ tour }: { tour: Tour }) {
  const { phase, cover, schedule } = tour;
  const stop = nextNight(tour);
  const status = phase === 'selling' ? 'Tickets on sale' : 'On the road';
  if (!stop) {
    return (
      <section class="flex items-center gap-4 py-3">
        <Cover src={cover} size={92} radius={14} />
        <div class="min-w-0 flex-1">
          <p class="label">{status}</p>
          <p class="figure pt-2 text-[26px]">No dates left</p>
          <p class="small pt-1">Time to take everyone home.</p>
        </div>
      </section>
    );
  }
  const { id, city, venue, maxCapacity } = stop;
  const sold = soldSoFar(stop)?.ticketsSold;
  const toCome = schedule.filter(isPending).length;
  return (
    <button
      type="button"
      class="flex w-full items-center gap-4 py-3 text-start"
      onClick={() => open('tour-date', { id })}
    >
      <Cover src={cover} size={92} radius={14} />
      <span class="min-w-0 flex-1">
        <span class="label block">
          {status} · {counted(toCome, 'date')} to come
        </span>
        <span class="figure block truncate pt-2 text-[26px] leading-[1.1]!">{city}</span>
        <span class="small block truncate pt-0.5">
          {capitalised(untilWeek(stop.scheduledWeek))} · {venue}
        </span>
        {sold !== undefined && (
          <span class="block pt-1 text-[14px]">
            <b>{formatNumber(sold)}</b> of {formatNumber(maxCapacity)} seats sold
          </span>
        )}
      </span>
    </button>
  );
}

/** The main button: the most important thing to do for the tour now. */
function NextMove({ tour }: { tour: Tour }) {
  const { phase, schedule } = tour;
  const next = nextNight(tour);
  if (!next) {
    return (
      <div class="flex flex-col gap-2">
        {canStillRecord(tour) && (
          <PlainButton icon="record-vinyl" onClick={openLiveTourRecording}>
            Record this tour
          </PlainButton>
        )}
        <MainButton icon="house" onClick={completeTour}>
          Complete tour
        </MainButton>
      </div>
    );
  }
  const due = schedule.find((stop) => isDue(stop, state.week));
  if (!due) {
    const weeks = next.scheduledWeek - state.week;
    const when = whenNextNightIs(schedule.some(isPlayed), weeks);
    return weeks > 1 ? <LongWait>{when}</LongWait> : <WeekButton>{when}</WeekButton>;
  }
  if (phase === 'selling') return <MainButton onClick={tourConfirmLaunch}>Begin performances</MainButton>;
  const obstacle = whyNotPlay(due.id);
  if (obstacle) {
    return (
      <>
        <p class="small pb-2 text-center">{obstacle}</p>
        <WeekButton />
      </>
    );
  }
  return (
    <MainButton icon="microphone" onClick={() => open('performTourStop', { id: due.id })}>
      Perform next show
    </MainButton>
  );
}

function whenNextNightIs(hasPlayed: boolean, weeks: number): string {
  if (weeks === 1) return hasPlayed ? 'Your next night is next week' : 'Your first night is next week';
  return hasPlayed
    ? sentence`Your next night is in ${weeks} weeks`
    : sentence`Your first night is in ${weeks} weeks`;
}

/** Weeks without a concert are for music. Only those who know that let them pass here. */
const LongWait = ({ children }: { children: string }) => (
  <div class="flex flex-col gap-2">
    <PlainButton icon="forward" onClick={() => void nextWeek()}>
      <WeekPasses>{children}</WeekPasses>
    </PlainButton>
    <MainButton icon="music" onClick={() => open('dashboard')}>
      Back to my music
    </MainButton>
  </div>
);

/** Lets a week pass. The second line says what it brings closer. */
const WeekButton = ({ children }: { children?: string }) => (
  <MainButton icon="forward" onClick={() => void nextWeek()}>
    <WeekPasses>{children}</WeekPasses>
  </MainButton>
);

const WeekPasses = ({ children }: { children?: string }) => (
  <span>
    Next Week
    {children && <span class="block font-[560] text-[13px]">{children}</span>}
  </span>
);
