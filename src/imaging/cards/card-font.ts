import { state } from '../../core/state';
import { loadFonts } from '../../platform/fonts';

export type CardFont = (weight: number, size: number) => string;

/**
 * The font for pictures: the game's rounded one, or the phone's if the player prefers that. `text` is what will be
 * drawn.
 */
export async function cardFont(text: string): Promise<CardFont> {
  if (state.settings?.uiFont === 'system.default')
    return (weight, size) => `${weight} ${size}px system-ui, sans-serif`;
  const font: CardFont = (weight, size) => `${weight} ${size}px "Nunito Variable", system-ui, sans-serif`;
  await loadFonts([font(900, 64), font(700, 29)], text);
  return font;
}
