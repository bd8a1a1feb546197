/*
 * Turns the figures of a finished life into a score, a tier, milestones and short sentences. It
 * works on the `PastLife` it is given and neither reads nor changes the running career, so an old
 * grave is judged anew whenever it is shown. `legacyScore` is the base: its result goes into
 * `tierOf` and `legacyPercent`, and `rememberedFor` quotes it. Changing a weight or a threshold
 * therefore changes the verdict on lives that ended long ago.
 */
import { AGE_YEAR } from '../../core/calendar';
import { formatNumber, withMinus } from '../../core/format';
import type { PastLife } from './past-life';

/** How a life is judged. These figures are written in their own way, rounded to the nearest. */

const nearest = (value: number): number => Math.floor(value + 0.5);

/**
 * The largest unit is tried first. 1,500 becomes 2K, 20 million becomes 20.0M, and anything below
 * 1,000 is written out in full.
 */
export function countText(value: number): string {
  if (value >= 1e9) return `${(value / 1e9).toFixed(1)}B`;
  if (value >= 1e6) return `${(value / 1e6).toFixed(1)}M`;
  if (value >= 1_000) return `${nearest(value / 1_000)}K`;
  return formatNumber(value);
}

/**
 * The limits are compared with the size without its sign, so debts are shortened like fortunes:
 * -1,234,567 becomes -$1.2M.
 */
export const moneyText = (value: number): string =>
  withMinus(value, (size) => {
    if (size >= 1e9) return `$${(size / 1e9).toFixed(2)}B`;
    if (size >= 1e6) return `$${(size / 1e6).toFixed(1)}M`;
    return size >= 1_000 ? `$${nearest(size / 1_000)}K` : `$${nearest(size)}`;
  });

/** From below 0, for those who died in debt, to 1000. */
export function legacyScore({ fans, totalStreams, netWorth, buzz, songsCount }: PastLife): number {
  // 100,000 fans are worth 15 points, a million streams 8, a million of net worth 10, 100 buzz 5
  // and a song 3. One strong figure can be enough: 125 million streams alone make 1,000.
  const points =
    (15 * fans) / 100_000 +
    (8 * totalStreams) / 1e6 +
    (10 * netWorth) / 1e6 +
    (5 * buzz) / 100 +
    3 * songsCount;
  // Only the top is capped. Rounding goes down, so 172.5 counts as 172, and a debt of 5 million
  // with nothing else gives -50.
  return Math.min(1_000, Math.floor(points));
}

/**
 * A score of 175 gives 18. Nothing is cut off at 0, so a score of -50 gives -5.
 */
export const legacyPercent = (score: number): number => nearest(score / 10);

export interface Tier {
  name: string;
  colour: string;
  icon: string;
}

/**
 * Must stay sorted from the highest limit down, because `tierOf` takes the first one that the
 * score reaches.
 */
const TIERS: readonly (readonly [from: number, tier: Tier])[] = [
  [900, { name: 'Immortal Legend', colour: '#f59e0b', icon: 'crown' }],
  [700, { name: 'Hall of Famer', colour: '#c084fc', icon: 'trophy' }],
  [500, { name: 'Global Superstar', colour: '#60a5fa', icon: 'star' }],
  [300, { name: 'Mainstream Act', colour: '#4ade80', icon: 'music' }],
  [150, { name: 'Rising Star', colour: '#fb923c', icon: 'fire' }],
];
/**
 * For scores below 150, those below 0 included.
 */
const LOCAL: Tier = { name: 'Local Artist', colour: '#9ca3af', icon: 'microphone' };

/**
 * The limits belong to the higher tier: 900 is an Immortal Legend, 899 a Hall of Famer.
 */
export const tierOf = (score: number): Tier => TIERS.find(([from]) => score >= from)?.[1] ?? LOCAL;

/**
 * The place is divided by the length of this list, so adding or removing a line gives many
 * existing graves another epitaph.
 */
const EPITAPHS: readonly ((name: string) => string)[] = [
  (name) => `${name} didn't just make music — they made moments.`,
  (name) => `Every note ${name} ever played still echoes somewhere.`,
  (name) => `The world was louder with ${name} in it.`,
  (name) => `${name} lived in sound and left us silence.`,
  () => 'They gave us songs. We gave them eternity.',
];

/** Depends on the place in the graveyard, and so changes with every further life. */
export const epitaph = (name: string, place: number): string => EPITAPHS[place % EPITAPHS.length]!(name);

/**
 * Graves that lack the number of weeks get 0 from `graveyard`, and then the year of death is told
 * instead.
 */
export const yearsActive = ({ weeksPlayed, yearDied }: PastLife): string =>
  weeksPlayed > 0 ? `~${nearest(weeksPlayed / AGE_YEAR)} yrs active` : `Died ${yearDied}`;

/**
 * Lists what was reached in a fixed order. Limits of the same figure don't exclude each other: a
 * worth of 100 million gives both 'Millionaire' and '100M Net Worth'. The result is never empty.
 */
export function milestones(life: PastLife): Fact[] {
  const { fans, totalStreams, netWorth, songsCount, buzz, label } = life;
  // The texts are built before the conditions are looked at. Without a label, the last one reads
  // 'Signed: null' and is dropped with its false condition.
  const reached = (
    [
      [fans >= 1e6, 'users', '1M+ Fans'],
      [totalStreams >= 1e9, 'headphones', '1 Billion Streams'],
      [netWorth >= 1e6, 'dollar-sign', 'Millionaire'],
      [netWorth >= 1e8, 'gem', '100M Net Worth'],
      [songsCount >= 20, 'compact-disc', '20+ Songs Released'],
      [buzz >= 5_000, 'fire', 'Viral Buzz Legend'],
      [Boolean(label), 'building', `Signed: ${label}`],
    ] as const
  ).flatMap(([isReached, icon, text]): Fact[] => (isReached ? [[icon, text]] : []));
  return reached.length > 0 ? reached : [['seedling', 'Career just begun']];
}

type Fact = [icon: string, text: string];

/**
 * The order of the lines is their rank, as only the first four that apply are kept. The score
 * always applies but comes last, so it is told when fewer than four others do. A modest life
 * without a genre has that line alone.
 */
export function rememberedFor(life: PastLife): string[] {
  const { fans, totalStreams, netWorth, songsCount, buzz, genre } = life;
  const lines = [
    fans >= 1e7 && `Amassing over ${countText(fans)} loyal fans worldwide`,
    totalStreams >= 1e9 && 'Surpassing 1 billion total streams',
    netWorth >= 1e7 && `Building a ${moneyText(netWorth)} empire`,
    songsCount >= 15 && `Releasing a ${songsCount}-song discography`,
    buzz >= 3_000 && `Reaching viral status with ${countText(buzz)} buzz points`,
    genre && `Defining the ${genre} sound of their era`,
    `Leaving behind a legacy score of ${legacyScore(life)}/1000`,
  ];
  // Removes both the `false` of a limit that wasn't reached and the empty string of a missing
  // genre.
  return lines.filter((line): line is string => Boolean(line)).slice(0, 4);
}

/** The bars of the recap: what fills each of them. */
export const metrics = (life: PastLife): [label: string, value: string, share: number][] => [
  ['Fame (Buzz)', countText(life.buzz), life.buzz / 15_000],
  ['Fans', countText(life.fans), life.fans / 1e8],
  ['Total Streams', countText(life.totalStreams), life.totalStreams / 5e9],
  ['Net Worth', moneyText(life.netWorth), life.netWorth / 5e8],
  ['Chirp Followers', countText(life.chirpFollowers), life.chirpFollowers / 5e7],
  ['Instapic Fans', countText(life.instapicFollowers), life.instapicFollowers / 5e7],
];
