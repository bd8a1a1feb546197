import type { ComponentType } from 'preact';

/** What an opened phone app shows. */
export type AppPage =
  | { shows: 'loading' }
  | { shows: 'screen'; screen: ComponentType }
  | { shows: 'under construction'; title: string }
  | { shows: 'failure'; tryAgain: () => unknown };
