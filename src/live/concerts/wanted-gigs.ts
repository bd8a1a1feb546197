import { evaluateCareerLevel } from '../../career/levels/evaluate';
import { missingFor, nextLevel } from '../../career/levels/level-up';
import { canPay } from '../../common/price';
import type { Invitation } from '../../shell/features';
import { concertPrice, isRested, openConcertHub, playableSongs, selectConcertVenue } from './plan';
import { CONCERT_VENUES } from './venues.data';

/** Only evenings on a stage are missing to the next level, and the smallest one is to be had. */
export function wantedGigs(): Invitation | undefined {
  const next = nextLevel();
  const [smallest] = CONCERT_VENUES;
  const isAllThatLacks = next !== undefined && String(missingFor(next)) === 'gigs';
  if (!isAllThatLacks || playableSongs().length === 0 || !isRested() || !canPay(concertPrice(smallest!))) {
    return undefined;
  }
  const missing = next.req.gigs! - evaluateCareerLevel().gigs;
  return {
    call: 'Your next level wants a gig',
    advice: {
      name: 'Give a concert',
      why: `Only ${missing === 1 ? 'a gig is' : `${missing} gigs are`} missing to your next level. A bar is enough.`,
      go() {
        openConcertHub();
        selectConcertVenue(smallest!.id);
      },
    },
  };
}
