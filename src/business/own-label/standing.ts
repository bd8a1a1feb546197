import { addNewest } from '../../core/add-newest';
import { orZero, readNumber, within } from '../../core/numbers';
import { showToast } from '../../core/page';
import type { OwnedLabel } from '../../core/record/own-label';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { LBL_TIERS, LBL_VIBES } from './tables.data';

const LAST_LEVEL = 60;

/** What the label stands for. */
export const vibeOf = ({ vibe }: Pick<OwnedLabel, 'vibe'>) =>
  LBL_VIBES.find(({ id }) => id === vibe) ?? LBL_VIBES[0];

/** How well the label is known. */
export const lblTier = (reputation: number): (typeof LBL_TIERS)[number] =>
  LBL_TIERS.findLast(({ minRep }) => reputation >= minRep) ?? LBL_TIERS[0];

export const moveReputation = (label: OwnedLabel, by: number): void => {
  label.reputation = within(0, label.reputation + by, 100);
};

/** The experience that completes a level. */
const xpForLevel = (level: number): number => Math.floor(240 * level ** 1.35);

export function lblLevelOf(xp: number): number {
  let level = 1;
  while (level < LAST_LEVEL && xp >= xpForLevel(level)) level++;
  return level;
}

export function lblLevelProgress({ xp }: OwnedLabel): {
  level: number;
  prev: number;
  next: number;
  pct: number;
} {
  const level = lblLevelOf(xp);
  const prev = level > 1 ? xpForLevel(level - 1) : 0;
  const next = xpForLevel(level);
  return { level, prev, next, pct: within(0, ((xp - prev) / Math.max(1, next - prev)) * 100, 100) };
}

/** Each level brings a point for the studio. */
export const lblPointsAvailable = ({ xp, pointsSpent }: OwnedLabel): number =>
  Math.max(0, lblLevelOf(xp) - 1 - pointsSpent);

export function lblGainXp(label: OwnedLabel, amount: number): void {
  const before = lblLevelOf(label.xp);
  label.xp += amount;
  const level = lblLevelOf(label.xp);
  if (level === before) return;
  const points = lblPointsAvailable(label);
  const text = sentence`You have ${points} point(s) to spend in the Studio.`;
  showToast(sentence`Label Level ${level}`, text, 'success');
}

const UNTRAINED = 10;

/** How well the player manages people, from 0 to 100. */
export const lblMgmt = (): number => readNumber(state.skills.management) ?? UNTRAINED;

export function lblGainMgmt(amount: number, reason: string): void {
  const before = lblMgmt();
  state.skills.management = Math.min(100, before + amount);
  const gain = (state.skills.management - before).toFixed(1).replace(/\.0$/, '');
  if (Number(gain) > 0) showToast(sentence`Management +${gain}`, reason, 'success');
}

/** Nobody on the staff grows beyond this skill under the player. */
export const lblStaffCap = (): number => within(20, 40 + Math.floor(lblMgmt() * 0.6), 100);

/** The newest entries are kept, for the label's Activity page. */
export function lblLogFeed(icon: string, color: string, title: string, body: string): void {
  addNewest('ownedLabel.feed', { icon, color, title, body, week: orZero(state.week) });
}
