import { bytesIn } from './files';

const PATIENCE_MS = 3_000;

/**
 * Waits until the text can be drawn in these fonts, because a canvas uses a fallback for letters that aren't loaded.
 * False if some don't come: then they get the fallback.
 */
export function loadFonts(fonts: readonly string[], text: string): Promise<boolean> {
  renewFailedFonts();
  const areThere = Promise.all(fonts.map((font) => document.fonts.load(font, text))).then(
    () => true,
    () => false,
  );
  return Promise.race([areThere, new Promise<false>((end) => setTimeout(end, PATIENCE_MS, false))]);
}

/** Fetches the Latin letters of all fonts before anybody needs them. Rejects if some don't come. */
export async function fetchLetters(): Promise<void> {
  const latin = [...document.fonts].filter(({ unicodeRange }) => /^U\+0+-0*FF\b/i.test(unicodeRange));
  const letters = await Promise.allSettled(latin.map((face) => face.load()));
  if (letters.every(({ status }) => status === 'fulfilled')) return;
  renewFailedFonts();
  throw new Error('Some letters did not come');
}

/** Browsers never fetch a font again that has failed. Its rule has to be a new one. */
function renewFailedFonts(): void {
  const failed = [...document.fonts]
    .filter(({ status }) => status === 'error')
    .map(({ family }) => bare(family));
  for (const sheet of failed.length > 0 ? document.styleSheets : []) {
    for (const [place, rule] of [...sheet.cssRules].entries()) {
      if (!(rule instanceof CSSFontFaceRule)) continue;
      if (!failed.includes(bare(rule.style.getPropertyValue('font-family')))) continue;
      sheet.deleteRule(place);
      sheet.insertRule(rule.cssText, place);
    }
  }
}

/** Some browsers write a name in quotes. */
const bare = (family: string): string => family.replaceAll(/["']/g, '');

/** The width of a digit in large figures, as a multiple of the font size. */
export function widthOfDigit(faces: string): number {
  const pen = typeof document !== 'undefined' && document.createElement('canvas').getContext('2d');
  if (!pen) return 0;
  pen.font = `800 100px ${faces}`;
  return pen.measureText('0').width / 100;
}

interface FontShell {
  Android?: { getSystemFontFamily?(): unknown };
}

/** The name of the phone's own font, for use in CSS. */
export function phoneFont(): string {
  const name = familyOfShell();
  // Only plain names: anything else could smuggle in other style rules.
  return typeof name === 'string' && /^[\w .-]*\w[\w .-]*$/.test(name)
    ? `"${name}", sans-serif`
    : 'sans-serif';
}

function familyOfShell(): unknown {
  try {
    return (globalThis as FontShell).Android?.getSystemFontFamily?.();
  } catch {
    return undefined;
  }
}

/** A font from a file, ready to be drawn once it has a name. */
export interface OpenFont {
  /** From now on, styles can use it under this name. */
  addAs(family: string): void;
  remove(): void;
}

/** Rejects if the data URL holds no font. Only its bytes are used, so it can't lead to any other file. */
export async function openFont(dataUrl: string): Promise<OpenFont> {
  const face = new FontFace('unnamed', bytesIn(dataUrl));
  await face.load();
  return {
    addAs(family) {
      face.family = family;
      document.fonts.add(face);
    },
    remove: () => void document.fonts.delete(face),
  };
}
