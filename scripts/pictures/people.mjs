/*
 * Turns 64 backstage people and four radio hosts into functions that each draw one portrait when
 * called. Both kinds end in portrait(): the people get their look, wall and mirroring from their
 * place in the list, while the hosts spell theirs out.
 */
import { MEN, person, WOMEN } from './line-up.mjs';
import { portrait } from './portraits.mjs';

/** Managers, songwriters and everybody else who works behind the stage: 32 women, then 32 men, in daylight. */
const EACH = 32;

const WALLS = [
  ['#3b3550', '#7a6aa8'],
  ['#24444a', '#5a9a98'],
  ['#4a3428', '#b08058'],
  ['#2c3a58', '#6a88c0'],
  ['#46303c', '#b07088'],
  ['#34402c', '#88a068'],
  ['#3a3a44', '#8a8a9c'],
];

/**
 * The third argument to person() is even for women and odd for men, so no two are alike. The wall
 * moves on by three, which shares no factor with the seven walls, so seven neighbours get seven
 * different ones.
 */
const atWork = (heads, at) => ({
  ...person(heads, at, 4_000 + 2 * at + (heads === MEN ? 1 : 0)),
  stage: ['spot', ...WALLS[(at * 3 + (heads === MEN ? 1 : 0)) % WALLS.length]],
  rim: '#fff0d8',
  isMirrored: at % 3 === 1,
});

export const people = [WOMEN, MEN].flatMap((heads) =>
  Array.from({ length: EACH }, (_, at) => () => portrait(atWork(heads, at), at + 1)),
);

/**
 * The sitter is spread last, so a host can replace the stage, rim or headphones given here.
 */
const onAir = (colours, sitter) => () =>
  portrait({ stage: ['ring', ...colours], rim: '#ffffff', hasHeadphones: true, ...sitter }, 1);

/** The hosts of the radio stations. */
export const hosts = {
  'host-local': onAir(['#06180c', '#4ade80'], {
    head: 'short4',
    face: 'smileBig',
    skin: '#8a5638',
    wears: ['check', '#d9a441', '#6b2a1a'],
    beard: 'full2',
  }),
  'host-college': onAir(['#060f20', '#60a5fa'], {
    head: 'mediumBangs2',
    face: 'cheeky',
    skin: '#f6d3b5',
    hair: '#3a6bff',
    wears: ['stripes', '#1b1b26', '#f3efe6'],
    glasses: 'glasses2',
  }),
  'host-national': onAir(['#1c1404', '#facc15'], {
    head: 'flatTop',
    face: 'smile',
    skin: '#5c3a2a',
    wears: ['plain', '#e5262c'],
    glasses: 'sunglasses2',
  }),
  'host-global': onAir(['#1c0606', '#f87171'], {
    head: 'grayMedium',
    face: 'calm',
    skin: '#efc19a',
    hair: '#e4e0da',
    wears: ['plain', '#15151c'],
  }),
};
