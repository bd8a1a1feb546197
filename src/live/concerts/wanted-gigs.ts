import { missingGigs } from '../../career/levels/level-up';
import { canPay } from '../../common/price';
import type { Invitation } from '../../shell/features';
import { concertPrice, isRested, openConcertHub, playableSongs, selectConcertVenue } from './plan';
import { CONCERT_VENUES } from './venues.data';

/** Only evenings on a stage are missing to the next level, and the smallest one is to be had. */
export function wantedGigs(): Invitation | undefined {
  const missing = missingGigs();
  const [smallest] = CONCERT_VENUES;
  if (missing <= 0 || playableSongs().length === 0 || !isRested() || !canPay(concertPrice(smallest!))) {
    return undefined;
  }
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
