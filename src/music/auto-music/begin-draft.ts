import { counted } from '../../common/counted';
import { showToast } from '../../core/page';
import { makeSong, type Song } from '../../core/record/song';
import type { CatalogueSource } from '../../core/record/song-credits';
import { state } from '../../core/state';
import { isSameGenre } from '../../data/genres';
import { changeDraft, draft } from '../album-creator/draft';
import { ALBUM_GENRES } from '../album-creator/genres.data';
import { dropKeptAlbum, openProjectCreator } from '../album-creator/visit';
import { getProjectConstraints } from '../catalog/track-range';
import { dropDraft } from '../studio/draft';
import { openSongCreator } from '../studio/enter';
import type { CatalogueItem } from './catalogue-item';
import { validCoverUrl } from './cover-address';

/** Opens the studio with this title. An unfinished song is thrown away. */
export function beginSong(item: CatalogueItem): void {
  const { title, coverArt: cover, length } = item;
  const genre = knownGenre(item);
  dropDraft();
  openSongCreator(false, {
    title,
    cover,
    ...(genre && { genres: [genre] }),
    ...(length > 0 && { length: trackLength(length) }),
    autoMusicSource: sourceOf(item),
  });
  showToast('Auto Music', 'Cover and details added. Edit your draft before creating.', 'info');
}

/** The nearest length that the studio offers. */
export const trackLength = (milliseconds: number): string =>
  `${Math.min(10, Math.max(1, Math.round(milliseconds / 60_000)))}:00`;

/** Formats that exist both in the catalogue and in the game. */
const FORMATS = new Map([
  ['EP', 'EP'],
  ['Album', 'Studio Album'],
]);

/**
 * Opens the album creator with this title and a new song by the player for each track. An unfinished album is thrown
 * away.
 */
export function beginAlbum(item: CatalogueItem): void {
  dropKeptAlbum();
  openProjectCreator();
  if (!draft.value) return;
  const source = sourceOf(item);
  const albumType = FORMATS.get(item.type) ?? draft.value.albumType;
  const genre = knownGenre(item) ?? draft.value.genre;
  const songs = source.tracks
    .slice(0, getProjectConstraints(albumType).max)
    .map((_, place) => trackOf(source, place, genre, item.coverArt));
  state.songs.unshift(...songs);
  changeDraft({
    title: item.title,
    cover: item.coverArt,
    albumType,
    genre,
    autoMusicSource: source,
    songs: songs.map(({ id }) => id),
    leadSingleId: songs[0]?.id ?? null,
  });
  showToast('Auto Music', `${counted(songs.length, 'track')} added to your album draft.`, 'info');
}

function trackOf(source: CatalogueSource, place: number, genre: string, coverArt: string): Song {
  const { title, length } = source.tracks[place]!;
  return makeSong({
    title: title || `Track ${place + 1}`,
    quality: importQuality(),
    genre,
    coverArt,
    type: 'Album Track',
    artist: state.name,
    ownerArtist: state.name,
    playerOwned: true,
    autoMusicPending: true,
    autoMusicSource: { ...source, trackNumber: place + 1, trackTitle: title, trackLength: length },
  });
}

/** The quality of the new songs depends on the artist's skills. */
export function importQuality(): number {
  const { vocals, writing, producing } = state.skills;
  const sum = [vocals, writing, producing].reduce((total, skill) => total + (skill || 35), 0);
  return Math.min(85, Math.max(25, Math.round(sum / 3)));
}

/** What a song or album stores about its source: the address of the cover, but not the picture. */
export function sourceOf({ coverGenerated, ...item }: CatalogueItem): CatalogueSource {
  const { coverArt, coverAlternates } = item;
  return { ...item, coverArt: validCoverUrl(coverArt) ? coverArt : (coverAlternates[0] ?? '') };
}

/** The game's genre with this name, if there is one. */
const knownGenre = ({ genre }: CatalogueItem): string | undefined =>
  ALBUM_GENRES.find((known) => isSameGenre(known, genre));
