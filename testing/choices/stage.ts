import { pick, whole } from '../../src/core/chance';
import {
  concertAction,
  concertPrice,
  concertState,
  isOpenToPlayer,
  nextSong,
  openConcertHub,
  selectConcertVenue,
  startConcertPerformance,
  toggleConcertSong,
} from '../../src/live/concerts/concert';
import { CONCERT_VENUES } from '../../src/live/concerts/venues.data';
import { type Ideas, songThatIsOut } from './choice';

export const onStage: Ideas = {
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
    return song && venue && { on: venue.name, price: concertPrice(venue), earns: true, isOnce: true, tap };
  },
};
