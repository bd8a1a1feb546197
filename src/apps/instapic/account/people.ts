import { accountKey, chirpSpecialAccount, handleOf } from '../../../common/accounts';
import { followedByPlayer } from '../../../common/followed';
import { pick, whole } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import { state } from '../../../core/state';
import { chirpAccountImage } from '../../../world/artists/account-picture';
import { FAKE_ARTISTS } from '../../../world/artists/pool';
import { strangerPicture } from '../../../world/artists/stranger-picture';
import { followersShown } from '../followers';

export interface Person {
  handle: string;
  /** Missing for people of whom only the account is known. */
  name?: string;
  picture: string;
  /** Artists have a page on Soundify. */
  isArtist: boolean;
  isFan?: true;
}

const artists = () => CHART_DATA.artists.filter(({ isPlayer }) => !isPlayer);

/** Everybody whom the player follows: artists, magazines, and people who only have an account. */
export function followedPeople(): Person[] {
  const names = [...FAKE_ARTISTS, ...artists().map(({ name }) => name)];
  const known = new Map(names.map((name) => [accountKey(name), name]));
  return followedByPlayer().map((handle) => {
    const artist = known.get(accountKey(handle));
    const name = artist ?? chirpSpecialAccount(handle)?.name;
    return { handle, name, picture: chirpAccountImage(handle, name), isArtist: artist !== undefined };
  });
}

const BUZZ_FOR_A_STAR = 2_000;
const MOST_STARS = 10;
const MOST_FANS = 15;

/**
 * Some random followers. Famous artists are among them if the player has enough buzz. Every call finds other people, so
 * call it only when the list is opened: otherwise the names would change while the player reads them.
 */
export function someFollowers(): Person[] {
  const left = artists();
  const stars =
    state.buzz > BUZZ_FOR_A_STAR ? Math.min(MOST_STARS, Math.floor(state.buzz / BUZZ_FOR_A_STAR)) : 0;
  const famous = Array.from({ length: Math.min(stars, left.length) }, () => {
    const [{ name, pic }] = left.splice(left.indexOf(pick(left)!), 1) as [(typeof left)[number]];
    return { handle: handleOf(name).toLowerCase(), name, picture: pic, isArtist: true };
  });
  const fans = Array.from({ length: Math.min(MOST_FANS, followersShown()) }, () => {
    const handle = `user_${whole(0, 99_998)}`;
    return { handle, picture: strangerPicture(handle), isArtist: false, isFan: true as const };
  });
  return [...famous, ...fans];
}
