/**
 * Waits until this text can be drawn: a drawing surface takes another family for letters that are not there yet. Those
 * that can't be fetched are left to it.
 */
export async function loadFonts(fonts: readonly string[], text: string): Promise<void> {
  await Promise.allSettled(fonts.map((font) => document.fonts.load(font, text)));
}

/** How wide a loud figure runs in these letters, as a multiple of its size. */
export function widthOfDigit(faces: string): number {
  const pen = typeof document !== 'undefined' && document.createElement('canvas').getContext('2d');
  if (!pen) return 0;
  pen.font = `800 100px ${faces}`;
  return pen.measureText('0').width / 100;
}

interface FontShell {
  Android?: { getSystemFontFamily?(): unknown };
}

/** The letters of the phone itself, as a style names them. */
export function phoneFont(): string {
  const name = familyOfShell();
  // Anything else could say more than a name there.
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
