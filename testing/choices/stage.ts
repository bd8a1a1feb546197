/*
 * Offers concerts and festivals, where one tap plays a whole evening from the first screen to the
 * last. The steps inside such a tap build on state that the step before has set, so their order
 * must stay. Applying to a festival and turning it down share one search for an open entry. What
 * happens on the night is drawn during the tap, so a second tap can take another course.
 */
import { chance, pick, whole } from '../../src/core/chance';
import { state } from '../../src/core/state';
import { concertState } from '../../src/live/concerts/concert';
import { concertAction, nextSong, startConcertPerformance } from '../../src/live/concerts/on-stage';
import {
  concertPrice,
  isOpenToPlayer,
  openConcertHub,
  selectConcertVenue,
  toggleConcertSong,
} from '../../src/live/concerts/plan';
import { CONCERT_VENUES } from '../../src/live/concerts/venues.data';
import { fesConfirmDecline, fesSubmit } from '../../src/live/festivals/apply';
import { fesYear } from '../../src/live/festivals/calendar';
import { fesNightRide, fesNightRides } from '../../src/live/festivals/night/arrival';
import { fesNightEncounter, sceneNow } from '../../src/live/festivals/night/backstage';
import { fesNight, fesNightOpen, fesPendingNight, nightAt } from '../../src/live/festivals/night/night';
import { fesNightFinish } from '../../src/live/festivals/night/outcome';
import { fesNightPlay } from '../../src/live/festivals/night/set';
import {
  fesNightCatalogue,
  fesNightConfirmSet,
  fesNightToggleSong,
} from '../../src/live/festivals/night/setlist';
import { fesNightSiteChoice } from '../../src/live/festivals/night/site';
import { type Ideas, songThatIsOut } from './choice';

/** Points of energy that a set at a festival takes. */
const A_SET = 35;

/**
 * Both conditions count: an entry still marked open from another year is not picked.
 */
const openWindow = () =>
  pick(state.fes.entries.filter(({ status, year }) => status === 'open' && year === fesYear()));

export const onStage: Ideas = {
  'give a concert': () => {
    const song = songThatIsOut();
    const venue = pick(CONCERT_VENUES.filter(isOpenToPlayer));
    // The hub has to be open before a venue and a song are chosen, and both are needed before the
    // start. A draw of 0 moves skips the loop, and nextSong is called only if the concert is still
    // live.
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
    // With earns, take does not compare the cash with this price. It demands instead that the
    // player ends with no less than before, and that the cash does not change after the first tap
    // has finished.
    return song && venue && { on: venue.name, price: concertPrice(venue), earns: true, isOnce: true, tap };
  },
  'apply to a festival': () => {
    const entry = openWindow();
    return entry && { on: entry.fid, isOnce: true, tap: () => fesSubmit(entry.fid) };
  },
  'play a festival night': () => {
    // Somebody more tired has nothing left to lose.
    const fid = state.energy >= A_SET && fesPendingNight();
    const tap = () => {
      // A night that is already open is carried on, not opened again. The cast is needed because
      // fid is false when the energy is too low, and then no tap is handed out.
      if (!fesNight()) fesNightOpen(fid as string);
      fesNightRide(pick(fesNightRides())!.id);
      fesNightSiteChoice(pick(['watch', 'walk'] as const));
      // Asks for the scene anew each time, since the encounter changes. It ends only when the
      // night leaves the backstage.
      while (nightAt('backstage')) fesNightEncounter(sceneNow(fesNight()!).encounter.id, whole(0, 2));
      for (const { id } of fesNightCatalogue().slice(0, 4)) {
        // At most the first four songs are put on the list. The check passes over songs already
        // there, because toggling is meant to add here, not to take away.
        if (!fesNight()?.night.setlist.includes(id)) fesNightToggleSong(id);
      }
      fesNightConfirmSet();
      fesNightPlay(pick(['straight', 'crowd', 'guest', 'new'] as const));
      fesNightFinish();
    };
    return fid && { on: fid, price: { energy: A_SET }, isOnce: true, tap };
  },
  'turn a festival down': () => {
    const entry = chance(0.2) && openWindow();
    return entry && { on: entry.fid, isOnce: true, tap: () => fesConfirmDecline(entry.fid) };
  },
};
