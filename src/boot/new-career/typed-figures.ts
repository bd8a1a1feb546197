import { showToast } from '../../core/page';
import { changeDraft } from './draft';

/** Calendars of the device end some way beyond it. */
const LAST_YEAR = 200_000;
const OLDEST = 120;

/** Takes a typed start year. False when it is none. */
export function setCustomEra(typed: string): boolean {
  const year = Number.parseInt(typed, 10);
  if (year >= 1 && year <= LAST_YEAR) {
    changeDraft({ year });
    return true;
  }
  showToast('Invalid Year', 'Enter a valid year.', 'info');
  return false;
}

/** Takes a typed starting age. False when it is none. */
export function setCustomAge(typed: string): boolean {
  const startingAge = Number.parseInt(typed, 10);
  if (startingAge >= 1 && startingAge <= OLDEST) {
    changeDraft({ startingAge });
    return true;
  }
  showToast('Invalid Age', 'Enter an age between 1 and 120.', 'info');
  return false;
}
