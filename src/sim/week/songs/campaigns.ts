import type { Song } from '../../../core/record/song';

/** Promotion of a song that is out: it fades within three weeks, and never adds more than the song can carry. */
export function runPushes(song: Song, streams: number, currentWeek: number, streamCeil: number): number {
  if (song.postReleaseCampaigns.length === 0) return streams;
  const age = ({ startWeek }: { startWeek: number }) => currentWeek - startWeek;
  const push = song.postReleaseCampaigns
    .filter((campaign) => age(campaign) >= 1 && age(campaign) <= 3)
    .reduce((sum, campaign) => sum + campaign.weeklyBoost * 0.55 ** (age(campaign) - 1), 0);
  song.postReleaseCampaigns = song.postReleaseCampaigns.filter((campaign) => age(campaign) < 3);

  const most = Math.max(1_500, Math.min(Math.max(1_500, streams * 0.35), streamCeil * 0.2));
  return streams + Math.floor(most * (1 - Math.exp(-push / most)));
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
