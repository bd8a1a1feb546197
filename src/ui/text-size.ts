/** For a size that depends on the text: like those in the style sheets it follows the player's choice. */
export const textSize = (pixels: number): string => `calc(${pixels}px * var(--cvt-text-size) / 100)`;
