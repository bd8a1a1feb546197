/**
 * Waits until this text can be drawn: a drawing surface takes another family for letters that are not there yet. Those
 * that can't be fetched are left to it.
 */
export async function loadFonts(fonts: readonly string[], text: string): Promise<void> {
  await Promise.allSettled(fonts.map((font) => document.fonts.load(font, text)));
}
