/*
 * Defines the prison market and carries out its purchases. Each item holds its price, its toast
 * and a give function that changes the jail record directly; buyContraband checks the offer, pays,
 * gives and then redraws.
 */
import { type Price, pay } from '../../common/price';
import { showToast, updateUI } from '../../core/page';
import type { Jail } from '../../core/record/life';
import { state } from '../../core/state';

interface Contraband {
  id: 'ramen' | 'shiv' | 'phone2' | 'phone3';
  name: string;
  line: string;
  icon: string;
  /**
   * This is what gets charged. The price below is only its label, so both must be changed
   * together.
   */
  cost: number;
  /** How the market writes it. */
  price: string;
  /** The toast after buying it. */
  bought: readonly [title: string, message: string];
  give: (jail: Jail) => void;
  /** Equipment is only offered to those who have the one before. */
  after?: Jail['phoneTier'];
}

export const CONTRABAND: readonly Contraband[] = [
  {
    id: 'ramen',
    name: 'Ramen Pack',
    line: '+20 Health',
    icon: 'bowl-food',
    cost: 500,
    price: '$500',
    bought: ['Ate Ramen', '+20 Health'],
    // Health stops at 100: with 90, a pack brings only 10.
    give: (jail) => {
      jail.health = Math.min(100, jail.health + 20);
    },
  },
  {
    id: 'shiv',
    name: 'Toothbrush Shiv',
    line: '+50% Win Fight Chance',
    icon: 'screwdriver',
    cost: 5_000,
    price: '$5,000',
    bought: ['Armed', 'You smuggled a shiv.'],
    // Shivs add up, but a fight uses one and gives the same bonus for one as for several.
    give: (jail) => {
      jail.shivs += 1;
    },
  },
  {
    id: 'phone2',
    name: 'Smartphone',
    line: 'Increases Studio Track Quality (Max 60%)',
    icon: 'mobile-screen',
    cost: 20_000,
    price: '$20k',
    bought: ['Upgraded', 'You got a Smartphone!'],
    after: 1,
    give: (jail) => {
      jail.phoneTier = 2;
    },
  },
  {
    id: 'phone3',
    name: 'Smuggled Studio Mic',
    line: 'High Quality Jail Tracks (Max 85%)',
    icon: 'microphone-lines',
    cost: 100_000,
    price: '$100k',
    bought: ['Maxed', 'You got Pro Studio Gear!'],
    after: 2,
    give: (jail) => {
      jail.phoneTier = 3;
    },
  },
];

/**
 * The tier must match exactly: tier 1 sees the smartphone, tier 2 the microphone, tier 3 neither.
 */
export const isOffered = ({ after }: Contraband, { phoneTier }: Jail): boolean =>
  after === undefined || after === phoneTier;

export const priceOf = ({ cost }: Contraband): Price => ({
  cash: cost,
  bookedAs: 'nowhere',
  tooPoor: ['Broke', "You can't afford that."],
});

export function buyContraband(item: Contraband): void {
  const { jail } = state;
  // Asked again here, so that a tap on an outdated row can't buy equipment twice.
  if (!isOffered(item, jail)) return;
  pay(priceOf(item));
  item.give(jail);
  showToast(...item.bought, 'info');
  updateUI();
}
