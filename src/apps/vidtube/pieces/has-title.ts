import { longestEdgeOf, UPLOADED_EDGE } from '../../../platform/picture-size';

/**
 * Whether a cover probably has the title on it already. The cover designer begins with one, and its covers are larger
 * than uploaded photos.
 */
export const hasTitle = (cover: string): boolean =>
  cover.startsWith('data:') && (longestEdgeOf(cover) ?? 0) > UPLOADED_EDGE;
