/*
 * Draws the raid as a centred card with three buttons, which hand over to the functions in
 * raid.ts. It keeps no state of its own: the job's name and the bribe come from the live raid
 * value, and the card vanishes once that is null.
 */
import { formatMoney } from '../../core/format';
import { sentence } from '../../i18n/sentence';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import css from './jail.module.css';
import { attemptBribePolice, attemptEscapePolice, raid, surrenderToPolice } from './raid';

/** The police at the door. Only one of the three choices ends this. */
export function RaidCard() {
  const open = useLive(raid);
  // Each way out of the raid sets it to null, which can redraw this card before it is taken away.
  if (!open) return null;
  const { job, bribe } = open;
  return (
    <div class={`text-center ${css.raid}`}>
      <Icon name="land-mine-on" class="mt-2 text-[46px] text-down" />
      <p class="title mt-4 text-balance text-[22px] text-ink">You've been compromised!</p>
      <p class="mt-3 mb-5 text-balance">
        {sentence`The cops traced your ${<b class="text-ink">{job.name}</b>} operation. They are kicking down the door!`}
      </p>
      <div class="rests-first flex flex-col gap-2.5">
        <Way
          name="Run For It"
          icon="person-running"
          line="-30 NRG (50% Chance)"
          onClick={attemptEscapePolice}
        />
        <Way
          name="Bribe Cops"
          icon="money-bill-wave"
          line={formatMoney(-bribe)}
          onClick={attemptBribePolice}
        />
        <Way name="Surrender (Go to Jail)" icon="handcuffs" isLast onClick={surrenderToPolice} />
      </div>
    </div>
  );
}

interface WayProps {
  name: string;
  icon: string;
  line?: string;
  isLast?: boolean;
  onClick: () => void;
}

/**
 * A row without a line shows just its name. isLast only changes the styling, so surrendering works
 * like the other rows.
 */
const Way = ({ name, icon, line, isLast, onClick }: WayProps) => (
  <button type="button" class={`${css.way} ${isLast ? css.surrender : ''}`} onClick={onClick}>
    <Icon name={icon} class="w-8 text-center text-[20px]" />
    <span class="min-w-0 flex-1">
      <b class="block text-[17px]">{name}</b>
      {line && <span class="small">{line}</span>}
    </span>
  </button>
);
