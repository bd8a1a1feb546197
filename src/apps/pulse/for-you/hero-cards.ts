import { seeded } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import type { ChartSong } from '../../../core/record/chart';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import { state } from '../../../core/state';
import { chartRowKey } from '../../../world/charts/standing';
import type { Destination } from '../way';

export interface HeroCard {
  badge: string;
  title: string;
  line: string;
  picture: string | null;
  to: Destination;
}

/** The big cards at the top. They change every week. */
export function heroCards(): HeroCard[] {
  const { songs, albums } = CHART_DATA;
  const luck = seeded(`Pulse ${state.week}`);
  const oneOf = <T>(list: readonly T[]): T | undefined => list[Math.floor(luck() * list.length)];

  const era = newestAlbum();
  const album = era ? undefined : oneOf(albums.slice(0, 5));
  const artist = oneOf(artistsToHear().slice(0, 5));
  const hot = songs.length > 3 ? oneOf(songs.slice(1, 9)) : undefined;
  return [
    era && card('YOUR ERA', 'album', { ...era, artist: state.name, cover: era.coverArt }),
    album && card('NEW RELEASE', 'album', album),
    songs[0] && card('GLOBAL #1', 'song', songs[0]),
    artist && { badge: 'TRENDING', ...artist, line: 'On the rise' },
    hot && card('HOT RIGHT NOW', 'song', hot),
  ].filter((each) => each !== undefined);
}

/**
 * The greatest artists after the first one. Artists have no page here, so the most successful song of each opens instead,
 * and those without a song on the charts are left out.
 */
export function artistsToHear(): Omit<HeroCard, 'badge' | 'line'>[] {
  const hits = new Map(CHART_DATA.songs.toReversed().map((song) => [song.artist, song]));
  return CHART_DATA.artists.slice(1).flatMap(({ name, pic }) => {
    const hit = hits.get(name);
    return hit ? [{ title: name, picture: pic, to: ['song', { id: chartRowKey(hit) }] as const }] : [];
  });
}

type Work = Pick<ChartSong, 'id' | 'labelRelId' | 'labelAlbumId' | 'title' | 'artist' | 'cover'>;

const card = (badge: string, page: 'song' | 'album', work: Work): HeroCard => ({
  badge,
  title: work.title,
  line: work.artist,
  picture: work.cover,
  to: [page, { id: chartRowKey(work) }],
});

/** Albums without a release week count as new. */
function newestAlbum(): Project | undefined {
  const week = (album: Project) => releaseWeekOf(album) || album.id;
  return state.projects
    .filter(isReleased)
    .reduce<Project | undefined>(
      (newest, album) => (newest && week(newest) >= week(album) ? newest : album),
      undefined,
    );
}
