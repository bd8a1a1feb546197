/*
 * Chooses how performers are dressed. Hair and cuts are SVG path data that the look lists combine
 * with a colour, and a random number seeded with the artist's name picks one entry, so nothing
 * about the choice has to be saved. `ownLook` reads the player's data from `state`, while `lookOf`
 * needs just a name.
 */
import { seeded } from '../../core/chance';
import { state } from '../../core/state';
import { names } from '../../data/names';

/** The clothes and hair of a performer. Everything is drawn relative to the neck or the hips. */
export interface Look {
  /**
   * `behind` is painted before the clothes and `front` after the face, so long hair can fall down
   * the back.
   */
  hair: { behind?: string; front: string };
  cut: string;
  colour: string;
  hasGuitar?: boolean;
}

const HAIR = {
  quiff: {
    front:
      'M-11 -23C-14 -36 -12 -43 -4 -44C2 -51 14 -49 13 -40C13 -34 12 -29 11 -23L9 -32C4 -31 -3 -33 -6 -36C-9 -33 -9 -29 -11 -23Z',
  },
  curls: {
    front:
      'M-11 -17C-19 -16 -23 -24 -18 -30C-22 -38 -15 -46 -8 -45C-4 -52 7 -51 9 -46C17 -47 22 -38 18 -31C23 -25 19 -16 11 -17C12 -25 9 -33 0 -33S-12 -25 -11 -17Z',
  },
  hat: {
    front:
      'M-19 -31C-14 -35 -12 -33 -11 -37C-11 -46 -7 -50 -3 -48Q0 -46 3 -48C8 -50 11 -46 11 -37C12 -33 14 -35 19 -31C10 -27 -10 -27 -19 -31Z',
  },
  long: {
    behind:
      'M-12 -28C-14 -46 14 -46 12 -28C12 -14 19 -4 17 14C12 12 10 16 5 13C0 17 -6 12 -10 16C-13 12 -16 14 -18 10C-18 -4 -12 -14 -12 -28Z',
    front: 'M-11 -24C-14 -38 -8 -45 1 -45S14 -38 11 -24C10 -32 6 -37 2 -39C-2 -34 -10 -32 -11 -24Z',
  },
  tail: {
    behind: 'M4 -44C14 -54 27 -44 23 -30C20 -18 25 -12 19 -4C18 -12 12 -16 13 -26C14 -34 11 -38 4 -38Z',
    front: 'M-11 -24C-14 -38 -8 -45 1 -45S14 -38 11 -24C9 -34 4 -37 0 -37S-9 -34 -11 -24Z',
  },
  bob: {
    behind: 'M-13 -28C-15 -47 15 -47 13 -28C13 -20 16 -13 15 -8H-15C-16 -13 -13 -20 -13 -28Z',
    front: 'M-12 -25C-14 -38 -8 -45 1 -45S14 -38 12 -25C8 -31 -8 -31 -12 -25Z',
  },
};

/**
 * The cuts have their origin at the hips, with negative y going up: shoulders lie near -62, this
 * hem near 0, and the coat's at 54.
 */
const JACKET =
  'M-7 -67L-21 -62Q-28 -60 -26 -50L-18 -16L-19 -1L-5 0L-3 -28ZM7 -67L21 -62Q28 -60 26 -50L18 -16L19 -1L5 0L3 -28Z';
const COAT =
  'M-7 -67L-21 -62Q-28 -60 -26 -50L-17 -20L-27 54L-9 52L-4 -26ZM7 -67L21 -62Q28 -60 26 -50L17 -20L27 54L9 52L4 -26Z';
const DRESS =
  'M-11 -65L-21 -62Q-27 -60 -25 -50L-14 -22L-27 30Q0 38 27 30L14 -22L25 -50Q27 -60 21 -62L11 -65L0 -44Z';

const [BLACK, RED, SAND, BLUE, WHITE] = ['#17131f', '#7a1526', '#8a6a44', '#1d3a66', '#b9b2c4'];

/** Looks for invented artists, whose sex isn't known. */
const ANYBODY: readonly Look[] = [
  { hair: HAIR.curls, cut: JACKET, colour: RED },
  { hair: HAIR.hat, cut: COAT, colour: SAND },
  { hair: HAIR.long, cut: JACKET, colour: BLUE },
  { hair: HAIR.long, cut: COAT, colour: BLACK },
];
/** Additional looks that depend on the player's sex. */
const OWN: Record<'Male' | 'Female', readonly Look[]> = {
  Male: [
    { hair: HAIR.quiff, cut: JACKET, colour: BLACK },
    { hair: HAIR.quiff, cut: COAT, colour: WHITE },
  ],
  Female: [
    { hair: HAIR.tail, cut: DRESS, colour: WHITE },
    { hair: HAIR.bob, cut: JACKET, colour: RED },
    { hair: HAIR.curls, cut: DRESS, colour: BLUE },
  ],
};

const WITH_GUITAR = new Set(names`
  Rock, Alternative, Indie, Country, Country Pop, Folk, Folk Pop, Punk, Pop Punk, Metal`);

/** The player's look, which is the same on every stage of a career. */
export function ownLook(): Look {
  // The birth name comes first, so a new stage name doesn't change the clothes. The guitar depends
  // on the genre alone.
  const { birthName, name, sex, genre } = state;
  return { ...lookOf(birthName || name, [...OWN[sex], ...ANYBODY]), hasGuitar: WITH_GUITAR.has(genre) };
}

/**
 * With four looks, a draw of 0.6 gives 0.6 * 4 = 2.4, so index 2: long hair and the blue jacket.
 * Adding or reordering entries changes the looks of existing artists. The list must not be empty.
 */
export const lookOf = (name: string, among = ANYBODY): Look =>
  among[Math.floor(seeded(name)() * among.length)]!;
