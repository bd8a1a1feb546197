/**
 * An artist can be in prison (`state.jail.active`), and no ordinary week runs there. Whatever they were booked for in
 * a week inside is missed: settle it in `onWeekInside`. What must wait for them, such as a release, is put off in
 * `afterWeekInside`. `wiring/prison.ts` fills both. Everything else stands still.
 *
 * Cards that arrive by themselves wait until the artist is free. Only what happens in prison is told there, with
 * `tellInside`. `prisonTerms` keeps the sentences that are over.
 */

import type { NoProps } from '../../core/page';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { closeModal, offerModal } from '../../shell/overlays/modal';
import { mourned } from '../death/death';
import { type News, waysOn } from './news';
import { raid } from './raid';

declare module '../../core/page' {
  interface Views {
    jail: NoProps;
    raid: NoProps;
  }
  interface Screens {
    /** A card with the result of something serious: a verdict, an escape, a release. */
    tellFate: News;
  }
}

const NewsCard = onDemand(async () => (await import('./news-card')).NewsCard);

/** The police, and everything that follows if they catch the artist. */
export const jail: Feature = {
  views: {
    jail: {
      draw: onDemand(async () => (await import('./jail-view')).JailView),
      full: true,
      confines: () => state.jail.active && !mourned.value,
    },
    raid: {
      draw: onDemand(async () => (await import('./raid-view')).RaidView),
      full: true,
      confines: () => raid.value !== null,
      holds: () => raid.value !== null && 'The police are at your door.',
    },
  },
  screens: {
    tellFate(news) {
      const ways = waysOn(news);
      const leave = () => {
        closeModal();
        ways.at(-1)![1]();
      };
      // "Released" is also said of music.
      offerModal(inSense(news.title, 'prison'), NewsCard, { ...news, ways }, leave);
    },
  },
};
