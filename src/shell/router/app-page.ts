import type { ComponentType } from 'preact';

/** The contents of an open phone app. */
export type AppPage =
  | { shows: 'loading' }
  | { shows: 'screen'; screen: ComponentType }
  | { shows: 'failure'; tryAgain: () => unknown };
