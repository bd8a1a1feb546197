/*
 * Draws the raid with flashing lights, a headline and three choices, each with what it costs or
 * risks. The live raid value supplies the job and the bribe, and raid.ts carries out the choice.
 * The prices checked here are the ones that raid.ts charges, so the obstacle shown and the payment
 * rest on the same figures.
 */
import { whyNotPay } from '../../common/price';
import { energyCost } from '../../core/energy';
import { sentence } from '../../i18n/sentence';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import css from './jail.module.css';
import {
  attemptBribePolice,
  attemptEscapePolice,
  bribeFor,
  bribeText,
  RUNNING,
  raid,
  surrenderToPolice,
} from './raid';

/**
 * Written by hand: it has to follow the roll in attemptEscapePolice and the shortest and longest
 * sentence in sentence.ts.
 */
const ODDS = '50% Chance, or 10 to 49 weeks inside';

/** The police at the door. Only one of the three choices ends this. */
export function RaidView() {
  const open = useLive(raid);
  if (!open) return null;
  const { job, bribe } = open;
  // At a cost of 30 the row begins with "-30 NRG"; at 0 it shows the odds alone.
  const effort = energyCost(RUNNING.energy ?? 0);
  return (
    <div class={css.raid}>
      <div aria-hidden="true" class={css.lights} />
      <p class={css.siren}>🚨 POLICE RAID 🚨</p>
      <div class="my-auto text-center">
        <Icon name="land-mine-on" class="text-[54px] text-down" />
        <h1 class="title mt-5 text-balance text-[30px]">You've been compromised!</h1>
        <p class="mx-auto mt-3 max-w-[310px] text-balance text-ink-2">
          {sentence`The cops traced your ${<b class="text-ink">{job.name}</b>} operation. They are kicking down the door!`}
        </p>
      </div>
      <div class="rests-first flex flex-col gap-2.5">
        <Way
          name="Run For It"
          icon="person-running"
          line={effort ? `-${effort} NRG · ${ODDS}` : ODDS}
          obstacle={whyNotPay(RUNNING)}
          onClick={attemptEscapePolice}
        />
        <Way
          name="Bribe Cops"
          icon="money-bill-wave"
          line={`${bribeText(bribe)} · You stay free`}
          obstacle={whyNotPay(bribeFor(bribe))}
          onClick={attemptBribePolice}
        />
        <Way
          name="Surrender (Go to Jail)"
          icon="handcuffs"
          line="10 to 49 weeks inside, but no one gets hurt"
          isLast
          onClick={surrenderToPolice}
        />
      </div>
    </div>
  );
}

interface WayProps {
  name: string;
  icon: string;
  line: string;
  obstacle?: string | null;
  isLast?: boolean;
  onClick: () => void;
}

/**
 * An obstacle dims the row and adds its reason in red, but doesn't disable the button. A tap still
 * reaches the handler, which goes through pay.
 */
const Way = ({ name, icon, line, obstacle, isLast, onClick }: WayProps) => (
  <button
    type="button"
    class={`${css.way} ${isLast ? css.surrender : ''} ${obstacle ? 'opacity-60' : ''}`}
    onClick={onClick}
  >
    <Icon name={icon} class="w-8 text-center text-[20px]" />
    <span class="min-w-0 flex-1">
      <b class="block text-[17px]">{name}</b>
      <span class="small">{line}</span>
      {obstacle && <span class="small block text-down">{obstacle}</span>}
    </span>
  </button>
);
