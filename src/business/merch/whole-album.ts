import type { Project } from '../../core/record/project';

/**
 * The album as people buy it. Apps list only the new songs of a reissue, but on a record it brings the album back, as a
 * deluxe edition does.
 */
export const asWhole = (album: Project): Project => (album.isReissue ? { ...album, isDeluxe: true } : album);
