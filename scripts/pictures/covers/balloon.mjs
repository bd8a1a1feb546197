/*
 * Describes one heart-shaped balloon with its string and wall colours, and hands it to
 * `foilBalloons` to be drawn.
 */
import { foilBalloons } from '../kit/foil.mjs';

/**
 * The outline mirrors around x = 320 (84 matches 556), so move points in pairs to keep it even.
 */
const heart =
  'M320 560 C250 500 84 396 84 250 C84 156 150 100 218 100 C266 100 302 126 320 166 C338 126 374 100 422 100 C490 100 556 156 556 250 C556 396 390 500 320 560Z';

/** Cover 2: a foil heart, the morning after. */
export const foilHeart = () =>
  foilBalloons({
    balloons: [
      {
        shape: `<path transform="rotate(-9 320 320) translate(0 -22)" d="${heart}"/>`,
        foil: '#ff2a86',
        deep: '#a3004f',
      },
    ],
    string:
      '<path d="M352 536l-14 26h34z"/><path d="M356 560C330 610 380 630 350 700" fill="none" stroke="#fff" stroke-width="4"/>',
    wall: ['#ffa6d2', '#ff62ad'],
    seed: 2,
  });
