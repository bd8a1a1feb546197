/*
 * Turns a key into the data of a collection page. A key is a kind and an id around a colon, such
 * as `album:7`; the kind chooses a builder, and the builder looks the id up in the catalogue,
 * playlists, charts or projects. A builder that finds nothing returns undefined, which callers
 * must expect. The keys of saved pages live in the shared state, so changing their form would
 * orphan those that careers already hold.
 */
import { counted } from '../../../common/counted';
import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { projectWith, songWith } from '../../../music/catalog/find';
import { tunixChart } from '../../../world/charts/tunix-charts';
import { albumTracks } from '../album-tracks';
import { aboutAlbum, byStreams, catalog, newSongs, own, projects, type Track } from '../catalogue';
import { editorialCover, rankedEditorialSongs } from '../editorials';
import { EDITORIALS } from '../editorials.data';
import { tracksOn, userPlaylist } from '../playlists';
import { REGIONS, type Region } from '../regions';
import { way } from '../way';

/** A page with a list of songs to play. Long lists are only worked out when they are read. */
export interface Collection {
  title: string;
  /** Who made it, and one fact about it. */
  owner: string;
  line: string;
  /** If it is missing, charts show a pattern in their colour and others the game's own artwork. */
  picture?: string | null;
  /**
   * Tints the whole page, and colours the pattern of charts.
   */
  colour: string;
  /**
   * Without it, the page leaves the paragraph out.
   */
  description?: string;
  /**
   * May be empty. The page then shows a message in place of the list.
   */
  tracks: readonly Track[];
  /** For charts. Their songs are numbered. */
  region?: Region;
  /** The song of the player that this page is about. A tap on its picture shows it as it plays. */
  songId?: number;
  /** The tab to which its arrow leads. */
  back: 'home' | 'charts' | 'profile';
}

/** The page with this key, or undefined if its album, artist or song has left Tunix. */
export function collectionWith(key: string, onlyOn?: string): Collection | undefined {
  // Only the first colon divides the key, so names may contain colons: `artist:A:B` gives the kind
  // `artist` and the id `A:B`.
  const kind = key.slice(0, key.indexOf(':'));
  const id = key.slice(kind.length + 1);
  // Songs are handled apart because they alone need `onlyOn`. A kind that isn't in the table gives
  // undefined.
  return kind === 'song' ? songPage(id, onlyOn) : FINDERS[kind]?.(id);
}

/**
 * The functions named here are hoisted, so the table can stand above them. `chartPage` is a
 * constant and must stay inside its arrow function, which runs later.
 */
const FINDERS: Readonly<Record<string, (id: string) => Collection | undefined>> = {
  album: albumPage,
  artist: artistPage,
  playlist: editorialPage,
  mix: mixPage,
  user: userPage,
  chart: (key) => {
    const region = REGIONS.find((each) => each.key === key);
    return region && chartPage(region);
  },
};

function albumPage(id: string): Collection | undefined {
  // The id was cut from a key and is therefore text, whatever type the project stores.
  const album = projects().find((project) => sameId(project.id, id));
  if (!album) return;
  return {
    title: album.title,
    owner: state.name,
    // Reads `this.tracks`, so it must be read from this object, as a spread does. An album without
    // a type and with three songs gives "Album" and a count of 3.
    get line() {
      return `${album.type || 'Album'} · ${counted(this.tracks.length, 'song')}`;
    },
    picture: album.coverArt,
    colour: '#58426c',
    description: aboutAlbum(album),
    back: 'profile',
    get tracks() {
      return albumTracks(album);
    },
  };
}

/**
 * Never undefined: a name without songs still gets a page, with a count of 0 and no picture.
 */
function artistPage(name: string): Collection {
  // `filter` makes a new array, so sorting it leaves the catalogue in its own order.
  const tracks = catalog()
    .filter(({ artist }) => artist === name)
    .sort(byStreams);
  return {
    title: name,
    owner: 'Tunix Artist',
    line: counted(tracks.length, 'released song'),
    picture: tracks[0]?.cover,
    colour: '#664b85',
    description: 'Explore this artist’s released catalogue.',
    back: 'home',
    tracks,
  };
}

const LONGEST_PLAYLIST = 50;

/**
 * The songs come already ranked, so the cut keeps the 50 that are played most.
 */
function editorialPage(id: string): Collection | undefined {
  const playlist = EDITORIALS.find((each) => each.id === id);
  return (
    playlist && {
      title: playlist.title,
      owner: 'Tunix Editorial',
      line: 'Updated this week',
      picture: editorialCover(playlist),
      colour: playlist.colour,
      description: playlist.description,
      back: 'home',
      tracks: rankedEditorialSongs(id).slice(0, LONGEST_PLAYLIST),
    }
  );
}

function userPage(id: string): Collection | undefined {
  const playlist = userPlaylist(id);
  return (
    playlist && {
      title: playlist.title,
      owner: state.name,
      line: 'Artist-created playlist',
      picture: playlist.coverArt,
      colour: '#6940a0',
      tracks: tracksOn(playlist),
      back: 'profile',
    }
  );
}

const LONGEST_MIX = 25;

/**
 * Functions, so that the songs and the player's name are read when a mix is opened and not when
 * the module loads. The home page links to these names.
 */
const MIXES: Readonly<Record<string, () => [title: string, tracks: readonly Track[]]>> = {
  new: () => ['New Music Mix', newSongs().slice(0, LONGEST_MIX)],
  station: () => ['Personal Station', essentials()],
  essentials: () => [sentence`${state.name} Essentials`, essentials()],
};

/** The player's songs, the most played first. */
export const essentials = (): Track[] =>
  own()
    .toSorted(byStreams)
    .map((track) => ({ ...track, artist: state.name }));

function mixPage(kind: string): Collection | undefined {
  // An unknown kind falls back to an empty array, which leaves both names undefined. A mix without
  // songs still opens, since an empty array is truthy.
  const [title, tracks] = MIXES[kind]?.() ?? [];
  if (!title || !tracks) return;
  return {
    title: inLanguage(title),
    owner: 'Made for You',
    line: 'Updated with your catalogue',
    picture: tracks[0]?.cover,
    colour: '#6940a0',
    description: 'A mix built from released music in your world.',
    back: 'home',
    tracks,
  };
}

const chartPage = (region: Region): Collection => ({
  title: inLanguage(sentence`Top 100: ${region.name}`),
  owner: 'Tunix',
  line: 'Updated this week',
  colour: region.colour,
  description: sentence`The biggest songs in ${region.name} this week. Ranked by estimated weekly Tunix streams from the game’s platform and regional ledgers.`,
  back: 'charts',
  // A getter, because building the region doesn't need its hundred songs until the page is read.
  get tracks() {
    return chartTracks(region);
  },
  region,
});

function chartTracks({ key, country }: Region): Track[] {
  // Keyed by text because ids in the chart and the catalogue may differ in type, and a Map
  // compares strictly.
  const known = new Map(catalog().map((track) => [String(track.id), track]));
  return tunixChart(country).map((row): Track => {
    const { id, title, artist, cover, streams, weeklyStreams: weekly } = row;
    const track = known.get(String(id));
    // A song of the catalogue keeps its own facts, but takes the weekly streams of this chart.
    if (track) return { ...track, weekly };
    // Songs that only the chart knows carry its key, for example `chart:Nigeria`, so that
    // `songPage` can find them again.
    return { id, title, artist, cover, isMine: false, streams, weekly, onlyOn: `chart:${key}` };
  });
}

function songPage(id: string, onlyOn?: string): Collection | undefined {
  // With `onlyOn`, the song is sought in that collection alone. The catalogue is searched if there
  // is no such key or it leads nowhere.
  const list = onlyOn === undefined ? undefined : collectionWith(onlyOn);
  const track = (list?.tracks ?? catalog()).find((each) => sameId(each.id, id));
  if (!track) return;
  const { title, artist, cover, streams, weekly } = track;
  const song = track.isMine ? songWith(id) : undefined;
  const album = song?.project ? projectWith(song.project) : undefined;
  // Rows built by `chartTracks` have no genre, so the property is tested first. Such songs are
  // described as "Song".
  const genre = 'genre' in track && track.genre;
  const facts = [album?.title, genre || 'Song', sentence`${formatCompact(weekly)} streams this week`];
  return {
    title,
    owner: artist,
    line: sentence`${formatCompact(streams)} Tunix streams`,
    picture: cover || album?.coverArt,
    colour: '#624577',
    description: facts.filter(Boolean).join(' · '),
    tracks: [track],
    songId: song?.id,
    back: way.currentTab() === 'profile' ? 'profile' : 'home',
  };
}

export const isSaved = (key: string): boolean => state.tunixSavedCollections.includes(key);

/** Adds a page to the player's library, or removes it. */
export function toggleSaved(key: string): void {
  const others = state.tunixSavedCollections.filter((each) => each !== key);
  // Must be asked before the list is replaced below, or the answer would be reversed.
  const isNew = !isSaved(key);
  state.tunixSavedCollections = isNew ? [...others, key] : others;
  updateUI();
  showToast('Tunix', isNew ? 'Added to your library' : 'Removed from your library');
}
