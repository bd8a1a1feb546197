/** The text as people type it into a search: "sao paulo" for São Paulo, "tromso" for Tromsø. */
export const plainText = (text: string): string =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[øłđıßæœ]/g, (letter) => WITHOUT_ACCENT[letter]!)
    .trim();

/** Letters that Unicode doesn't split into a plain letter and an accent. */
const WITHOUT_ACCENT: Readonly<Record<string, string>> = {
  ø: 'o',
  ł: 'l',
  đ: 'd',
  ı: 'i',
  ß: 'ss',
  æ: 'ae',
  œ: 'oe',
};
