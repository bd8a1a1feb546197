/**
 * Waits until this text can be drawn: a drawing surface takes another family for letters that are not there yet. Those
 * that can't be fetched are left to it.
 */
export async function loadFonts(fonts: readonly string[], text: string): Promise<void> {
  await Promise.allSettled(fonts.map((font) => document.fonts.load(font, text)));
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
