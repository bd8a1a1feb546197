import { COVER_ARCHIVE } from '../../platform/music-catalogue/addresses';

const MBID = '[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}';
const IS_ID = new RegExp(`^${MBID}$`, 'i');
const PLACE = new RegExp(`^/release(-group)?/${MBID}/front-(250|500)$`, 'i');

/** Whether this looks like an id of the catalogue. */
export const isCatalogueId = (id: string): boolean => IS_ID.test(id);

/** Empty unless the id is valid, so that no other text can get into an address. */
export const coverUrl = (kind: 'release' | 'release-group', id: string, size: 250 | 500): string =>
  isCatalogueId(id) ? `${COVER_ARCHIVE}/${kind}/${id}/front-${size}` : '';

/** The larger size first. */
export const coverChoices = (kind: 'release' | 'release-group', id: string): string[] =>
  isCatalogueId(id) ? [coverUrl(kind, id, 500), coverUrl(kind, id, 250)] : [];

/** Careers and shells may contain any address. Only those of the cover archive are loaded. */
export const validCoverUrl = (text: unknown): text is string =>
  typeof text === 'string' && text.startsWith(COVER_ARCHIVE) && PLACE.test(text.slice(COVER_ARCHIVE.length));
