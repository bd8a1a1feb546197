import { keepInCareer } from '../../core/keep-in-career';

interface PromotedCountries {
  /** The week in which the player last paid for promotion in a country, by its code. */
  countryPromos: Record<string, number>;
}

declare module '../../core/record/career' {
  interface Career extends PromotedCountries {}
}

keepInCareer<PromotedCountries>({}, () => ({ countryPromos: {} }));
