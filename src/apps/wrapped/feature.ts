import { sameId } from '../../core/ids';
import { type NoProps, open } from '../../core/page';
import type { Email } from '../../core/record/mail';
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { whenFetched } from '../../shell/when-fetched';
import { adoptWrap } from './wrap';

declare module '../../core/page' {
  interface Views {
    /** The story of a year, card by card. */
    'wrap-story': { year: number };
    /** All years that have been told. */
    'past-wraps': NoProps;
  }
  interface Screens {
    /** Opens the story of the year that this mail speaks of. */
    openSoundifyWrapped: { emailId: Email['id'] };
    openWrap: { year: number };
  }
}

const story = async () => (await import('./story/story')).StoryView;
const pastYears = async () => (await import('./past-years')).PastYears;

export const wrapped: Feature = {
  views: {
    'wrap-story': { draw: onDemand(story), full: true },
    'past-wraps': { draw: onDemand(pastYears), full: true },
  },
  screens: {
    openWrap: whenFetched(
      () => import('./its-year'),
      ({ openWrap }, { year }) => openWrap(year),
    ),
    openSoundifyWrapped({ emailId }) {
      const mail = state.emails.find(({ id }) => sameId(id, emailId));
      if (mail?.type !== 'wrapped' || !mail.data) return;
      adoptWrap(mail.data);
      open('openWrap', { year: Number(mail.data.year) });
    },
  },
};
