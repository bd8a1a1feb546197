/*
 * Draws the achievements page with two tabs, the player's milestones and the world records. The
 * chosen tab is local state and decides the caption, the big figure and the list below. Milestone
 * cards combine two sources: current figures from `measure` for progress, and the ids stored in
 * the career for what counts as done.
 */
import { useState } from 'preact/hooks';
import { formatCompact } from '../../core/format';
import { within } from '../../core/numbers';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { Figure } from '../../ui/figure';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { Page } from '../../ui/page';
import { ProgressBar } from '../../ui/progress-bar';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import css from './achievements.module.css';
import { lookAtMilestones, measure } from './milestones';
import { type Milestone, PERSONAL_ACHIEVEMENTS } from './milestones.data';
import { RecordCards } from './record-cards';

const TABS = [
  ['milestones', 'Milestones'],
  ['records', 'World records'],
] as const;

export function AchievementsView() {
  // The type is the union of the keys in `TABS`, so a new tab there widens it by itself.
  const [tab, setTab] = useState<(typeof TABS)[number][0]>('milestones');
  const unlocked = state.unlockedAchievements;
  // Counts milestones of the list that are unlocked, not the stored ids, so an id without a
  // milestone can't push the figure past the total.
  const done = PERSONAL_ACHIEVEMENTS.filter(({ id }) => unlocked.includes(id)).length;
  const isGlobal = tab === 'records';
  const enter = (next: typeof tab) => {
    // Unlocks come before the tab changes, so the list is drawn with them. The first tab needs no
    // such call here, as `openAchievements` makes it before showing the view.
    if (next === 'milestones') lookAtMilestones();
    setTab(next);
  };
  return (
    <Page
      title="Records"
      top={<SegmentedTabs tabs={TABS} current={tab} onChange={enter} label="Records" />}
      list={tab}
    >
      <p class="label mt-2">{isGlobal ? 'Beat these legends to enter history' : 'Reached'}</p>
      <Figure size={46} id="total-achievement-count" class="mt-2 mb-4">
        {isGlobal ? 'Global' : `${done}/${PERSONAL_ACHIEVEMENTS.length}`}
      </Figure>
      {isGlobal ? <RecordCards /> : <Milestones />}
    </Page>
  );
}

function Milestones() {
  // Measured once for all cards, since the stream total walks through every song.
  const figures = measure();
  return (
    <ul class={css.milestones}>
      <Growing onePhone={8}>
        {PERSONAL_ACHIEVEMENTS.map((milestone) => (
          <MilestoneCard
            key={milestone.id}
            milestone={milestone}
            value={figures[milestone.type]}
            isDone={state.unlockedAchievements.includes(milestone.id)}
          />
        ))}
      </Growing>
    </ul>
  );
}

/**
 * `isDone` comes from the stored ids and not from `value`: a cash milestone stays done after the
 * money is spent.
 */
interface MilestoneCardProps {
  milestone: Milestone;
  value: number;
  isDone: boolean;
}

function MilestoneCard({ milestone, value, isDone }: MilestoneCardProps) {
  // An open card rounds its value down, so 999.6 of 1,000 doesn't read as reached. The bar is held
  // between 0 and 1, which keeps negative cash at an empty bar.
  const { title, desc, icon, color, target } = milestone;
  return (
    <li class={`${css.milestone} ${isDone ? css.done : 'out-of-reach'}`} style={{ '--accent': color }}>
      <div class="flex w-full items-start justify-between">
        <span class={css.medal}>
          <Icon name={icon} />
        </span>
        {isDone ? (
          <span class={css.badge}>
            <Icon name="check" /> {inSense('Done', 'a milestone')}
          </span>
        ) : (
          <Icon name="lock" label="Locked" class="text-ink-3" />
        )}
      </div>
      <h2 class="mt-3 max-w-full font-[700] text-[16px] leading-tight">{title}</h2>
      <p class="small mt-1">{desc}</p>
      {!isDone && (
        <div class="mt-auto w-full pt-3">
          <p class="small mb-1.5 flex flex-wrap justify-between gap-x-2 text-ink-3">
            <span>Progress</span>
            <span>
              {formatCompact(Math.floor(value))} / {formatCompact(target)}
            </span>
          </p>
          <ProgressBar value={within(0, value / target, 1)} label="Progress" class="h-1" />
        </div>
      )}
    </li>
  );
}
