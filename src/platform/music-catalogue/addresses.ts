/** Where the public catalogue answers, and where the covers of its releases are. Settings of the build. */
export const CATALOGUE: string = import.meta.env.VITE_CATALOGUE || 'https://musicbrainz.org/ws/2/';
export const COVER_ARCHIVE: string = import.meta.env.VITE_COVER_ARCHIVE || 'https://coverartarchive.org';
