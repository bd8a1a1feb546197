/*
 * Turns any spelling of a handle into the account record that profiles and lists draw. The lookup
 * asks the player first, then the chart artists, then the special outlets, and last puts a record
 * together from posts and an NPC profile. Records are built anew from the shared state and chart
 * data on each call, so a later change there shows up only after another lookup.
 */
import { accountKey, canonicalChirpHandle, chirpSpecialAccount } from '../../../common/accounts';
import { CHART_DATA } from '../../../core/chart-world';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { FAKE_ARTISTS } from '../../../world/artists/pool';
import { getNPCProfile } from '../../../world/artists/profile';
import { authorOf, chirpPostAvatar } from '../post-author';
import { playerTick, type TickKind } from '../ticks';
import { followedByPlayer } from './follow';
import { postsBy } from './profile-posts';

/** An account on Chirp, as its profile and lists show it. */
export interface Account {
  name: string;
  handle: string;
  picture: string;
  tick: TickKind | null;
  followers: number;
  following: number;
  bio: string;
  isPlayer: boolean;
}

export const isPlayersHandle = (handle: string): boolean => accountKey(handle) === accountKey(state.name);

/** The account with this handle. Every handle has one, because some people only exist as the author of a post. */
export function accountOf(spelling: string): Account {
  const handle = canonicalChirpHandle(spelling || state.name);
  if (isPlayersHandle(handle)) return playersAccount(handle);
  // The first source that knows the handle wins, so an artist goes before an outlet with the same
  // key. The last source returns an account in any case and has to stay at the end.
  return artistAccount(handle) ?? outletAccount(handle) ?? strangersAccount(handle);
}

function playersAccount(handle: string): Account {
  return {
    name: getPlayerPlatformName(),
    handle,
    picture: getPlayerPlatformAvatar(),
    tick: playerTick(),
    followers: state.chirpFollowers,
    following: followedByPlayer().length,
    bio: state.chirpBio || inLanguage(sentence`${state.genre} Artist 🎵`),
    isPlayer: true,
  };
}

/**
 * Shown for an artist whose totalFans is 0 or missing.
 */
const USUAL_FANS = 1_000_000;

function artistAccount(handle: string): Account | undefined {
  const artist = CHART_DATA.artists.find(({ name }) => accountKey(name) === accountKey(handle));
  if (!artist) return undefined;
  const { name, pic, totalFans } = artist;
  const { bio, following, pfp } = getNPCProfile(name);
  return {
    name,
    handle,
    picture: pic || pfp,
    tick: 'blue',
    followers: totalFans || USUAL_FANS,
    following,
    bio,
    isPlayer: false,
  };
}

function outletAccount(spelling: string): Account | undefined {
  const outlet = chirpSpecialAccount(spelling);
  if (!outlet) return undefined;
  const { name, handle, pfp, desc } = outlet;
  return {
    name,
    handle,
    picture: pfp,
    tick: 'blue',
    followers: 5_000_000,
    following: 12,
    bio: desc,
    isPlayer: false,
  };
}

/** Fans and unknown artists have the same picture and name as on their latest post. */
function strangersAccount(handle: string): Account {
  const listed = FAKE_ARTISTS.find((name) => accountKey(name) === accountKey(handle));
  const profile = getNPCProfile(listed ?? handle);
  const { verified, followers, following, bio } = profile;
  // The first match in feed order counts as the latest. A verified of false on that post beats the
  // NPC profile, because ?? passes over null and undefined alone.
  const [latest] = postsBy(handle);
  return {
    name: (latest && authorOf(latest).name) || profile.name,
    handle,
    picture: latest ? chirpPostAvatar(latest) : profile.pfp,
    tick: (latest?.verified ?? verified) ? 'blue' : null,
    followers,
    following,
    bio,
    isPlayer: false,
  };
}

const FOLLOWERS_A_WEEK = 500_000;

/** The week in which an account was created. Accounts with more followers are older. */
export function joinedWeek({ isPlayer, followers }: Account): number {
  if (isPlayer) return 1;
  // With 3,200,000 followers in week 10, the division gives 6 whole weeks, so the account joined
  // in week 4. The inner maximum makes small accounts at least a week old, and the outer one keeps
  // the result from falling below week 1.
  return Math.max(1, state.week - Math.max(1, Math.floor(followers / FOLLOWERS_A_WEEK)));
}
