import { evaluateCareerLevel } from '../../career/levels/evaluate';
import { nextLevel } from '../../career/levels/level-up';
import { canPay } from '../../common/price';
import { open } from '../../core/page';
import type { Invitation } from '../../shell/features';
import { concertPrice, isRested, playableSongs } from './plan';
import { CONCERT_VENUES } from './venues.data';

/** The next level asks for evenings on a stage, and the smallest one is to be had. */
export function wantedGigs(): Invitation | undefined {
  const missing = (nextLevel()?.req.gigs ?? 0) - evaluateCareerLevel().gigs;
  const [smallest] = CONCERT_VENUES;
  if (missing <= 0 || playableSongs().length === 0 || !isRested() || !canPay(concertPrice(smallest!))) {
    return undefined;
  }
  return {
    call: 'Your next level wants a gig',
    advice: {
      name: 'Give a concert',
      why: `The next level asks for ${missing === 1 ? 'another gig' : `${missing} gigs`}. A bar is enough.`,
      go: () => open('openConcertHub'),
    },
  };
}
