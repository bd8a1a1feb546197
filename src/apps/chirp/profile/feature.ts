/*
 * Registers the list of people and the profile editor as views, and the screens that open them.
 * Each view's code sits behind a dynamic import, and the props are imported as types, so
 * registering loads neither view.
 */
import { canonicalChirpHandle } from '../../../common/accounts';
import type { NoProps } from '../../../core/page';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { switchView } from '../../../shell/router/switch-view';
import type { PeopleKind } from './people';
import type { PeopleProps } from './people-view';

/**
 * Merges these names into the shared interfaces, which lets the compiler check the props wherever
 * a view or screen is opened.
 */
declare module '../../../core/page' {
  interface Views {
    'chirp-people': PeopleProps;
    'chirp-profile-editor': NoProps;
  }
  interface Screens {
    /** Opens the list of followers, or of accounts that this one follows. */
    openXUserList: { type: PeopleKind; handle: string };
    openChirpEditProfile: NoProps;
  }
}

/** Profiles, and the lists that they open. */
export const chirpProfiles: Feature = {
  views: {
    'chirp-people': {
      draw: onDemand(async () => (await import('./people-view')).PeopleView),
      full: true,
      liesOverApp: true,
    },
    'chirp-profile-editor': {
      draw: onDemand(async () => (await import('./profile-editor')).ProfileEditor),
      full: true,
      liesOverApp: true,
      passes: true,
    },
  },
  screens: {
    // The handle is brought into its canonical spelling here, so callers may pass another one.
    openXUserList: ({ type, handle }) =>
      switchView('chirp-people', {
        kind: type,
        handle: canonicalChirpHandle(handle),
      }),
    openChirpEditProfile: () => switchView('chirp-profile-editor'),
  },
};
