import { saveGame } from '../../../core/page';
import type { ChirpComment, ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { fetched } from '../../../core/this-career';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { openPaperSheet } from '../../../shell/overlays/sheet';
import { switchView } from '../../../shell/router/switch-view';
import { commentOf, getChirpPostById } from '../find-post';
import { showCard } from '../show-card';

type OfPost = Pick<ChirpPost, 'id'>;

declare module '../../../core/page' {
  interface Views {
    'chirp-post': OfPost;
    'chirp-post-analytics': OfPost;
  }
  interface Screens {
    /** Opens a post with its thread. */
    cvtOpenChirpComments: OfPost;
    /** Opens the menu with further actions for a post. */
    openPostOptions: OfPost;
    openChirpPostBoost: OfPost;
    openPostInteractions: OfPost;
    /** Opens the setting for who can answer. */
    cvtOpenChirpModeration: OfPost;
    cvtModerateChirpComment: { postId: ChirpPost['id']; id: ChirpComment['id'] };
  }
}

/** The thread of a post, and the sheets that belong to it. */
export const chirpPosts: Feature = {
  views: {
    'chirp-post': {
      draw: onDemand(async () => (await import('./thread-view')).ThreadView),
      full: true,
      liesOverApp: true,
    },
    'chirp-post-analytics': {
      draw: onDemand(async () => (await import('../options/analytics-view')).AnalyticsView),
      full: true,
      liesOverApp: true,
    },
  },
  screens: {
    async cvtOpenChirpComments({ id }) {
      const { ensureChirpComments } = await fetched(import('../comments/thread'));
      const post = getChirpPostById(id);
      if (!post) return;
      // Adds the comments that were written since the last visit.
      ensureChirpComments(post);
      saveGame();
      switchView('chirp-post', { id });
    },
    openPostInteractions: ({ id }) => getChirpPostById(id) && switchView('chirp-post-analytics', { id }),
    async openPostOptions({ id }) {
      if (!getChirpPostById(id)) return;
      const { OptionsSheet } = await fetched(import('../options/options-sheet'));
      openPaperSheet(() => state.chirpWhiteMode && 'white', '', OptionsSheet, { id });
    },
    async openChirpPostBoost({ id }) {
      showCard('Boost post', (await fetched(import('../options/boost-card'))).BoostCard, { id });
    },
    async cvtOpenChirpModeration({ id }) {
      showCard('Comment Controls', (await fetched(import('./moderation-cards'))).CommentControls, { id });
    },
    async cvtModerateChirpComment(comment) {
      // What the player wrote as a post of its own isn't a comment of this post.
      if (!commentOf(comment.postId, comment.id)) return;
      showCard('Manage Comment', (await fetched(import('./moderation-cards'))).ManageComment, comment);
    },
  },
};
