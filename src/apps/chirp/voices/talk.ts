/*
 * Draws one song by somebody else from the top 20 of the latest chart and one released song of the
 * player, then writes up to four posts about them. Both draws come first: the outlet and the
 * artist need the former, the fan club the latter, and the fan takes whichever exists. One helper
 * fills a random text and hands it on as a post.
 */
import { handleOf } from '../../../common/accounts';
import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { reachOfOthers } from '../../../common/post-reach';
import { type Account, postOfOthers } from '../../../common/posts';
import { worded } from '../../../common/worded';
import { pick, whole } from '../../../core/chance';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { getNPCProfile } from '../../../world/artists/profile';
import { BY_ARTISTS, BY_FAN_CLUBS, BY_FANS, BY_OUTLETS, FAN_NAMES } from './talk.data';

const { popbase, smz, musicenthusiast } = SPECIAL_ACCOUNTS;

/** Songs down to this rank are heard everywhere. */
const HEARD = 20;
/** With this many fans, an artist has a fan club. */
const CLUB = 10_000;

/** One outlet, one artist and one fan write a post, and so does the player's fan club. */
export function talkAboutMusic(): void {
  // Without a chart yet the list is empty, and neither an outlet nor an artist writes.
  const hits = state.chartHistory.hot100.at(-1)?.slice(0, HEARD) ?? [];
  const hit = pick(hits.filter(({ isPlayer }) => !isPlayer));
  const own = pick(state.songs.filter((song) => isReleased(song) && !song.guestFeature));
  if (hit) {
    const { title, artist } = hit;
    say(pick([popbase, smz, musicenthusiast]), BY_OUTLETS, title, artist, 5_000_000);
    const { name, handle, verified, followers } = getNPCProfile(artist);
    say({ name, handle, verified }, BY_ARTISTS, title, artist, followers / 5);
  }
  // The player's song goes first. The hit is the fallback, and without either no fan writes.
  if (own) say(somebody(), BY_FANS, own.title, state.name);
  else if (hit) say(somebody(), BY_FANS, hit.title, hit.artist);
  if (own && state.fans >= CLUB) {
    const club = { name: `${state.name} Daily`, handle: `${handleOf(state.name)}Daily` };
    say(club, BY_FAN_CLUBS, own.title, state.name);
  }
}

function say(
  account: Account,
  lines: readonly string[],
  title: string,
  artist: string,
  audience?: number,
): void {
  // The handle is that of the song's artist, not of the speaker, because fans address the artist
  // with it.
  const text = worded(pick(lines)!, { title, artist, handle: handleOf(artist) });
  postOfOthers(account, text, { stats: reachOfOthers(audience) });
}

function somebody(): Account {
  const name = `${pick(FAN_NAMES)}${whole(0, 998)}`;
  return { name, handle: name.toLowerCase() };
}
