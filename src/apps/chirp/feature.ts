/*
 * Registers Chirp with the shell: its app entry, four composer views that lie over the app, and
 * the screens that other code opens by name. A screen handler checks or prepares what it needs,
 * then either switches to a view or shows a card. Components are imported when they are needed, so
 * this code doesn't pull them in at the start. Drafts are shared state, which is why they are set
 * before the view that reads them opens.
 */
import type { NoProps } from '../../core/page';
import type { ChirpPost } from '../../core/record/chirp';
import { state } from '../../core/state';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { figureOf } from '../../shell/social/figures';
import { beginChirp, type ChirpDraft, chirpDraft, NEW_POLL, pollDraft } from './compose/draft';
import { postToQuote } from './compose/quote';
import { checkSchedulable } from './compose/schedule';
import { getChirpPostById } from './find-post';
import { showCard } from './show-card';
import { way } from './way';

/**
 * Merges these names into the shared interfaces, so the props of each view and screen are typed
 * where they are used. A new entry in `views` or `screens` below needs its line here too.
 */
declare module '../../core/page' {
  interface Views {
    'chirp-compose': NoProps;
    'chirp-reply': { id: ChirpPost['id'] };
    'chirp-quote': { id: ChirpPost['id'] };
    'chirp-poll': NoProps;
  }
  interface Screens {
    /** Opens the composer, if wanted with a topic of `compose/topics.ts` and a text to start with. */
    openXCompose: { tag?: string; text?: string };
    openChirpReply: { id: ChirpPost['id'] };
    startQuotePost: { id: ChirpPost['id'] };
    openChirpPollComposer: NoProps;
    cvtOpenChirpSchedule: ChirpDraft;
    chirpPolicyWarning: { warning: number };
    openChirpAppeal: NoProps;
    /**
     * The number of the appeal reaches the card only after a refusal. An approval ignores it.
     */
    chirpAppealDecided: { isApproved: boolean; appeal: number };
  }
}

/** The same as on the profile. No estimate: an account that was closed for good has lost its followers. */
const followers = (): number => state.chirpFollowers;

/**
 * Both suspension cards that come from this module load it through here. The import sits inside
 * the function, so it starts at the first call and not when the feature is registered.
 */
const notices = () => fetched(import('./suspension/notices'));

export const chirp: Feature = {
  apps: [
    {
      keys: ['Chirp', 'chirp', 'X'],
      mark: 'chirp',
      colour: 'var(--color-app-chirp)',
      reach: followers,
      row: {
        place: 20,
        name: 'Chirp',
        line: 'Microblogging',
        figure: () => figureOf(followers(), 'Followers', 'x-followers-social'),
        hasNews: () => Boolean(state.chirpNotifications || state.unreadChirps),
      },
      load: async () => (await import('./app/chirp-app')).ChirpApp,
      // During a ban or after deactivation this is false and stepBack isn't even called, so the
      // pages inside the app stay where they are.
      back: () => !state.chirpBanned && !state.chirpDeactivated && way.stepBack(),
    },
  ],
  views: {
    'chirp-compose': {
      draw: onDemand(async () => (await import('./compose/composer')).Composer),
      full: true,
      liesOverApp: true,
      passes: true,
    },
    'chirp-reply': {
      draw: onDemand(async () => (await import('./compose/reply-sheet')).ReplySheet),
      full: true,
      liesOverApp: true,
      passes: true,
    },
    'chirp-quote': {
      draw: onDemand(async () => (await import('./compose/quote-composer')).QuoteComposer),
      full: true,
      liesOverApp: true,
      passes: true,
    },
    'chirp-poll': {
      draw: onDemand(async () => (await import('./compose/poll-composer')).PollComposer),
      full: true,
      liesOverApp: true,
      passes: true,
    },
  },
  screens: {
    openXCompose: beginChirp,
    openChirpReply({ id }) {
      // An id without a post does nothing, so the reply sheet never opens this way for a missing
      // post.
      if (getChirpPostById(id)) switchView('chirp-reply', { id });
    },
    startQuotePost({ id }) {
      // Runs before the view changes: if it throws, the player stays on the present page.
      postToQuote(id);
      switchView('chirp-quote', { id });
    },
    openChirpPollComposer() {
      // Both drafts are reset first, so a poll starts empty and no text from the ordinary composer
      // is left behind.
      chirpDraft.set(null);
      pollDraft.set(NEW_POLL);
      switchView('chirp-poll');
    },
    async cvtOpenChirpSchedule(draft) {
      // Comes before the import and the card, so a draft that is refused by throwing rejects the
      // promise and shows nothing.
      checkSchedulable(draft);
      showCard('Schedule Chirp', (await fetched(import('./compose/schedule-choice'))).ScheduleChoice, draft);
    },
    async chirpPolicyWarning(warned) {
      showCard('Chirp Policy Warning', (await notices()).PolicyWarning, warned);
    },
    async openChirpAppeal() {
      showCard('Submit Appeal', (await fetched(import('./suspension/appeal-form'))).AppealForm);
    },
    async chirpAppealDecided({ isApproved, appeal }) {
      // One module holds both outcomes, so it is loaded before the choice is made.
      const { AppealApproved, AppealDenied } = await notices();
      if (isApproved) showCard('Appeal Approved', AppealApproved);
      else showCard('Appeal Denied', AppealDenied, { appeal });
    },
  },
};
