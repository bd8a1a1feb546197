/*
 * Draws a card for each world record, comparing the career's figure with the record's target. The
 * figure is computed from the state whenever the list is drawn and nothing is stored, so a record
 * counts as broken only while the figure stays at or above the target.
 */
import { formatCompact, formatMoney } from '../../core/format';
import { within } from '../../core/numbers';
import { state } from '../../core/state';
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import css from './achievements.module.css';
import { WORLD_RECORDS, type WorldRecord } from './world-records';

/** All world records, broken or not. */
export const RecordCards = () => (
  <ul class="grid gap-2">
    {WORLD_RECORDS.map((record) => (
      <RecordCard key={record.id} record={record} value={record.check(state)} />
    ))}
  </ul>
);

function RecordCard({ record, value }: { record: WorldRecord; value: number }) {
  const { title, desc, holder, target, unit } = record;
  // Equalling the record is enough to break it.
  const isBroken = value >= target;
  // Money goes through `formatMoney`, which needs no unit behind it. Other figures are shortened
  // and followed by their unit, which may be empty.
  const inUnits = (figure: number) =>
    unit === '$' ? formatMoney(figure) : `${formatCompact(figure)}${unit}`;
  return (
    <li class={`${css.record} ${isBroken ? css.broken : ''}`}>
      <div class="flex items-center gap-3.5">
        <span class={css.globe}>
          <Icon name="globe" />
        </span>
        <div class="min-w-0">
          <h2 class="font-[680] text-[16px] leading-tight">{title}</h2>
          <p class="small mt-0.5">{desc}</p>
        </div>
      </div>
      {isBroken && <b class={css.stamp}>RECORD BROKEN</b>}
      <p class="mt-3 mb-2 flex flex-wrap justify-between gap-x-3 font-[680] text-[13px]">
        <span class={isBroken ? 'text-gold' : 'text-ink-2'}>YOU: {inUnits(Math.floor(value))}</span>
        <span>RECORD: {inUnits(target)}</span>
      </p>
      <ProgressBar
        value={within(0, value / target, 1)}
        colour={isBroken ? 'var(--color-gold)' : 'var(--color-ink-3)'}
      />
      <p class="small mt-2">Holder: {holder}</p>
    </li>
  );
}
