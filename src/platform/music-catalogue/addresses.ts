/**
 * The addresses of the public music catalogue and of its covers. Both can be changed for a build; `index.html` says from
 * where pictures may come. During development `testing/catalogue/` answers instead, and can also be slow, busy or wrong.
 */
export const CATALOGUE: string = import.meta.env.VITE_CATALOGUE || 'https://musicbrainz.org/ws/2/';
export const COVER_ARCHIVE: string = import.meta.env.VITE_COVER_ARCHIVE || 'https://coverartarchive.org';
