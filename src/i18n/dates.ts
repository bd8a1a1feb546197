const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

/** "Nov 22", "Nov 22, 2024", "November 2024" and "NOVEMBER". */
const DATE =
  /^(Jan(?:uary)?|Feb(?:ruary)?|Mar(?:ch)?|Apr(?:il)?|May|June?|July?|Aug(?:ust)?|Sep(?:tember)?|Oct(?:ober)?|Nov(?:ember)?|Dec(?:ember)?)(?: (\d{1,2}))?(?:,? (\d{4}))?$/i;

/** A date as the game writes it, in another language. Undefined if the text is no date. */
export function dateIn(language: string, text: string): string | undefined {
  const [, name = '', day, year] = DATE.exec(text) ?? [];
  if (!name) return undefined;
  const format = new Intl.DateTimeFormat(language, {
    month: name.length > 3 || !day ? 'long' : 'short',
    day: day ? 'numeric' : undefined,
    year: year ? 'numeric' : undefined,
    timeZone: 'UTC',
  });
  const month = MONTHS.indexOf(name.slice(0, 3).toLowerCase());
  const date = format.format(Date.UTC(Number(year ?? 2024), month, Number(day ?? 1)));
  return name === name.toUpperCase() ? date.toUpperCase() : date;
}
