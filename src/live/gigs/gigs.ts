/*
 * Defines the gigs that can be played without a tour and plays one on request. `LOCAL_GIGS` holds
 * prices, rewards and messages as data. `performTourAction` finds an entry by its id, takes the
 * price, adds the rewards to the shared `state` and reports the result.
 */
import { type Price, pay, receive } from '../../common/price';
import { whole } from '../../core/chance';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';

export type GigId = 'coffee' | 'busk' | 'openmic';

export interface Gig {
  id: GigId;
  title: string;
  /**
   * Display text only: keep it in step with `cash`, `fans` and `buzz` by hand.
   */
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

export function performTourAction(id: GigId): void {
  const gig = LOCAL_GIGS.find((each) => each.id === id)!;
  const { price, cash, fans = 0, buzz = 0, toast } = gig;
  // Must come before the rewards: it throws when energy is short, so nothing is earned then.
  pay(price);
  // Drawn once, so the booked amount and the toast agree.
  const earned = cash?.() ?? 0;
  receive({ cash: earned, bookedAs: 'Local Gig' });
  state.fans += fans;
  state.buzz += buzz;
  showToast(...toast(earned), 'info');
  updateUI();
}
