import { accountKey, chirpAccountAvatar, chirpSpecialAccount } from '../../common/accounts';
import { CHART_DATA } from '../../core/chart-world';
import { isCover } from '../../data/pictures';
import { stockFace } from './faces';
import { FAKE_ARTISTS } from './pool';

/** The picture of a social account. It depends only on the name, so it never changes. */
export function chirpAccountImage(handle: string, name = ''): string {
  const outlet = chirpSpecialAccount(handle) ?? chirpSpecialAccount(name);
  return outlet?.pfp ?? artistPortrait(handle, name) ?? chirpAccountAvatar(handle, name);
}

/** The picture of the artist who owns this account, if it belongs to one. */
export function artistPortrait(handle: string, name: string): string | undefined {
  const wanted = accountKey(handle || name);
  if (!wanted) return undefined;
  const artist = CHART_DATA.artists.find((artist) => artist?.name && accountKey(artist.name) === wanted);
  if (artist?.pic) return artist.pic;
  const listed = FAKE_ARTISTS.find((listed) => accountKey(listed) === wanted);
  return listed && stockFace(listed);
}

/** The picture of a person in the career. Some older ones have an album cover here, which is left out. */
export const faceOf = ({ name, img }: { name: string; img?: string | null }): string =>
  img && !isCover(img) ? img : (artistPortrait(name, name) ?? stockFace(name));
