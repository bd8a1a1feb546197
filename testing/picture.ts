let drawn = 0;
/** In a browser they are as large as real photos, because the game must store them in time. */
const TIMES = typeof document === 'undefined' ? 60 : 22_857;

/** A picture of the player's own, a different one each time. */
export const picture = (): string =>
  `data:image/jpeg;base64,${String(++drawn).padStart(7, '0').repeat(TIMES)}`;
