import { albumCredit, titleWithGuests } from '../../../common/credits';
import { seeded } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import { firstSorted } from '../../../core/first-sorted';
import type { ChartArtist } from '../../../core/record/chart';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { albumTypeOf } from '../../../music/catalog/album-facts';
import { ownSongs } from '../../../music/catalog/ownership';
import { playingOrder } from '../../../music/catalog/tracks';
import { isOnSale } from '../../../music/downloads/on-sale';
import { isHit } from '../../../sim/model/hits';
import {
  generateNPCDiscography,
  type NpcDiscography,
  type NpcRelease,
} from '../../../world/artists/discography';
import type { Item } from '../item';
import { isNew } from '../reviews/reviews';
import { counted, iMusicGenreLabel, iMusicSongPrice, priceOfOthers } from '../song-facts';

/** A wide picture with a headline. */
export interface Banner extends Item {
  label: string;
  line: string;
  /** A portrait beside the cover. */
  photo?: string;
}

export interface Shelves {
  recentHits: Item[];
  arrivals: Item[];
  heroes: Banner[];
  featured: Banner[];
  viral: Item[];
  trending: Item[];
}

interface Rival extends NpcDiscography {
  artist: ChartArtist;
}

/**
 * All shelves of the store's first page. `seed` shuffles the viral hits. The lower shelves are only filled when they are
 * asked for.
 */
export function homeShelves(seed: string): Shelves {
  const songs = ownSongs().filter(isOnSale);
  const rivals = CHART_DATA.artists
    .filter(({ isPlayer }) => !isPlayer)
    .slice(0, 24)
    .map((artist): Rival => ({ artist, ...generateNPCDiscography(artist.name) }));
  const hits = rivals.flatMap(({ artist, singles }) =>
    singles.slice(0, 3).map((single) => ({ ...itemOf(single, artist), price: priceOfOthers(single) })),
  );
  // Describe only the songs that get a place: some careers have thousands.
  const places = Math.floor(hits.length / AFTER);
  const best = firstSorted(songs, places, (one, other) => other.streams - one.streams);
  return {
    recentHits: mixed(hits, best.map(itemOfMine)),
    arrivals: arrivals(songs, rivals),
    get heroes() {
      return heroes(songs, rivals);
    },
    get featured() {
      return featured(songs, rivals);
    },
    get viral() {
      return mixed(shuffled(hits, seed), shuffled(songs, seed).slice(0, places).map(itemOfMine));
    },
    get trending() {
      return trending(songs, rivals);
    },
  };
}

/** After four songs of others comes one of the player. */
const AFTER = 4;

/** Mixes the player's items into those of others. `rest` says whether those without a place come at the end. */
function mixed(others: readonly Item[], own: readonly Item[], rest = false): Item[] {
  const places = Math.floor(others.length / AFTER);
  const together = others.flatMap((item, place) => {
    const mine = (place + 1) % AFTER === 0 ? own[(place + 1) / AFTER - 1] : undefined;
    return mine ? [item, mine] : [item];
  });
  return rest ? [...together, ...own.slice(places)] : together;
}

function shuffled<Each>(items: readonly Each[], seed: string): Each[] {
  const luck = seeded(seed);
  return items
    .map((item) => [luck(), item] as const)
    .sort(([one], [other]) => one - other)
    .map(([, item]) => item);
}

const itemOf = ({ id, title, cover, explicit }: NpcRelease, { name }: ChartArtist): Item => ({
  key: id,
  title,
  artist: name,
  cover,
  isExplicit: explicit,
  to: { artist: name },
});

const itemOfMine = (song: Song): Item => ({
  key: String(song.id),
  title: titleWithGuests(song),
  artist: state.name,
  cover: song.coverArt,
  price: iMusicSongPrice(song),
  isExplicit: song.explicit,
  to: { song: song.id },
});

function arrivals(songs: readonly Song[], rivals: readonly Rival[]): Item[] {
  const newest = firstSorted(songs, 4, (one, other) => releaseWeekOf(other) - releaseWeekOf(one));
  return mixed(
    rivals.slice(0, 14).flatMap(({ artist, singles: [first] }) => (first ? itemOf(first, artist) : [])),
    newest.map((song) => ({ ...itemOfMine(song), title: song.title, badge: badgeOf(song) })),
    true,
  );
}

function badgeOf(song: Song): Item['badge'] {
  if (isNew(song)) return 'NEW';
  return isHit(song) ? 'HIT' : undefined;
}

/** The newest album of an artist, or their most successful single. */
const latestOf = ({ albums, singles }: Rival): NpcRelease | undefined => albums[0] ?? singles[0];

function heroes(songs: readonly Song[], rivals: readonly Rival[]): Banner[] {
  const albums = state.projects.filter(isOnSale).slice(0, 2);
  const singles = songs.filter(({ project }) => project === null).slice(0, 2);
  const own = [...albums.map(heroOfAlbum), ...singles.map(heroOfSingle)];
  const others = rivals.slice(0, 4).flatMap((rival): Banner[] => {
    const work = latestOf(rival);
    const { pic } = rival.artist;
    return work
      ? [{ ...itemOf(work, rival.artist), label: labelOf(work), line: String(work.year), photo: pic }]
      : [];
  });
  return [...others, ...own.slice(0, 2)];
}

/** "New EP" and the like are texts of their own. One with a gap would also fit "New York". */
const labelOf = ({ type, year }: NpcRelease): string =>
  year === new Date(state.date).getFullYear() ? ['New', type].join(' ') : type;

function heroOfAlbum(album: Project): Banner {
  const { id, title, coverArt, genre } = album;
  return {
    key: `album ${id}`,
    title,
    artist: albumCredit(album),
    cover: coverArt,
    to: { album: id },
    label: albumTypeOf(album),
    line: `${counted(playingOrder(album).length, 'track')} · ${iMusicGenreLabel({ genre })}`,
  };
}

function heroOfSingle(song: Song): Banner {
  const hit = song.releaseEvent === 'mega_hit' ? 'Smash Hit' : 'Hit Single';
  return {
    ...itemOfMine(song),
    label: isHit(song) ? hit : isNew(song) ? 'New Single' : 'Single',
    line: `${iMusicGenreLabel(song)} · ${iMusicSongPrice(song)}`,
  };
}

/** The editors' pick is a hit of the player, if there is one. The other two lead to the charts. */
function featured(songs: readonly Song[], rivals: readonly Rival[]): Banner[] {
  const hit = songs.find(isHit);
  const covers = rivals
    .slice(0, 3)
    .flatMap(({ artist, singles: [first] }) => (first ? itemOf(first, artist) : []));
  const [pick, hot, climber] = covers;
  const choice = hit ? { ...itemOfMine(hit), title: hit.title } : pick;
  return [
    ...(pick && choice
      ? [{ ...choice, label: 'iMusic Editors Pick', line: `"${choice.title}" — ${choice.artist}` }]
      : []),
    ...(hot
      ? [{ ...hot, label: 'Hot Right Now', line: 'The biggest songs this week', to: 'charts' as const }]
      : []),
    ...(climber
      ? [{ ...climber, label: 'Chart Climbers', line: 'Rising fast on iMusic', to: 'charts' as const }]
      : []),
  ];
}

function trending(songs: readonly Song[], rivals: readonly Rival[]): Item[] {
  const others = rivals.slice(0, 12).flatMap((rival) => {
    const work = latestOf(rival);
    return work ? itemOf(work, rival.artist) : [];
  });
  const own = songs.slice(0, 2).map((song) => ({ ...itemOfMine(song), title: song.title, price: undefined }));
  return [...others.slice(0, 8), ...own, ...others.slice(8)].slice(0, 14);
}
