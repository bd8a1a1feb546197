/*
 * Builds a portrait as an SVG data URL from a name alone. The name seeds a run of draws, each draw
 * picks one entry from a table of colours or hair shapes, and the picked values are joined into
 * one string of stacked paths. No image is loaded or stored, so the tables and the order of the
 * draws decide what a person looks like.
 */
import { seeded } from '../../core/chance';
import { remembered } from '../../core/remembered';

/**
 * Colours are written without `#`, because `shape` puts the escaped form `%23` in front.
 */
const WALLS = ['ffd23c', 'ff8a6a', '7ac7b8', '8fb4ff', 'c8a4ff', 'ff9ac0', 'b8d86a', 'f2c9a0'];
const COATS = ['2a3a7a', 'd0402c', '1f6a56', 'f4ead5', '5b3df0', '2a2a33', 'e08a2a'];
const SKINS = ['f2c9a6', '8a5638', 'd99a6c', '5c3a2a', 'f9dcc4', 'b87a50'];
const HAIR = ['1a1418', '4a2a1c', 'c9822e', 'e8d2a0', '7a1f2a', 'e05a8a'];
/** The hair behind the head, and over the forehead. */
const CUTS = [
  ['', 'M-33 -8Q-42 -62 0 -64T33 -8Q28 -34 8 -36 -14 -28 -33 -8z'],
  ['M-42 -10Q-46 -68 0 -68T42 -10V60H-42z', 'M-33 -8Q-40 -62 0 -64T33 -8Q24 -38 0 -40T-33 -8z'],
  ['M0 -86a58 54 0 1 1 -.1 0z', 'M-32 -12Q-30 -46 0 -46T32 -12Q22 -34 0 -34T-32 -12z'],
  ['M0 -98a22 22 0 1 1 -.1 0z', 'M-33 -10Q-38 -62 0 -62T33 -10Q26 -40 0 -42T-33 -10z'],
  ['', 'M-33 -20Q-34 -62 0 -62T33 -20V-30H-33z'],
  ['M-44 -10Q-46 -68 0 -68T44 -10V24H-44z', 'M-34 -10V-40Q-30 -62 0 -62T34 -40V-10Q34 -26 0 -26T-34 -10z'],
] as const;

/** A picture of an unknown person, always the same for the same name. Drawn when it is shown. */
export const strangerPicture = remembered((name): string => {
  const draw = seeded(name);
  // Expects a draw from 0 up to, but not including, 1, and a list that isn't empty. With the six
  // skins, a draw of 0.5 gives index 3, '5c3a2a'.
  const one = <T>(list: readonly T[]): T => list[Math.floor(draw() * list.length)]!;
  // The draws happen in this order. Reordering them, or changing the length of a table, gives
  // people with existing names a different face.
  const [wall, coat, skin, hair, [behind, over]] = [one(WALLS), one(COATS), one(SKINS), one(HAIR), one(CUTS)];
  // A bare `#` would start the fragment of the URL and cut the picture off there, so it is
  // escaped, as are the angle brackets.
  const shape = (fill: string, path: string) => `%3Cpath fill='%23${fill}' d='${path}'/%3E`;
  const line = "fill='none' stroke='%231a1418' stroke-width='5' stroke-linecap='round'";
  // Later paths cover earlier ones, so the back hair must come before the coat and skin, and the
  // fringe and face after them. The wall fills the view box exactly, from -90 to 90 across and
  // -100 to 80 down; the coat reaches down to 90 and is cut off at the edge.
  return `data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='-90 -100 180 180'%3E${[
    shape(wall, 'M-90 -100H90V80H-90z'),
    shape(hair, behind),
    shape(coat, 'M-76 90Q-70 44 -20 40H20Q70 44 76 90z'),
    shape(skin, 'M-14 20H14V44Q0 60 -14 44zM-32 -22Q-34 -54 0 -54T32 -22Q34 32 0 34T-32 -22z'),
    shape(hair, over),
  ].join('')}%3Cpath ${line} d='M-12 -4v4M12 -4v4M-9 14Q0 21 9 14'/%3E%3C/svg%3E`;
});
