/*
 * Registers the radio view and its screens, and declares their props for the rest of the program.
 * The cards come through a dynamic import, so their code isn't needed until a screen opens. Most
 * screens go through `at`, which turns the station id into a station and opens nothing if there is
 * none; the two outcome screens do the same by hand.
 */
import { type NoProps, showToast } from '../../../core/page';
import type { RotationLevel } from '../../../core/record/song-promotion';
import { Refusal } from '../../../core/refusal';
import { fetched } from '../../../core/this-career';
import { type RadioStation, stationWith } from '../../../data/radio-stations';
import { sentence } from '../../../i18n/sentence';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { showModal } from '../../../shell/overlays/modal';
import { switchView } from '../../../shell/router/switch-view';
import { whenFetched } from '../../../shell/when-fetched';
import { livingSong } from '../../catalog/find';
import { hasSongFor } from './on-air';

type AtStation = { stationId: string };

/**
 * Merges the radio's names into the shared interfaces, so `open` in other modules can check the
 * props. A screen added below needs its entry here.
 */
declare module '../../../core/page' {
  interface Views {
    radio: NoProps;
  }
  interface Screens {
    openRadioHub: NoProps;
    submitToRadioModal: AtStation;
    /** Without a `level`, the station has refused the song. */
    radioVerdict: AtStation & { title: string; level: RotationLevel | null };
    networkWithDJ: AtStation;
    radioInterviewModal: AtStation;
    boostListenerRequests: AtStation & { songId: number };
    payolaRadioModal: AtStation;
    payolaOutcome: AtStation & { title: string; isExposed: boolean };
  }
}

/**
 * Calling this again is cheap: after the first import the loader hands back the same module.
 */
const cards = () => import('./cards');

/** Radio stations that play the player's songs, and their hosts. */
export const radio: Feature = {
  views: {
    radio: { draw: onDemand(async () => (await import('./radio-view')).RadioView), full: true },
  },
  screens: {
    openRadioHub: whenFetched(cards, ({ switchRadioTab }) => {
      // Set before the view is switched, so the hub starts on the stations and not on the tab used
      // last.
      switchRadioTab('stations');
      switchView('radio');
    }),
    submitToRadioModal: at(({ PitchCard }, station) => {
      // Songs this station already plays don't count, so a player with released songs can get the
      // toast too.
      if (hasSongFor(station)) showModal(sentence`Pitch to ${station.dj}`, PitchCard, { station });
      else showToast('No Songs', 'Release a song to pitch to this station.', 'info');
    }),
    async radioVerdict({ stationId, title, level }) {
      const { Verdict } = await fetched(cards());
      const station = stationWith(stationId);
      if (station) showModal(level ? 'On Air' : 'Not This Time', Verdict, { station, title, level });
    },
    networkWithDJ: at(({ NetworkCard }, station) =>
      showModal(`Network: ${station.dj}`, NetworkCard, { station }),
    ),
    radioInterviewModal: at(({ InterviewCard, interviewGains }, station) =>
      showModal(sentence`Radio Interview\u00a0— ${station.name}`, InterviewCard, {
        station,
        gains: interviewGains(station),
      }),
    ),
    boostListenerRequests: at(({ RequestCard, checkListeners }, station, { songId }) => {
      const song = livingSong(songId);
      if (!song) return;
      // Throws if this station's listeners were already used for the song, so the card doesn't
      // open. `executeListenerBoost` checks again before it takes the money.
      checkListeners(song, station);
      showModal('Listener Request Campaign', RequestCard, { station, id: song.id });
    }),
    payolaRadioModal: at(({ PayolaCard }, station) => {
      // Throwing ends the handler, so the card doesn't open with an empty list of songs.
      if (!hasSongFor(station)) throw new Refusal('Error', 'No eligible songs available.');
      showModal(`Payola — ${station.name}`, PayolaCard, { station });
    }),
    async payolaOutcome({ stationId, title, isExposed }) {
      const { PayolaOutcome } = await fetched(cards());
      const station = stationWith(stationId);
      if (station) {
        showModal(isExposed ? 'Busted' : 'Deal Done', PayolaOutcome, { station, title, isExposed });
      }
    },
  },
};

/** Most radio screens belong to one station. */
function at<Props extends AtStation>(
  open: (part: Awaited<ReturnType<typeof cards>>, station: RadioStation, props: Props) => unknown,
) {
  // Handing the loaded module to `open` spares the callers a static import, which would load the
  // cards along with this module.
  return whenFetched(cards, (part, props: Props) => {
    const station = stationWith(props.stationId);
    if (station) open(part, station, props);
  });
}
