import { count } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import type { PlaylistPlacement } from '../../core/record/song-promotion';
import { state } from '../../core/state';
import type { SoundifyPlaylist } from '../../data/soundify-playlists.data';

/**
 * For playlists with new music: the oldest age of a song in weeks, and how many weeks the playlist raises its streams.
 */
const NEW_MUSIC: Partial<Record<string, { lastAge: number; boostWeeks: number }>> = {
  friday: { lastAge: 1, boostWeeks: 2 },
  radar: { lastAge: 4, boostWeeks: 4 },
};
const BOOST_WEEKS = 8;
/** The share of the extra streams that is left each week. */
const FADING = 0.9;
const MOST_IN_A_WEEK = 500_000;
const REVIEW_WEEKS = 4;
const GRACE_WEEKS = 8;

/** The streams by which editors judge a song that hasn't been out for a whole week. */
export const heardWeekly = ({ weeklyStreams, debutStreams }: Song): number =>
  count(weeklyStreams || debutStreams);

const baselineOf = (weekly: number): number => Math.max(1_000, Math.floor(weekly));

const placement = (weekly: number, addedWeek: number): PlaylistPlacement => ({
  addedWeek,
  lastReviewedWeek: state.week,
  baselineWeekly: baselineOf(weekly),
  pendingRelease: false,
  boostWeekly: 0,
  boostWeeksLeft: 0,
  boostWeeksTotal: 0,
});

/** What a place on an editorial playlist adds to a song: streams in its first week there, and for how many weeks. */
const liftFrom = (
  { id, difficulty }: SoundifyPlaylist,
  song: Song,
): Pick<PlaylistPlacement, 'boostWeekly' | 'boostWeeksTotal'> => ({
  boostWeekly: Math.min(300_000, Math.max(1_500, Math.floor(heardWeekly(song) * 0.07) + 100 * difficulty)),
  boostWeeksTotal: NEW_MUSIC[id]?.boostWeeks ?? BOOST_WEEKS,
});

/** In weeks since the release. */
const ageOf = (song: Song): number => state.week - (releaseWeekOf(song) || state.week);

/** Puts the song on an editorial playlist. If it is already there, the placement starts over. */
export function placeOn(playlist: SoundifyPlaylist, song: Song): PlaylistPlacement {
  const { id } = playlist;
  song.playlists = [...new Set([...song.playlists, id])];
  song.playlistAddedWeek ||= state.week;
  shareOlderBoost(song, id);
  song.playlistBoostModelV2 = true;

  const lift = liftFrom(playlist, song);
  const placed = {
    ...placement(heardWeekly(song), state.week),
    ...lift,
    pendingRelease: !isReleased(song),
    boostWeeksLeft: lift.boostWeeksTotal,
  };
  song.playlistPlacements[id] = placed;
  return placed;
}

/**
 * On older songs, one figure holds the extra streams of all playlists. This divides it among them before a new one is
 * added.
 */
function shareOlderBoost(song: Song, newId: string): void {
  const { playlistBoostWeekly: boost = 0, playlistBoostWeeksLeft: left = 0 } = song;
  if (song.playlistBoostModelV2 || !(boost > 0 && left > 0)) return;
  const others = song.playlists.filter((id) => id !== newId);
  for (const id of others) {
    const part = { boostWeekly: boost / others.length, boostWeeksLeft: left, boostWeeksTotal: BOOST_WEEKS };
    song.playlistPlacements[id] ??= placement(heardWeekly(song), song.playlistAddedWeek ?? state.week);
    Object.assign(song.playlistPlacements[id], part);
  }
}

/** The streams that playlists will add next week. Unreleased songs keep them for later. */
export function playlistLift(song: Song): number {
  if (!isReleased(song)) return 0;
  if (!song.playlistBoostModelV2) {
    const { playlistBoostWeekly: boost = 0, playlistBoostWeeksLeft: left = 0 } = song;
    return left > 0 ? Math.floor(faded(count(boost), BOOST_WEEKS - left)) : 0;
  }
  const lift = runningPlacements(song).reduce(
    (sum, { boostWeekly, boostWeeksTotal, boostWeeksLeft }) =>
      sum + faded(boostWeekly, boostWeeksTotal - boostWeeksLeft),
    0,
  );
  return Math.floor(Math.min(MOST_IN_A_WEEK, lift));
}

const faded = (boost: number, weeksUsed: number): number => boost * FADING ** Math.max(0, weeksUsed);

const runningPlacements = ({ playlists, playlistPlacements }: Song): PlaylistPlacement[] =>
  playlists.flatMap((id) => {
    const placed = playlistPlacements[id];
    return placed && placed.boostWeeksLeft > 0 ? placed : [];
  });

/** Like `playlistLift`, but uses the streams up. Called when the week is played. */
export function playFromPlaylists(song: Song): number {
  const lift = playlistLift(song);
  if (song.playlistBoostModelV2) {
    for (const placed of runningPlacements(song)) placed.boostWeeksLeft -= 1;
  } else if (song.playlistBoostWeeksLeft) {
    song.playlistBoostWeeksLeft = Math.max(0, song.playlistBoostWeeksLeft - 1);
    if (song.playlistBoostWeeksLeft === 0) song.playlistBoostWeekly = 0;
  }
  return lift;
}

/** Once a month, editors drop songs that too few people play. Returns the playlists that the song has left. */
export function reviewPlacements(song: Song): string[] {
  const ids = [...new Set(song.playlists)];
  const kept = ids.filter((id) => {
    const since = song.playlistAddedWeek ?? song.releasedWeek ?? state.week;
    song.playlistPlacements[id] ??= placement(song.weeklyStreams, since);
    return !isReleased(song) || staysOn(song, id, song.playlistPlacements[id]);
  });
  const left = ids.filter((id) => !kept.includes(id));
  for (const id of left) delete song.playlistPlacements[id];
  song.playlists = kept;
  return left;
}

function staysOn(song: Song, id: string, placed: PlaylistPlacement): boolean {
  const { week } = state;
  if (placed.pendingRelease) {
    const restart = {
      addedWeek: week,
      lastReviewedWeek: week,
      baselineWeekly: baselineOf(song.weeklyStreams),
    };
    Object.assign(placed, { pendingRelease: false, ...restart });
  }
  if (ageOf(song) > (NEW_MUSIC[id]?.lastAge ?? Number.POSITIVE_INFINITY)) return false;
  if (week - placed.lastReviewedWeek < REVIEW_WEEKS) return true;
  placed.lastReviewedWeek = week;
  const isHeld = song.weeklyStreams >= Math.max(500, placed.baselineWeekly * 0.35);
  return isHeld || week - placed.addedWeek < GRACE_WEEKS;
}
