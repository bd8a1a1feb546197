import { chirpAccountAvatar, chirpSpecialAccount } from '../../common/accounts';
import { artistPortrait } from '../artists/portrait';

/** The picture by which an account is known: the same name always has the same one. */
export function chirpAccountImage(handle: string, name = ''): string {
  const outlet = chirpSpecialAccount(handle) ?? chirpSpecialAccount(name);
  return outlet?.pfp ?? artistPortrait(handle, name) ?? chirpAccountAvatar(handle, name);
}
