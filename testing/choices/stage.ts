import { chance, pick, whole } from '../../src/core/chance';
import { state } from '../../src/core/state';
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
import { fesConfirmDecline, fesSubmit } from '../../src/live/festivals/apply';
import { fesYear } from '../../src/live/festivals/calendar';
import { type Ideas, songThatIsOut } from './choice';

const openWindow = () =>
  pick(state.fes.entries.filter(({ status, year }) => status === 'open' && year === fesYear()));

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
  'apply to a festival': () => {
    const entry = openWindow();
    return entry && { on: entry.fid, isOnce: true, tap: () => fesSubmit(entry.fid) };
  },
  'turn a festival down': () => {
    const entry = chance(0.2) && openWindow();
    return entry && { on: entry.fid, isOnce: true, tap: () => fesConfirmDecline(entry.fid) };
  },
};
