import { type Price, pay } from '../../common/price';
import { showToast, updateUI } from '../../core/page';
import type { Jail } from '../../core/record/life';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';

export interface Contraband {
  id: 'ramen' | 'shiv' | 'phone2' | 'phone3';
  name: string;
  line: string;
  icon: string;
  cost: number;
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
    bought: ['Ate Ramen', '+20 Health'],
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
    bought: ['Armed', 'You smuggled a shiv.'],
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
    bought: ['Maxed', 'You got Pro Studio Gear!'],
    after: 2,
    give: (jail) => {
      jail.phoneTier = 3;
    },
  },
];

export const isOffered = ({ after }: Contraband, { phoneTier }: Jail): boolean =>
  after === undefined || after === phoneTier;

export const priceOf = ({ cost, name }: Contraband): Price => ({
  cash: cost,
  bookedAs: 'Lifestyle',
  of: name,
  tooPoor: ['Broke', "You can't afford that."],
});

/** Refuses food for inmates who lack nothing. */
export function checkNeed({ id }: Contraband): void {
  if (id === 'ramen' && state.jail.health >= 100) throw new Refusal('Full', "You're in perfect health.");
}

export function buyContraband(item: Contraband): void {
  const { jail } = state;
  if (!isOffered(item, jail)) return;
  checkNeed(item);
  pay(priceOf(item));
  item.give(jail);
  showToast(...item.bought, 'info');
  updateUI();
}
