/*
 * A page that sets the player's career beside each of the world records. Every record brings its
 * own check, which works out the player's figure from the state, and a card then draws two bars on
 * a common scale, one for the holder and one for the player.
 */
import { WORLD_RECORDS, type WorldRecord } from '../../../career/achievements/world-records';
import { formatCompact, formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { Page } from '../../../ui/page';
import { ProgressBar } from '../../../ui/progress-bar';
import css from './reports.module.css';

export const HallOfFame = () => (
  <Page title="Global Rankings">
    <Icon name="chart-column" class="text-[34px] text-gold" />
    <h2 class="figure mt-3 text-[32px]">Hall of Fame</h2>
    <p class="mt-2 mb-5 text-balance text-ink-2">Compare your career against the greatest to ever do it.</p>
    <ul class="grid gap-2">
      {WORLD_RECORDS.map((record) => (
        <RecordCard key={record.id} {...record} />
      ))}
    </ul>
  </Page>
);

/** Shorter bars would look empty. */
const LEAST = 0.05;

function RecordCard({ title, desc, holder, target, unit, check }: WorldRecord) {
  const value = check(state);
  // Reaching the target exactly is enough to break the record.
  const isBroken = value >= target;
  // Only dollars go in front of the figure. Any other unit is put right behind it, so a unit that
  // needs a space must bring its own.
  const inUnits = (figure: number) =>
    unit === '$' ? formatMoney(figure) : `${formatCompact(figure)}${unit}`;
  // The larger of the two figures fills its bar. With a target of 100 and a value of 25, the bars
  // are 1 and 0.25; with a value of 200, they are 0.5 and 1. A value of 1 would give 0.01 and is
  // raised to 0.05.
  const share = (figure: number) => Math.max(LEAST, figure / Math.max(value, target));
  return (
    <li class={`card ${isBroken ? css.broken : ''}`}>
      <p class="flex items-start justify-between gap-3">
        <span class="label">{desc}</span>
        {isBroken && <b class="shrink-0 text-[11px] text-gold">RECORD BROKEN</b>}
      </p>
      <h3 class="title mt-1 mb-3">{title}</h3>
      <p class="mb-1.5 flex justify-between gap-3 text-[13px] text-ink-2">
        <span>{holder}</span>
        <b>{inUnits(target)}</b>
      </p>
      <ProgressBar value={share(target)} colour="var(--color-ink-3)" />
      <p class="mt-3 mb-1.5 flex justify-between gap-3 text-[13px]">
        <span>
          <bdi>{state.name}</bdi> (You)
        </span>
        <b>{inUnits(value)}</b>
      </p>
      <ProgressBar
        value={share(value)}
        colour={isBroken ? 'linear-gradient(90deg, #d9a83a, var(--color-gold))' : '#60a5fa'}
      />
    </li>
  );
}
