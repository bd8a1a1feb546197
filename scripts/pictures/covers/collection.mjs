/*
 * Gathers the covers of five kinds into one ordered list of drawing functions. The lists here hold
 * the colours and settings, while the imported functions do the drawing. `people` reads entries of
 * `photographs` as the module loads, so `photographs` has to be defined first. The place of a
 * cover in `collection` follows from its place in its own list and from the length of that list,
 * so adding, removing or moving one entry can shift many others.
 */
import { drawings } from './drawings.mjs';
import { lettering } from './lettering.mjs';
import {
  balance,
  boxes,
  bulge,
  contours,
  louvres,
  nearlyEmpty,
  rays,
  ripples,
  terrazzo,
  tiles,
} from './minimal.mjs';
import { doubleExposure, flowers, fourTimes, hidden, newsprint, slipped } from './people.mjs';
import { alone, aura, bloom, bokeh, clouds, crowd, dunes, horizon, ink, silk } from './photographs.mjs';

/**
 * The first argument is a different number for each entry, 41 to 80 without gaps, so a new cover
 * needs one that is not taken. Neighbours in the list come from different functions; keep it so,
 * because entries of one kind hold their relative order in `collection`. Append new entries at the
 * end: `people` picks some of these by index, and an insertion near the top would put other
 * pictures behind those portraits. The entries it borrows also remain covers of their own.
 */
const photographs = [
  clouds(41, ['#2b2a6b', '#d96a8f', '#ffc38a'], ['#ffd9c2', '#8a4a7a']),
  silk(44, ['#3a0010', '#c1121f', '#ffb0a0']),
  aura(47, ['#ff5a36', '#ffd23c', '#ff2f92', '#5b2bff']),
  horizon(52, ['#1b2a5a', '#e07a5a', '#ffd08a'], ['#c06a50', '#1a1f45']),
  alone(66, ['#7a1f12', '#4a120c', '#ffb45a'], '<rect x="250" y="180" width="140" height="290"/>'),
  bokeh(50, ['#060814', '#1a1030'], ['#ff9a3c', '#ff3c5a', '#ffe0a0', '#4aa0ff']),
  dunes(55, ['#3a7ac0', '#ffd9a8'], ['#ffb060', '#7a2f1a']),
  ink(57, ['#0a0a14', '#14306a', '#e0402a', '#ffe8c8']),
  bloom(60, ['#ffe04a', '#ff5a8a', '#ffc0d8', '#12301f']),
  crowd(63, ['#12042a', '#a03cff', '#ff4a8a']),
  clouds(42, ['#3f8fe0', '#a8dcff'], ['#ffffff', '#8fb0d0'], { low: -0.05 }),
  silk(45, ['#06142e', '#2a5bd7', '#cfe4ff'], { turn: 2.1, folds: 9 }),
  aura(48, ['#0b0b18', '#1fd1a5', '#1a4bff', '#e6ff5a']),
  horizon(53, ['#cfd6da', '#eef0ee'], ['#b5c2c6', '#7d9096'], {
    sun: [0.5, 0.3, 0],
    glow: '#ffffff',
    on: '<path d="M300 352L384 352 370 372H314z"/><path d="M338 346V236L386 340z"/><path d="M330 346V258L296 340z"/>',
  }),
  alone(67, ['#0d2a4a', '#081a30', '#a8e0ff'], '<circle cx="320" cy="300" r="170"/>'),
  bloom(61, ['#2a0a10', '#a0101f', '#ff5a4a', '#0a0508'], { petals: 6, layers: 8 }),
  dunes(56, ['#1a1038', '#d04a8a', '#ffb08a'], ['#ff7a9a', '#2a1046']),
  ink(58, ['#fff6e8', '#ffb3c8', '#3a5bd0', '#0c1030'], { fine: 1.5 }),
  crowd(64, ['#1a0503', '#ff5a1f', '#ffd08a'], { from: 0.2, beams: 5 }),
  clouds(43, ['#0b1020', '#2a3550'], ['#c8d0e0', '#1a2030'], { low: 0.25 }),
  aura(49, ['#f4e9dc', '#ff9a7a', '#8fb8ff', '#ffd9e8']),
  silk(46, ['#4a3a1a', '#e8d2a0', '#fffaf0'], { turn: 0.2, folds: 5 }),
  horizon(54, ['#02030a', '#0a1838'], ['#0a1838', '#02030a'], { sun: [0.62, 0.24, 0.09], glow: '#dfe8ff' }),
  alone(68, ['#3a2a6a', '#2a1c50', '#ff7ac0'], '<path d="M120 470V200L520 120V470z"/>', {
    size: 0.8,
    x: 220,
  }),
  bokeh(51, ['#04140f', '#0a2a20'], ['#5affb0', '#d0ffe0', '#ffe27a']),
  bloom(62, ['#6a4a1a', '#fff2e0', '#ffffff', '#3a6a9a'], { petals: 9, layers: 3, at: [0.62, 0.6] }),
  ink(59, ['#03120f', '#0f6a5a', '#d9b44a', '#fff4d0'], { fine: 2.6 }),
  crowd(65, ['#021018', '#1fb0ff', '#e8fbff'], { from: 0.8 }),
  aura(69, ['#f7c6d9', '#e5262c', '#ffb37a'], { size: 0.42 }),
  silk(70, ['#0a1f14', '#1f8a5a', '#c8ffe0'], { turn: 1.4, folds: 6 }),
  clouds(71, ['#e8502e', '#ffb04a', '#ffe9a8'], ['#ffe2b0', '#b03a3a'], { low: 0.02 }),
  alone(72, ['#d9cdb8', '#b8a88c', '#fff6e0'], '<path d="M170 470V230a150 150 0 0 1 300 0V470z"/>', {
    size: 0.7,
  }),
  horizon(73, ['#0a2a30', '#1f8a86', '#d9f0c0'], ['#2a9a90', '#04181c'], {
    sun: [0.3, 0.44, 0.1],
    glow: '#f4ffc0',
  }),
  aura(74, ['#1a0b2e', '#7a3cff', '#ff7ad0', '#ffd9a0'], { size: 0.28 }),
  ink(75, ['#f4efe6', '#d9d2c6', '#2a2a30', '#0a0a0c'], { fine: 1.2 }),
  dunes(76, ['#0a1030', '#2a4a8a', '#9ac0e0'], ['#a8c8f0', '#141c40'], { sun: [0.26, 0.16, 0.045] }),
  bloom(77, ['#f7e04a', '#5a4aff', '#b8b0ff', '#1a1440'], { petals: 7, layers: 6, at: [0.4, 0.42] }),
  crowd(78, ['#0a1a08', '#a8ff4a', '#ffffff'], { from: 0.5, beams: 11 }),
  alone(
    79,
    ['#15131a', '#0c0b10', '#ff4030'],
    '<rect x="120" y="200" width="400" height="12"/><rect x="120" y="260" width="400" height="12"/><rect x="120" y="320" width="400" height="12"/>',
    { x: 420 },
  ),
  bokeh(80, ['#3a0a1a', '#7a1a2a'], ['#ffd0a0', '#ff8a5a', '#fff0d8']),
];

/**
 * Describes the person for a portrait. `more` is spread last, so it can add fields or replace the
 * defaults for skin, hair and clothes. For example, `sitter('hatHip', 'blank', { beard: 'goatee1'
 * })` keeps the three defaults and gains a beard. The entries below use it just for `frame` and
 * `beard`; options such as `pitch`, `angle` and `strips` belong to the drawing function and go in
 * its own last argument, not in here.
 */
const sitter = (head, face, more = {}) => ({
  head,
  face,
  skin: '#f2d9c6',
  hair: '#1a1418',
  wears: ['plain', '#222222'],
  ...more,
});

/**
 * The double exposures take finished entries of `photographs` by index: 0 is the first `clouds`, 5
 * a `bokeh`, 6 a `dunes`, 7 an `ink` and 13 a `horizon`. Reordering that list changes these covers
 * without an error, and an index past its end would pass undefined. The first arguments are again
 * unique, here 301 to 320, in a range apart from the other lists. As with the photographs, no two
 * neighbours come from the same function.
 */
const people = [
  newsprint(301, sitter('afro', 'calm'), ['#f4e9d4', '#1a2cff'], { pitch: 10 }),
  doubleExposure(305, sitter('longAfro', 'calm', { frame: '-70 -80 850 850' }), photographs[0], '#f6ece0'),
  fourTimes(309, sitter('mohawk', 'driven'), [
    ['#ff4a8a', '#ffe04a', '#2a2fd0', '#17151c'],
    ['#2ad1c4', '#ff6a3a', '#ffffff', '#5a1f8a'],
    ['#ffe04a', '#2ad1c4', '#e5262c', '#ffffff'],
    ['#2a2fd0', '#ff9ac0', '#ffe04a', '#e5262c'],
  ]),
  slipped(311, sitter('flatTop', 'smileBig'), ['#ffcf3a', '#7a4a33', '#15131a', '#e8402a']),
  hidden(
    313,
    sitter('bun2', 'calm'),
    ['#f7d6df', '#f0c8a8', '#2c1b18', '#1f5a41'],
    flowers(['#e5352b', '#ffd23c', '#fff4e6']),
  ),
  newsprint(302, sitter('bangs2', 'serious'), ['#ff3d5a', '#1a0a12'], { pitch: 12 }),
  hidden(
    314,
    sitter('short1', 'calm'),
    ['#2f6bff', '#ffffff', '#ffffff', '#ffffff'],
    '<circle cx="400" cy="300" r="150" fill="#ffdf3a"/>',
  ),
  doubleExposure(306, sitter('bun', 'calm'), photographs[6], '#e9eef0'),
  hidden(316, sitter('twists', 'eyesClosed'), ['#e8503a', '#e8503a', '#1a0d14', '#e8503a'], ''),
  newsprint(303, sitter('hatHip', 'blank', { beard: 'goatee1' }), ['#ffe04a', '#17151c'], {
    angle: 0.2,
    pitch: 9,
  }),
  slipped(312, sitter('mediumBangs', 'serious'), ['#c9d6f2', '#f4cda8', '#d9622b', '#1a2cff'], { strips: 7 }),
  doubleExposure(307, sitter('short4', 'serious'), photographs[5], '#0a0a10'),
  fourTimes(310, sitter('bangs', 'smile'), [
    ['#e8432c', '#f4ead5', '#16355f', '#f2b430'],
    ['#f2b430', '#e8432c', '#f4ead5', '#16355f'],
    ['#16355f', '#f2b430', '#e8432c', '#f4ead5'],
    ['#f4ead5', '#16355f', '#f2b430', '#e8432c'],
  ]),
  hidden(
    315,
    sitter('long', 'calm'),
    ['#f4f1ea', '#f4f1ea', '#15131a', '#f4f1ea'],
    '<path d="M120 306H660V384H120z" fill="#e5262c"/>',
  ),
  newsprint(304, sitter('longCurly', 'smile', { frame: '120 60 520 520' }), ['#dff2e6', '#0c5a3c'], {
    pitch: 12,
  }),
  doubleExposure(308, sitter('mediumStraight', 'calm'), photographs[7], '#f2e7d6'),
  hidden(
    317,
    sitter('turban', 'smile', { beard: 'full3' }),
    ['#0f6a5a', '#f2c38a', '#15131a', '#ffd23c'],
    '',
  ),
  newsprint(318, sitter('pomp', 'smileBig'), ['#fff6ea', '#e5262c'], { pitch: 14, angle: 0.8 }),
  hidden(319, sitter('buns', 'eyesClosed'), ['#ffd23c', '#ffffff', '#15131a', '#ffffff'], ''),
  doubleExposure(320, sitter('dreads2', 'calm'), photographs[13], '#f26a3a'),
];

/**
 * Numbers 201 to 239 are each used once. Positions are not given in one unit: `rays` gets `at` in
 * picture units, such as [320, 640], while `bulge` gets fractions, such as [0.62, 0.4], so values
 * cannot be copied from one to the other. `nearlyEmpty` takes a background colour and raw SVG
 * markup. Some of that markup refers to the filters `b40` and `b4`, which are not defined in the
 * strings themselves and so depend on the picture they are placed in.
 */
const minimal = [
  tiles(201, ['#e8432c', '#f4ead5', '#16355f', '#f2b430']),
  nearlyEmpty(
    228,
    '#f4f2ec',
    '<path d="M0 452H640" stroke="#1b1a22" stroke-width="3"/><circle cx="486" cy="430" r="21" fill="#e5352b"/>',
  ),
  contours(205, ['#1b2bd6', '#ffffff'], { lines: 22 }),
  balance(214, ['#f2e8d8', '#e0452c', '#1d3b6a', '#f0b12e', '#15131a']),
  louvres(207, ['#ff4d2e', '#ffd1b0', '#2a1f8a']),
  bulge(210, ['#15131a', '#f6efe0']),
  rays(222, ['#f4442e', '#ffb52e', '#fff1d0']),
  ripples(213, ['#0f1a14', '#c8f04a', '#f7f7e8'], { fine: 30 }),
  nearlyEmpty(230, '#c81e3a', '<path d="M0 640L640 0V26L26 640z" fill="#fff2e6"/>'),
  terrazzo(220, '#f6efe4', ['#e8735a', '#2f5d50', '#e8b44a', '#2b2a33', '#a9c4c0']),
  balance(215, ['#f5b7c6', '#c2182f', '#fff1e0', '#1e4d3a', '#f29a2e']),
  boxes(226, ['#b8f0e0', '#2a9d8f', '#123f4a']),
  tiles(202, ['#12121a', '#ff5fa2', '#f7f1e6', '#2ad1c4'], 3),
  nearlyEmpty(
    232,
    '#ff7a2e',
    '<circle cx="320" cy="320" r="190" fill="#ffd08a" filter="url(#b40)"/><circle cx="320" cy="320" r="120" fill="#fff3d8" filter="url(#b40)"/>',
  ),
  contours(204, ['#f3ead6', '#2a5a44']),
  louvres(208, ['#0d3b4a', '#3fd0b0', '#f7ffe0'], { strips: 6, turn: 0.8 }),
  balance(218, ['#e9e4f5', '#5b3df0', '#ff8f5a', '#15131a', '#ffd23c']),
  rays(223, ['#0e2a5a', '#173f84', '#f7d04a'], { at: [320, 640], r: 210, count: 20 }),
  nearlyEmpty(
    229,
    '#2447f0',
    '<path d="M196 214 442 170 470 416 224 460z" fill="#fff"/><path d="M442 170 470 416 356 300z" fill="#c3cdff"/>',
  ),
  ripples(212, ['#fff3dc', '#ff5a3a', '#1d2a6a']),
  bulge(211, ['#e5262c', '#ffd9e0'], { squares: 12, at: [0.62, 0.4] }),
  balance(216, ['#1c3f94', '#f4e9d4', '#f26b3a', '#8ac6e8', '#f4c430']),
  nearlyEmpty(
    231,
    '#b9c7b0',
    '<ellipse cx="336" cy="474" rx="130" ry="16" fill="#6f7f68" filter="url(#b4)"/><path d="M320 190c-72 0-112 108-112 172a112 112 0 0 0 224 0c0-64-40-172-112-172z" fill="#e8dcc0"/><path d="M320 190c-72 0-112 108-112 172a112 112 0 0 0 150 104c-60-80-70-190-38-276z" fill="#f7f0dd"/>',
  ),
  tiles(203, ['#1f5a41', '#f2d7b6', '#e86a3a', '#10231c', '#f7f3e8'], 5),
  terrazzo(221, '#1d1a2b', ['#ff6f91', '#ffc75f', '#845ec2', '#f9f871', '#00c9a7']),
  louvres(209, ['#1a1028', '#e0447a', '#ffb45a'], { strips: 13, turn: 1.57 }),
  rays(224, ['#fbe9ef', '#f7a8c0', '#c2183f'], { at: [320, 320], count: 12, r: 70 }),
  boxes(225, ['#f7d9a8', '#e0562f', '#7a1f2a']),
  contours(206, ['#15121a', '#ff6a3a'], { lines: 12 }),
  balance(217, ['#10241c', '#f0dfb8', '#d9582f', '#6fae8c', '#f2b632']),
  nearlyEmpty(227, '#0d0d10', '<circle cx="320" cy="320" r="19" fill="#f4f1ea"/>'),
  balance(219, ['#ffcf3a', '#17151c', '#e8402a', '#fff8e8', '#2a7fd6']),
  tiles(233, ['#f7f1e6', '#1a2cff', '#15131a', '#c9d6f2'], 4),
  bulge(234, ['#123f4a', '#ffd23c'], { squares: 8, at: [0.4, 0.6], by: 0.6 }),
  ripples(235, ['#2a0f3d', '#ff86ae', '#ffd9a0'], { fine: 22 }),
  contours(236, ['#ffb2c8', '#98102a'], { lines: 9 }),
  louvres(237, ['#f7f1e6', '#9ac0e0', '#1a2a5a'], { strips: 4, turn: 0.4 }),
  balance(238, ['#7a1f2a', '#f7d9a8', '#e0562f', '#15131a', '#f2b632']),
  rays(239, ['#15131a', '#e8e4da', '#e5262c'], { at: [0, 640], count: 40, r: 150 }),
];

/**
 * Entry i of a kind with n entries gets the place (i + 0.5) / n, a fraction between 0 and 1, so a
 * long and a short kind both stretch over the whole collection. The first of 40 photographs sits
 * at 0.0125, the first of 39 minimal covers at about 0.0128, the first of 33 drawings at about
 * 0.015 and the first of 20 people at 0.025. The sort is stable, so on equal places the kind named
 * earlier here comes first. Changing n moves the other entries of that kind too, and with them the
 * order of the result.
 */
const kinds = [photographs, Object.values(lettering), Object.values(drawings), people, minimal];

/** Mixes the kinds of covers evenly, so that covers with neighbouring numbers never look alike. */
export const collection = kinds
  .flatMap((kind) => kind.map((draw, i) => ({ draw, at: (i + 0.5) / kind.length })))
  .sort((one, other) => one.at - other.at)
  .map(({ draw }) => draw);
