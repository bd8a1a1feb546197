/*
 * Offers dealings with radio stations, from pitching a song to talking on air. Most ideas draw a
 * station first and then a song that suits it, because the price and the list of songs both hang
 * on the station. An idea without a fitting song or an invitation gives nothing. The tap gets the
 * very station and song that the price was worked out for.
 */
import { pick } from '../../src/core/chance';
import { RADIO_STATIONS } from '../../src/data/radio-stations';
import { cvtPitchSpecificAlbumTrack } from '../../src/music/promotion/album-radio/pitch-track';
import {
  APPROACHES,
  approachHost,
  doRadioInterview,
  interviewGains,
  isInvited,
  RADIO_INTERVIEW,
} from '../../src/music/promotion/radio/hosts';
import { executeListenerBoost, requestPrice } from '../../src/music/promotion/radio/listener-request';
import { songsFor, songsOnAir } from '../../src/music/promotion/radio/on-air';
import { bribeFor, executePayola } from '../../src/music/promotion/radio/payola';
import { hearing, processRadioSubmission } from '../../src/music/promotion/radio/pitch';
import { switchRadioTab } from '../../src/music/promotion/radio/tuned-in';
import type { Ideas } from './choice';

const anyStation = () => pick(RADIO_STATIONS)!;

export const onTheRadio: Ideas = {
  'turn the radio on': () => ({ tap: () => switchRadioTab(pick(['stations', 'airplay', 'charts'])) }),
  'pitch a song to a station': () => {
    const station = anyStation();
    const song = pick(songsFor(station));
    if (!song) return;
    const tap = () => processRadioSubmission(station.id, song.id);
    return { on: `${song.title}, ${station.name}`, price: hearing(station), isOnce: true, tap };
  },
  'pitch a track of an album': () => {
    const station = anyStation();
    // A null project marks a song outside any album. Those are left out here, while the idea above
    // may draw them too.
    const song = pick(songsFor(station).filter(({ project }) => project !== null));
    if (!song) return;
    const tap = () => cvtPitchSpecificAlbumTrack(station.id, song.id);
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
    // The song comes from all that are on air, not from a list for this station, so the pair may
    // be one that does not belong together.
    const song = pick(songsOnAir());
    if (!song) return;
    const tap = () => executeListenerBoost(song, station);
    return { on: `${song.title}, ${station.name}`, price: requestPrice(station), isOnce: true, tap };
  },
  'get to know a host': () => {
    const station = anyStation();
    const approach = pick(APPROACHES)!;
    // Here price is a function of the station, not an amount. Without isOnce, two accepted
    // approaches may cost twice the result.
    const { name, price } = approach;
    const tap = () => approachHost(station, approach);
    return { on: `${name}, ${station.dj}`, price: price(station), tap };
  },
  'talk on the radio': () => {
    // Stations are filtered before the draw, so one invitation among many stations is enough to be
    // found. The gains are worked out when tapped, not when drawn.
    const station = pick(RADIO_STATIONS.filter(isInvited));
    if (!station) return;
    const tap = () => doRadioInterview(station, interviewGains(station));
    return { on: station.name, price: RADIO_INTERVIEW, isOnce: true, tap };
  },
};
