import { canPay } from '../../common/price';
import { wasReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { knownSingles, SINGLES_ON_EP } from '../../music/album-creator/suggested-album';
import { dancePrice } from '../../music/promotion/campaigns/dance';
import { singleOutlook } from '../../music/release/single-outlook';
import { recordedSongs, waitingSongs } from '../../music/release/waiting';
import { starGuest } from '../../music/studio/collabs/star-guest';
import { recentSingles } from '../../sim/model/recent-singles';
import type { CollabCandidate } from '../../world/artists/collab-pool';
import { nextLevel, rankAhead } from '../levels/level-up';

/** A single that comes out for more than itself. */
export type SingleStep =
  { what: 'star'; guest: CollabCandidate } | { what: 'dance'; song: Song } | { what: 'single'; song: Song };

/** A guest may cost that part of what the player has: more for a place in the charts than for fans. */
const PURSE = { charts: 5, fans: 10 };
/** A star on every single would be none. */
const WEEKS_BETWEEN_STARS = 8;
const TOP = 10;

const hasGuest = ({ collabs }: Song): boolean => collabs.length > 0;

/** A song with a star is too good for an EP. */
export function* starSingle(): Generator<SingleStep> {
  if (recentSingles().length > 0) return;
  const song = waitingSongs().find((each) => hasGuest(each) && opensAtTop(each));
  if (!song) return;
  if (song.socialViralScore <= 0 && canPay(dancePrice('Organic'))) yield { what: 'dance', song };
  yield { what: 'single', song };
}

/**
 * What comes out beside the albums, for who needs a place in the charts or more fans: the fans of a star come to listen as
 * well, and any other single makes the next EP known.
 */
export function* singleBeside(): Generator<SingleStep> {
  const needsRank = rankAhead() !== undefined;
  const needsFans = (nextLevel()?.req.fans ?? 0) > state.fans;
  if ((!needsRank && !needsFans) || recentSingles().length > 0) return;

  const guest = state.songCreationDraft
    ? undefined
    : nextStar(state.cash / PURSE[needsRank ? 'charts' : 'fans']);
  if (guest) yield { what: 'star', guest };
  const [weakest] = waitingSongs().sort((one, other) => one.quality - other.quality);
  if (needsRank && weakest && knownSingles().length < SINGLES_ON_EP) yield { what: 'single', song: weakest };
}

/** Whose fans would bring a song like the last one to the top. */
function nextStar(most: number): CollabCandidate | undefined {
  const [latest] = state.songs;
  const isTooSoon = (song: Song) =>
    hasGuest(song) && wasReleased(song) && state.week - releaseWeekOf(song) < WEEKS_BETWEEN_STARS;
  if (!latest || recordedSongs().some(hasGuest) || state.songs.some(isTooSoon)) return undefined;
  const guest = starGuest(most);
  return guest && opensAtTop({ ...latest, project: null, collabs: [guest] }) ? guest : undefined;
}

/** With ordinary luck it would stand among the first. */
function opensAtTop(song: Song): boolean {
  const last = state.chartHistory.hot100.at(-1)?.[TOP - 1];
  return last !== undefined && singleOutlook(song) >= last.weeklyStreams;
}
