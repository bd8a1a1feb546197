import type { ComponentType } from 'preact';

/** The contents of an open phone app. */
export type AppPage =
  | { shows: 'loading' }
  | { shows: 'screen'; screen: ComponentType }
  /** There is no such app yet. */
  | { shows: 'building site'; name: string }
  | { shows: 'failure'; tryAgain: () => unknown };
