/** "Nov 22", "Nov 22, 2024", "November 2024" and "NOVEMBER". */
const DATE =
  /^(Jan(uary)?|Feb(ruary)?|Mar(ch)?|Apr(il)?|May|June?|July?|Aug(ust)?|Sep(tember)?|Oct(ober)?|Nov(ember)?|Dec(ember)?)( \d{1,2})?(,? \d{4})?$/i;

/** Dates look the same in every language. */
export const isDate = (text: string): boolean => DATE.test(text);
