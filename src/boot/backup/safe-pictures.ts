import { type ImageStore, isAlias } from '../../core/images/picture';
import { isUnsafeName } from './canonical-form';

const PICTURE = /^data:(image|video)\//i;

/**
 * The artwork of a file is not sealed, and every screen uses it as a picture's source: only pictures, clips and
 * references to them come in.
 */
export function safePictures(images: Record<string, unknown>): { images: ImageStore; isComplete: boolean } {
  const entries = Object.entries(images);
  const safe = entries.filter(([key, value]) => !isUnsafeName(key) && isPicture(value));
  return { images: Object.fromEntries(safe) as ImageStore, isComplete: safe.length === entries.length };
}

const isPicture = (value: unknown): boolean =>
  typeof value === 'string' && (PICTURE.test(value) || isAlias(value));
