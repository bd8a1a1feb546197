/*
 * Builds the request paths of the catalogue and turns its replies into items. The path functions
 * only make text, while findEntries and findDetails send it, have answered check the reply and
 * normalize it by kind.
 */
import { catalogRequest } from '../../platform/music-catalogue/catalogue';
import { isRecord, type JsonRecord } from '../../platform/store/json';
import {
  type CatalogueItem,
  type Kind,
  normalizeAlbum,
  normalizeAlbumDetails,
  normalizeSong,
} from './catalogue-item';
import { isCatalogueId } from './cover-address';

/**
 * Used for both the path and the reply: songs are requested from recording/ and read from the
 * field recordings.
 */
const ENTITY = { song: 'recording', album: 'release' } as const;
const DETAILS = { song: 'artists+genres+releases', album: 'recordings+artists+labels+genres' } as const;

export const searchPath = (kind: Kind, query: string): string =>
  `${ENTITY[kind]}/?query=${encodeURIComponent(query)}&fmt=json&limit=100&dismax=true`;

/** A search for this artist. Special characters are removed, so that they can't change the query. */
export function artistSearchPath(kind: Kind, query: string): string {
  // Puts a backslash before each quote or backslash, so that a typed quote doesn't end the phrase
  // early.
  const artist = `artistname:"${query.replace(/[\\"]/g, '\\$&')}"`;
  return `${ENTITY[kind]}/?query=${encodeURIComponent(artist)}&fmt=json&limit=100`;
}

export const detailPath = (kind: Kind, id: string): string =>
  `${ENTITY[kind]}/${encodeURIComponent(id)}?inc=${DETAILS[kind]}&fmt=json`;

/** The results of a search, in the catalogue's order. */
export async function findEntries(kind: Kind, path: string): Promise<CatalogueItem[]> {
  const entries = answered(await catalogRequest(path))[`${ENTITY[kind]}s`];
  // A reply without a list counts as no results. Entries without a valid id are dropped, since
  // review needs the id to load details.
  return (Array.isArray(entries) ? entries : [])
    .filter(isRecord)
    .map(kind === 'song' ? normalizeSong : normalizeAlbum)
    .filter(({ id }) => isCatalogueId(id));
}

export async function findDetails(kind: Kind, id: string): Promise<CatalogueItem> {
  const entry = answered(await catalogRequest(detailPath(kind, id)));
  return kind === 'song' ? normalizeSong(entry) : normalizeAlbumDetails(entry);
}

function answered(reply: unknown): JsonRecord {
  // Ends up in the catch of search or review, which show their general failure line for it.
  if (!isRecord(reply)) throw new Error('The catalogue sent an unexpected answer');
  return reply;
}
