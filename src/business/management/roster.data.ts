import { names } from '../../data/names';

/**
 * Each combination of a first and a last name is a manager. Careers store their number, so only add names at the end.
 */
export const GIVEN_NAMES = names`
  Alex, Avery, Casey, Devon, Emery, Jamie, Morgan, Noor, Quinn, Riley, Robin, Sasha`;
export const FAMILY_NAMES = names`
  Bennett, Silva, Okafor, Kim, Haddad, Novak, Tanaka, Laurent, Singh, Moreno`;
