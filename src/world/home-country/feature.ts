/*
 * Makes the country sheet a screen, and adds its name to the shared `Screens` type.
 */
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { openCountrySelectorUI } from './country-picker';

declare module '../../core/page' {
  interface Screens {
    openCountrySelectorUI: NoProps;
  }
}

export const homeCountry: Feature = { screens: { openCountrySelectorUI } };
