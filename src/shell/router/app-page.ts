import type { ComponentType } from 'preact';

/** The contents of an open phone app. */
export type AppPage =
  /** `line` is what the card says instead of "LOADING". */
  | { shows: 'loading'; line?: string }
  | { shows: 'screen'; screen: ComponentType }
  /** There is no such app yet. */
  | { shows: 'building site'; name: string };
