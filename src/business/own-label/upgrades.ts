/*
 * Sells upgrades of the label, each step for one point and a price from the bank. `checkUpgrade`
 * throws a `Refusal` before anything has changed, and `lblBuyUpgrade` relies on that to pay, raise
 * the level and count the point without undoing anything.
 */
import { showToast, updateUI } from '../../core/page';
import type { OwnedLabel } from '../../core/record/own-label';
import { Refusal } from '../../core/refusal';
import { sentence } from '../../i18n/sentence';
import { checkBank, spendFromBank } from './bank';
import { lblMoney } from './money-text';
import { lblPointsAvailable } from './standing';
import { LBL_UPGRADES, type UpgradeKey } from './tables.data';

export const BEST_UPGRADE = 10;

/**
 * A key that was never bought has no entry and counts as level 0.
 */
export const upgradeLevel = (label: OwnedLabel, key: UpgradeKey): number => label.upgrades[key] ?? 0;

/** What the step up from this level costs. */
export const lblUpgradeCost = (level: number): number => Math.floor(1_200_000 * 1.62 ** level);

const upgradeOf = (key: UpgradeKey) => LBL_UPGRADES.find((upgrade) => upgrade.key === key)!;

export function checkUpgrade(label: OwnedLabel, key: UpgradeKey): void {
  const level = upgradeLevel(label, key);
  if (level >= BEST_UPGRADE) {
    throw new Refusal(upgradeOf(key).name, 'Already at maximum level.', 'info');
  }
  if (lblPointsAvailable(label) < 1) {
    throw new Refusal('No Points', 'Level the label up to earn upgrade points.', 'info');
  }
  // The price depends on the present level: 1.2 million from level 0, about 1.94 million from
  // level 1.
  const price = lblUpgradeCost(level);
  checkBank(label, price, sentence`This upgrade costs ${lblMoney(price)}.`);
}

/** `from` is the level that the player saw. */
export function lblBuyUpgrade(label: OwnedLabel, key: UpgradeKey, from: number): void {
  const level = upgradeLevel(label, key);
  // A second click on the same button still carries the old level and buys nothing.
  if (level !== from) return;
  checkUpgrade(label, key);
  spendFromBank(label, lblUpgradeCost(level));
  label.upgrades[key] = level + 1;
  label.pointsSpent += 1;
  showToast(sentence`${upgradeOf(key).name} L${level + 1}`, 'Upgrade installed.', 'success');
  updateUI();
}
