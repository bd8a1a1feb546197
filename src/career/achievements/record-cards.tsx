import { formatCompact, formatMoney } from '../../core/format';
import { within } from '../../core/numbers';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { Avatar } from '../../ui/avatar';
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
  const { title, desc, holder, face, target, unit } = record;
  const isBroken = value >= target;
  const inUnits = (figure: number) =>
    unit === '$' ? formatMoney(figure) : `${formatCompact(figure)}${unit}`;
  return (
    <li class={`${css.record} ${isBroken ? css.broken : ''}`}>
      <div class="flex items-center gap-3.5 large-text:flex-wrap">
        {isBroken ? (
          <Avatar name={state.name} picture={state.avatar} size={64} />
        ) : (
          <Avatar name={holder} picture={face} size={64} />
        )}
        <div class="min-w-0 flex-1 large-text:basis-[55%]">
          <p class="small">{desc}</p>
          <p class="figure text-[22px]">{inUnits(isBroken ? Math.floor(value) : target)}</p>
          <h2 class="mt-0.5 flex flex-wrap gap-x-1.5 font-[640] text-[14px] leading-snug">
            {isBroken ? (
              <bdi class="min-w-0 break-words">{state.name}</bdi>
            ) : (
              <>
                <span>{holder}</span> <span class="text-ink-2">{title}</span>
              </>
            )}
          </h2>
          {isBroken && <b class={css.stamp}>RECORD BROKEN</b>}
        </div>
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
