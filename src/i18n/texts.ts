/** English texts with their translation. Gaps for names and figures are written {1}, {2} … */
export type Texts = Readonly<Record<string, string>>;

const files = import.meta.glob<Texts>('./texts/*.json', { import: 'default' });

/** Every other language has a file with its texts, which is fetched when it is chosen. */
export const hasTexts = (code: string): boolean => code === 'en' || `./texts/${code}.json` in files;

export const fetchTexts = async (code: string): Promise<Texts> =>
  (await files[`./texts/${code}.json`]?.()) ?? {};
