import { canPay } from '../../common/price';
import { wasReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { knownSingles, SINGLES_ON_EP } from '../../music/album-creator/suggested-album';
import { ownSongs } from '../../music/catalog/ownership';
import { dancePrice } from '../../music/promotion/campaigns/dance';
import { singleOutlook } from '../../music/release/single-outlook';
import { recordedSongs, waitingSongs } from '../../music/release/waiting';
import { starGuest } from '../../music/studio/collabs/star-guest';
import { recentSingles } from '../../sim/model/recent-singles';
import type { CollabCandidate } from '../../world/artists/collab-pool';
import { nextLevel, rankAhead } from '../levels/level-up';

/** A single that is released for its chart position or for new fans. */
export type SingleStep =
  { what: 'star'; guest: CollabCandidate } | { what: 'dance'; song: Song } | { what: 'single'; song: Song };

/** A guest may cost a fifth of the player's money for a chart position, and a tenth for fans. */
const PURSE = { charts: 5, fans: 10 };
/** Guests who are stars aren't suggested more often than this. */
const WEEKS_BETWEEN_STARS = 8;
const TOP = 10;

const hasGuest = ({ collabs }: Song): boolean => collabs.length > 0;

/** Songs with a star are suggested as singles rather than for an EP. */
export function* starSingle(): Generator<SingleStep> {
  if (recentSingles().length > 0) return;
  const song = waitingSongs().find((each) => hasGuest(each) && opensAtTop(each));
  if (!song) return;
  if (song.socialViralScore <= 0 && canPay(dancePrice('Organic'))) yield { what: 'dance', song };
  yield { what: 'single', song };
}

/**
 * Suggests a song with a star, who brings their own fans. For a chart position this comes before any release of the
 * player alone, which would hardly get there.
 */
export function* withStar(aim: keyof typeof PURSE): Generator<SingleStep> {
  const needsRank = rankAhead() !== undefined;
  const needsFans = !needsRank && (nextLevel()?.req.fans ?? 0) > state.fans;
  const isWanted = aim === 'charts' ? needsRank : needsFans;
  if (!isWanted || state.songCreationDraft || recentSingles().length > 0) return;
  const guest = nextStar(state.cash / PURSE[aim]);
  if (guest) yield { what: 'star', guest };
}

/** If the player needs a chart position, suggests a single besides the albums, because it promotes the next EP. */
export function* singleBeside(): Generator<SingleStep> {
  if (rankAhead() === undefined || recentSingles().length > 0) return;
  const [weakest] = waitingSongs().sort((one, other) => one.quality - other.quality);
  if (weakest && knownSingles().length < SINGLES_ON_EP) yield { what: 'single', song: weakest };
}

/** The guest who could bring a song like the last one into the top ten. */
function nextStar(most: number): CollabCandidate | undefined {
  const [latest] = ownSongs();
  const isTooSoon = (song: Song) =>
    hasGuest(song) && wasReleased(song) && state.week - releaseWeekOf(song) < WEEKS_BETWEEN_STARS;
  if (!latest || recordedSongs().some(hasGuest) || state.songs.some(isTooSoon)) return undefined;
  const guest = starGuest(most);
  return guest && opensAtTop({ ...latest, project: null, collabs: [guest] }) ? guest : undefined;
}

/** Whether the song would probably enter the top ten. */
function opensAtTop(song: Song): boolean {
  const last = state.chartHistory.hot100.at(-1)?.[TOP - 1];
  return last !== undefined && singleOutlook(song) >= last.weeklyStreams;
}
