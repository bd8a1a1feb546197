import { COUNTRY_DATA } from '../../data/countries';

const inTheirOrder = new Intl.Collator();

/** The countries whose name contains the text, sorted as the player's language does. */
export function findCountries(query: string): { code: string; name: string; flag: string }[] {
  const wanted = query.trim().toLowerCase();
  return Object.entries(COUNTRY_DATA)
    .filter(([, { name }]) => name.toLowerCase().includes(wanted))
    .map(([code, { name, flag }]) => ({ code, name, flag }))
    .sort((one, other) => inTheirOrder.compare(one.name, other.name));
}
