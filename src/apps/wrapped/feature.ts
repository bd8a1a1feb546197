/*
 * Registers the yearly stories with the shell: two views, and two screens that lead to a story.
 * The code of the views and of openWrap is imported dynamically. A mail leads to its story by way
 * of openWrap, which opens the view only if that story is still kept.
 */
import { sameId } from '../../core/ids';
import { type NoProps, open } from '../../core/page';
import type { Email } from '../../core/record/mail';
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { whenFetched } from '../../shell/when-fetched';
import { wrapInMail } from './wrap';

declare module '../../core/page' {
  interface Views {
    /** The story of a year, card by card. */
    'wrap-story': { id: number };
    /** All years that have been told. */
    'past-wraps': NoProps;
  }
  interface Screens {
    /** Opens the story that came with this mail. */
    openSoundifyWrapped: { emailId: Email['id'] };
    openWrap: { id: number };
  }
}

const story = async () => (await import('./story/story')).StoryView;
const pastYears = async () => (await import('./past-years')).PastYears;

export const wrapped: Feature = {
  views: {
    'wrap-story': { draw: onDemand(story), full: true, liesOverApp: true },
    'past-wraps': { draw: onDemand(pastYears), full: true },
  },
  screens: {
    openWrap: whenFetched(
      () => import('./its-year'),
      ({ openWrap }, { id }) => openWrap(id),
    ),
    openSoundifyWrapped({ emailId }) {
      const mail = state.emails.find(({ id }) => sameId(id, emailId));
      // A mail that is gone, of another type or without data opens nothing. The id is turned into
      // a number, as openWrap expects one.
      if (mail?.type === 'wrapped' && mail.data) open('openWrap', { id: Number(wrapInMail(mail.data)) });
    },
  },
};
