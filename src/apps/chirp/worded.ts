/** What a text may name: `{title}` stands for the word `title`. */
export type Words = Readonly<Record<string, string | number>>;

export const worded = (text: string, words: Words): string =>
  text.replace(/\{(\w+)\}/g, (gap, name) => String(words[name] ?? gap));
