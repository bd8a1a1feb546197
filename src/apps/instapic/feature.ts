/*
 * Registers Instapic with the shell: its row and figures, its navigation, and the screen through
 * which other code starts a post or a story.
 */
import type { Feature } from '../../shell/features';
import { figureOf } from '../../shell/social/figures';
import { followersShown } from './account/account';
import { openComposer } from './making/visit';
import { openCamera } from './stories/post-story';
import { stepBack, way } from './way';

declare module '../../core/page' {
  interface Screens {
    /** Starts a post or a story. */
    openInstapicCreation: { type?: 'post' | 'story' };
  }
}

export const instapic: Feature = {
  apps: [
    {
      keys: ['Instapic'],
      mark: 'instapic',
      colour: 'var(--color-app-instapic)',
      reach: followersShown,
      row: {
        place: 10,
        name: 'Instapic',
        line: 'Photos & Stories',
        figure: () => figureOf(followersShown(), 'Followers', 'insta-followers-social'),
      },
      way,
      back: stepBack,
      // The import runs on demand, so the pages of the app are not loaded until load is called.
      load: async () => (await import('./instapic-app')).InstapicApp,
    },
  ],
  screens: {
    // A missing type counts as a post, which is why the plus button can open this screen without
    // props.
    openInstapicCreation: ({ type }) => (type === 'story' ? openCamera() : openComposer()),
  },
};
