import { useLayoutEffect, useRef } from 'preact/hooks';
import { bestJob, isEligible, skillPoints } from '../../common/jobs';
import { formatCompact, formatMoney } from '../../core/format';
import { open } from '../../core/page';
import type { Job, JobOffer } from '../../core/record/life';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { EmptyState } from '../../ui/empty-state';
import { FigureTile } from '../../ui/figure-tile';
import { Below } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { ProgressBar } from '../../ui/progress-bar';
import { ScreenHeader } from '../../ui/screen-header';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { whenLaidOut } from '../../ui/when-laid-out';
import { JobSign } from './job-sign';
import { applyFor, type JobTab, jobTab, quitJob, riskInAll } from './jobs';

const TABS = [
  ['avail', 'Available'],
  ['active', 'Current'],
  ['history', 'History'],
] as const;

const CONTENTS: Record<JobTab, () => preact.JSX.Element> = {
  avail: Offers,
  active: CurrentJob,
  history: Resume,
};

/** Jobs besides the music, which pay for the first songs. */
export function JobCentre() {
  const tab = useLive(jobTab);
  const Contents = CONTENTS[tab];
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Job Center" />
      <div class="px-edge pb-3">
        <SegmentedTabs label="Jobs" tabs={TABS} current={tab} onChange={jobTab.set} />
      </div>
      <div
        key={tab}
        id="jobs-content"
        class="flex min-h-0 flex-1 flex-col gap-2.5 overflow-y-auto px-edge pb-[max(env(safe-area-inset-bottom),24px)] *:shrink-0"
      >
        <Contents />
      </div>
    </div>
  );
}

/** The number of offers that fill a tall phone. */
const ONE_PHONE = 5;

function Offers() {
  const { job, availableJobs } = state;
  if (job) {
    return (
      <EmptyState icon="briefcase" title="Already employed">
        <p>Quit your current job first before applying elsewhere.</p>
        <PlainButton onClick={() => jobTab.set('active')}>View Current Job →</PlainButton>
      </EmptyState>
    );
  }
  const best = bestJob();
  const offers = availableJobs.map((offer) => <Offer key={offer.id} offer={offer} isBest={offer === best} />);
  return (
    <>
      <p class="small">{availableJobs.length} jobs available this week · refreshes every Monday</p>
      {offers.slice(0, ONE_PHONE)}
      {/* The list can only scroll to an offer further down if all of it is there. */}
      <Below isNear={availableJobs.indexOf(best!) > 1}>{offers.slice(ONE_PHONE)}</Below>
    </>
  );
}

/** The colour of the button shows whether the offer is possible and a good choice. */
function applyLook({ isIllegal }: JobOffer, isOpen: boolean, isBest: boolean): string {
  if (!isOpen) return 'bg-riser text-ink-3';
  if (isIllegal) return 'bg-down text-black';
  return isBest ? 'main-button' : 'bg-violet-soft text-violet-light';
}

function Offer({ offer, isBest }: { offer: JobOffer; isBest: boolean }) {
  const { name, desc, wage, weeks, isIllegal, risk } = offer;
  const isOpen = isEligible(offer);
  const card = useRef<HTMLElement>(null);
  // Scrolls to the best offer, with a whole offer at the top.
  useLayoutEffect(() => {
    const best = card.current!;
    const list = best.parentElement!;
    if (!isBest) return;
    return whenLaidOut(best, () => {
      const edge = list.getBoundingClientRect();
      const below = best.getBoundingClientRect().bottom - edge.bottom;
      const topOf = (offer: Element) => offer.getBoundingClientRect().top - edge.top;
      const first = [...list.children].find((offer) => offer === best || topOf(offer) >= below)!;
      if (below > 0) list.scrollTop += topOf(first);
    });
  }, []);
  return (
    <article ref={card} class={`card ${isOpen ? '' : 'bg-night text-ink-2'}`}>
      <div class="flex items-center gap-3">
        <JobSign name={name} />
        <div class="min-w-0 flex-1">
          <h2 class="title text-[16px]">{inSense(name, 'job')}</h2>
          <p class="mt-0.5 text-[13px] text-ink-2 leading-snug">{desc}</p>
        </div>
        {isIllegal && <b class="label shrink-0 self-start text-down">⚠ Illegal</b>}
      </div>
      <dl class="mt-3 grid grid-cols-3 gap-2 large-text:grid-cols-2">
        <Fact label="Weekly Pay" value={formatMoney(wage)} isLoud={isOpen} />
        <Fact label="Duration" value={`${weeks} weeks`} />
        <Fact label="Total Pay" value={formatMoney(wage * weeks)} />
      </dl>
      <div class="mt-3 flex items-center gap-3 border-line border-t pt-3">
        <div class="small min-w-0 flex-1">
          <Requirement offer={offer} />
          {isIllegal && (
            <p class="text-down">
              {risk}% arrest risk per week, {riskInAll(offer)}% over the whole job
            </p>
          )}
        </div>
        <button
          type="button"
          disabled={!isOpen}
          class={`finger h-9 shrink-0 rounded-full px-5 text-[14px] font-bold ${applyLook(offer, isOpen, isBest)}`}
          onClick={() => applyFor(offer)}
        >
          {isOpen ? inSense('Apply', 'for a job') : 'Locked'}
        </button>
      </div>
    </article>
  );
}

function Fact({ label, value, isLoud }: { label: string; value: string; isLoud?: boolean }) {
  return (
    <div class="min-w-0">
      <dt class="small truncate text-ink-3">{label}</dt>
      <dd class={`figure mt-1 text-[17px] ${isLoud ? 'text-up' : ''}`}>{value}</dd>
    </div>
  );
}

function Requirement({ offer }: { offer: JobOffer }) {
  if (offer.reqType === 'none') return <p>No requirements</p>;
  const isMet = isEligible(offer);
  const text =
    offer.reqType === 'skill'
      ? sentence`${offer.reqVal} points in all three skills`
      : `${formatCompact(offer.reqVal)}+ fans`;
  return (
    <>
      <p class={`font-bold ${isMet ? 'text-up' : 'text-down'}`}>
        {isMet ? '✓' : '✗'} {text}
      </p>
      {offer.reqType === 'skill' && !isMet && (
        <p>{sentence`You have ${skillPoints()}. Train vocals or songwriting.`}</p>
      )}
    </>
  );
}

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
  const worked = totalWeeks - weeksLeft;
  const tone = isIllegal ? 'var(--color-down)' : 'var(--color-up)';
  return (
    <>
      <article class="card">
        <div class="flex items-center gap-3.5">
          <JobSign name={name} size={58} />
          <div class="min-w-0">
            <h2 class="title text-[18px]">{inSense(name, 'job')}</h2>
            <p class="small mt-0.5">Current Position{isIllegal && ` · ${risk}% weekly arrest risk`}</p>
          </div>
        </div>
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
      </article>
      <div class="grid grid-cols-3 gap-2">
        <FigureTile label="Weekly Pay" figure={formatMoney(wage)} />
        <FigureTile label="Weeks Left" figure={weeksLeft} />
        <FigureTile label="Remaining" figure={formatMoney(wage * weeksLeft)} />
      </div>
      <MainButton icon="music" onClick={() => open('dashboard')}>
        Back to my music
      </MainButton>
      <button type="button" class="min-h-11 self-center px-4 text-down text-small" onClick={quitJob}>
        Quit Job (forfeit remaining pay)
      </button>
    </>
  );
}

function Resume() {
  const past = [...state.jobHistory].reverse();
  if (past.length === 0) {
    return (
      <EmptyState icon="file-lines" title="Resume is empty">
        Completed jobs appear here.
      </EmptyState>
    );
  }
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
