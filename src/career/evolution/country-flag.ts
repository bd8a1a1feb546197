const FIRST_SIGN = 0x1f1e6;

/** The flag emoji of a country. Careers use `UK`, flags `GB`. */
export function cvtCountryFlag(code: string): string {
  const letters = code.toUpperCase().replace(/^UK$/, 'GB');
  if (!/^[A-Z]{2}$/.test(letters)) return '🌐';
  return String.fromCodePoint(...[...letters].map((letter) => FIRST_SIGN + letter.charCodeAt(0) - 65));
}
