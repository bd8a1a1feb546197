/*
 * Works out the figures of a career from the current state and turns them into a rating and a list
 * of milestones. careerSnapshot does the counting in one pass, and milestonesOf later reads its
 * result together with the live fan count. Nothing is stored, so a snapshot is as old as the call
 * that made it.
 */
import { getPlayerAwardWinCount } from '../../../career/awards/award-history';
import { count, orZero } from '../../../core/numbers';
import { wasInTop } from '../../../core/record/chart-run';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { labelNow } from '../../../music/catalog/release-label';

export interface Rating {
  /** The score must be higher than this. */
  above: number;
  name: string;
  colour: string;
}

/** The best one first. */
export const RATINGS: readonly Rating[] = [
  { above: 50_000, name: 'GOAT', colour: 'var(--color-gold)' },
  { above: 20_000, name: 'S', colour: '#d4af37' },
  { above: 8_000, name: 'A', colour: '#a78bfa' },
  { above: 3_000, name: 'B', colour: '#60a5fa' },
  { above: 1_000, name: 'C', colour: '#4ade80' },
  { above: 300, name: 'D', colour: '#facc15' },
  { above: Number.NEGATIVE_INFINITY, name: 'F', colour: '#9ca3af' },
];

/**
 * Streams that make a song a hit whatever its release event was. Exactly 1,000,000 is enough.
 */
const HIT = 1_000_000;
const BILLION = 1_000_000_000;

/**
 * Starts from 0, so an empty list gives 0.
 */
const sum = (songs: readonly Song[], figure: (song: Song) => number): number =>
  songs.reduce((total, song) => total + count(figure(song)), 0);

/** The whole career in figures, as they are now. */
export function careerSnapshot() {
  const released = releasedSongs();
  // The copy keeps released in its own order. Sorting is stable, so reversing first puts the later
  // of two songs with equal streams in front.
  const byStreams = [...released].reverse().sort((one, other) => other.streams - one.streams);
  // Streams and earnings are summed over all songs in state, while the counts and the average
  // quality use released songs only.
  const totalStreams = sum(state.songs, ({ streams }) => streams);
  const awards = getPlayerAwardWinCount();
  const hits = released.filter(
    ({ releaseEvent, streams }) => releaseEvent === 'hit' || streams >= HIT,
  ).length;
  // Goes by the release event alone. A song released as a flop that later passes a million streams
  // is in both counts, so the two rates needn't add up to 100.
  const flops = released.filter(({ releaseEvent }) => releaseEvent === 'flop').length;
  // For example, 1,000,000 fans give 100, 2 awards 400, 3 hits 150, 50 million streams 50 and a
  // buzz of 100 gives 200. That makes 900, which is a D.
  const score =
    orZero(state.fans) / 10_000 +
    awards * 200 +
    hits * 50 +
    totalStreams / 1_000_000 +
    orZero(state.buzz) * 2;
  const { label, ownedLabel } = state;
  // Whole percent of the released songs: 1 of 3 is 33. Without any it is 0, which avoids dividing
  // by zero.
  const share = (songs: number) => (released.length > 0 ? Math.round((100 * songs) / released.length) : 0);
  // The rating is the first limit the score exceeds, so exactly 1,000 is still a D. Years are
  // rounded to a tenth and start at 1: week 26 gives 1, week 78 gives 1.5. The buzz score reaches
  // its cap of 100 at a buzz of 10,000.
  return {
    rating: RATINGS.find(({ above }) => score > above)!,
    totalStreams,
    earnings: sum(state.songs, ({ earnings }) => earnings),
    released: released.length,
    biggestHit: byStreams[0],
    biggestFlop: flopBeside(byStreams),
    hits,
    awards,
    albums: state.projects.filter(isReleased).length,
    years: Math.max(1, Math.round((10 * state.week) / 52) / 10),
    labelName: labelNow(),
    isSigned: label.signed,
    ownsLabel: Boolean(ownedLabel?.name),
    quality: released.length > 0 ? Math.round(sum(released, ({ quality }) => quality) / released.length) : 0,
    topTens: released.filter((song) => wasInTop(10, song)).length,
    billions: released.filter(({ streams }) => streams >= BILLION).length,
    hitRate: share(hits),
    flopRate: share(flops),
    buzzScore: Math.min(100, Math.round(orZero(state.buzz) / 100)),
  };
}

export type Snapshot = ReturnType<typeof careerSnapshot>;

/** Of equal songs the later one counts. A career with one song has no flop beside its hit. */
function flopBeside(byStreams: readonly Song[]): Song | undefined {
  const least = byStreams.at(-1)?.streams;
  // The list has the later of equal songs first, so find returns that one. If all songs are equal
  // this is the hit itself, and the title check below drops it. An empty list gives undefined on
  // both sides, and so no flop.
  const flop = byStreams.find(({ streams }) => streams === least);
  return flop?.title === byStreams[0]?.title ? undefined : flop;
}

const plural = (figure: number, one: string): string => `${figure} ${one}${figure === 1 ? '' : 's'}`;

/** What the artist has reached, with an icon for each. */
export function milestonesOf(shot: Snapshot): [icon: string, text: string][] {
  const { totalStreams, awards, hits, albums, topTens, billions, isSigned, ownsLabel, labelName } = shot;
  const { fans } = state;
  // The order here is the order on the page. Milestones don't replace each other, so 10 million
  // fans show both fan lines. An owned label is named only while the artist isn't signed.
  const all: [isReached: boolean, icon: string, text: string][] = [
    [fans >= 1_000_000, 'users', 'Crossed 1 Million Fans'],
    [fans >= 10_000_000, 'star', '10M Fans — Superstar'],
    [totalStreams >= BILLION, 'headphones', '1 Billion Total Streams'],
    [awards > 0, 'trophy', `Won ${plural(awards, 'Award')}`],
    [hits >= 5, 'fire', `${hits} Certified Hits`],
    [albums > 0, 'compact-disc', `Released ${plural(albums, 'Album')}`],
    [topTens > 0, 'chart-line', plural(topTens, 'Top 10 Chart Hit')],
    [billions > 0, 'gem', plural(billions, 'Billion-Stream Song')],
    [isSigned, 'file-signature', `Signed to ${labelName}`],
    [!isSigned && ownsLabel, 'building', `Founded ${labelName}`],
  ];
  const reached = all.filter(([isReached]) => isReached);
  if (reached.length === 0) return [['seedling', 'Career Just Getting Started']];
  return reached.map(([, icon, text]) => [icon, text]);
}
