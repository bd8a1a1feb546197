import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import type { DiscoveryPush } from '../../../core/record/song-promotion';

/** What pushes for a song that is out add to its week. They fade within three weeks. */
export function runPushes(song: Song, streams: number, currentWeek: number, streamCeil: number): number {
  const pushes = song.postReleaseCampaigns;
  if (pushes.length === 0) return 0;
  const strength = pushes.reduce((sum, push) => sum + strengthIn(currentWeek, push), 0);
  song.postReleaseCampaigns = pushes.filter(({ startWeek }) => currentWeek - startWeek < 3);
  return pushLift(strength, streams, streamCeil);
}

/** The week in which it was made hears nothing of a push. */
export function strengthIn(
  week: number,
  { startWeek, weeklyBoost }: Pick<DiscoveryPush, 'startWeek' | 'weeklyBoost'>,
): number {
  const age = week - startWeek;
  return age >= 1 && age <= 3 ? count(weeklyBoost) * 0.55 ** (age - 1) : 0;
}

/** The streams that come of so much promotion: never more than the song can carry. */
export function pushLift(strength: number, streams: number, streamCeil: number): number {
  const most = Math.max(1_500, Math.min(Math.max(1_500, streams * 0.35), streamCeil * 0.2));
  return Math.floor(most * (1 - Math.exp(-strength / most)));
}

const MOST_FROM_PLAYLISTS = 500_000;

/** Editorial playlists bring less with every week that the song is on them. */
export function playFromPlaylists(song: Song): number {
  if (!song.playlistBoostModelV2) return playFromOlderPlaylists(song);
  let boost = 0;
  for (const id of song.playlists) {
    const placement = song.playlistPlacements[id];
    if (!placement || !(placement.boostWeeksLeft > 0)) continue;
    const used = Math.max(0, placement.boostWeeksTotal - placement.boostWeeksLeft);
    boost += placement.boostWeekly * 0.9 ** used;
    placement.boostWeeksLeft -= 1;
  }
  return Math.floor(Math.min(MOST_FROM_PLAYLISTS, boost));
}

/** On older songs all playlists share one boost of eight weeks. */
function playFromOlderPlaylists(song: Song): number {
  const { playlistBoostWeekly: boost = 0, playlistBoostWeeksLeft: left = 0 } = song;
  if (!(boost > 0 && left > 0)) return 0;
  song.playlistBoostWeeksLeft = left - 1;
  if (left <= 1) song.playlistBoostWeekly = 0;
  return Math.floor(boost * 0.9 ** Math.max(0, 8 - left));
}
