/*
 * Registers the video app with the phone: its icon and row, how it opens and goes back, and the
 * two screens other parts can ask for by name. The app page and the video creator are loaded on
 * demand, so neither is part of the first download.
 */
import { subscribersShown } from '../../common/video-channel';
import type { Feature } from '../../shell/features';
import { figureOf } from '../../shell/social/figures';
import { ifFetched, whenFetched } from '../../shell/when-fetched';
import './channel-record';
import type { VideoWish } from '../../music/promotion/campaigns/teaser';
import { showApp } from '../../shell/phone/open-app';
import { enterChannel } from './channel/manage';
import { stepBack, way } from './way';
import './making/draft';
import { findVideo } from './watch/watching';

declare module '../../core/page' {
  interface Screens {
    /** Opens the video creator. The fields passed are filled in already. */
    openFullVideoCreator: VideoWish;
    /** Opens the watch page of a video. Does nothing if the video was deleted. */
    openVideoDetail: { id: number };
  }
}

/**
 * A function, so the import begins when it is first called and not when this module loads.
 */
const making = () => import('./making/visit');
const backInCreator = ifFetched(making, ({ stepBack }) => stepBack());

export const vidTube: Feature = {
  apps: [
    {
      keys: ['VidTube', 'YouTube'],
      mark: 'vidtube',
      colour: 'var(--color-app-vidtube)',
      reach: subscribersShown,
      row: {
        place: 40,
        name: 'VidTube',
        line: 'Music Videos',
        figure: () => figureOf(subscribersShown(), 'Subscribers', 'yt-subs-social'),
      },
      begins: enterChannel,
      way,
      // The creator gets the first chance to go back. Only if it reports nothing does the app step
      // back in its own pages.
      back: () => backInCreator() || stepBack(),
      load: async () => (await import('./vidtube-app')).VidTubeApp,
    },
  ],
  screens: {
    openFullVideoCreator: whenFetched(making, ({ openCreator }, wish) => openCreator(wish)),
    openVideoDetail: ({ id }) => findVideo(id) && showApp(way, 'watch', { id }),
  },
};
