/*
 * Puts together everything on the landing page as plain data: shelves of cards, each with a title,
 * some text, a picture and a destination. It reads the player's record and the chart world, sorts
 * and cuts the tracks, and turns them into cards with a fallback picture where a cover is missing.
 * Nothing is written to the state, so landing can be called at any time. The same cards are later
 * matched against the search by isFound.
 */
import { searchedBy } from '../../../common/search';
import { CHART_DATA } from '../../../core/chart-world';
import type { ChartArtist } from '../../../core/record/chart';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { PLAYLIST_COVERS } from '../../../data/pictures';
import { SOUNDIFY_PLAYLISTS, type SoundifyPlaylist } from '../../../data/soundify-playlists.data';
import { inBothLanguages, textOrName } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { type DesignedArt, editorialCover, soundifyDesignedArt } from '../pieces/designed-art';
import { playlistCover, songsOn } from '../playlists/playlists';
import { comingReleases, soundifyCountdown } from '../presaves/coming';
import { byPlays, industryTracks, myTracks, newestFirst, pageOf, type Track } from '../tracks';
import type { Destination } from '../way';

/** A card on a shelf, and the page that it opens. */
interface Card {
  title: string;
  line: string;
  cover?: string | null;
  art?: DesignedArt | null;
  badge?: string;
  isArtist?: boolean;
  to: Destination;
}

export interface Shelf {
  title: string;
  cards: readonly Card[];
}

export interface Landing {
  /** The picture for the pick of the week. */
  pick: string;
  /**
   * The order matters: the search page draws the first few at once and adds the others a frame
   * later.
   */
  shelves: Shelf[];
  /** Shown below the most awaited releases. */
  lastShelves: Shelf[];
}

/** The contents of the search page: new music, the player's own, and the industry's. */
export function landing(): Landing {
  const mine = myTracks();
  // Sorted here once, because the picture of the week, the hits and the weekly shelf all rely on
  // the strongest track being first.
  const industry = industryTracks().sort(byPlays);
  const all = [...mine, ...industry];
  // The eight youngest songs of the player. Sorting a copy leaves the order of the player's tracks
  // as it is in the combined list above.
  const recent = mine.toSorted((one, other) => one.age - other.age).slice(0, 8);
  // The player competes only with these eight songs, so an older one can't get in, however well it
  // does. Spreading into a new list keeps the sort from reordering the recent ones, which have a
  // shelf of their own.
  const weekly = [...recent, ...industry].sort(byPlays).slice(0, 10);
  // Used for two shelves, "Today's biggest hits" and "Popular songs", which therefore show the
  // same cards.
  const hits = industry.slice(0, 8).map((track) => trackCard(track, track.artist || 'Artist'));
  const playlists = SOUNDIFY_PLAYLISTS.map((playlist) => soundifyPlaylistCard(playlist, all));
  // Finds a card by the id of its playlist. Both lists have the same order, so the place of a card
  // leads to its playlist. The result is a list that can serve as a shelf or go through flatMap;
  // an unknown id simply adds nothing.
  const playlist = (id: string) => playlists.filter((_card, place) => SOUNDIFY_PLAYLISTS[place]!.id === id);
  // The top artist gives the shelf "More like" its name and is left out of it. With ten artists,
  // the popular shelf shows all ten and the other one the second to the seventh. Without any,
  // first is undefined and both shelves are empty.
  const [first, ...artists] = CHART_DATA.artists.slice(0, 10);

  return {
    pick: industry[0]?.cover || PLAYLIST_COVERS.hits,
    shelves: [
      ...shelfIfAny('Pre-orders & pre-saves', upcomingReleases()),
      { title: "It's new music Friday", cards: newMusic(all) ?? playlist('friday') },
      ...shelfIfAny(
        'Jump back in',
        recent.map((track) => trackCard(track, `${state.name} · Single`)),
      ),
      { title: 'Made for you', cards: playlists },
      ...shelfIfAny('Your playlists', myPlaylists()),
      {
        title: 'Popular artists',
        cards: (first ? [first, ...artists] : []).map((artist) => artistCard(artist, 'Artist')),
      },
      {
        title: `More like ${first?.name ?? 'your favorites'}`,
        cards: artists.slice(0, 6).map((artist) => artistCard(artist, 'Artist radio')),
      },
      { title: "Today's biggest hits", cards: hits },
      { title: 'Fresh new music', cards: ['radar', 'friday', 'discover'].flatMap(playlist) },
      {
        title: 'Weekly hits',
        cards: weekly.map((track) => trackCard(track, track.credit)),
      },
    ],
    lastShelves: [...shelfIfAny('Your album picks', myAlbums()), { title: 'Popular songs', cards: hits }],
  };
}

/**
 * Returns a list of one or none, to be spread among the other shelves. Those that don't go through
 * here appear even when they are empty.
 */
const shelfIfAny = (title: string, cards: readonly Card[]): Shelf[] =>
  cards.length > 0 ? [{ title, cards }] : [];

/**
 * The last parameter names the stock cover for a track that has none of its own.
 */
const trackCard = (track: Track, line: string, without: keyof typeof PLAYLIST_COVERS = 'hits'): Card => ({
  title: track.title,
  line,
  cover: track.cover || PLAYLIST_COVERS[without],
  to: pageOf(track),
});

const artistCard = ({ name, pic }: ChartArtist, line: string): Card => ({
  title: name,
  line,
  cover: pic,
  isArtist: true,
  to: ['artist', { name }],
});

/** The songs of this week. If there are none, those of the last four weeks. Null if there are none either. */
function newMusic(all: readonly Track[]): Card[] | null {
  // The filter returns a new list, so sorting it in place doesn't disturb the caller's tracks.
  const fresh = all.filter(({ age }) => age <= 4).sort(newestFirst);
  const isThisWeek = ({ age }: Track) => age <= 1;
  // With ages 0, 1 and 3 only the first two are shown. With 3 and 4 there is nothing from this
  // week, so both are shown and labelled as recent releases.
  const news = fresh.some(isThisWeek) ? fresh.filter(isThisWeek) : fresh;
  // Null and not an empty list, because the caller uses ?? to put the Friday playlist in its
  // place, and an empty list would pass as a result.
  if (news.length === 0) return null;
  return news
    .slice(0, 10)
    .map((track) =>
      trackCard(
        track,
        `${track.artist} · ${isThisWeek(track) ? 'New this week' : 'Recent release'}`,
        'friday',
      ),
    );
}

const myPlaylists = (): Card[] =>
  state.soundifyUserPlaylists.map((playlist) => {
    // Counts the songs that songsOn finds for the playlist. Singular and plural are two whole
    // sentences, so that each can be put into another language by itself.
    const { length } = songsOn(playlist);
    return {
      title: playlist.name,
      line:
        length === 1
          ? sentence`1 song · Created by ${state.name}`
          : sentence`${length} songs · Created by ${state.name}`,
      cover: playlistCover(playlist) || PLAYLIST_COVERS.hits,
      to: ['playlist', { id: playlist.id }],
    };
  });

/**
 * Takes the last five in the order of state.projects, whatever their week of release. The filter
 * has already made a copy, so reversing doesn't touch the state.
 */
const myAlbums = (): Card[] =>
  state.projects
    .filter(isReleased)
    .slice(-5)
    .reverse()
    .map((album) => ({
      title: album.title,
      line: `${state.name} · Album`,
      cover: albumCover(album) || PLAYLIST_COVERS.hits,
      to: ['album', { id: album.id }],
    }));

const soundifyPlaylistCard = (playlist: SoundifyPlaylist, tracks: readonly Track[]): Card => ({
  title: playlist.name,
  line: playlist.desc,
  cover: editorialCover(playlist.id),
  art: soundifyDesignedArt(playlist, tracks),
  to: ['editorialPlaylist', { id: playlist.id }],
});

/** Whether any text on the card contains the search, as the player reads it or in English. */
export function isFound({ title, line, badge, art }: Omit<Card, 'to'>, query: string): boolean {
  // Stays empty for a card without designed art. Otherwise it holds the words that belong to the
  // picture, so they can be found too.
  const picture = art && `SOUNDIFY ${art.word} ${art.name}`;
  return searchedBy(query)(inBothLanguages(badge), picture, title, line, textOrName(line));
}

/**
 * Applied after comingReleases has put albums and singles in order, so the limit holds for both
 * together. Singles are always labelled as live, while an album needs presaveEnabled for it.
 */
const MOST = 6;

/** The player's next releases, the earliest first. */
const upcomingReleases = (): Card[] =>
  comingReleases()
    .slice(0, MOST)
    .map(({ isAlbum, work, week, to }) => ({
      title: work.title,
      line: `${isAlbum ? 'Album' : 'Single'} · ${soundifyCountdown(week - state.week)}`,
      cover: (isAlbum ? albumCover(work) : work.coverArt) || PLAYLIST_COVERS.radar,
      badge: isAlbum && !work.presaveEnabled ? 'COMING SOON' : 'PRE-SAVE LIVE',
      to,
    }));

/** An album without a cover shows the cover of its first released song. */
const albumCover = ({ id, coverArt }: Pick<Project, 'id' | 'coverArt'>): string | null | undefined =>
  coverArt || state.songs.find((song) => song.project === id && isReleased(song))?.coverArt;
