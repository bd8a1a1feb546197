import type { CatalogueSource } from '../../core/record/song-credits';
import { isRecord, type JsonRecord } from '../../platform/store/json';
import { coverChoices, coverUrl } from './cover-address';

/** A song or album from the catalogue. `coverArt` is an address until the cover has been loaded, then the picture. */
export interface CatalogueItem extends Omit<CatalogueSource, 'trackNumber' | 'trackTitle' | 'trackLength'> {
  /** The real cover couldn't be loaded, so the game has drawn one. */
  coverGenerated?: boolean;
}

export type Kind = 'song' | 'album';

// The catalogue's answers may have any form. Anything unexpected counts as missing.
const text = (value: unknown): string => (typeof value === 'string' ? value : '');
const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const records = (value: unknown): JsonRecord[] => list(value).filter(isRecord);
const record = (value: unknown): JsonRecord => (isRecord(value) ? value : {});
const milliseconds = (value: unknown): number => {
  const length = Number(value);
  return Number.isFinite(length) && length > 0 ? length : 0;
};
const unique = (addresses: readonly string[]): string[] => [...new Set(addresses)].filter(Boolean);

/** All artists of the release, joined as on its cover. */
export function artistName(credit: unknown): string {
  const parts = list(credit).map((part) =>
    isRecord(part) ? (text(part.name) || text(record(part.artist).name)) + text(part.joinphrase) : text(part),
  );
  return parts.join('').trim() || 'Unknown artist';
}

/** The genre that most users of the catalogue chose. */
export function genreName(genres: unknown): string {
  const votes = (genre: JsonRecord) => Number(genre.count) || 0;
  const [first, ...others] = records(genres);
  return text(others.reduce((best, next) => (votes(next) > votes(best) ? next : best), first ?? {}).name);
}

const leadArtist = (entry: JsonRecord): JsonRecord =>
  record(records(entry['artist-credit']).find(({ artist }) => isRecord(artist))?.artist);

function commonOf(entry: JsonRecord) {
  const artist = leadArtist(entry);
  return {
    id: text(entry.id),
    title: text(entry.title) || 'Untitled',
    artist: artistName(entry['artist-credit']),
    artistId: text(artist.id),
    artistCountry: text(artist.country) || text(record(artist.area).name),
    artistNote: text(artist.disambiguation),
    genre: genreName(entry.genres),
  };
}

const hasFront = (release: JsonRecord): boolean => record(release['cover-art-archive']).front === true;

/** The releases with this song, best first: with a cover, official, and named after the song. */
function rankedReleases(recording: JsonRecord): JsonRecord[] {
  const name = text(recording.title).toLowerCase();
  const rank = (release: JsonRecord) =>
    4 * Number(hasFront(release)) +
    2 * Number(release.status === 'Official') +
    Number(text(release.title).toLowerCase() === name);
  return records(recording.releases).sort((a, b) => rank(b) - rank(a));
}

export function normalizeSong(recording: JsonRecord): CatalogueItem {
  const releases = rankedReleases(recording);
  const own = (release: JsonRecord) => coverChoices('release', text(release.id));
  const ofGroup = (release: JsonRecord) =>
    coverChoices('release-group', text(record(release['release-group']).id));
  const coverAlternates = unique([
    ...releases.filter(hasFront).slice(0, 2).flatMap(own),
    ...releases.slice(0, 5).flatMap((release) => [...ofGroup(release), ...own(release)]),
  ]);
  return {
    ...commonOf(recording),
    date: text(recording['first-release-date']),
    length: milliseconds(recording.length),
    type: 'Song',
    country: text(releases[0]?.country),
    label: '',
    releaseGroupId: '',
    tracks: [],
    coverArt: coverAlternates[0] ?? '',
    coverAlternates,
  };
}

export function normalizeAlbum(release: JsonRecord): CatalogueItem {
  const group = record(release['release-group']);
  const [id, groupId] = [text(release.id), text(group.id)];
  const ofRelease = coverUrl('release', id, 500);
  return {
    ...commonOf(release),
    date: text(release.date),
    length: 0,
    type: text(group['primary-type']) || 'Album',
    country: text(release.country),
    label: text(record(records(release['label-info'])[0]?.label).name),
    releaseGroupId: groupId,
    tracks: [],
    coverArt: hasFront(release) ? ofRelease : coverUrl('release-group', groupId, 500) || ofRelease,
    coverAlternates: [...coverChoices('release-group', groupId), ...coverChoices('release', id)],
  };
}

/** With the track list, which the catalogue only sends for a single album. */
export const normalizeAlbumDetails = (release: JsonRecord): CatalogueItem => ({
  ...normalizeAlbum(release),
  tracks: records(release.media)
    .flatMap(({ tracks }) => records(tracks))
    .map((track) => {
      const recording = record(track.recording);
      return {
        title: text(track.title) || text(recording.title) || 'Untitled',
        length: milliseconds(track.length) || milliseconds(recording.length),
      };
    }),
});
