import { names } from '../../data/names';

/** Everybody with one of these given names and one of these family names can be hired. Careers keep their place here. */
export const GIVEN_NAMES = names`
  Alex, Avery, Casey, Devon, Emery, Jamie, Morgan, Noor, Quinn, Riley, Robin, Sasha`;
export const FAMILY_NAMES = names`
  Bennett, Silva, Okafor, Kim, Haddad, Novak, Tanaka, Laurent, Singh, Moreno`;
