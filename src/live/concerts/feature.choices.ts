/*
 * Offers the test player one idea, a whole concert given through the same functions that the
 * screens call: choose a venue, add a song, start, make some moves, finish.
 */
import { type Ideas, songThatIsOut } from '../../../testing/choice';
import { pick, whole } from '../../core/chance';
import { concertState } from './concert';
import { concertAction, nextSong, startConcertPerformance } from './on-stage';
import { concertPrice, isOpenToPlayer, openConcertHub, selectConcertVenue, toggleConcertSong } from './plan';
import { CONCERT_VENUES } from './venues.data';

export const choices: Ideas = {
  'give a concert': () => {
    const song = songThatIsOut();
    const venue = pick(CONCERT_VENUES.filter(isOpenToPlayer));
    const tap = () => {
      openConcertHub();
      selectConcertVenue(venue!.id);
      toggleConcertSong(song!.id);
      startConcertPerformance();
      for (let moves = whole(0, 6); moves > 0; moves--) {
        concertAction(pick(['hype', 'sing', 'dance', 'interact'] as const));
      }
      if (concertState.value?.stage === 'live') nextSong();
    };
    // Without a released song or an open venue there is no idea to offer. This check is also what
    // makes the `!` marks inside `tap` hold.
    return song && venue && { on: venue.name, price: concertPrice(venue), earns: true, isOnce: true, tap };
  },
};
