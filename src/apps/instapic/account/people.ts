import { handleOf } from '../../../common/accounts';
import { pick, whole } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import { state } from '../../../core/state';
import { strangerPicture } from '../../../world/artists/stranger-picture';
import { followersShown } from './account';

export interface Person {
  handle: string;
  name: string;
  picture: string;
  isVerified?: true;
  /** What the button beside them says. */
  button: 'Following' | 'Follow' | 'Remove';
}

const artists = () => CHART_DATA.artists.filter(({ isPlayer }) => !isPlayer);

/** The artists of the charts whom the player follows on Chirp. */
export function followedPeople(): Person[] {
  const known = new Map(artists().map((artist) => [handleOf(artist.name), artist]));
  return state.following.flatMap((handle) => {
    const artist = known.get(handle);
    return artist
      ? { handle, name: artist.name, picture: artist.pic, isVerified: true, button: 'Following' }
      : [];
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
  const famous = Array.from({ length: Math.min(stars, left.length) }, (): Person => {
    const [{ name, pic }] = left.splice(left.indexOf(pick(left)!), 1) as [(typeof left)[number]];
    return { handle: handleOf(name).toLowerCase(), name, picture: pic, isVerified: true, button: 'Follow' };
  });
  const fans = Array.from({ length: Math.min(MOST_FANS, followersShown()) }, (): Person => {
    const handle = `user_${whole(0, 99_998)}`;
    return { handle, name: handle, picture: strangerPicture(handle), button: 'Remove' };
  });
  return [...famous, ...fans];
}
