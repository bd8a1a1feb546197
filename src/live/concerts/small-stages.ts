/*
 * Suggests one cheap way onto a stage, or nothing. Without a playable song it stops at once;
 * otherwise a concert that counts towards the next level goes before an open mic. Both helpers
 * return undefined when their stage doesn't fit, which lets the next choice, or no invitation at
 * all, take over.
 */
import { evaluateCareerLevel } from '../../career/levels/evaluate';
import { nextLevel } from '../../career/levels/level-up';
import { canPay } from '../../common/price';
import { formatMoney } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import type { Invitation } from '../../shell/features';
import { hasPlayedGig, LOCAL_GIGS } from '../gigs/gigs';
import { concertPrice, playableSongs, weeksToRest } from './plan';
import { CONCERT_VENUES } from './venues.data';

/** With more fans, a dozen new ones change nothing. */
const FEW_FANS = 1_000;

/** What a stage does for somebody whom few people know. */
export function smallStages(): Invitation | undefined {
  if (playableSongs().length === 0) return undefined;
  const advice = concertForTheLevel() ?? openMic();
  return advice && { call: advice.name, advice };
}

function concertForTheLevel(): Invitation['advice'] {
  // With no next level, or one that asks for no concerts, this is zero or less and the advice is
  // dropped. A level that asks for 2 with 1 given leaves 1, worded as "one more".
  const missing = (nextLevel()?.req.gigs ?? 0) - evaluateCareerLevel().gigs;
  // Relies on the cheapest venue being first in the list.
  const house = CONCERT_VENUES[0]!;
  if (missing <= 0 || weeksToRest() > 0 || !canPay(concertPrice(house))) return undefined;
  return {
    name: 'Give a concert',
    why: `The next level asks for ${missing === 1 ? 'one' : missing} more. The ${house.name} costs ${formatMoney(house.cost)}.`,
    go: () => open('openConcertHub'),
  };
}

function openMic(): Invitation['advice'] {
  // These fans and buzz are what the gig brings, not what the player has; state.fans below is the
  // player's own count.
  const { fans, buzz, price } = LOCAL_GIGS.find(({ id }) => id === 'openmic')!;
  if (state.fans >= FEW_FANS || hasPlayedGig() || !canPay(price)) return undefined;
  return {
    name: 'Play an open mic',
    why: `${fans} new fans and ${buzz} buzz, for nothing but an evening.`,
    go: () => open('showLocalGigs'),
  };
}
