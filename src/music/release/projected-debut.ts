import { chance, pick, uniform } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { ChartArtist } from '../../core/record/chart';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { earlyCareerFactor, getLevelCeilings } from '../../sim/model/level-ceilings';
import { isOwnSingle, recentSingles } from '../../sim/model/recent-singles';
import { type Outcome, rollOutcome, virality } from './outcome';

/** What a release is worth so far: each of the things that carry it may lift both. */
export interface Launch {
  outcome: Outcome;
  /** Streams of the first counted week. */
  debut: number;
  /** What the song keeps of its luck. */
  destiny: number;
  /** Talk about how it came about. */
  buzz: number;
  /** Everybody speaks of the sample. */
  isViralFlip?: true;
  /** There were too many before it. */
  isSpam?: true;
  /** The artist had been away for years. */
  isCold?: true;
}

const OUTCOME_LUCK: Record<Outcome, readonly [from: number, to: number]> = {
  flop: [0.2, 0.6],
  normal: [0.7, 1.3],
  hit: [1.8, 3.4],
  mega_hit: [3, 5.5],
};

/** What a release finds today, whatever its luck: a forecast looks it up once for all that it rolls. */
export interface ReleaseDay {
  /** There were too many singles before it. */
  isCrowded: boolean;
  /** The first guest whom the charts know. */
  guest: ChartArtist | undefined;
  /** How far the artist has come, from 0 to 1. */
  grown: number;
}

/** For a forecast the song is `coming`, and counts as if it were out. */
export function releaseDay(song: Song, coming = 0): ReleaseDay {
  const names = song.collabs.map(({ name }) => name);
  return {
    isCrowded: isOwnSingle(song) && recentSingles().filter((other) => other !== song).length >= 3,
    guest: names.length > 0 ? CHART_DATA.artists.find(({ name }) => names.includes(name)) : undefined,
    grown: earlyCareerFactor(coming),
  };
}

/** How a release of the song goes today. Nothing is written or told, so that a forecast can ask as well. */
export function rollLaunch(song: Song, day = releaseDay(song)): Launch {
  const launch = project(song, rollOutcome(song), day);
  if (day.isCrowded) punishSpam(launch, song);
  punishSilence(launch);
  launch.debut *= uniform(...OUTCOME_LUCK[launch.outcome]);
  const isHit = launch.outcome === 'hit' || launch.outcome === 'mega_hit';
  launch.destiny = uniform(0.6, 1) + (isHit ? uniform(0, 0.6) : 0);
  launch.debut = withinReach(launch, song, day);
  return launch;
}

/** Singles that come too fast drown one another. */
function punishSpam(launch: Launch, song: Song): void {
  launch.outcome = song.quality < 70 ? 'flop' : 'normal';
  launch.debut *= song.quality < 70 ? 0.1 : 0.4;
  launch.isSpam = true;
}

/** Who was away for years is forgotten at first. */
function punishSilence(launch: Launch): void {
  if (state.ghostPenaltySongs <= 0) return;
  launch.outcome = 'flop';
  launch.debut *= 0.35;
  launch.isCold = true;
}

/** The names that would overshadow a release. */
export const possibleRivals = (): ChartArtist[] =>
  CHART_DATA.artists.filter(({ isPlayer, buzz }) => !isPlayer && (buzz ?? 0) > 1.5 * state.buzz).slice(0, 5);

/** Sometimes a bigger name comes out on the same day. Answers who. */
export const rollRival = (rivals = possibleRivals()): string | undefined =>
  rivals.length > 0 && chance(0.18) ? pick(rivals)?.name || 'a major artist' : undefined;

/** What a rival leaves of a debut. */
export const BESIDE_RIVAL = 0.45;

/** Beyond so many fans a new single is an event: about half of the others play it once. */
const WORLD_FAMOUS = 1_000_000;

/** From the artist's own crowd to everything that was done for the song, in this order. */
function project(song: Song, outcome: Outcome, day: ReleaseDay): Launch {
  const { fans, buzz } = state;
  const debut =
    60 +
    Math.floor(uniform(0, 300)) +
    fans * uniform(0.006, 0.016) +
    Math.max(0, fans - WORLD_FAMOUS) * uniform(0.3, 0.8) +
    Math.log10(buzz + 1) * uniform(1_200, 5_200);
  const launch: Launch = { outcome, debut, destiny: 1, buzz: 0 };
  for (const lift of [promote, answerDemand, feature, promoteWithGuests, singFromJail, flipSample])
    lift(launch, song, day);
  return launch;
}

function promote(launch: Launch, { promotionBudget: hype }: Song): void {
  if (hype <= 0) return;
  launch.debut *= 1 + Math.min(0.55, (0.55 * hype) / 10_000) * uniform(0.8, 1);
  if (hype >= 5_000 && launch.outcome === 'normal' && chance(0.25)) launch.outcome = 'hit';
  if (hype >= 8_000 && launch.outcome !== 'mega_hit' && chance(0.25)) launch.outcome = 'hit';
}

function answerDemand(launch: Launch, song: Song): void {
  const [preSaves, demand] = [Math.max(0, song.preReleasePreSaves), Math.max(0, song.preReleaseDemand)];
  if (preSaves === 0 && demand === 0) return;
  launch.debut += preSaves * uniform(0.72, 1.2) + demand * uniform(0.22, 0.44);
  launch.debut *= 1 + Math.min(1.35, virality(song) / 82);
}

/** The part of a guest's fans who come to listen to somebody with so many: the more, the bigger the guest is beside them. */
export const crossover = (guestFans: number, fans: number): number =>
  Math.min(0.15, 0.02 + (0.03 * guestFans) / Math.max(fans, 1_000));

/** The guest's fans come to listen, and a bigger guest makes a bigger moment. */
function feature(launch: Launch, { collabs, quality }: Song, { guest }: ReleaseDay): void {
  if (collabs.length === 0) return;
  const guestBuzz = guest ? (guest.buzz ?? 500) : 300;
  const guestFans = guest ? guest.totalFans || guest.weeklyStreams || guestBuzz * 500 : 50_000;
  const fans = state.fans || 1_000;
  const ratio = guestFans / Math.max(fans, 1_000);
  launch.debut += Math.floor(guestFans * crossover(guestFans, fans) * uniform(0.6, 1.4));
  launch.debut += Math.floor(fans * 0.08 * uniform(0.5, 1));

  if (guestBuzz > 300 && quality >= 60 && chance(0.45)) launch.outcome = 'hit';
  if (guestBuzz > 800 && ratio > 2 && quality >= 60 && chance(0.65)) launch.outcome = 'hit';
  if (guestBuzz > 3_000 && ratio > 5 && quality >= 65 && chance(0.5)) launch.outcome = 'mega_hit';
  if (guestBuzz > 1_000 && state.buzz > 500 && quality >= 70 && chance(0.55)) launch.outcome = 'mega_hit';
}

function promoteWithGuests(launch: Launch, { promotionBudget, collabs, quality }: Song): void {
  if (promotionBudget < 3_000 || collabs.length === 0 || quality < 65) return;
  if (launch.outcome === 'flop') launch.outcome = 'normal';
  if (launch.outcome === 'normal' && chance(0.7)) launch.outcome = 'hit';
  if (launch.outcome === 'hit' && chance(0.3)) launch.outcome = 'mega_hit';
  launch.debut *= 1.5;
}

function singFromJail(launch: Launch, { isJailTrack }: Song): void {
  if (!isJailTrack) return;
  launch.debut *= 1.5;
  launch.buzz += 10;
}

function flipSample(launch: Launch, { sampleData: sample }: Song): void {
  // Nobody comes to hear an artist quote themselves.
  if (!sample || sample.ownSong) return;
  const fame = Math.min(1, (sample.streams || 100_000) / 5_000_000);
  launch.debut += Math.floor(fame * 300_000 * uniform(0.5, 1.3));
  if (launch.outcome !== 'mega_hit' && chance(0.08 + 0.3 * fame)) {
    launch.outcome = launch.outcome === 'flop' ? 'normal' : 'hit';
    if (chance(0.35)) launch.outcome = 'mega_hit';
    launch.isViralFlip = true;
  }
  if (!sample.cleared) return;
  launch.debut = Math.floor(launch.debut * 1.15);
  launch.buzz += Math.floor(fame * 40);
}

const SHARE_OF_CEILING: Record<Outcome, number> = { flop: 0.25, normal: 0.55, hit: 0.85, mega_hit: 1 };

/** No debut is larger than an artist of this level can draw. */
function withinReach({ outcome, debut }: Launch, song: Song, { grown }: ReleaseDay): number {
  const { streamPerSong, overshoot } = getLevelCeilings();
  const lift = 1 + Math.min(1.65, virality(song) / 62);
  const cap = streamPerSong * uniform(0.85, overshoot + 0.1) * lift * SHARE_OF_CEILING[outcome];
  const reached = Math.max(0, Math.floor(Math.min(debut, cap)));

  if (grown >= 1) return reached;
  const waiting = Math.max(0, song.preReleasePreSaves) + 0.65 * Math.max(0, song.preReleaseDemand);
  const earlyCap = Math.min(cap, streamPerSong * (0.003 + 0.85 * grown) + waiting);
  return reached > earlyCap ? Math.floor(earlyCap * uniform(0.6, 0.9)) : reached;
}
