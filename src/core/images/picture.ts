import { isLetterPicture } from '../letter-picture';

/**
 * The pictures of a career by key. A value is a data URL, an alias of another key with the same picture, or null:
 * the mark that a picture was removed.
 */
export type ImageStore = Record<string, string | null>;

const ALIAS = '@cvt-image-ref:';

/** Only long data URLs count. Short ones, and the computed letters on a colour, stay in the career itself. */
export function isDataImage(value: unknown): value is string {
  return (
    typeof value === 'string' && value.length > 256 && value.startsWith('data:') && !isLetterPicture(value)
  );
}

export const aliasOf = (key: string): string => ALIAS + key;

/** The key to which an alias leads. */
export const aliasTarget = (alias: string): string => alias.slice(ALIAS.length);

export const isAlias = (value: unknown): value is string =>
  typeof value === 'string' && value.startsWith(ALIAS);

/** The picture under a key, following aliases. Nothing if they lead nowhere or in a circle. */
export function pictureUnder(images: ImageStore, key: string): string | null {
  const passed = new Set<string>();
  let value = images[key];
  for (let next = key; isAlias(value); value = images[next]) {
    if (passed.has(next)) return null;
    passed.add(next);
    next = aliasTarget(value);
  }
  return isDataImage(value) ? value : null;
}

/** A quick fingerprint: the length, and a hash of `places` characters. Different pictures may share one. */
export function imageSignature(value: unknown, places = 24): string {
  if (typeof value !== 'string') return String(value);
  const step = Math.max(1, Math.floor(value.length / places));
  let hash = value.length | 0;
  for (let at = 0; at < value.length; at += step) hash = (Math.imul(hash, 31) + value.charCodeAt(at)) | 0;
  return `${value.length}:${hash}`;
}

/** Small pictures are compared whole, because those of one plain colour differ in a few characters. */
export const isSmall = ({ length }: string): boolean => length < 20_000;

const SHARED = 'shared:';

export const isSharedKey = (key: string): boolean => key.startsWith(SHARED);

export const sharedKey = (picture: string): string =>
  SHARED + imageSignature(picture, isSmall(picture) ? picture.length : 100);

/**
 * Stores a picture once even if several places show it. It gets a key made from its content, and the places get aliases
 * to that. Such a key never holds another picture, so an interrupted save can't make an alias show a wrong one. The
 * avatar keeps its own key, where others look for it.
 */
export function shareEqualPictures(images: ImageStore): void {
  const groups = new Map<string, { picture: string; keys: string[] }>();
  for (const [key, picture] of Object.entries(images)) {
    if (!isDataImage(picture)) continue;
    const signature = imageSignature(picture);
    const group = groups.get(signature);
    if (!group) groups.set(signature, { picture, keys: [key] });
    else if (group.picture === picture) group.keys.push(key);
  }
  for (const { picture, keys } of groups.values()) {
    if (keys.length === 1) continue;
    const shared = sharedKey(picture);
    images[shared] = picture;
    for (const key of keys) if (key !== 'avatar') images[key] = aliasOf(shared);
  }
}
