import { aliasOf, type ImageStore, imageSignature, isDataImage } from './picture';

const SHARED = 'shared:';

export const isSharedKey = (key: string): boolean => key.startsWith(SHARED);

/**
 * Keeps a picture once that stands in several places. It gets a key of its own, made from the picture, which never
 * holds another one: whatever is written next, and wherever that is cut short, no alias shows a foreign picture.
 * The avatar stays where others look for it.
 */
export function shareEqualPictures(images: ImageStore): void {
  const keysOf = new Map<string, string[]>();
  for (const [key, picture] of Object.entries(images)) {
    if (!isDataImage(picture)) continue;
    const keys = keysOf.get(picture);
    if (keys) keys.push(key);
    else keysOf.set(picture, [key]);
  }
  for (const [picture, keys] of keysOf) {
    const shared = SHARED + imageSignature(picture, 500);
    if (keys.length === 1 || shared in images) continue;
    images[shared] = picture;
    for (const key of keys) if (key !== 'avatar') images[key] = aliasOf(shared);
  }
}
