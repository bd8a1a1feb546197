import { uniform } from '../../core/chance';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import type { CountryStreams } from '../../core/record/streams';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { lblApplyCampaignPlatformMix, lblBoostWeeklyStreams } from '../model/label-campaign';
import { earlyCareerFactor, viralCeilingOf } from '../model/level-ceilings';
import { addPlatforms, splitPlatforms } from '../model/platform-split';
import { playFromPlaylists } from '../model/playlist-placements';
import { computeSongTier, updateSongPerformance } from '../model/song-performance';
import { neighbours } from './neighbours';
import { runPushes } from './songs/campaigns';
import { type Market, marketsInReach, shareOverCountries } from './songs/countries';
import { meetLuck } from './songs/good-luck';
import { capForNewcomer, naturalStreams } from './songs/natural-streams';
import { playersShareOf, sellSong, streamingRevenue } from './songs/revenue';
import type { Week } from './week';

/** Figures that are the same for every song of the week. */
interface Scene {
  /** A song that was played less than this last week rests. */
  least: number;
  /** How established the artist is, from 0 to 1. */
  fame: number;
  markets: readonly Market[];
  /** Released albums by id. */
  albums: ReadonlyMap<string, Project>;
}

/** The number of weeks in the song's curve. */
const REMEMBERED_WEEKS = 12;

/** Songs older than five years with hardly any plays are skipped. */
const FORGOTTEN = { age: 260, streams: 100 };

/**
 * Listeners remember no more songs of one artist than this. The others rest, with all that they have achieved, until
 * promotion or a trend brings them back.
 */
const REMEMBERED_SONGS = 2_000;

export function playSongs(week: Week): void {
  const scene: Scene = {
    least: leastRemembered(releasedSongs()),
    fame: earlyCareerFactor(),
    markets: marketsInReach(week),
    albums: new Map(state.projects.filter(isReleased).map((album) => [String(album.id), album])),
  };
  for (const song of state.songs) {
    if (isReleased(song)) playSong(song, week, scene);
    // A song that was taken down has lost its streams once, not every week again.
    else song.prevWeeklyStreams = song.weeklyStreams;
  }
}

function leastRemembered(songs: readonly Song[]): number {
  if (songs.length <= REMEMBERED_SONGS) return 0;
  return Math.max(1, Float64Array.from(songs, playsOf).sort().at(-REMEMBERED_SONGS)!);
}

/** What has just come out, alone or on an album, comes first. */
const playsOf = ({ pendingDebut, _albumLaunchBoost, weeklyStreams }: Song): number =>
  pendingDebut || _albumLaunchBoost ? Number.MAX_VALUE : weeklyStreams;

function playSong(song: Song, week: Week, scene: Scene): void {
  song.prevWeeklyStreams = song.weeklyStreams;
  const age = state.week - releaseWeekOf(song);
  const isResting = playsOf(song) < scene.least;
  if (!isResting && age > FORGOTTEN.age && song.weeklyStreams < FORGOTTEN.streams) return;

  const streams = countStreams(song, age, week, isResting ? 0 : streamsByItself(song, age, week, scene.fame));
  if (isResting && streams === 0) {
    rest(song);
    return;
  }
  shareOverServices(song, streams);
  hearInCountries(song, shareOverCountries(streams, scene.markets));
  const album = scene.albums.get(String(song.project));
  const revenue = earn(song, age, streams, week, album?.hasPhysical === true);
  recordWeek(song, streams);
  song.earnings += revenue;
  week.weeklyEarnings += revenue;
  week.totalWeeklyStreams += streams;
}

/** Nothing else of the song changes, so that it costs next to nothing in a week. */
function rest(song: Song): void {
  if (song.weeklyStreams === 0) return;
  song.weeklyStreams = 0;
  song.recentWeeks = [];
  song.regionalWeekly = {};
  song.lastWeeklyPlatformStreams = splitPlatforms(0);
}

/**
 * The week's streams of a song: the first week and its decline, then everything that raises or lowers it, and finally
 * the limit.
 */
function countStreams(song: Song, age: number, week: Week, byItself: number): number {
  let streams = byItself;
  const featured = featureTarget(song, age);
  const forced = neighbours.getForceHitWeeklyTarget(song);
  streams = lblBoostWeeklyStreams(song, forced ?? Math.max(streams, featured));
  streams += boost(song._socialCampaignStreamBonus);
  streams += runPushes(song, streams, state.week, week.streamCeil) + playFromPlaylists(song);

  // A forced hit gets its planned streams, which include promotion. The campaigns above are used up anyway.
  if (forced !== undefined) return forced;
  const most = Math.max(viralCeilingOf(song, week.streamCeil), featured);
  if (streams > most) streams = Math.max(most * uniform(0.9, 1), featured);
  return Math.max(0, Math.floor(streams));
}

function streamsByItself(song: Song, age: number, week: Week, fame: number): number {
  let streams = naturalStreams(song, age, state, week) + boost(song._albumLaunchBoost);
  if (age <= 3) streams *= leakFactor(song);
  streams = meetLuck(song, age, streams, week);
  return capForNewcomer(streams, song, age, fame, week.streamCeil);
}

const boost = (streams: number | undefined): number => Math.max(0, streams ?? 0);

function leakFactor({ leakDebutFactor }: Song): number {
  return Math.min(1.2, Math.max(0.5, leakDebutFactor || 1));
}

/** The least that a guest feature streams in its first weeks, thanks to the other artist's listeners. */
function featureTarget({ guestFeature, _featureWeeklyFloor = 0 }: Song, age: number): number {
  const left = guestFeature && [0, 1, 0.66, 0.52, 0.43][age];
  return Math.floor(_featureWeeklyFloor * (left || 0) * (state.difficulty === 'extreme' ? 0.55 : 1));
}

function shareOverServices(song: Song, streams: number): void {
  const split = splitPlatforms(streams);
  lblApplyCampaignPlatformMix(song, split);
  song.lastWeeklyPlatformStreams = split;
  addPlatforms(song.platStreams, split);
  addPlatforms(song.monthlyPlatStreams, split);
}

function hearInCountries(song: Song, streams: CountryStreams): void {
  song.regionalWeekly = streams;
  for (const country in streams) {
    song.regionalStreams[country] = (song.regionalStreams[country] ?? 0) + streams[country]!;
  }
}

/** The share of the income that is left for a new song if everybody could get it for free. */
const LEAKED_REVENUE = 0.75;

/** The dollars that the song makes for the player this week. */
function earn(song: Song, age: number, streams: number, week: Week, isSoldAsAlbum: boolean): number {
  const played = streamingRevenue(song.lastWeeklyPlatformStreams, week._ceil.perStreamBonus);
  // The copies of an album are sold as a whole, so they don't count as copies of this song.
  const sold = sellSong(song, streams, isSoldAsAlbum);
  const revenue = Math.floor(played * (song.leaked && age <= 3 ? LEAKED_REVENUE : 1) + sold);
  return Math.floor(revenue * playersShareOf(song));
}

function recordWeek(song: Song, streams: number): void {
  song.weeklyStreams = streams;
  song.recentWeeks = [...song.recentWeeks.slice(1 - REMEMBERED_WEEKS), streams];
  song.streams = Math.floor(song.streams + streams);
  song.peakWeeklyStreams = Math.max(song.peakWeeklyStreams, streams);
  if (song.pendingDebut) recordDebut(song, streams);
  if (boost(song._albumLaunchBoost)) {
    song.albumDebutContribution = song._albumLaunchBoost;
    delete song._albumLaunchBoost;
  }
  song.releaseEvent = computeSongTier(song);
  updateSongPerformance(song);
}

/**
 * Radio and promotion add to a week after its streams were counted. This keeps the curve and the best week in line with
 * the figure that the player sees.
 */
export function settleCurve(song: Song): void {
  if (song.pendingDebut || song.recentWeeks.length === 0) return;
  song.recentWeeks = [...song.recentWeeks.slice(0, -1), song.weeklyStreams];
  song.peakWeeklyStreams = Math.max(song.peakWeeklyStreams, song.weeklyStreams);
}

/** Records the first counted week for good. */
function recordDebut(song: Song, streams: number): void {
  if (!song.officialDebutStreams) {
    song.officialDebutStreams = streams;
    song.officialDebutWeek = state.week;
    song.officialDebutPlatforms = { ...song.lastWeeklyPlatformStreams };
  }
  // All later weeks follow this figure.
  if (boost(song._albumLaunchBoost)) song.debutStreams = Math.max(song.debutStreams, streams);
  song.pendingDebut = false;
}
