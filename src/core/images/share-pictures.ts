import { aliasOf, type ImageStore, imageSignature, isDataImage } from './picture';

const SHARED = 'shared:';

export const isSharedKey = (key: string): boolean => key.startsWith(SHARED);

/**
 * Keeps a picture once that stands in several places. It gets a key of its own, made from the picture, which never
 * holds another one: whatever is written next, and wherever that is cut short, no alias shows a foreign picture.
 * The avatar stays where others look for it.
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
    const shared = SHARED + imageSignature(picture, 100);
    images[shared] = picture;
    for (const key of keys) if (key !== 'avatar') images[key] = aliasOf(shared);
  }
}
