import { accountKey, chirpAccountAvatar, chirpSpecialAccount } from '../../common/accounts';
import { CHART_DATA } from '../../core/chart-world';
import { isCover } from '../../data/pictures';
import { stockFace } from './faces';
import { FAKE_ARTISTS } from './pool';

/** The picture by which an account is known: the same name always has the same one. */
export function chirpAccountImage(handle: string, name = ''): string {
  const outlet = chirpSpecialAccount(handle) ?? chirpSpecialAccount(name);
  return outlet?.pfp ?? artistPortrait(handle, name) ?? chirpAccountAvatar(handle, name);
}

/** The picture of the invented artist behind a social account, if there is one. */
export function artistPortrait(handle: string, name: string): string | undefined {
  const wanted = accountKey(handle || name);
  if (!wanted) return undefined;
  const artist = CHART_DATA.artists.find((artist) => artist?.name && accountKey(artist.name) === wanted);
  if (artist?.pic) return artist.pic;
  const listed = FAKE_ARTISTS.find((listed) => accountKey(listed) === wanted);
  return listed && stockFace(listed);
}

/** The face of somebody the career keeps a record of. Some old ones wear a cover; those are for music. */
export const faceOf = ({ name, img }: { name: string; img?: string | null }): string =>
  img && !isCover(img) ? img : (artistPortrait(name, name) ?? stockFace(name));
