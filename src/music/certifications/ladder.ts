/** The levels of the MIAA, which certifies sales in the industry, and the units that each of them needs. */

export type Level = 'Certified' | 'Silver' | 'Gold' | 'Platinum' | 'Diamond';

/** Lowest first. */
export const LEVELS: readonly Level[] = ['Certified', 'Silver', 'Gold', 'Platinum', 'Diamond'];

const PLATINUM = 1_000_000;
const DIAMOND = 10_000_000;

const THRESHOLDS: Record<Level, number> = {
  Certified: 50_000,
  Silver: 100_000,
  Gold: 500_000,
  Platinum: PLATINUM,
  Diamond: DIAMOND,
};

/** "Eligible" means that there is no award yet. */
export function _getUsCertificationFromUnits(units: number): {
  level: Level | 'Eligible';
  threshold: number;
} {
  const level = LEVELS.findLast((each) => units >= THRESHOLDS[each]);
  return level
    ? { level, threshold: THRESHOLDS[level] }
    : { level: 'Eligible', threshold: THRESHOLDS.Certified };
}

/** The level with its number, if it has one: "3x Platinum". */
export function _miaaLabel(level: string, units: number): string {
  const one = { Platinum: PLATINUM, Diamond: DIAMOND }[level];
  const times = one ? Math.floor(units / one) : 1;
  return times > 1 ? `${times}x ${level}` : level;
}

const WORDS = LEVELS.map((level) => [level, level.toLowerCase()] as const);

/** The level in a label, however it is written. */
export function levelOf(label: string | null | undefined): Level | undefined {
  if (!label) return undefined;
  const words = label.toLowerCase();
  return WORDS.findLast(([, word]) => words.includes(word))?.[0];
}

/** Remembers the value of each label, because thousands of songs share a few of them. */
const values = new Map<string, number>();

/** The units that a label stands for. Use this to compare labels: "12x Platinum" is more than "Diamond". */
export function _miaaAwardValue(label: string | null | undefined): number {
  if (!label) return 0;
  const known = values.get(label);
  if (known !== undefined) return known;
  const value = readValue(label);
  values.set(label, value);
  return value;
}

/** The value of the label for so many units. Lists of thousands of works compare it without writing the labels. */
export function valueReached(units: number): number {
  const { level, threshold } = _getUsCertificationFromUnits(units);
  if (level === 'Eligible') return 0;
  return level === 'Platinum' || level === 'Diamond' ? threshold * Math.floor(units / threshold) : threshold;
}

function readValue(label: string): number {
  const level = levelOf(label);
  if (!level) return 0;
  const times = Number(/^(\d+)\s*[x×]/i.exec(label)?.[1] ?? 1);
  return THRESHOLDS[level] * (level === 'Platinum' || level === 'Diamond' ? times : 1);
}

/** Far more than any song has reached. A restored backup with other figures would fill the phone's memory with them. */
const MOST_DIAMONDS = 1_000;

/** All awards above the first value, up to and including the second. */
export function _miaaMilestones(previous: number, next: number): string[] {
  const platinums = Array.from({ length: 9 }, (_, more) => (more + 1) * PLATINUM);
  const held = Math.floor(previous / DIAMOND);
  const diamonds = Array.from(
    { length: Math.max(0, Math.min(MOST_DIAMONDS, Math.floor(next / DIAMOND)) - held) },
    (_, more) => (held + more + 1) * DIAMOND,
  );
  return [THRESHOLDS.Certified, THRESHOLDS.Silver, THRESHOLDS.Gold, ...platinums, ...diamonds]
    .filter((value) => value > previous && value <= next)
    .map((value) => _miaaLabel(_getUsCertificationFromUnits(value).level, value));
}
