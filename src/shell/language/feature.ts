/*
 * Adds a `languages` view without props, whose code comes through a dynamic import handed to
 * `onDemand`.
 */
import type { NoProps } from '../../core/page';
import type { Feature } from '../features';
import { onDemand } from '../on-demand';

declare module '../../core/page' {
  interface Views {
    languages: NoProps;
  }
}

export const languages: Feature = {
  views: {
    languages: { draw: onDemand(async () => (await import('./languages-view')).LanguagesView), full: true },
  },
};
