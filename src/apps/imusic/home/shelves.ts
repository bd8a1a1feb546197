/*
 * Builds the shelves of the store's first page from the player's released songs and projects and
 * from generated records of the leading chart artists. `homeShelves` collects both sources once,
 * fills the two upper shelves at once and leaves the others to getters. Records become `Item`s
 * through `itemOf` for rivals and `itemOfMine` for the player, and `mixed` weaves the two kinds
 * together. Nothing here changes the state.
 */
import { counted } from '../../../common/counted';
import { titleWithGuests } from '../../../common/credits';
import { seeded } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import { firstSorted } from '../../../core/first-sorted';
import { formatCompact } from '../../../core/format';
import type { ChartArtist } from '../../../core/record/chart';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { playingOrder } from '../../../music/catalog/tracks';
import {
  generateNPCDiscography,
  type NpcDiscography,
  type NpcRelease,
} from '../../../world/artists/discography';
import { npcGenre } from '../../../world/artists/profile';
import type { Item } from '../item';
import { iMusicGenreLabel, iMusicSongPrice, isStoreHit, pictureOfOthers, priceLabel } from '../song-facts';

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

/**
 * An artist other than the player, together with the releases generated from their name.
 */
interface Rival extends NpcDiscography {
  artist: ChartArtist;
}

/**
 * All shelves of the store's first page. `seed` shuffles the viral hits. The lower shelves are only filled when they are
 * asked for.
 */
export function homeShelves(seed: string): Shelves {
  const songs = releasedSongs();
  // The player is taken out before the cut, so all 24 places can go to others.
  const rivals = CHART_DATA.artists
    .filter(({ isPlayer }) => !isPlayer)
    .slice(0, 24)
    .map((artist): Rival => ({ artist, ...generateNPCDiscography(artist.name) }));
  // The price follows from the position, so it is the same at each draw. The first rival's three
  // singles have the sums 0, 1 and 2 and cost 1.29, 0.99 and 1.29. It is set before the shuffle
  // and stays with its song among the viral hits.
  const hits = rivals.flatMap(({ artist, singles }, rank) =>
    singles.slice(0, 3).map((single, place) => ({
      ...itemOf(single, artist, place),
      price: priceLabel((rank + place) % 5 === 1 || (rank + place) % 5 === 3 ? 0.99 : 1.29),
    })),
  );
  // Describe only the songs that get a place: some careers have thousands.
  const places = Math.floor(hits.length / AFTER);
  const best = firstSorted(songs, places, (one, other) => other.streams - one.streams);
  return {
    recentHits: mixed(hits, best.map(itemOfMine)),
    arrivals: arrivals(songs, rivals),
    // Each read of this getter and the ones below computes its shelf anew, so read it once and
    // keep the result.
    get heroes() {
      return heroes(songs, rivals);
    },
    get featured() {
      return featured(songs, rivals);
    },
    get viral() {
      // The player's songs are shuffled as records and cut to the free places before they are
      // described, which spares the work for the rest. They come from the whole catalogue, not
      // just from the best sellers.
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
  // With nine others and own songs A, B and C, A follows the fourth and B the eighth. C has no
  // place: it is dropped, or put at the end if `rest` is set. If the own songs run out early, the
  // others simply go on.
  const places = Math.floor(others.length / AFTER);
  const together = others.flatMap((item, place) => {
    const mine = (place + 1) % AFTER === 0 ? own[(place + 1) / AFTER - 1] : undefined;
    return mine ? [item, mine] : [item];
  });
  return rest ? [...together, ...own.slice(places)] : together;
}

/**
 * Each item gets one random number and the list is sorted by these. Drawing inside the comparison
 * would make it inconsistent. The given array stays as it is, since `map` makes a new one to sort.
 */
function shuffled<Each>(items: readonly Each[], seed: string): Each[] {
  const luck = seeded(seed);
  return items
    .map((item) => [luck(), item] as const)
    .sort(([one], [other]) => one - other)
    .map(([, item]) => item);
}

/**
 * Leads to the artist, not to the release. There is no price here; the hits add theirs afterwards.
 */
const itemOf = ({ id, title, explicit }: NpcRelease, { name }: ChartArtist, place = 0): Item => ({
  key: id,
  title,
  artist: name,
  cover: pictureOfOthers(name, place),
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

/**
 * Rivals without a single are left out. With all 14 present there are three places among them, so
 * the fourth of the newest songs comes at the very end. Own titles are shown without the guests
 * that `itemOfMine` adds.
 */
function arrivals(songs: readonly Song[], rivals: readonly Rival[]): Item[] {
  const newest = firstSorted(songs, 4, (one, other) => releaseWeekOf(other) - releaseWeekOf(one));
  return mixed(
    rivals.slice(0, 14).flatMap(({ artist, singles: [first] }) => (first ? itemOf(first, artist) : [])),
    newest.map((song) => ({ ...itemOfMine(song), title: song.title, badges: badgesOf(song) })),
    true,
  );
}

/** How long a song counts as new, in weeks. */
const NEW = 4;

/**
 * The limit is included: in week 34 a song from week 30 is new, one from week 29 is not. Both
 * badges can appear together.
 */
const badgesOf = (song: Song): string[] => [
  ...(state.week - releaseWeekOf(song) <= NEW ? ['NEW'] : []),
  ...(song.releaseEvent === 'mega_hit' ? ['HIT'] : []),
];

/** The newest album of an artist, or their most successful single. */
const latestOf = ({ albums, singles }: Rival): NpcRelease | undefined => albums[0] ?? singles[0];

/**
 * Up to four rivals come first, then at most two works of the player. Albums go before singles:
 * two released albums leave no room for a single, one album leaves room for one.
 */
function heroes(songs: readonly Song[], rivals: readonly Rival[]): Banner[] {
  const albums = state.projects.filter(isReleased).slice(0, 2);
  const singles = songs.filter(({ project }) => !project).slice(0, 2);
  const own = [...albums.map(heroOfAlbum), ...singles.map(heroOfSingle)];
  const others = rivals.slice(0, 4).flatMap((rival): Banner[] => {
    const work = latestOf(rival);
    const { pic, name } = rival.artist;
    const label = work?.type === 'Album' ? 'New Album' : 'New Single';
    return work ? [{ ...itemOf(work, rival.artist), label, line: npcGenre(name) || 'Pop', photo: pic }] : [];
  });
  return [...others, ...own.slice(0, 2)];
}

/** The tracks from which on a record is an album. */
const ALBUM = 4;

/**
 * The label depends on the number of tracks in the playing order, not on the project's type: three
 * make an EP, four an album. The prefix in the key keeps album 7 apart from song 7, whose key is
 * the bare number.
 */
function heroOfAlbum(album: Project): Banner {
  const { id, title, coverArt, genre } = album;
  const tracks = playingOrder(album).length;
  return {
    key: `album ${id}`,
    title,
    artist: state.name,
    cover: coverArt,
    to: { album: id },
    label: tracks >= ALBUM ? 'Album' : 'EP',
    line: `${counted(tracks, 'track')} · ${iMusicGenreLabel({ genre })}`,
  };
}

const SINGLES: Readonly<Record<string, string>> = { mega_hit: 'Smash Hit', hit: 'Hit Single' };

/**
 * A release event that `SINGLES` doesn't list, or none at all, gives the label for a new single.
 */
const heroOfSingle = (song: Song): Banner => ({
  ...itemOfMine(song),
  label: SINGLES[song.releaseEvent ?? ''] ?? 'New Single',
  line: `${iMusicGenreLabel(song)} · ${formatCompact(song.streams)} streams`,
});

/** Three artists of the industry. The first place belongs to a hit of the player, if there is one. */
function featured(songs: readonly Song[], rivals: readonly Rival[]): Banner[] {
  const hit = songs.find(isStoreHit);
  const banners = [
    ['iMusic Editors Pick', `Featuring ${state.name}`],
    ['Hot Right Now', 'The biggest songs this week'],
    ['Chart Climbers', 'Rising fast on iMusic'],
  ] as const;
  // Labels belong to places, not to artists. A hit takes the first banner from the top rival, and
  // the second and third rivals keep theirs.
  return rivals.slice(0, banners.length).map(({ artist: { name } }, place) => {
    const [label, line] = banners[place]!;
    if (hit && place === 0) return { ...itemOfMine(hit), label, line: `"${hit.title}" — ${state.name}` };
    const to = { artist: name };
    return { key: label, title: name, artist: name, cover: pictureOfOthers(name), label, line, to };
  });
}

/**
 * The player's two songs stand after the first eight rivals, at places 9 and 10, or directly after
 * the last one if there are fewer. Twelve rivals and two songs make 14 at most.
 */
function trending(songs: readonly Song[], rivals: readonly Rival[]): Item[] {
  const others = rivals.slice(0, 12).flatMap((rival) => {
    const work = latestOf(rival);
    return work ? { ...itemOf(work, rival.artist), isExplicit: rival.singles[0]?.explicit } : [];
  });
  const own = songs.slice(0, 2).map((song) => ({ ...itemOfMine(song), title: song.title, price: undefined }));
  return [...others.slice(0, 8), ...own, ...others.slice(8)].slice(0, 14);
}
