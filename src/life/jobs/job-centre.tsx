/*
 * Draws the job screen with its three tabs: the offers, the current job and the past ones. The
 * shared jobTab value decides which is shown, so the tab bar, the links in the empty states and
 * renderJobCenter all switch it the same way. The contents read the career state as they are drawn
 * and leave changes to acceptJob and quitJob.
 */
import { formatCompact, formatMoney } from '../../core/format';
import type { Job } from '../../core/record/life';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { About } from '../../ui/about';
import { EmptyState } from '../../ui/empty-state';
import { Icon } from '../../ui/icon';
import { Page } from '../../ui/page';
import { PlainButton } from '../../ui/plain-button';
import { ProgressBar } from '../../ui/progress-bar';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { JobSign } from './job-sign';
import { acceptJob, isEligible, type JobTab, jobTab, quitJob } from './jobs';
import type { JobOffer } from './record';

/**
 * The ids are the values that jobTab takes. The names are only labels, translated in the sense of
 * jobs when the tabs are drawn.
 */
const TABS = [
  ['avail', 'Available'],
  ['active', 'Current'],
  ['history', 'History'],
] as const;

/**
 * Typed by JobTab, so a new tab doesn't compile until it has its contents here.
 */
const CONTENTS: Record<JobTab, () => preact.JSX.Element> = {
  avail: Offers,
  active: CurrentJob,
  history: Resume,
};

/** Jobs besides the music, which pay for the first songs. */
export function JobCentre() {
  const tab = useLive(jobTab);
  // The capital letter matters: JSX treats a lowercase tag as an HTML element, not as a component.
  const Contents = CONTENTS[tab];
  return (
    <Page
      title="Job Center"
      top={
        <SegmentedTabs
          label="Jobs"
          tabs={TABS.map(([id, name]) => [id, inSense(name, 'jobs')] as const)}
          current={tab}
          onChange={jobTab.set}
        />
      }
      id="jobs-content"
      list={tab}
    >
      <div class="flex flex-col gap-2.5">
        <Contents />
      </div>
    </Page>
  );
}

function Offers() {
  const { job, availableJobs } = state;
  // Whoever has a job sees a way to it instead of the offers, so no second job can be applied for
  // from here.
  if (job) {
    return (
      <EmptyState icon="briefcase" title="Already employed">
        <p>Quit your current job first before applying elsewhere.</p>
        <PlainButton onClick={() => jobTab.set('active')}>View Current Job →</PlainButton>
      </EmptyState>
    );
  }
  return (
    <>
      <p class="small">{availableJobs.length} jobs available this week · refreshes every Monday</p>
      {availableJobs.map((offer) => (
        <Offer key={offer.id} offer={offer} />
      ))}
    </>
  );
}

/** The colour of an offer: red for crimes, green for everything else that the artist can do. */
function accentOf({ isIllegal }: JobOffer, isOpen: boolean): string {
  // This comes before the question of crime, so a locked illegal job is grey, not red.
  if (!isOpen) return 'var(--color-ink-3)';
  return `var(--color-${isIllegal ? 'down' : 'up'})`;
}

function Offer({ offer }: { offer: JobOffer }) {
  const { id, name, desc, wage, weeks, isIllegal, risk } = offer;
  // One answer drives the colour, the dimming, the loud pay and the button, so they can't
  // disagree. A locked offer stays in the list, with its requirement showing what is missing.
  const isOpen = isEligible(offer);
  return (
    <article
      class={`card border-s-4! ${isOpen ? '' : 'out-of-reach'}`}
      style={{ '--accent': accentOf(offer, isOpen), borderInlineStartColor: 'var(--accent)' }}
    >
      <div class="flex items-center gap-3">
        <JobSign name={name} />
        <div class="min-w-0 flex-1">
          <h2 class="title text-[16px]">{inSense(name, 'job')}</h2>
          <p class="mt-0.5 text-[13px] text-ink-2 leading-snug">{desc}</p>
        </div>
        {isIllegal && <b class="label shrink-0 self-start text-down">⚠ ILLEGAL</b>}
      </div>
      <dl class="mt-3 grid grid-cols-3 gap-2 large-text:grid-cols-2">
        <Fact label="Weekly Pay" value={formatMoney(wage)} isLoud={isOpen} />
        <Fact label={inSense('Duration', 'of a job')} value={`${weeks} wks`} />
        <Fact label="Total Pay" value={formatMoney(wage * weeks)} />
      </dl>
      <div class="mt-3 flex items-center gap-3 border-line border-t pt-3">
        <div class="small min-w-0 flex-1">
          <Requirement offer={offer} />
          {isIllegal && <p class="text-down">{risk}% arrest risk per week</p>}
        </div>
        <button
          type="button"
          disabled={!isOpen}
          class={`finger h-9 shrink-0 rounded-full px-5 text-[14px] font-bold ${isOpen ? 'bg-(--accent) text-black' : 'bg-riser'}`}
          onClick={() => acceptJob(id)}
        >
          {isOpen ? inSense('Apply', 'for a job') : 'Locked'}
          <About>{inSense(name, 'job')}</About>
        </button>
      </div>
    </article>
  );
}

/**
 * One figure with its label, shared by the offers and the current job. isLoud turns the value
 * green, which offers use for the weekly pay of a job that is open to the artist.
 */
function Fact({ label, value, isLoud }: { label: string; value: string | number; isLoud?: boolean }) {
  return (
    <div class="flex min-w-0 flex-col justify-between">
      <dt class="small text-ink-3">{label}</dt>
      <dd class={`figure mt-1 text-[17px] ${isLoud ? 'text-up' : ''}`}>{value}</dd>
    </div>
  );
}

/**
 * Any reqType besides none and skill is read as a number of fans, so a new kind of requirement
 * needs its own case here. A skill requirement of 30 reads "30+ skill", with a tick or a cross
 * from the same isEligible that unlocks the button.
 */
function Requirement({ offer }: { offer: JobOffer }) {
  if (offer.reqType === 'none') return <p>No requirements</p>;
  const isMet = isEligible(offer);
  const text = offer.reqType === 'skill' ? `${offer.reqVal}+ skill` : `${formatCompact(offer.reqVal)}+ fans`;
  return (
    <p class={`font-bold ${isMet ? 'text-up' : 'text-down'}`}>
      {isMet ? '✓' : '✗'} {text}
    </p>
  );
}

/**
 * Handles having no job, so that Position can count on one.
 */
function CurrentJob() {
  const { job } = state;
  if (!job) {
    return (
      <EmptyState icon="briefcase" title="Unemployed">
        <p>Browse available jobs to start earning.</p>
        <PlainButton onClick={() => jobTab.set('avail')}>Browse Jobs →</PlainButton>
      </EmptyState>
    );
  }
  return <Position job={job} />;
}

function Position({ job }: { job: Job }) {
  const { name, wage, weeksLeft, totalWeeks, isIllegal, risk } = job;
  // Progress is derived from the weeks left: with 6 of 8 left, 2 are worked, which gives 25% and a
  // bar at 0.25. At a wage of 500, the remaining pay is 3,000. totalWeeks must be above 0, or the
  // division has no usable result.
  const worked = totalWeeks - weeksLeft;
  const tone = isIllegal ? 'var(--color-down)' : 'var(--color-up)';
  return (
    <article class="card border-s-4!" style={{ borderInlineStartColor: tone }}>
      <div class="flex items-center gap-3.5">
        <JobSign name={name} size={58} />
        <div class="min-w-0">
          <h2 class="title text-[18px]">{inSense(name, 'job')}</h2>
          <p class="small mt-0.5">Current Position{isIllegal && ` · ${risk}% weekly arrest risk`}</p>
        </div>
      </div>
      <dl class="mt-4 grid grid-cols-3 gap-2 large-text:grid-cols-2">
        <Fact label="Weekly Pay" value={formatMoney(wage)} />
        <Fact label="Weeks Left" value={weeksLeft} />
        <Fact label="Remaining Pay" value={formatMoney(wage * weeksLeft)} />
      </dl>
      <div class="mt-4 flex items-baseline justify-between">
        <p class="label">Progress</p>
        <p class="figure">{Math.round((worked * 100) / totalWeeks)}%</p>
      </div>
      <ProgressBar label="Weeks worked" value={worked / totalWeeks} colour={tone} class="mt-2" />
      <p class="small mt-2">
        {worked}/{totalWeeks} weeks completed
      </p>
      {isIllegal && (
        <p class="mt-3 animate-pulse text-small text-down">
          <Icon name="triangle-exclamation" /> You face a {risk}% chance of arrest each week. Stay low.
        </p>
      )}
      <div class="mt-4">
        <PlainButton danger onClick={quitJob}>
          Quit Job (forfeit remaining pay)
        </PlainButton>
      </div>
    </article>
  );
}

function Resume() {
  // Copied first, because reverse works in place and would turn round the stored history itself.
  // The last entry stored comes out on top.
  const past = [...state.jobHistory].reverse();
  if (past.length === 0) {
    return (
      <EmptyState icon="file-lines" title="Resume is empty">
        Completed jobs appear here.
      </EmptyState>
    );
  }
  // The keys count down from the length: three jobs get 3, 2 and 1. A job added at the end of the
  // history becomes 4, and the older rows keep their keys although they move down.
  return (
    <>
      <div class="card">
        <p class="label">Total Career Earnings</p>
        <p class="figure mt-2 text-[28px]">
          {formatMoney(past.reduce((sum, { totalEarned }) => sum + totalEarned, 0))}
        </p>
      </div>
      <ul class="divide-y divide-line">
        {past.map(({ name, date, totalEarned }, place) => (
          <li key={past.length - place} class="flex items-center gap-3 py-3">
            <JobSign name={name} size={40} />
            <span class="min-w-0 flex-1">
              <b class="block truncate font-[640]">{inSense(name, 'job')}</b>
              <span class="small">{date}</span>
            </span>
            <b class="text-up">+{formatMoney(totalEarned)}</b>
          </li>
        ))}
      </ul>
    </>
  );
}
