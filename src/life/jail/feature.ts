/**
 * An artist can be in prison (`state.jail.active`), and no ordinary week runs there. Whatever they were booked for in
 * a week inside is missed: settle it in `onWeekInside`. What must wait for them, such as a release, is put off in
 * `afterWeekInside`. `wiring/week.ts` fills both. Everything else stands still.
 *
 * Cards that arrive by themselves wait until the artist is free. Only what happens in prison is told there, with
 * `tellInside`. `prisonTerms` keeps the sentences that are over.
 */

import { type NoProps, showToast } from '../../core/page';
import { state } from '../../core/state';
import { fetched } from '../../core/this-career';
import { inSense } from '../../i18n/in-language';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { closeModal, offerModal } from '../../shell/overlays/modal';
import { mourned } from '../death/death';
import { type News, wayOn } from './news';

declare module '../../core/page' {
  interface Views {
    jail: NoProps;
  }
  interface Screens {
    policeRaid: NoProps;
    /** A card with the result of something serious: a verdict, an escape, a release. */
    tellFate: News;
  }
}

const stayThere = () => showToast('The police are at your door.', undefined, 'error');

/** The police, and everything that follows if they catch the artist. */
export const jail: Feature = {
  views: {
    jail: {
      draw: onDemand(async () => (await import('./jail-view')).JailView),
      full: true,
      confines: () => state.jail.active && !mourned.value,
    },
  },
  screens: {
    async tellFate(news) {
      const { NewsCard } = await fetched(import('./news-card'));
      const [label, go] = wayOn(news);
      const leave = () => {
        closeModal();
        go();
      };
      // "Released" is also said of music.
      offerModal(inSense(news.title, 'prison'), NewsCard, { ...news, label, leave }, leave);
    },
    async policeRaid() {
      const { RaidCard } = await fetched(import('./raid-card'));
      offerModal('🚨 POLICE RAID 🚨', RaidCard, {}, stayThere);
    },
  },
};
