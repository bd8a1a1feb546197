/** Turns a text into a list. Entries are separated by commas. */
export function names(text: TemplateStringsArray): readonly string[] {
  return text
    .join('')
    .trim()
    .split(/\s*,\s*/);
}

/** Turns a text into a list with one entry for each line. */
export function lines(text: TemplateStringsArray): readonly string[] {
  return text
    .join('')
    .trim()
    .split(/\s*\n\s*/);
}

/** The same for lists that are never empty. */
export const said = (...text: Parameters<typeof lines>): readonly [string, ...string[]] =>
  lines(...text) as unknown as readonly [string, ...string[]];
