/*
 * Maps each thing the player can do about radio to a function that proposes one random try at it.
 * A proposal has a `tap` that runs the game's own function, and apart from turning the radio on
 * also a label and a price. Where no song or host fits, the function returns nothing.
 */
import type { Ideas } from '../../../../testing/choice';
import { pick } from '../../../core/chance';
import { RADIO_STATIONS } from '../../../data/radio-stations';
import {
  APPROACHES,
  approachHost,
  doRadioInterview,
  interviewGains,
  isInvited,
  RADIO_INTERVIEW,
} from './hosts';
import { executeListenerBoost, requestPrice } from './listener-request';
import { songsFor, songsOnAir } from './on-air';
import { bribeFor, executePayola } from './payola';
import { hearing, processRadioSubmission } from './pitch';
import { switchRadioTab } from './tuned-in';

const anyStation = () => pick(RADIO_STATIONS)!;

export const choices: Ideas = {
  'turn the radio on': () => ({ tap: () => switchRadioTab(pick(['stations', 'airplay', 'charts'])) }),
  'pitch a song to a station': () => {
    const station = anyStation();
    const song = pick(songsFor(station));
    // `songsFor` leaves out unreleased songs and those this station already plays, so there may be
    // nothing to pitch.
    if (!song) return;
    const tap = () => processRadioSubmission(station.id, song.id);
    return { on: `${song.title}, ${station.name}`, price: hearing(station), isOnce: true, tap };
  },
  'bribe a station': () => {
    const station = anyStation();
    const song = pick(songsFor(station));
    if (!song) return;
    const tap = () => executePayola(station, song);
    return { on: `${song.title}, ${station.name}`, price: bribeFor(station), isOnce: true, tap };
  },
  'pay people to ask for a song': () => {
    const station = anyStation();
    // The song must be on air, but the station is drawn separately and needn't be the one playing
    // it.
    const song = pick(songsOnAir());
    if (!song) return;
    const tap = () => executeListenerBoost(song, station);
    return { on: `${song.title}, ${station.name}`, price: requestPrice(station), isOnce: true, tap };
  },
  'get to know a host': () => {
    const station = anyStation();
    const approach = pick(APPROACHES)!;
    const { name, price } = approach;
    const tap = () => approachHost(station, approach);
    return { on: `${name}, ${station.dj}`, price: price(station), tap };
  },
  'talk on the radio': () => {
    // The filter has to come first, because `doRadioInterview` doesn't check the invitation
    // itself.
    const station = pick(RADIO_STATIONS.filter(isInvited));
    if (!station) return;
    const tap = () => doRadioInterview(station, interviewGains(station));
    return { on: station.name, price: RADIO_INTERVIEW, isOnce: true, tap };
  },
};
