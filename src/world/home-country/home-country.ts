import { searchedBy } from '../../common/search';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import { asShownInOrder, inBothLanguages } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';

/** Moves the artist to another country. Fans that they already have there stay. */
export function relocate(code: string): void {
  const country = Object.hasOwn(COUNTRY_DATA, code) && COUNTRY_DATA[code];
  if (!country) return;
  state.country = code;
  state.countryChangedWeek = state.week;
  if (state.regionalFans) state.regionalFans[code] ??= 0;
  updateUI();
  showToast('Country Changed', sentence`Your career is now based in ${country.name}.`, 'success');
}

/** The countries that contain the text in their name or second line, sorted by the rules of the player's language. */
export function findCountries(
  query: string,
  lineOf: (code: string) => string = () => '',
): { code: string; name: string; flag: string }[] {
  const finds = searchedBy(query);
  return Object.entries(COUNTRY_DATA)
    .filter(([code, { name }]) => finds(inBothLanguages(name), inBothLanguages(lineOf(code))))
    .map(([code, { name, flag }]) => ({ code, name, flag }))
    .sort((one, other) => asShownInOrder(one.name, other.name));
}
