import '@fontsource-variable/playfair-display';
import '@fontsource-variable/playfair-display/wght-italic.css';
import '@fontsource/pacifico';
import '@fontsource/permanent-marker';
import '@fontsource/space-mono/400.css';
import '@fontsource/space-mono/700.css';
import '@fontsource/special-elite';
import '@fontsource/unifrakturcook';
import { wait } from '../../../../core/wait';
import { loadFonts } from '../../../../platform/fonts';
import { fontText, type Letters } from './fonts';

const PATIENCE_MS = 3_000;

/** Waits until these texts can be drawn in their fonts. On a slow connection, they get others first. */
export const fontsFor = (texts: readonly (Letters & { text: string })[]): Promise<void> =>
  Promise.race([
    loadFonts([...new Set(texts.map(fontText))], texts.map(({ text }) => text + text.toUpperCase()).join('')),
    wait(PATIENCE_MS),
  ]);
