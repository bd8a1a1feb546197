/*
 * Holds the fixed choices for the look of a cover: backgrounds, directions, filters, overlays and
 * shape colours. In the paired lists the value comes first and its label second, while the shape
 * colours are bare values without labels. Gradients, colours and filters are written as CSS text,
 * and the readonly types keep callers from changing the shared lists.
 */
import { MIDNIGHT, type OverlayKind } from './design';

/**
 * Gives the colours no positions, so CSS spreads them evenly: three colours land at 0%, 50% and
 * 100%, four at 0%, 33.3%, 66.7% and 100%. Their order is the order along the diagonal. Void
 * passes black twice to get a plain surface out of two equal stops.
 */
const diagonal = (...colours: string[]): string => `linear-gradient(135deg,${colours.join(',')})`;

export const COVER_GRADIENTS: readonly (readonly [gradient: string, label: string])[] = [
  [MIDNIGHT, 'Midnight'],
  [diagonal('#1a0000', '#6b0000', '#cc0000'), 'Crimson'],
  [diagonal('#0a1628', '#003d1f', '#00a86b'), 'Forest'],
  [diagonal('#000428', '#004e92', '#00c6ff'), 'Ocean'],
  [diagonal('#1a0533', '#7b2d8b', '#f7971e'), 'Dusk'],
  [diagonal('#0d0d0d', '#2b2b2b', '#555555'), 'Ash'],
  [diagonal('#1a0000', '#7f0000', '#ff6f00', '#fff176'), 'Inferno'],
  [diagonal('#1a2a4a', '#2980b9', '#6dd5fa'), 'Arctic'],
  [diagonal('#1a1200', '#7a5800', '#f5c518'), 'Gold'],
  [diagonal('#2d0018', '#a0006e', '#ff6eb4'), 'Rose'],
  [diagonal('#000000', '#003333', '#00ffcc'), 'Cyber'],
  [diagonal('#200000', '#600000', '#ff3300', '#ff9900'), 'Lava'],
  [diagonal('#000000', '#000000'), 'Void'],
  [diagonal('#ffffff', '#f0f0f0'), 'White'],
  [diagonal('#000814', '#001d3d', '#003566'), 'Navy'],
  [diagonal('#0d0021', '#3b0069', '#9b4dca'), 'Amethyst'],
  [diagonal('#0f0c00', '#ff6b00', '#ffd200', '#ff006e'), 'Sunset'],
  [diagonal('#0a0a0a', '#1c1c2e', '#3a3a5c'), 'Steel'],
];

/**
 * The label White also occurs among the gradients, so a label alone doesn't tell which list a
 * choice came from.
 */
export const COVER_SOLIDS: readonly (readonly [colour: string, label: string])[] = [
  ['#000000', 'Black'],
  ['#ffffff', 'White'],
  ['#111111', 'Ink'],
  ['#1a1a1a', 'Coal'],
  ['#2c2c2c', 'Slate'],
  ['#ff0000', 'Red'],
  ['#cc0000', 'Dark red'],
  ['#ff6600', 'Orange'],
  ['#ff9900', 'Amber'],
  ['#ffcc00', 'Yellow'],
  ['#00cc00', 'Green'],
  ['#006600', 'Dark green'],
  ['#00cccc', 'Turquoise'],
  ['#0066cc', 'Blue'],
  ['#0000cc', 'Deep blue'],
  ['#9900cc', 'Purple'],
  ['#cc0099', 'Magenta'],
  ['#ff66cc', 'Pink'],
  ['#663300', 'Brown'],
  ['#336699', 'Steel blue'],
];

/**
 * Without "as const", each pair would widen to an array of numbers and strings mixed, and its
 * first element could no longer be used as a number unchecked.
 */
export const DIRECTIONS = [
  [135, 'Diagonal'],
  [90, 'Vertical'],
  [0, 'Horizontal'],
  [45, 'Soft Angle'],
] as const;

/**
 * CSS applies the functions from left to right, so their order is part of the look: Warm tints
 * first, then strengthens that tint and shifts its hue.
 */
export const COVER_FILTERS: readonly (readonly [filter: string, label: string])[] = [
  ['', 'None'],
  ['grayscale(100%)', 'B&W'],
  ['sepia(80%)', 'Sepia'],
  ['sepia(30%) saturate(150%) hue-rotate(-10deg)', 'Warm'],
  ['saturate(80%) hue-rotate(200deg)', 'Cool'],
  ['contrast(85%) brightness(110%) saturate(70%)', 'Faded'],
  ['saturate(200%) contrast(110%)', 'Vivid'],
  ['brightness(60%) contrast(120%)', 'Dark'],
];

/**
 * No overlay is null rather than a kind of its own. The type makes a misspelt kind fail to
 * compile.
 */
export const COVER_OVERLAYS: readonly (readonly [overlay: OverlayKind | null, label: string])[] = [
  [null, 'None'],
  ['grain', 'Grain'],
  ['lines', 'Lines'],
  ['dots', 'Dots'],
  ['cross', 'Cross'],
  ['vignette', 'Vignette'],
  ['noise', 'Noise'],
  ['halftone', 'Halftone'],
];

/** A new shape gets one of these. */
export const SHAPE_COLORS: readonly string[] = [
  '#ff3b30',
  '#ff9500',
  '#ffcc00',
  '#34c759',
  '#30d158',
  '#00c7be',
  '#32ade6',
  '#007aff',
  '#5856d6',
  '#af52de',
  '#ff2d55',
  '#a2845e',
  '#ffffff',
  '#000000',
  '#1c1c1e',
  '#636366',
];
