import { notBuiltScreen } from '../../core/not-built';
import { open } from '../../core/page';
import type { ChirpPost } from '../../core/record/chirp';
import type { Feature } from '../../shell/features';

declare module '../../core/page' {
  interface Screens {
    /** A post with its thread. */
    cvtOpenChirpComments: { id: ChirpPost['id'] };
    /** What else can be done with a post. */
    openPostOptions: { id: ChirpPost['id'] };
  }
}

/**
 * Where Chirp leads and nobody has built a screen yet. Whoever builds one takes its line away; until then the built one
 * wins, because this stands before all of the app.
 */
export const aheadOfChirp: Feature = {
  screens: {
    // At least it can be answered.
    cvtOpenChirpComments: ({ id }) => open('openChirpReply', { id }),
    openPostOptions: notBuiltScreen('Post options'),
  },
};
