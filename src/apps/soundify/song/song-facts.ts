import { CHART_DATA } from '../../../core/chart-world';
import { formatCompact, formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { songWith } from '../../../music/catalog/find';
import { releaseLabelOf } from '../../../music/catalog/release-label';
import { cvtGameReleaseYear } from '../../../music/release/release-date';
import { playlistLift } from '../../../sim/model/playlist-placements';
import { getNPCProfile } from '../../../world/artists/profile';
import { chartRowKey } from '../../../world/charts/standing';
import { type AnySong, isMine } from './credits';

/** Looks among the player's songs first, then among the industry's. */
export const findSong = (id: number | string): AnySong | undefined =>
  songWith(id) ?? CHART_DATA.songs.find((song) => chartRowKey(song) === String(id));

/** The facts below a song. */
export function songStats(song: AnySong): readonly (readonly [label: string, value: string])[] {
  const { peakRank, earnings, weeklyStreams, streams } = song;
  const lift = isMine(song) ? playlistLift(song) : 0;
  return [
    ['Genre', genreOf(song)],
    ['Released', String(releaseYearOf(song))],
    ['Label', isMine(song) ? releaseLabelOf(song) : song.labelName || getNPCProfile(song.artist).label],
    ['Peak Rank', peakRank ? `#${peakRank}` : '—'],
    // What others earn is their own business.
    ...(isMine(song) ? [['Earned', formatMoney(earnings)] as const] : []),
    ['Weekly Streams', formatCompact(weeklyStreams)],
    ...(lift > 0 ? [['From Playlists', `+${formatCompact(lift)} next week`] as const] : []),
    ['All Streams', formatCompact(streams)],
  ];
}

/** Songs by other artists only tell how long they have been on the charts. */
function releaseYearOf(song: AnySong): number {
  const { weeksOnChart = 0 } = song;
  return cvtGameReleaseYear(isMine(song) ? song : { releasedWeek: Math.max(1, state.week - weeksOnChart) });
}

function genreOf(song: AnySong): string {
  const own = song.genres?.join(' · ') || song.genre;
  // Songs by other artists have the genre of their artist.
  return own || (isMine(song) ? state.genre : getNPCProfile(song.artist).genre) || 'Unknown';
}
