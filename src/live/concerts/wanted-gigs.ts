/*
 * Invites the player to a small concert when gigs are what keeps them from the next level. It
 * first checks that the concert could really be planned now: a playable song, enough rest and the
 * price of the first venue. Accepting opens the concert hub, then chooses that venue and the
 * songs.
 */
import { missingGigs } from '../../career/levels/level-up';
import { canPay } from '../../common/price';
import { sentence } from '../../i18n/sentence';
import type { Invitation } from '../../shell/features';
import {
  concertPrice,
  isRested,
  openConcertHub,
  pickBestSongs,
  playableSongs,
  selectConcertVenue,
} from './plan';
import { CONCERT_VENUES } from './venues.data';

/** Suggests the smallest venue if only concerts are missing for the next career level. */
export function wantedGigs(): Invitation | undefined {
  const missing = missingGigs();
  const [smallest] = CONCERT_VENUES;
  if (missing <= 0 || playableSongs().length === 0 || !isRested() || !canPay(concertPrice(smallest!))) {
    return undefined;
  }
  // A single missing gig has its own text, so the template with the number is used from 2 upwards.
  return {
    call: 'A gig short of the next level',
    advice: {
      name: 'Play a gig',
      why:
        missing === 1
          ? "You're one gig short of the next level. A bar will do."
          : sentence`You're ${missing} gigs short of the next level. A bar will do.`,
      energy: concertPrice(smallest!).energy,
      go() {
        openConcertHub();
        selectConcertVenue(smallest!.id);
        pickBestSongs();
      },
    },
  };
}
