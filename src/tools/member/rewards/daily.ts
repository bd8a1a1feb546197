import { type Payment, receive } from '../../../common/price';
import { now } from '../../../core/clock';
import { isEnergyUnlimited } from '../../../core/energy';
import { count, orZero, within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { appState } from '../../../core/slots/app-state';
import { state } from '../../../core/state';

interface Reward {
  cash: number;
  energy: number;
  label: string;
}

/** One for each day of the streak. After the last one it begins again. */
export const DAILY_REWARDS: readonly Reward[] = [
  { cash: 50_000, energy: 100, label: '$50K + 100 Energy' },
  { cash: 150_000, energy: 200, label: '$150K + 200 Energy' },
  { cash: 500_000, energy: 300, label: '$500K + 300 Energy' },
  { cash: 1_000_000, energy: 500, label: '$1M + 500 Energy' },
  { cash: 3_000_000, energy: 750, label: '$3M + 750 Energy' },
  { cash: 5_000_000, energy: 1_000, label: '$5M + 1K Energy' },
  { cash: 10_000_000, energy: 2_000, label: '$10M + 2K Energy' },
];

const DAY_MS = 86_400_000;

/** The day of the streak whose reward comes next, from 1 to 7. The streak never breaks. */
export const streakDay = (): number =>
  within(1, Math.floor(orZero(appState.loginStreak)) || 1, DAILY_REWARDS.length);

/** Milliseconds until the next reward. All careers of the device share it. 0 if it is there. */
export const timeToReward = (): number => Math.max(0, count(appState.lastClaimTime) + DAY_MS - now());

export function claimRealDaily(): void {
  if (timeToReward() > 0) throw new Refusal('Already Claimed', 'Come back later!');
  const day = streakDay();
  const reward = DAILY_REWARDS[day - 1]!;
  give({ cash: reward.cash, bookedAs: 'Daily member reward' }, reward.energy, 99_999);
  appState.lastClaimTime = now();
  appState.loginStreak = day < DAILY_REWARDS.length ? day + 1 : 1;
  updateUI();
  showToast('Daily Reward', `Day ${day}: ${reward.label}`, 'success');
}

export const MONTHLY_BONUS = { cash: 5_000_000, energy: 1_000 };

export function claimMonthlyBonus(): void {
  if (!appState.monthlyGiftAvailable) {
    throw new Refusal('Not Yet', 'Your monthly bonus unlocks at the start of each in-game month.');
  }
  const { cash, energy } = MONTHLY_BONUS;
  give({ cash, bookedAs: 'Monthly member bonus' }, energy, 2_000);
  appState.monthlyGiftAvailable = false;
  updateUI();
  showToast('Monthly Bonus', `+$5.0M and +${energy} energy added.`, 'success');
}

/** Gives money that nobody has earned. Energy above `most` is lost, even if the player had more. */
export function give(payment: Payment, energy: number, most: number): void {
  receive(payment);
  if (!isEnergyUnlimited()) state.energy = Math.min(most, orZero(state.energy) + energy);
}
