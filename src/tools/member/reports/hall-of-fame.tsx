import { WORLD_RECORDS, type WorldRecord } from '../../../career/achievements/world-records';
import { formatCompact, formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { Avatar } from '../../../ui/avatar';
import { ScreenHeader } from '../../../ui/screen-header';
import { faceOf } from '../../../world/artists/account-picture';
import css from './reports.module.css';

export function HallOfFame() {
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Global Rankings" />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it takes the focus, and keys have to scroll it. */}
      <div tabIndex={0} class="-outline-offset-2 custom-scroll min-h-0 flex-1 px-edge pb-8">
        <h2 class="figure mt-3 text-[32px]">Hall of Fame</h2>
        <p class="mt-2 mb-5 text-balance text-ink-2">
          Compare your career against the greatest to ever do it.
        </p>
        <ul class="grid grid-cols-1 gap-2">
          {WORLD_RECORDS.map((record) => (
            <RecordCard key={record.id} {...record} />
          ))}
        </ul>
      </div>
    </div>
  );
}

function RecordCard({ title, desc, holder, target, unit, check }: WorldRecord) {
  const value = check(state);
  const isBroken = value >= target;
  const top = Math.max(value, target);
  const inUnits = (figure: number) =>
    unit === '$' ? formatMoney(figure) : `${formatCompact(figure)}${unit}`;
  return (
    <li class={`${css.record} ${isBroken ? css.broken : ''}`}>
      <p class="label">{desc}</p>
      <h3 class="title mt-1 mb-3 text-[17px]">{title}</h3>
      <Contender
        name={holder}
        picture={faceOf({ name: holder })}
        figure={inUnits(target)}
        part={target / top}
      />
      <Contender name={state.name} picture={state.avatar} figure={inUnits(value)} part={value / top} isMe />
      {isBroken && <b class={css.stamp}>RECORD BROKEN</b>}
    </li>
  );
}

interface ContenderProps {
  name: string;
  picture: string | null;
  figure: string;
  part: number;
  isMe?: boolean;
}

const Contender = ({ name, picture, figure, part, isMe }: ContenderProps) => (
  <div class="mt-2.5 flex items-center gap-3">
    <Avatar name={name} picture={picture} size={38} />
    <div class="min-w-0 flex-1">
      <p class="flex items-baseline justify-between gap-3 text-[14px]">
        <span class="flex min-w-0">
          <bdi class="truncate">{name}</bdi>
          {isMe && <span class="shrink-0">&nbsp;(You)</span>}
        </span>
        <b class="shrink-0">{figure}</b>
      </p>
      <span class={`${css.bar} ${isMe ? css.mine : ''}`} style={{ '--part': Math.max(0, part) }} />
    </div>
  </div>
);
