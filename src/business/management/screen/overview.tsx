/*
 * Builds the dashboard for a hired manager as a list of searchable cards. Overview pairs each card
 * with its search terms and leaves filtering to FoundCards. The cards read state.management
 * directly, while statusOf and advice turn it into the words that are both shown and searched.
 * Cards for decisions appear only while tasks are pending, and their button leads to the decisions
 * tab.
 */
import type { ComponentChildren } from 'preact';
import { formatMoney, formatNumber } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { inBothLanguages, inLanguage, inSense } from '../../../i18n/in-language';
import { drawn } from '../../../i18n/sentence';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { RowText } from '../../../ui/row-text';
import { SectionTitle } from '../../../ui/section-title';
import { hired, salary } from '../manager';
import { ManagerFace, ManagerMark } from '../manager-face';
import { type ManagerProfile, TIERS } from '../roster';
import { canWorkOn, focus } from '../work/campaign-target';
import { pendingTasks } from '../work/tasks';
import { FocusCard } from './focus-card';
import { PermissionsCard } from './permissions-card';
import { CardTitle, FoundCards } from './pieces';
import { showTab } from './shown';
import { TimingCard } from './timing-card';
import { askToDismiss, matterCards } from './waiting';

/** An overview: the manager, their focus, and what they may do without asking. */
export function Overview() {
  // ManagementView draws this only with a manager, but the check also gives the cards below a
  // profile that is never missing.
  const manager = hired();
  if (!manager) return null;
  const waiting = pendingTasks().length;
  // Terms come in two forms. A plain string is a list of English words that FoundCards translates
  // one by one, while an array is used as it is and so carries its own translations, as with the
  // name and the advice. The cards need keys because they are drawn from an array. The dismiss
  // button stands outside FoundCards and remains during a search.
  return (
    <>
      <SectionTitle title="Career dashboard" aside={`WEEK ${state.week}`} />
      <FoundCards
        cards={[
          [
            [
              manager.name,
              inBothLanguages(TIERS[manager.tier].role),
              statusOf(),
              inLanguage(inSense(statusOf(), 'a manager')),
            ],
            <Person key="who" manager={manager} />,
          ],
          ...matterCards(),
          ...(waiting > 0 ? [['decisions pending', <Waiting key="waiting" count={waiting} />] as const] : []),
          [
            [inBothLanguages('career advice'), advice(), inLanguage(advice())],
            <Note key="note" manager={manager} />,
          ],
          ['campaign focus release goal', <FocusCard key="focus" />],
          ['release timing date advice schedule song album', <TimingCard key="timing" />],
          [
            'permissions automation promotion chirp awards instapic festival cliptok',
            <PermissionsCard key="permissions" manager={manager} />,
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
 * A contract to review outranks a pause, so a manager with both shows "REVIEW CONTRACT". The
 * English value is also compared in Person and used to look up the translation, so changing a word
 * here affects those places too.
 */
function statusOf(): 'REVIEW CONTRACT' | 'PAUSED' | 'ACTIVE' {
  const { needsContract, paused } = state.management;
  return needsContract ? 'REVIEW CONTRACT' : paused ? 'PAUSED' : 'ACTIVE';
}

function Person({ manager }: { manager: ManagerProfile }) {
  const { name, tier } = manager;
  // While the contract needs a review, the card shows "Review" instead of nextPayWeek. The salary
  // comes from salary(), not from the profile's field that the contract page shows.
  const { morale, nextPayWeek, needsContract } = state.management;
  const status = statusOf();
  return (
    <section class="card">
      <div class="flex items-center gap-3.5">
        <ManagerMark of={manager} size={52} />
        <div class="min-w-0 flex-1">
          <h3 class="title leading-tight">{name}</h3>
          <p class="small mt-0.5">
            {inLanguage(TIERS[tier].role)} · {drawn`${inLanguage(TIERS[tier].name)} tier`}
          </p>
          <p
            class={`label mt-2 flex items-center gap-1.5 ${status === 'ACTIVE' ? 'text-up' : 'text-verdict-modest'}`}
          >
            <i class="size-[7px] rounded-full bg-current" />
            {inSense(status, 'a manager')}
          </p>
        </div>
      </div>
      <div class="mt-4 grid grid-cols-3 gap-3 border-line border-t pt-3.5">
        <Fact label="Monthly salary">{formatMoney(salary())}</Fact>
        <Fact label="Morale" below={<Morale morale={morale} />}>{`${morale}%`}</Fact>
        <Fact label="Next payment">
          {needsContract ? inSense('Review', 'a contract') : `Week ${nextPayWeek}`}
        </Fact>
      </div>
    </section>
  );
}

/**
 * The value must be a string, so callers convert their numbers first. Anything passed as "below",
 * such as the morale bar, goes under the figure.
 */
function Fact({ label, children, below }: { label: string; children: string; below?: ComponentChildren }) {
  return (
    <div class="min-w-0">
      <p class="small truncate text-[11px] large-text:h-[2lh] large-text:whitespace-normal">{label}</p>
      <Figure size={19} class="mt-1.5">
        {children}
      </Figure>
      {below}
    </div>
  );
}

function Morale({ morale }: { morale: number }) {
  // Both limits belong to the lower band: 40 is "down", 41 to 60 is "verdict-modest", and 61 is
  // "up". The names complete a CSS variable, so 55 gives var(--color-verdict-modest). The bar
  // takes a fraction, here 0.55.
  const mood = morale <= 40 ? 'down' : morale <= 60 ? 'verdict-modest' : 'up';
  return (
    <ProgressBar value={morale / 100} label="Morale" colour={`var(--color-${mood})`} class="mt-2 h-1!" />
  );
}

/**
 * The count is passed in, but the labels are read anew from pendingTasks. Overview leaves this
 * card out at zero, so the list of labels has something to show.
 */
const Waiting = ({ count }: { count: number }) => (
  <section class="card relative flex items-center gap-3 border-violet/45 bg-violet-soft py-3">
    <b class="figure grid size-[38px] shrink-0 place-items-center rounded-full bg-violet-deep text-[17px] text-white">
      {count}
    </b>
    <RowText onClick={() => showTab('tasks')}>
      <span class="block font-[680]">Waiting for your OK</span>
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
 * Calls advice again rather than receiving the text. It matches the searched text because advice
 * only reads the state and gives the same answer within a drawing.
 */
const Note = ({ manager }: { manager: ManagerProfile }) => (
  <section class="card">
    <CardTitle title="Manager’s note" badge="ADVICE" />
    <div class="mt-3 flex items-end gap-2.5">
      <ManagerFace of={manager} size={30} />
      <p class="min-w-0 break-words rounded-[18px] rounded-bl-[5px] bg-riser px-3.5 py-2.5 text-[14px]">
        {advice()}
      </p>
    </div>
  </section>
);

function Results() {
  // These totals are kept in the state apart from the task list. Hype may have a fraction and is
  // rounded for display only: 12.6 shows as 13. One review is worded in the singular, while 0
  // takes the plural.
  const { tasks, hype, posts, reviews } = state.management.results;
  return (
    <section class="card">
      <CardTitle title="Results delivered" badge="SAVED" />
      <div class="mt-3 grid grid-cols-3 gap-3">
        <Fact label="Tasks">{String(tasks)}</Fact>
        <Fact label="Hype">{formatNumber(Math.round(hype))}</Fact>
        <Fact label="Posts">{String(posts)}</Fact>
      </div>
      <p class="small mt-3.5">
        {reviews} label deal review{reviews === 1 ? '' : 's'} completed.
      </p>
    </section>
  );
}

/** What the manager would do next. */
function advice(): string {
  // The first case that applies wins, from the most basic obstacle to ordinary advice: no release,
  // a release the manager can't work on, low morale, then the release itself. With morale at 30
  // and an unsuitable album in focus, the note is about the album.
  const target = focus();
  if (!target) return 'Create a song or album, then choose it as your campaign focus.';
  if (!canWorkOn(target)) {
    return 'Album campaigns need a Campaign Director or Executive Manager. Choose a song with your current manager.';
  }
  // The same limit at which the morale bar turns to its lowest colour, so the warning and the bar
  // appear together. Change both if one moves.
  if (state.management.morale <= 40) {
    return 'Your manager’s morale is low. Resolve salary reviews and unpaid salary to avoid a departure.';
  }
  const { title } = target.work;
  // Before release the note speaks of anticipation, and afterwards of staying visible.
  return isReleased(target.work)
    ? `Keep ${title} visible with a coordinated campaign. Promotion increases hype, not guaranteed streams or awards.`
    : `Build anticipation for ${title} before release. Campaigns can increase hype and pre-release demand.`;
}
