import { type Price, pay } from '../../common/price';
import { payForStage } from '../../common/stage-pay';
import { whole } from '../../core/chance';
import { isEnergyUnlimited } from '../../core/energy';
import { keepInCareer } from '../../core/keep-in-career';
import { showToast, updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';

interface GigFields {
  /** The energy spent on small gigs in one week. */
  smallGigs: { week: number; energy: number };
}

declare module '../../core/record/career' {
  interface Career extends GigFields {}
}

keepInCareer<GigFields>({}, () => ({ smallGigs: { week: 0, energy: 0 } }));

export type GigId = 'coffee' | 'busk' | 'openmic';

export interface Gig {
  id: GigId;
  title: string;
  reward: string;
  price: Price & { energy: number };
  cash?: () => number;
  fans?: number;
  buzz?: number;
  /** The message after the gig. `cash` is its pay. */
  toast: (cash: number) => readonly [title: string, message: string];
}

const TIRED = ['Tired', 'Not enough energy for this gig!'] as const;

/** Small gigs for beginners. They need no tour, no venue and no tickets. */
export const LOCAL_GIGS: readonly Gig[] = [
  {
    id: 'coffee',
    title: 'Coffee Shop Set',
    reward: '+$20, +5 Fans',
    price: { activity: 'performance', energy: 10, tooTired: TIRED },
    cash: () => 20,
    fans: 5,
    toast: () => ['Nice Set!', 'Earned $20 and +5 fans.'],
  },
  {
    id: 'busk',
    title: 'Street Show (Busk)',
    reward: '+$10 - $50',
    price: { activity: 'performance', energy: 20, tooTired: ['Tired', 'Need 20 Energy!'] },
    cash: () => whole(10, 50),
    toast: (cash) => ['Nice Set!', `Earned $${cash} on the street.`],
  },
  {
    id: 'openmic',
    title: 'Open Mic Night',
    reward: '+10 Fans, +5 Buzz',
    price: { activity: 'performance', energy: 15, tooTired: TIRED },
    fans: 10,
    buzz: 5,
    toast: () => ['Good Job!', 'Gained +10 fans and +5 buzz.'],
  },
];

/** The most energy that small gigs can take in a week. It also applies to players with unlimited energy. */
const WEEK_OF_ENERGY = 100;
export const ENOUGH = "That's enough for one week.";

const spentThisWeek = (): number => (state.smallGigs.week === state.week ? state.smallGigs.energy : 0);

/** How many more times this gig can be played this week. */
export const gigsLeft = ({ price }: Gig): number =>
  Math.floor((WEEK_OF_ENERGY - spentThisWeek()) / price.energy);

export function performTourAction(id: GigId): void {
  const gig = LOCAL_GIGS.find((each) => each.id === id)!;
  const { price, cash, fans = 0, buzz = 0, toast } = gig;
  if (isEnergyUnlimited() && gigsLeft(gig) < 1) throw new Refusal('Tired', ENOUGH);
  pay(price);
  state.smallGigs = { week: state.week, energy: spentThisWeek() + price.energy };
  const earned = cash?.() ?? 0;
  payForStage({ cash: earned, bookedAs: 'Local Gig' });
  state.fans += fans;
  state.buzz += buzz;
  showToast(...toast(earned), 'info');
  updateUI();
}
