/*
 * Chooses the big cards for the top of For You from the charts and the player's own releases. Each
 * card carries its own action, so the page can draw them all alike. The order is fixed, and a card
 * without content is left out. As the picks are random, another call can give other cards, and the
 * caller has to keep the result.
 */
import { pick } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { showToast } from '../../core/page';
import type { ChartSong } from '../../core/record/chart';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { state } from '../../core/state';
import { chartRowKey } from '../../world/charts/standing';
import { visit } from './way';

export interface HeroCard {
  badge: string;
  title: string;
  line: string;
  picture: string | null;
  onClick: () => void;
}

/** The big cards at the top. Some of them are others each time. */
export function heroCards(): HeroCard[] {
  const { songs, albums, artists } = CHART_DATA;
  const era = newestAlbum();
  // A released album of the player takes the place of this card, so there are at most four cards
  // in all.
  const album = era ? undefined : pick(albums.slice(0, 5));
  // The second to the sixth artist; the first one is passed over.
  const artist = pick(artists.slice(1, 6));
  // The song at the top has a card of its own, so this one comes from places 2 to 9, and only if
  // the chart has at least four songs.
  const hot = songs.length > 3 ? pick(songs.slice(1, 9)) : undefined;
  return [
    era && {
      badge: 'YOUR ERA',
      title: era.title,
      line: state.name,
      picture: era.coverArt,
      onClick: () => visit('album', { id: era.id }),
    },
    album && {
      badge: 'NEW RELEASE',
      title: album.title,
      line: album.artist,
      picture: album.cover,
      onClick: () => showToast('Pulse', 'Playing...', 'info'),
    },
    songs[0] && songCard('GLOBAL #1', songs[0]),
    artist && {
      badge: 'TRENDING',
      title: artist.name,
      line: 'On the rise',
      picture: artist.pic,
      onClick: () => hear(artist),
    },
    hot && songCard('HOT RIGHT NOW', hot),
  ].filter((each) => each !== undefined);
}

/** Other artists have no page here. */
export const hear = ({ name }: { name: string }): void => showToast('Pulse', name, 'info');

const songCard = (badge: string, song: ChartSong): HeroCard => ({
  badge,
  title: song.title,
  line: song.artist,
  picture: song.cover,
  // songOnPulse finds songs of the charts by this same key, which also exists for rows without an
  // id.
  onClick: () => visit('song', { id: chartRowKey(song) }),
});

/** Albums without a release week count as new. */
function newestAlbum(): Project | undefined {
  const week = (album: Project) => album.releaseWeek || album.releasedWeek || album.id;
  // Of two albums with the same week, the one earlier in the list stays: weeks 3, 9, 9 give the
  // second album. Without a released album the result is undefined, and heroCards shows a new
  // release from the charts instead.
  return state.projects
    .filter(isReleased)
    .reduce<Project | undefined>(
      (newest, album) => (newest && week(newest) >= week(album) ? newest : album),
      undefined,
    );
}
