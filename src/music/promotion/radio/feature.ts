import { type NoProps, showToast } from '../../../core/page';
import type { RotationLevel } from '../../../core/record/song-promotion';
import { Refusal } from '../../../core/refusal';
import { type RadioStation, stationWith } from '../../../data/radio-stations';
import { sentence } from '../../../i18n/sentence';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { showChoices, showModal, showWhenFree } from '../../../shell/overlays/modal';
import { switchView } from '../../../shell/router/switch-view';
import { livingSong } from '../../catalog/find';
import { InterviewCard, NetworkCard } from './host-cards';
import { interviewGains } from './hosts';
import { checkListeners } from './listener-request';
import { songsFor } from './on-air';
import { PayolaCard, PayolaOutcome } from './payola-cards';
import { PitchCard, Verdict } from './pitch-cards';
import { RequestCard } from './request-card';
import { switchRadioTab } from './tuned-in';

type AtStation = { stationId: string };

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

/** Radio stations that play the player's songs, and their hosts. */
export const radio: Feature = {
  views: {
    radio: { draw: onDemand(async () => (await import('./radio-view')).RadioView), full: true },
  },
  screens: {
    openRadioHub() {
      switchRadioTab('stations');
      switchView('radio');
    },
    submitToRadioModal: at((station) => {
      if (songsFor(station).length > 0) showChoices(sentence`Pitch to ${station.dj}`, PitchCard, { station });
      else showToast('No Songs', 'Release a song to pitch to this station.', 'info');
    }),
    radioVerdict: at((station, { title, level }) =>
      showWhenFree(level ? 'On Air' : 'Not This Time', Verdict, { station, title, level }),
    ),
    networkWithDJ: at((station) => showChoices(`Network: ${station.dj}`, NetworkCard, { station })),
    radioInterviewModal: at((station) =>
      showModal(sentence`Radio Interview\u00a0— ${station.name}`, InterviewCard, {
        station,
        gains: interviewGains(station),
      }),
    ),
    boostListenerRequests: at((station, { songId }) => {
      const song = livingSong(songId);
      if (!song) return;
      checkListeners(song, station);
      showModal('Listener Request Campaign', RequestCard, { station, id: song.id });
    }),
    payolaRadioModal: at((station) => {
      if (songsFor(station).length === 0) throw new Refusal('Error', 'No eligible songs available.');
      showChoices(`Payola — ${station.name}`, PayolaCard, { station });
    }),
    payolaOutcome: at((station, { title, isExposed }) =>
      showWhenFree(isExposed ? 'Busted' : 'Deal Done', PayolaOutcome, { station, title, isExposed }),
    ),
  },
};

/** Most radio screens belong to one station. */
function at<Props extends AtStation>(open: (station: RadioStation, props: Props) => unknown) {
  return (props: Props) => {
    const station = stationWith(props.stationId);
    if (station) open(station, props);
  };
}
