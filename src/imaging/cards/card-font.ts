import { state } from '../../core/state';
import { loadFonts } from '../../platform/fonts';

export type CardFont = (weight: number, size: number) => string;

/** Cards are set in the game's round letters, unless the player wants the phone's own. `text` is what they will say. */
export async function cardFont(text: string): Promise<CardFont> {
  if (state.settings?.uiFont === 'system.default')
    return (weight, size) => `${weight} ${size}px system-ui, sans-serif`;
  const font: CardFont = (weight, size) => `${weight} ${size}px "Nunito Variable", system-ui, sans-serif`;
  await loadFonts([font(900, 64), font(700, 29)], text);
  return font;
}
