import '@fontsource-variable/playfair-display';
import '@fontsource-variable/playfair-display/wght-italic.css';
import '@fontsource/pacifico';
import '@fontsource/permanent-marker';
import '@fontsource/space-mono/400.css';
import '@fontsource/space-mono/700.css';
import '@fontsource/special-elite';
import '@fontsource/unifrakturcook';
import { loadFonts } from '../../../../platform/fonts';
import { fontText, type Letters } from './fonts';

/** Waits until these texts can be drawn in their fonts. False if some get others, because theirs didn't come. */
export const fontsFor = (texts: readonly (Letters & { text: string })[]): Promise<boolean> =>
  loadFonts([...new Set(texts.map(fontText))], texts.map(({ text }) => text + text.toUpperCase()).join(''));
