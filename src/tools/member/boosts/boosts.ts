import { receive } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { keepInCareer } from '../../../core/keep-in-career';
import { count, orZero } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';

/** What the player has added to the career by hand in one week of the game. */
interface BoostFields {
  /** The week that the other figures belong to. */
  premiumWeekRef?: number;
  premiumWeeklyCash?: number;
  premiumWeeklyEnergy?: number;
  premiumWeeklyHype?: number;
  /** The same for the god editor, which has smaller limits of its own. */
  godWeeklyCash?: number;
  godWeeklyBuzz?: number;
}

declare module '../../../core/record/career' {
  interface Career extends BoostFields {}
}

keepInCareer<BoostFields>({});

interface Allowance {
  counter: Exclude<keyof BoostFields, 'premiumWeekRef'>;
  /** For one week. */
  most: number;
  /** The refusal when nothing is left. */
  gone: string;
}

const ALLOWANCES = {
  cash: {
    counter: 'premiumWeeklyCash',
    most: 250_000_000,
    gone: 'Weekly $250M limit hit. Resets next week.',
  },
  energy: { counter: 'premiumWeeklyEnergy', most: 20_000, gone: 'Weekly 20,000 energy limit hit.' },
  hype: { counter: 'premiumWeeklyHype', most: 500_000, gone: 'Weekly 500,000 hype limit hit.' },
  editorCash: { counter: 'godWeeklyCash', most: 10_000_000, gone: 'Weekly $10M limit hit.' },
  editorBuzz: { counter: 'godWeeklyBuzz', most: 50_000, gone: 'Weekly 50,000 buzz limit hit.' },
} as const satisfies Record<string, Allowance>;
export type Capped = keyof typeof ALLOWANCES;

/** What may still be added this week. */
export function leftOf(kind: Capped): number {
  const { counter, most } = ALLOWANCES[kind];
  return state.premiumWeekRef === state.week ? Math.max(0, most - count(state[counter])) : most;
}

/** Takes an amount out of the week's allowance, or what is left of it. Refuses if that is nothing. */
function take(kind: Capped, wanted: number): number {
  if (!(wanted > 0)) throw new Refusal('Error', 'Enter a valid amount.');
  const left = leftOf(kind);
  const { counter, gone } = ALLOWANCES[kind];
  if (left <= 0) throw new Refusal('Limit Reached', gone);
  if (state.premiumWeekRef !== state.week) {
    for (const each of Object.values(ALLOWANCES)) state[each.counter] = 0;
    state.premiumWeekRef = state.week;
  }
  const amount = Math.min(wanted, left);
  state[counter] = count(state[counter]) + amount;
  return amount;
}

const MOST_ENERGY = 99_999;

interface Boost {
  name: string;
  icon: string;
  /** The allowance that it draws on. Fans have none. */
  kind: Extract<Capped, 'cash' | 'energy' | 'hype'> | null;
  apply: (amount: number) => void;
}

export const BOOSTS = {
  cash: {
    name: 'Cash',
    icon: 'sack-dollar',
    kind: 'cash',
    apply(wanted) {
      const amount = take('cash', wanted);
      receive({ cash: amount, bookedAs: 'Premium cash boost' });
      tell('💰 Injected', `+$${formatCompact(amount)} added to your bank.`);
    },
  },
  energy: {
    name: 'Energy',
    icon: 'bolt',
    kind: 'energy',
    apply(wanted) {
      const amount = take('energy', wanted);
      // Every later week begins with at least as much.
      state.energy = state.premiumEnergyFloor = Math.min(MOST_ENERGY, orZero(state.energy) + amount);
      tell('⚡ Charged', `+${amount} energy added.`);
    },
  },
  hype: {
    name: 'Hype',
    icon: 'fire',
    kind: 'hype',
    apply(wanted) {
      const amount = take('hype', wanted);
      state.buzz = orZero(state.buzz) + amount;
      tell('🔥 Hyped', `+${amount} buzz added.`);
    },
  },
  fans: {
    name: 'Fans',
    icon: 'users',
    kind: null,
    apply(wanted) {
      if (!(wanted > 0)) throw new Refusal('Error', 'Enter a valid amount.');
      addFans(Math.floor(wanted));
      tell('🎤 Fan Boost', `+${formatCompact(Math.floor(wanted))} fans added.`);
    },
  },
} as const satisfies Record<string, Boost>;
export type BoostId = keyof typeof BOOSTS;

function tell(title: string, message: string): void {
  updateUI();
  showToast(title, message, 'success');
}

function addFans(people: number): void {
  state.fans = orZero(state.fans) + people;
}

/** The god editor adds fixed amounts, each with one tap. */
export type EditorCard = 'cash' | 'energy' | 'buzz' | 'fans';

const FULL_ENERGY = 2_000;

export function safeInject(card: EditorCard): void {
  if (card === 'cash') receive({ cash: take('editorCash', 1_000_000), bookedAs: 'exchange' });
  else if (card === 'energy') state.energy = FULL_ENERGY;
  else if (card === 'buzz') state.buzz = orZero(state.buzz) + take('editorBuzz', 10_000);
  else addFans(1_000_000);
  updateUI();
  showToast('Injected!', `${card.toUpperCase()} boosted.`);
}

export function refillGodEnergy(): void {
  state.energy = FULL_ENERGY;
  tell('God Mode', 'Energy maxed out to 2000.');
}

export function addGodFans(): void {
  addFans(500_000);
  tell('God Mode', '+500,000 Fans Added.');
}
