import { useState } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../core/format';
import { within } from '../../core/numbers';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { Avatar } from '../../ui/avatar';
import { Figure } from '../../ui/figure';
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import { ScreenHeader } from '../../ui/screen-header';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { faceOf } from '../../world/artists/account-picture';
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
  const broken = WORLD_RECORDS.filter(({ check, target }) => check(state) >= target).length;
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Records" />
      <div class="px-edge pb-3">
        <SegmentedTabs tabs={TABS} current={tab} onChange={setTab} label="Records" />
      </div>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it takes the focus, and keys have to scroll it. */}
      <div key={tab} tabIndex={0} class="-outline-offset-2 custom-scroll min-h-0 flex-1 px-edge">
        <p class="label mt-2">{isGlobal ? 'Beat these legends to enter history' : 'Reached'}</p>
        <Figure size={46} id="total-achievement-count" class="mt-2 mb-4">
          {isGlobal ? `${broken}/${WORLD_RECORDS.length}` : `${done}/${PERSONAL_ACHIEVEMENTS.length}`}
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
      <h2 class="mt-3 max-w-full font-[700] text-[16px] leading-tight">{title}</h2>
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

/** The record that is nearest comes first, and broken ones come last. */
function Records() {
  const all = WORLD_RECORDS.map((record) => ({ record, value: record.check(state) }));
  const share = ({ record, value }: (typeof all)[number]) => value / record.target;
  const open = all.filter((each) => share(each) < 1).sort((one, other) => share(other) - share(one));
  const broken = all.filter((each) => !open.includes(each));
  return (
    <ul class="grid gap-2">
      {[...open, ...broken].map(({ record, value }) => (
        <RecordCard key={record.id} record={record} value={value} />
      ))}
    </ul>
  );
}

function RecordCard({ record, value }: { record: WorldRecord; value: number }) {
  const { title, desc, holder, target, unit } = record;
  const isBroken = value >= target;
  const inUnits = (figure: number) =>
    unit === '$' ? formatMoney(figure) : `${formatCompact(figure)}${unit.toLowerCase()}`;
  return (
    <li class={`${css.record} ${isBroken ? css.broken : ''}`}>
      <div class="flex items-center gap-3.5 large-text:flex-wrap">
        {isBroken ? (
          <Avatar name={state.name} picture={state.avatar} size={64} />
        ) : (
          <Avatar name={holder} picture={faceOf({ name: holder })} size={64} />
        )}
        <div class="min-w-0 flex-1 large-text:basis-[55%]">
          <p class="small">{desc}</p>
          <p class="figure text-[22px]">{inUnits(isBroken ? Math.floor(value) : target)}</p>
          <h2 class="mt-0.5 block truncate font-[640] text-[14px]">
            {isBroken ? <bdi>{state.name}</bdi> : `${holder} · ${title}`}
          </h2>
        </div>
        {isBroken && <b class={css.stamp}>RECORD BROKEN</b>}
      </div>
      {!isBroken && (
        <>
          {value / target >= LEAST_SEEN && (
            <span class={css.bar} style={{ '--part': within(0, value / target, 1) }} />
          )}
          <p class="small mt-3 flex flex-wrap justify-between gap-x-3">
            <span>
              You: <b class="text-ink">{inUnits(Math.floor(value))}</b>
            </span>
            <span>{farFrom(value, target, inUnits)}</span>
          </p>
        </>
      )}
    </li>
  );
}

/** A shorter bar would hardly be visible. */
const LEAST_SEEN = 0.05;

/** Beyond this, nobody can imagine how many times that it is. */
const OUT_OF_SIGHT = 10_000;

/** How much is missing, in figures that mean something: "250 times that". */
function farFrom(value: number, target: number, inUnits: (figure: number) => string): string {
  const times = target / value;
  if (times < 2) return sentence`${inUnits(target - value)} to go`;
  if (times < 10) return `${times.toFixed(1).replace('.0', '')} times that`;
  return times < OUT_OF_SIGHT ? sentence`${formatCompact(Math.round(times))} times that` : 'A long way to go';
}
