import { useState } from 'preact/hooks';
import { formatCompact } from '../../core/format';
import { within } from '../../core/numbers';
import { state } from '../../core/state';
import { Figure } from '../../ui/figure';
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import { ScreenHeader } from '../../ui/screen-header';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import css from './achievements.module.css';
import { measure } from './milestones';
import { type Milestone, PERSONAL_ACHIEVEMENTS } from './milestones.data';
import { WORLD_RECORDS, type WorldRecord } from './world-records';

const TABS = [
  ['milestones', 'Milestones'],
  ['records', 'World records'],
] as const;

export function AchievementsView() {
  const [tab, setTab] = useState<(typeof TABS)[number][0]>('milestones');
  const unlocked = state.unlockedAchievements;
  const done = PERSONAL_ACHIEVEMENTS.filter(({ id }) => unlocked.includes(id)).length;
  const isGlobal = tab === 'records';
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Records" />
      <div class="px-edge pb-3">
        <SegmentedTabs tabs={TABS} current={tab} onChange={setTab} label="Records" />
      </div>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it takes the focus, and keys have to scroll it. */}
      <div key={tab} tabIndex={0} class="-outline-offset-2 custom-scroll min-h-0 flex-1 px-edge">
        <p class="label mt-2">{isGlobal ? 'Beat these legends to enter history' : 'Reached so far'}</p>
        <Figure size={46} id="total-achievement-count" class="mt-2 mb-4">
          {isGlobal ? 'Global' : `${done}/${PERSONAL_ACHIEVEMENTS.length}`}
        </Figure>
        {isGlobal ? <Records /> : <Milestones />}
      </div>
    </div>
  );
}

function Milestones() {
  const figures = measure();
  return (
    <ul class={css.milestones}>
      {PERSONAL_ACHIEVEMENTS.map((milestone) => (
        <MilestoneCard
          key={milestone.id}
          milestone={milestone}
          value={figures[milestone.type]}
          isDone={state.unlockedAchievements.includes(milestone.id)}
        />
      ))}
    </ul>
  );
}

interface MilestoneCardProps {
  milestone: Milestone;
  value: number;
  isDone: boolean;
}

function MilestoneCard({ milestone, value, isDone }: MilestoneCardProps) {
  const { title, desc, icon, color, target } = milestone;
  return (
    <li class={`${css.milestone} ${isDone ? css.done : ''}`} style={{ '--accent': color }}>
      <span class={css.medal}>
        <Icon name={isDone ? icon : 'lock'} />
      </span>
      <h2 class="mt-3 font-[700] text-[16px] leading-tight">{title}</h2>
      <p class="small mt-1 mb-3">{desc}</p>
      <div class="mt-auto w-full">
        {isDone ? (
          <span class={css.badge}>
            <Icon name="check" /> Done
          </span>
        ) : (
          <>
            <p class="small mb-1.5 flex flex-wrap justify-between gap-x-2 text-ink-3">
              <span>Progress</span>
              <span>
                {formatCompact(Math.floor(value))} / {formatCompact(target)}
              </span>
            </p>
            <ProgressBar value={within(0, value / target, 1)} label="Progress" class="h-1" />
          </>
        )}
      </div>
    </li>
  );
}

const Records = () => (
  <ul class="grid gap-2">
    {WORLD_RECORDS.map((record) => (
      <RecordCard key={record.id} record={record} value={record.check(state)} />
    ))}
  </ul>
);

function RecordCard({ record, value }: { record: WorldRecord; value: number }) {
  const { title, desc, holder, target, unit } = record;
  const isBroken = value >= target;
  const inUnits = (figure: number) =>
    unit === '$' ? `$${formatCompact(figure)}` : `${formatCompact(figure)}${unit}`;
  return (
    <li class={`${css.record} ${isBroken ? css.broken : ''}`}>
      <div class="flex items-center gap-3">
        <span class={css.globe}>
          <Icon name="globe" />
        </span>
        <div class="min-w-0">
          <h2 class="font-[700] text-[16px] leading-tight">{title}</h2>
          <p class="small">{desc}</p>
        </div>
      </div>
      <p class="mt-4 mb-2 flex flex-wrap justify-between gap-x-3 text-[13px] font-[680]">
        <span class={isBroken ? 'text-gold' : ''}>YOU: {inUnits(Math.floor(value))}</span>
        <span class="text-ink-2">RECORD: {inUnits(target)}</span>
      </p>
      <span class={css.bar} style={{ '--part': within(0, value / target, 1) }} />
      <p class="mt-2.5 flex flex-wrap items-center justify-between gap-x-3 gap-y-2">
        <span class="small text-ink-3">Holder: {holder}</span>
        {isBroken && <b class={css.stamp}>RECORD BROKEN</b>}
      </p>
    </li>
  );
}
