import { pick } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import { state } from '../../../core/state';

export type PeopleKind = 'followers' | 'following';

const FOLLOWED_BY_OTHERS = 12;
const MOST_FOLLOWERS = 20;

/**
 * Picks the famous people around an account. Stars only follow artists with a lot of buzz. Contains random choices.
 */
export function famousPeople(kind: PeopleKind): string[] {
  if (kind === 'following') return someArtists(FOLLOWED_BY_OTHERS);
  return state.buzz > 2_000 ? someArtists(Math.min(MOST_FOLLOWERS, Math.floor(state.buzz / 1_000))) : [];
}

function someArtists(most: number): string[] {
  const left = CHART_DATA.artists.filter(({ isPlayer }) => !isPlayer);
  const chosen: string[] = [];
  while (chosen.length < most && left.length > 0) {
    const artist = pick(left)!;
    left.splice(left.indexOf(artist), 1);
    chosen.push(artist.name);
  }
  return chosen;
}
