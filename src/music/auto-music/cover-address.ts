import { COVER_ARCHIVE } from '../../platform/music-catalogue/addresses';

const MBID = '[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}';
const IS_ID = new RegExp(`^${MBID}$`, 'i');
const PLACE = new RegExp(`^/release(-group)?/${MBID}/front-(250|500)$`, 'i');

/** Whether the catalogue could have given it. */
export const isCatalogueId = (id: string): boolean => IS_ID.test(id);

/** Empty without a proper id: nothing else of the catalogue becomes a part of an address. */
export const coverUrl = (kind: 'release' | 'release-group', id: string, size: 250 | 500): string =>
  isCatalogueId(id) ? `${COVER_ARCHIVE}/${kind}/${id}/front-${size}` : '';

/** The larger one first. */
export const coverChoices = (kind: 'release' | 'release-group', id: string): string[] =>
  isCatalogueId(id) ? [coverUrl(kind, id, 500), coverUrl(kind, id, 250)] : [];

/** Stored careers and shells may name any address; only those of covers are fetched. */
export const validCoverUrl = (text: unknown): text is string =>
  typeof text === 'string' && text.startsWith(COVER_ARCHIVE) && PLACE.test(text.slice(COVER_ARCHIVE.length));
