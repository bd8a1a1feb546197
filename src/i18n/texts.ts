/** English texts with their translation. Gaps for names and figures are written {1}, {2} … */
export type Texts = Readonly<Record<string, string>>;

const files = import.meta.glob<Texts>('./texts/*.json', { import: 'default' });

/** Every other language has a file with its texts, which is fetched when it is chosen. */
export const hasTexts = (code: string): boolean => code === 'en' || `./texts/${code}.json` in files;

export async function fetchTexts(code: string): Promise<Texts> {
  const file = files[`./texts/${code}.json`];
  return file ? file() : {};
}
