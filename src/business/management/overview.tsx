/*
 * Draws the dashboard for the hired manager as a column of cards. The components keep no state of
 * their own: they read `state.management` and ask helpers such as `focus`, `advice` and
 * `timingAdvice` while drawing. What the player changes goes back through `setGoal` and `setMode`,
 * and larger steps lead elsewhere, to the tasks tab, a sheet or the scheduler. `Overview` checks
 * that there is a manager and hands the profile to the cards that need it.
 */
import type { ComponentChildren } from 'preact';
import { formatCompact, formatMoney } from '../../core/format';
import type { ManagerGoal, ManagerMode } from '../../core/record/manager';
import { state } from '../../core/state';
import { openSheet } from '../../shell/overlays/sheet';
import { Avatar } from '../../ui/avatar';
import { Cover } from '../../ui/cover';
import { Figure } from '../../ui/figure';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { ProgressBar } from '../../ui/progress-bar';
import { RowText } from '../../ui/row-text';
import { SectionTitle } from '../../ui/section-title';
import { ABILITIES, CATEGORIES } from './abilities';
import { type CampaignTarget, focus } from './campaign-target';
import { advice, setGoal, setMode } from './choices';
import { FocusPicker } from './focus-picker';
import { MODE_NAMES } from './look';
import { hired, salary } from './manager';
import { openScheduler } from './open-scheduler';
import { FoundCards, SmallChoice } from './pieces';
import { askForPlan } from './plan';
import { type ManagerProfile, TIERS } from './roster';
import { showTab } from './screen';
import { pendingTasks } from './tasks';
import { releaseCandidates, timingAdvice } from './timing';
import { askToDismiss, matterCards } from './waiting';

/** The manager at a glance, what they should work on and what they may do alone. */
export function Overview() {
  // The cards below take a profile for granted, so this check has to come before them.
  const manager = hired();
  if (!manager) return null;
  const waiting = pendingTasks().length;
  // Each entry pairs a string of words with its card. Some of the words come from current values,
  // such as the status and the advice, so they have to be built again with each draw. The card for
  // pending decisions is left out altogether when none are waiting.
  return (
    <>
      <SectionTitle title="Career dashboard" aside={`WEEK ${state.week}`} />
      <FoundCards
        cards={[
          [
            `${manager.name} ${TIERS[manager.tier].role} ${statusOf()}`,
            <Person key="who" manager={manager} />,
          ],
          ...matterCards(),
          ...(waiting > 0 ? [['decisions pending', <Waiting key="waiting" count={waiting} />] as const] : []),
          [`career advice ${advice()}`, <Note key="note" manager={manager} />],
          ['campaign focus release goal', <Focus key="focus" />],
          ['release timing date advice schedule song album', <Timing key="timing" />],
          [
            'permissions automation promotion chirp awards instapic festival cliptok',
            <Permissions key="permissions" manager={manager} />,
          ],
          ['results delivered tasks hype posts reviews', <Results key="results" />],
        ]}
      />
      <div class="mt-5">
        <PlainButton danger onClick={askToDismiss}>
          Dismiss manager
        </PlainButton>
      </div>
    </>
  );
}

/**
 * The order of the checks matters. For a manager hired under older terms, `repairManagement` sets
 * both `needsContract` and `paused`. If `paused` were checked first, the player would read PAUSED
 * and not learn that the contract needs their attention.
 */
function statusOf(): 'REVIEW CONTRACT' | 'PAUSED' | 'ACTIVE' {
  const { needsContract, paused } = state.management;
  return needsContract ? 'REVIEW CONTRACT' : paused ? 'PAUSED' : 'ACTIVE';
}

/**
 * Shows the agreed salary from `salary()`, not the one in the profile, because the two can differ
 * after signing. While the contract needs a review, the weekly run stops before billing, so the
 * card shows "Review" in place of a payment week.
 */
function Person({ manager: { name, tier } }: { manager: ManagerProfile }) {
  const { morale, nextPayWeek, needsContract } = state.management;
  const status = statusOf();
  return (
    <section class="card">
      <div class="flex items-center gap-3.5">
        <Avatar name={name} size={64} />
        <div class="min-w-0 flex-1">
          <h3 class="title leading-tight">{name}</h3>
          <p class="small mt-0.5">
            {TIERS[tier].role} · {TIERS[tier].name} tier
          </p>
          <p
            class={`label mt-2 flex items-center gap-1.5 ${status === 'ACTIVE' ? 'text-up' : 'text-verdict-modest'}`}
          >
            <i class="size-[7px] rounded-full bg-current" />
            {status}
          </p>
        </div>
      </div>
      <div class="mt-4 grid grid-cols-3 gap-3 border-line border-t pt-3.5">
        <Fact label="Monthly salary">{formatMoney(salary())}</Fact>
        <Fact label="Morale" below={<Morale morale={morale} />}>{`${morale}%`}</Fact>
        <Fact label="Next payment">{needsContract ? 'Review' : `Week ${nextPayWeek}`}</Fact>
      </div>
    </section>
  );
}

/**
 * A figure with its label. `children` must be a string, so callers format numbers first. `below`
 * leaves room for an extra such as the morale bar.
 */
function Fact({ label, children, below }: { label: string; children: string; below?: ComponentChildren }) {
  return (
    <div class="min-w-0">
      <p class="small truncate text-[11px]">{label}</p>
      <Figure size={19} class="mt-1.5">
        {children}
      </Figure>
      {below}
    </div>
  );
}

function Morale({ morale }: { morale: number }) {
  // Both limits belong to the lower band: 40 is still `down`, 41 to 60 is `verdict-modest`, and 61
  // or more is `up`. A new record starts at 80, which gives `up` and a bar value of 0.8.
  const mood = morale <= 40 ? 'down' : morale <= 60 ? 'verdict-modest' : 'up';
  return (
    <ProgressBar value={morale / 100} label="Morale" colour={`var(--color-${mood})`} class="mt-2 h-1!" />
  );
}

/**
 * Gets the count from `Overview`, which draws this card only when it is above 0. The labels are
 * read from the pending tasks again and cut to one line, so the number tells how many there are
 * even when the names don't fit.
 */
const Waiting = ({ count }: { count: number }) => (
  <section class="card relative flex items-center gap-3 border-violet/45 bg-violet-soft py-3">
    <b class="figure grid size-[38px] shrink-0 place-items-center rounded-full bg-violet text-[17px] text-white">
      {count}
    </b>
    <RowText onClick={() => showTab('tasks')}>
      <span class="block font-[680]">Waiting for your yes</span>
      <span class="small line-clamp-1">
        {pendingTasks()
          .map(({ label }) => label)
          .join(', ')}
      </span>
    </RowText>
    <Icon name="chevron-right" class="text-ink-3 text-small" />
  </section>
);

/**
 * Asks for the same advice that `Overview` puts into the words for this card. If one of the two
 * calls changes, the other should change with it.
 */
const Note = ({ manager }: { manager: ManagerProfile }) => (
  <section class="card">
    <CardTitle title="Manager’s note" badge="ADVICE" />
    <div class="mt-3 flex items-end gap-2.5">
      <Avatar name={manager.name} size={30} />
      <p
        dir="auto"
        class="min-w-0 break-words rounded-[18px] rounded-bl-[5px] bg-riser px-3.5 py-2.5 text-[14px]"
      >
        {advice()}
      </p>
    </div>
  </section>
);

const CardTitle = ({ title, badge }: { title: string; badge: string }) => (
  <div class="flex items-baseline justify-between gap-3">
    <h3 class="font-[700] text-[17px]">{title}</h3>
    <span class="label shrink-0">{badge}</span>
  </div>
);

/**
 * Pairs of the stored value and the text for it, in the order shown. The type doesn't demand that
 * the list is complete, so a goal added to `ManagerGoal` also has to be added here by hand.
 */
const GOALS: readonly (readonly [ManagerGoal, string])[] = [
  ['balanced', 'Balanced'],
  ['hype', 'Build hype'],
  ['community', 'Community engagement'],
];

function Focus() {
  // There may be no release to work on. The row then can't be tapped, has no arrow and says so in
  // place of a title. The goal can still be chosen.
  const target = focus();
  // Asks for the plan before showing the tasks tab, which is where suggested tasks are answered.
  const prepare = () => {
    askForPlan();
    showTab('tasks');
  };
  return (
    <section class="card">
      <CardTitle title="Campaign focus" badge="YOUR CHOICE" />
      <div class="relative mt-3 flex items-center gap-3">
        <Cover src={target?.work.coverArt} size={56} />
        <RowText onClick={target && (() => openSheet('Song or album', FocusPicker))}>
          <span class="small block">Song or album</span>
          <span dir="auto" class="line-clamp-2 break-words font-[680] text-[17px] leading-tight">
            {target ? nameOf(target) : 'Nothing to work on yet'}
          </span>
        </RowText>
        {target && <Icon name="chevron-down" class="text-ink-3 text-small" />}
      </div>
      <p class="small mt-4 mb-1.5">Goal</p>
      <SmallChoice label="Goal" choices={GOALS} chosen={state.management.goal} onChoose={setGoal} fills />
      <p class="small mt-3.5 mb-3">Campaign work is included in salary. Award entry fees are separate.</p>
      <MainButton onClick={prepare}>Prepare this week’s plan</MainButton>
    </section>
  );
}

/**
 * A work with the title "Blue" and the type `song` becomes "Blue · song".
 */
const nameOf = ({ type, work }: CampaignTarget): string => `${work.title} · ${type}`;

function Timing() {
  // An empty list gets a sentence of its own, so the card never ends after the introduction.
  const candidates = releaseCandidates();
  return (
    <section class="card">
      <CardTitle title="Release timing" badge="YOU CONFIRM" />
      <p class="small mt-2">
        Your manager suggests a lead time using readiness, campaign hype and your own scheduled releases. It
        does not predict a guaranteed hit or schedule anything automatically.
      </p>
      {candidates.length === 0 && (
        <p class="mt-3 text-[14px]">No unscheduled releases are ready for a timing review.</p>
      )}
      {candidates.map((target) => (
        <Candidate key={target.key} target={target} />
      ))}
    </section>
  );
}

/**
 * The reason is shown in either case, so the player also learns why a release isn't ready. The
 * suggested date and the button depend on `ready`. The button only opens the scheduler for this
 * release; the date isn't set here.
 */
function Candidate({ target }: { target: CampaignTarget }) {
  const { ready, date, weeks, reason } = timingAdvice(target);
  return (
    <div class="mt-3.5 flex gap-3 border-line border-t pt-3.5">
      <Cover src={target.work.coverArt} size={44} class="self-start" />
      <div class="min-w-0 flex-1 text-[14px]">
        <b dir="auto" class="line-clamp-2 break-words leading-tight">
          {nameOf(target)}
        </b>
        {ready && (
          <p class="mt-1 text-violet-pale">
            Suggested: {date} · {weeks} weeks out.
          </p>
        )}
        <p class="small mt-0.5">{reason}</p>
        {ready && (
          <button
            type="button"
            class="finger mt-2.5 rounded-full bg-riser px-3.5 py-2 font-[660] text-[13px] active:opacity-60"
            onClick={() => openScheduler(target.key)}
          >
            Review & choose date
          </button>
        )}
      </div>
    </div>
  );
}

/**
 * `Object.entries` widens the keys to `string`, hence the cast. The order of the buttons follows
 * the order in `MODE_NAMES`.
 */
const MODES = Object.entries(MODE_NAMES) as [ManagerMode, string][];

/**
 * One row for each category. The choice matters beyond this card: while the manager is at work,
 * `cvtManagerWeek` runs the pending tasks of a category set to `auto` without asking the player.
 */
const Permissions = ({ manager }: { manager: ManagerProfile }) => (
  <section class="card pb-1.5">
    <CardTitle title="Permissions" badge="CONTROL" />
    <p class="small mt-2 mb-1">
      Ask me is the default. Automatic allows eligible actions and award entry fees; Off disables them.
    </p>
    {CATEGORIES.map((category) => {
      // `tier` is the lowest tier that may do this work. A manager of tier 1 sees a lock for an
      // ability of tier 2, while one of tier 2 or 3 gets the choice of modes.
      const { label, tier } = ABILITIES[category];
      return (
        <div key={category} class="flex min-h-[58px] items-center gap-2.5 border-line border-t py-2">
          <span class="min-w-0 flex-1 font-[620] text-[14px] leading-tight">{label}</span>
          {manager.tier < tier ? (
            <span class="small flex items-center gap-1.5 pr-2">
              <Icon name="lock" class="text-[11px]" /> Tier {tier}
            </span>
          ) : (
            <SmallChoice
              label={label}
              choices={MODES}
              chosen={state.management.modes[category]}
              onChoose={(mode) => setMode(category, mode)}
            />
          )}
        </div>
      );
    })}
  </section>
);

function Results() {
  // Shows four of the counters in the record; `demand` and `submissions` are kept there but not
  // drawn. Hype is rounded before it is formatted. The text below adds an "s" for any number but
  // 1, so 0 reads "0 label deal reviews".
  const { tasks, hype, posts, reviews } = state.management.results;
  return (
    <section class="card">
      <CardTitle title="Results delivered" badge="SAVED" />
      <div class="mt-3 grid grid-cols-3 gap-3">
        <Fact label="Tasks">{formatCompact(tasks)}</Fact>
        <Fact label="Hype">{formatCompact(Math.round(hype))}</Fact>
        <Fact label="Posts">{formatCompact(posts)}</Fact>
      </div>
      <p class="small mt-3.5">
        {reviews} label deal review{reviews === 1 ? '' : 's'} completed.
      </p>
    </section>
  );
}
