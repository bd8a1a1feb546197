import { titleGuests } from '../../../common/credits';
import { formatCompact, theCountry, withArticle } from '../../../core/format';
import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { COUNTRY_DATA } from '../../../data/countries';
import { SOUNDIFY_PLAYLISTS, type SoundifyPlaylist } from '../../../data/soundify-playlists.data';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { repairPresaveListings } from '../../../music/release/album/pre-saves';
import { getSoundifyListenerCap } from '../../../sim/model/monthly-listeners';
import { albums, newestFirst, type Release, shownSongs, singles } from './releases';

/** Corrects the figures when the app opens, before the page shows them. */
export function prepareMyPage(): void {
  repairPresaveListings();
  state.listeners = Math.min(Math.floor(count(state.listeners)), getSoundifyListenerCap());
}

const byWeeklyStreams = (one: Song, other: Song): number => other.weeklyStreams - one.weeklyStreams;

/** The player's most played songs, without hidden ones. */
export const popularSongs = (): Song[] => shownSongs().sort(byWeeklyStreams);

export const latestReleases = (): Release[] => [...albums(), ...singles()].sort(newestFirst);

/** Songs on which the player is a guest, including hidden ones. */
export const features = (): Song[] => state.songs.filter((song) => isReleased(song) && song.isFeature);

/** Soundify's own playlists with songs of the player, also with those that are still to come out. */
export function playlistsWithMe(): SoundifyPlaylist[] {
  const carrying = new Set(state.songs.flatMap(({ playlists }) => playlists));
  return SOUNDIFY_PLAYLISTS.filter(({ id }) => carrying.has(id));
}

/** The title with whoever else is on the song: "Salt (ft. Ida Marlow)". */
export function titleWithCredit({ title, ...song }: Song): string {
  const credit = creditOf(song);
  return credit ? `${title} (${credit})` : title;
}

function creditOf(song: Omit<Song, 'title'>): string {
  const { guestFeature, isFeature, jointAlbum, collabs } = song;
  const partners = titleGuests(song).join(', ');
  if (guestFeature) return '';
  if (partners && isFeature) return `ft. ${partners}`;
  if (partners && jointAlbum) return `& ${partners}`;
  return collabs.length > 0 ? `ft. ${collabs.map(({ name }) => name).join(', ')}` : '';
}

const LAST_RANK = 500;
const LISTENERS_A_RANK = 50_000;

export const worldRank = (): number =>
  Math.max(1, LAST_RANK - Math.floor(state.listeners / LISTENERS_A_RANK));

const LEAST_LETTERS = 6;

/** The player's own biography. Empty if it is too short to be shown. */
export const ownBio = (): string => {
  const bio = state.bio?.trim() ?? '';
  return bio.length >= LEAST_LETTERS ? bio : '';
};

/** The player's own biography, or one by Soundify if there is none. Call it while you draw: Soundify's is translated. */
export function bioText(): string {
  const { name, genre, country, fans, week, date } = state;
  const home = COUNTRY_DATA[country ?? '']?.name ?? (country || 'Unknown');
  const debut = date.getFullYear() - Math.floor(week / 52);
  return (
    ownBio() ||
    inLanguage(
      sentence`${name} is ${withArticle(genre)} artist from ${theCountry(home)}. Since debuting around ${debut}, they have accumulated over ${formatCompact(fans)} dedicated fans worldwide.`,
    )
  );
}
