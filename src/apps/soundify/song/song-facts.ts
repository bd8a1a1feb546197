import { CHART_DATA } from '../../../core/chart-world';
import { formatCompact, formatMoney } from '../../../core/format';
import { bestPlaceOf } from '../../../core/record/chart-run';
import { isReleased } from '../../../core/record/is-it-out';
import { isCountedByService, noStreams } from '../../../core/record/streams';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { songWith } from '../../../music/catalog/find';
import { playedAround } from '../../../music/catalog/played-around';
import { releaseLabelOf } from '../../../music/catalog/release-label';
import { playlistLift } from '../../../sim/model/playlist-placements';
import { getNPCProfile } from '../../../world/artists/profile';
import { chartRowKey } from '../../../world/charts/standing';
import { findPlaylist, songsOn } from '../playlists/playlists';
import { type AnySong, isMine } from './credits';

/** Looks among the player's songs first, then among the industry's. */
export const findSong = (id: number | string): AnySong | undefined =>
  songWith(id) ?? CHART_DATA.songs.find((song) => chartRowKey(song) === String(id));

/** Divides the streams of a song among the services, if nobody has counted them there. */
export function splitStreams(song: AnySong): void {
  const { streams, platStreams } = song;
  if (!(streams > 0) || isCountedByService(platStreams)) return;
  const share = (percent: number) => Math.floor((streams * percent) / 100);
  song.platStreams = {
    ...noStreams(),
    spotify: share(45),
    apple: share(25),
    youtube: share(20),
    soundcloud: share(10),
  };
}

/** The facts below a song. */
export function songStats(song: AnySong): readonly (readonly [label: string, value: string])[] {
  const { earnings, weeklyStreams, streams } = song;
  const peak = bestPlaceOf(song);
  const lift = isMine(song) ? playlistLift(song) : 0;
  return [
    ['Genre', genreOf(song)],
    [inSense('Released', 'on a date'), /\d{4}/.exec(song.releaseDate ?? '')?.[0] ?? '—'],
    ['Label', isMine(song) ? releaseLabelOf(song) : song.labelName || getNPCProfile(song.artist).label],
    ['Peak Rank', peak ? `#${peak}` : '—'],
    ['Earned', formatMoney(earnings || 0)],
    ['Weekly Streams', formatCompact(weeklyStreams)],
    ...(lift > 0 ? [['From Playlists', `+${formatCompact(lift)} next week`] as const] : []),
    ['All Streams', formatCompact(streams)],
  ];
}

function genreOf(song: AnySong): string {
  const own = song.genres?.join(' · ') || song.genre;
  // Songs by other artists have the genre of their artist.
  return own || (isMine(song) ? state.genre : getNPCProfile(song.artist).genre) || 'Unknown';
}

/** The ids of the songs that are played together with this one: the player's playlist, or what its artist has out. */
export function songsAround(song: AnySong, playlist?: string): (number | string)[] {
  const chosen = playlist === undefined ? undefined : findPlaylist(playlist);
  if (chosen)
    return songsOn(chosen)
      .filter(isReleased)
      .map(({ id }) => id);
  if (isMine(song)) return playedAround(song).map(({ id }) => id);
  return CHART_DATA.songs.filter(({ artist }) => artist === song.artist).map(chartRowKey);
}
