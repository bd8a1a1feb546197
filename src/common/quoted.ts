/** Somebody's words in quotation marks. Titles that they name stand in single ones. */
export const quoted = (words: string): string =>
  `“${words.replace(/“|(^|\s)"/g, '$1‘').replace(/[”"]/g, '’')}”`;
