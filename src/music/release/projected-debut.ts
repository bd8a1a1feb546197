import { chance, pick, uniform } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { ChartArtist } from '../../core/record/chart';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { earlyCareerFactor, getLevelCeilings } from '../../sim/model/level-ceilings';
import { recentSingles } from '../../sim/model/recent-singles';
import { type Outcome, rollOutcome, virality } from './outcome';

/** The expected result of a release. Different influences change it one after another. */
export interface Launch {
  outcome: Outcome;
  /** The streams of the first counted week. */
  debut: number;
  /** The lucky or unlucky factor that the song keeps. */
  destiny: number;
  /** Buzz from the story behind the song. */
  buzz: number;
  /** The song has gone viral thanks to its sample. */
  isViralFlip?: true;
  /** There were too many singles before it. */
  isSpam?: true;
  /** The artist had been silent for years. */
  isCold?: true;
}

const OUTCOME_LUCK: Record<Outcome, readonly [from: number, to: number]> = {
  flop: [0.2, 0.6],
  normal: [0.7, 1.3],
  hit: [1.8, 3.4],
  mega_hit: [3, 5.5],
};

/** Facts about the day of the release that don't depend on luck. */
interface ReleaseDay {
  /** There were too many singles in the last weeks. */
  isCrowded: boolean;
  /** The first guest who is an artist of the charts. */
  guest: ChartArtist | undefined;
  /** How established the artist is, from 0 to 1. */
  grown: number;
}

function releaseDay(song: Song): ReleaseDay {
  const names = song.collabs.map(({ name }) => name);
  return {
    isCrowded: !song.project && recentSingles().filter((other) => other !== song).length >= 3,
    guest: CHART_DATA.artists.find(({ name }) => names.includes(name)),
    grown: earlyCareerFactor(),
  };
}

/** Rolls the result of releasing the song today. Changes nothing. */
export function rollLaunch(song: Song): Launch {
  const day = releaseDay(song);
  const launch = project(song, rollOutcome(song), day);
  if (day.isCrowded) punishSpam(launch, song);
  punishSilence(launch);
  launch.debut *= uniform(...OUTCOME_LUCK[launch.outcome]);
  const isHit = launch.outcome === 'hit' || launch.outcome === 'mega_hit';
  launch.destiny = uniform(0.6, 1) + (isHit ? uniform(0, 0.6) : 0);
  launch.debut = withinReach(launch, song, day);
  return launch;
}

/** Lowers the result if there were too many singles lately. */
function punishSpam(launch: Launch, song: Song): void {
  launch.outcome = song.quality < 70 ? 'flop' : 'normal';
  launch.debut *= song.quality < 70 ? 0.1 : 0.4;
  launch.isSpam = true;
}

/** Lowers the result after years of silence. */
function punishSilence(launch: Launch): void {
  if (state.ghostPenaltySongs <= 0) return;
  launch.outcome = 'flop';
  launch.debut *= 0.35;
  launch.isCold = true;
}

/** Sometimes a bigger artist releases music on the same day. Returns their name. */
export function rollRival(): string | undefined {
  const isBigger = ({ isPlayer, buzz }: ChartArtist) => !isPlayer && (buzz ?? 0) > 1.5 * state.buzz;
  const rivals = CHART_DATA.artists.filter(isBigger).slice(0, 5);
  return rivals.length > 0 && chance(0.18) ? pick(rivals)?.name || 'a major artist' : undefined;
}

/** The share of the first week that is left next to a rival. */
export const BESIDE_RIVAL = 0.45;

/**
 * The expected result, step by step: first the artist's own fans, then guests, samples and promotion. Keep the order.
 */
function project(song: Song, outcome: Outcome, day: ReleaseDay): Launch {
  const { fans, buzz } = state;
  const debut =
    60 +
    Math.floor(uniform(0, 300)) +
    fans * uniform(0.006, 0.016) +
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

/** The share of a guest's fans who listen to the song. It is larger if the guest is much bigger than the artist. */
const crossover = (guestFans: number, fans: number): number =>
  Math.min(0.15, 0.02 + (0.03 * guestFans) / Math.max(fans, 1_000));

/** Adds the listeners who come because of a guest. */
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
  if (!sample) return;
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

/** Limits the first week to what is possible at the player's level. */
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
