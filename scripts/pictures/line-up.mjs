/*
 * Lays out the artists as plain data when the module loads: single women, single men, then bands.
 * Most of a look comes from the position in the list, which steps through each table in strides
 * and wraps at the end, while beards, glasses and the mirroring in bands are rolled with a seed
 * made from that position. Adding, removing or moving an entry in a table therefore changes many
 * artists at once.
 */
import { dice } from './kit/chance.mjs';

/** The other artists of the game: 33 women, 52 men and 32 bands, each a sitter for portraits.mjs. */

export const WOMEN =
  'longBangs bantuKnots medium2 bun2 cornrows mediumBangs3 dreads2 long medium3 longCurly mediumBangs2 grayMedium bangs afro bangs2 medium1 hijab longAfro mediumStraight buns mediumBangs bun cornrows2 longBangs medium2 long bangs dreads2 twists2 longCurly';
export const MEN =
  'short1 flatTopLong shaved1 short2 twists2 noHair2 dreads2 short3 mohawk2 shaved2 hatBeanie short4 afro pomp turban noHair1 short5 cornrows grayShort flatTop dreads1 hatHip shaved3 short1 twists short3 noHair3 medium3 short2 mohawk';
/**
 * Twelve faces and the stride of 5 in `person` share no factor, so twelve neighbours get twelve
 * different faces: places 0, 5, 10, 3 and so on. With 10 or 15 faces most of them would go unused.
 */
const FACES =
  'calm smile serious cheeky blank eyesClosed smileBig driven suspicious cute contempt explaining';
const SKINS = [
  '#f6d3b5',
  '#8a5638',
  '#e3ad86',
  '#5c3a2a',
  '#c58a60',
  '#fbdcc4',
  '#a36a46',
  '#efc19a',
  '#6f4630',
  '#d39a70',
];
const HAIRS = [
  '#2c1b18',
  '#d9622b',
  '#e0b052',
  '#ff5f9a',
  '#5a3a28',
  '#e8e1e1',
  '#3a6bff',
  '#8a2f1f',
  '#2c1b18',
  '#b58143',
];
/**
 * The first entry has to be a key of `weaves` in sitter.mjs; the others are the colours handed to
 * that weave.
 */
const CLOTHES = [
  ['plain', '#f3efe6'],
  ['stripes', '#1b1b26', '#f3efe6'],
  ['plain', '#e5262c'],
  ['dots', '#1d3f8a', '#ffd9a0'],
  ['plain', '#15151c'],
  ['check', '#d9a441', '#6b2a1a'],
  ['plain', '#2f8a6a'],
  ['leaves', '#f2b8c6', '#8a1f3a'],
  ['pins', '#3a3a48', '#a8a8ba'],
  ['plain', '#5b3df0'],
  ['stripes', '#f2e2c0', '#c9452f'],
  ['plain', '#ffb52e'],
  ['leaves', '#12302a', '#7fd0a0'],
];
/** The stage, the lamp behind the artists, and the colours in which the picture is developed. */
const SHOOTS = [
  [['disc', '#f2e6d0', '#e8503a'], '#ffffff'],
  [['spot', '#0b0b10', '#6a6a78'], '#ffffff', ['#08080c', '#f4f2ee']],
  [['curtain', '#3a0610', '#b0182c'], '#ff9a8a'],
  [['wash', '#2a6bff', '#8fd0ff'], '#ffffff'],
  [['blinds', '#2a1408', '#ffb45a'], '#ffd08a'],
  [['disc', '#103a34', '#f2b632'], '#ffe9a8'],
  [['beams', '#0a0418', '#ff3fa4', '#2ad1ff'], '#ff9ad0'],
  [['wash', '#f4b8c8', '#f7e3d4'], '#ffffff'],
  [['split', '#ffcf3a', '#1a2cff'], '#ffffff'],
  [['wash', '#d8d8dc', '#8f8f98'], '#ffffff', ['#14121a', '#fbf8f0']],
  [['ring', '#0b1206', '#b8ff4a'], '#d0ff8a'],
  [['curtain', '#0c2a3a', '#2f8aa8'], '#bfefff'],
  [['disc', '#5b3df0', '#ffb4d8'], '#ffffff'],
  [['lamps', '#10060c', '#ff8a5a'], '#ffb08a'],
  [['wash', '#c9452f', '#f2a24a'], '#ffe0b0', ['#3a0a1c', '#ffd9a0']],
  [['split', '#f3efe6', '#e5262c'], '#ffffff'],
  [['spot', '#04241c', '#1fa07a'], '#a8ffd8'],
  [['blinds', '#0a1030', '#7aa0ff'], '#bcd0ff'],
  [['wash', '#8a7ac8', '#f0c8e0'], '#ffffff'],
  [['spot', '#1a1008', '#c98a4a'], '#ffd9a0', ['#10203a', '#f7e9d0']],
  [['disc', '#17151c', '#ff5a2b'], '#ffb08a'],
];

const words = (text) => text.split(' ');
/**
 * Wraps round at the end of the list. `at` has to be a whole number from 0 up, as a negative one
 * gives undefined.
 */
const turn = (list, at) => list[at % list.length];

/** Somebody with one of these heads. `at` counts people, so that neighbours differ. */
export function person(heads, at, seed) {
  // The order of the rolls matters: a man rolls for a beard before glasses, while `&&` skips the
  // beard roll for women.
  const { roll, pick } = dice(seed);
  const isMan = heads === MEN;
  const head = turn(words(heads), at);
  const covered = /hat|hijab|turban/.test(head);
  return {
    head,
    face: turn(words(FACES), at * 5 + (isMan ? 3 : 0)),
    skin: turn(SKINS, at * 3 + (isMan ? 1 : 0)),
    hair: /gray|noHair3/.test(head) ? '#cfccd4' : turn(HAIRS, at * 7 + 1),
    wears: turn(CLOTHES, at * 5 + (isMan ? 2 : 0)),
    beard:
      isMan && roll() < 0.5
        ? pick(words('full full2 chin goatee2 moustache2 moustache5 full3 moustache9 goatee1'))
        : undefined,
    glasses:
      roll() < (covered ? 0.35 : 0.22)
        ? pick(words('glasses glasses2 sunglasses sunglasses2 glasses3 glasses4'))
        : undefined,
  };
}

/**
 * Seeds are even for women and odd for men, from 900 to 1003. Bands use 1200 to 1231 and their
 * members 1500 and up, so no two artists share one.
 */
function solo(heads, at) {
  const isMan = heads === MEN;
  // Shoots with two entries leave `print` undefined.
  const [stage, rim, print] = turn(SHOOTS, at * 4 + (isMan ? 11 : 0));
  // Big hair gets a larger frame, which shows more space around the head and so draws the person
  // smaller.
  const big = /[aA]fro|Curly|bun|buns|Knots|dreads/.test(turn(words(heads), at));
  return {
    ...person(heads, at, 900 + at * 2 + (isMan ? 1 : 0)),
    frame: big ? '-30 -50 780 780' : turn(['22 12 670 670', '60 50 590 590', '-10 -10 730 730'], at),
    stage,
    rim,
    print,
    isMirrored: at % 5 < 2,
  };
}

/** Places and sizes of the heads in a group. People at the back come first. */
const GROUPS = [
  [
    [-0.06, 0.22, 0.7],
    [0.42, 0.18, 0.7],
  ],
  [
    [0.24, 0.1, 0.56],
    [-0.06, 0.42, 0.62],
    [0.45, 0.4, 0.62],
  ],
  [
    [-0.06, 0.18, 0.56],
    [0.51, 0.16, 0.56],
    [0.16, 0.35, 0.68],
  ],
  [
    [-0.02, 0.05, 0.57],
    [0.46, 0.03, 0.57],
    [-0.1, 0.44, 0.6],
    [0.43, 0.43, 0.6],
  ],
  [
    [0.23, 0.0, 0.55],
    [-0.08, 0.12, 0.54],
    [0.55, 0.1, 0.54],
    [0.06, 0.46, 0.57],
    [0.44, 0.46, 0.57],
  ],
];

function band(at) {
  const { roll } = dice(1_200 + at);
  // Taking every second group varies the size from band to band: 2, 3, 5, 3 and 4 people, then
  // again from the start.
  const places = turn(GROUPS, at * 2);
  const [stage, rim, print] = turn(SHOOTS, at * 5 + 2);
  // Of four bands, the first has women, the second men, and the other two roll for each member.
  const kind = at % 4;
  // Worn by the whole band when `at` is a multiple of 3; the others keep their own clothes.
  const suit = turn(CLOTHES, at * 3);
  const members = places.map(([x, y, size], i) => {
    const heads = kind === 0 ? WOMEN : kind === 1 ? MEN : roll() < 0.5 ? WOMEN : MEN;
    const who = person(heads, at * 7 + i * 11, 1_500 + at * 9 + i);
    // Every third member wears the same suit.
    return {
      ...who,
      wears: at % 3 === 0 ? suit : who.wears,
      at: [x, y, size],
      isMirrored: x < 0.2 ? roll() < 0.3 : roll() < 0.7,
    };
  });
  return { members, stage, rim, print };
}

/**
 * `at` starts again from 0 in each part. Women take the places 0 to 32, men 33 to 84 and bands 85
 * to 116.
 */
export const lineUp = [
  ...Array.from({ length: 33 }, (_, at) => solo(WOMEN, at)),
  ...Array.from({ length: 52 }, (_, at) => solo(MEN, at)),
  ...Array.from({ length: 32 }, (_, at) => band(at)),
];
