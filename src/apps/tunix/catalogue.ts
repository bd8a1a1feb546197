import { CHART_DATA } from '../../core/chart-world';
import { count } from '../../core/numbers';
import type { ChartSong } from '../../core/record/chart';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { untilChange } from '../../shell/until-change';
import { chartRowKey } from '../../world/charts/standing';
import { songsOnTunix, tunixStreams, tunixWeekly } from '../../world/charts/tunix-charts';

/** A song of any artist as Tunix lists it. It is a copy. */
export interface Track {
  id: number | string;
  title: string;
  artist: string;
  cover: string | null;
  isMine: boolean;
  /** Streams on Tunix since the release, and last week. */
  streams: number;
  weekly: number;
  /** The key of the page that lists this track, if the catalogue doesn't have it. */
  onlyOn?: string;
}

/** A song that anybody can find on Tunix. */
export interface CatalogueTrack extends Track {
  genre: string;
  releaseWeek: number;
}

/** The player's songs, in the order of the career. */
export const own = untilChange(() => songsOnTunix().map(trackOf));

export const projects = (): Project[] => state.projects.filter(isReleased);

/** What the player has written about the album. Older careers keep it in another place. */
export const aboutAlbum = ({ albumMeta, ...album }: Project): string | undefined =>
  albumMeta.description || (album as { description?: string }).description;

export function trackOf(song: Song): CatalogueTrack {
  const { id, title, coverArt, genre, genres } = song;
  return {
    id,
    title,
    artist: song.artist || state.name,
    cover: coverArt,
    isMine: true,
    streams: tunixStreams(song),
    weekly: tunixWeekly(song),
    genre: genre || genres?.join(' ') || '',
    releaseWeek: releaseWeekOf(song),
  };
}

/** Every song on Tunix: first the player's, then those of the industry. */
export const catalog = untilChange((): readonly CatalogueTrack[] => [
  ...own(),
  ...CHART_DATA.songs
    .filter(({ isPlayer }) => !isPlayer)
    .map((song) => ({
      id: song.id ?? chartRowKey(song),
      title: song.title,
      artist: song.artist,
      cover: song.coverArt || song.cover,
      isMine: false,
      streams: tunixStreams(song),
      weekly: tunixWeekly(song),
      genre: song.genre ?? '',
      releaseWeek: releaseWeekOf(song),
    })),
]);

/** The industry's songs only tell how long they have been on the charts. */
const releaseWeekOf = (
  song:
    | Pick<ChartSong, 'weeksOnChart' | 'releasedWeek'>
    | Pick<Song, 'weeksOnChart' | 'releasedWeek' | 'releaseWeek'>,
): number =>
  count(
    song.releasedWeek ?? ('releaseWeek' in song ? song.releaseWeek : null) ?? state.week - song.weeksOnChart,
  );

/** All songs, the latest first. The player's take turns with those of others. */
export const newSongs = untilChange((): readonly CatalogueTrack[] => {
  const latest = [...catalog()].sort((one, other) => other.releaseWeek - one.releaseWeek);
  const mine = latest.filter(({ isMine }) => isMine);
  const others = latest.filter(({ isMine }) => !isMine);
  const turns = Math.min(mine.length, others.length);
  const songs: CatalogueTrack[] = [];
  for (let place = 0; place < turns; place++) songs.push(others[place]!, mine[place]!);
  return songs.concat(others.slice(turns), mine.slice(turns));
});

export const byWeek = (one: Track, other: Track): number => other.weekly - one.weekly;
export const byStreams = (one: Track, other: Track): number => other.streams - one.streams;
