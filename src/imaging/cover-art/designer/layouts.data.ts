/*
 * Holds the ready-made looks of a cover as plain data, which `laidOut` turns into ordinary layers.
 * A layout lists just what differs from the defaults for new texts and shapes, and the rest is
 * filled in there. Sizes and places are in the pixels of a cover 600 wide. The type of the names
 * and their list are both derived from the table, so a new entry needs no other change here.
 */
import type { CoverDesign, OverlayKind, ShapeLayer, TextLayer } from './design';

export interface Layout {
  name: string;
  /**
   * Replaces the old background, unless the layout keeps photos and the cover has one behind it.
   */
  background: Pick<CoverDesign, 'bgType' | 'bg'>;
  /**
   * Without this the cover loses its overlay, but its overlay opacity stays as it was.
   */
  overlay?: readonly [kind: OverlayKind, opacity: number];
  /** Photos stay, in the background and in front of it. Other layouts begin with nothing. */
  keepsPhotos?: true;
  /** The overlay is only used above a photo. */
  overlayNeedsPhoto?: true;
  /**
   * An `id` given here would have no effect, because a new one is set after these fields.
   */
  shape?: Partial<ShapeLayer>;
  /**
   * The font size is the largest the title can get, since long titles are only made smaller. `y`
   * is the middle of all its lines, which move up together if they come closer than 30 to the
   * artist. In "mono", two lines of 78 would lie at 262 and 338, just 7.5 above a one-line artist,
   * so both go up by 23.
   */
  title: Partial<TextLayer>;
  /**
   * Unlike the title, the artist never makes room. A second line is spread around the same `y`.
   */
  artist: Partial<TextLayer>;
  /** How wide the artist's line can be. Beside the shape, nobody could read it. */
  artistRoom?: number;
}

/**
 * The text itself stays as the player typed it, and only this flag marks it as capitals. It also
 * puts broken lines closer together, unless the script has no capitals or letters carry accents.
 */
const CAPITALS = { uppercase: true } as const;

/**
 * `satisfies` checks every entry and still keeps the exact keys, which `LayoutKind` needs. An
 * annotation as a Record would turn them into plain strings.
 */
export const LAYOUTS = {
  minimal: {
    name: 'Minimal',
    background: { bgType: 'solid', bg: '#f5f5f4' },
    title: { y: 278, fontSize: 72, color: '#111111', font: 'Georgia', letterSpacing: 2 },
    artist: { y: 355, fontSize: 22, color: '#52525b', font: 'Nunito', letterSpacing: 8, ...CAPITALS },
  },
  editorial: {
    name: 'Editorial',
    background: { bgType: 'solid', bg: '#ef4444' },
    shape: {
      type: 'square',
      size: 420,
      color: '#111111',
      opacity: 1,
      strokeColor: '#ffffff',
      strokeWidth: 6,
      rotation: 8,
      labelColor: '#ffffff',
    },
    title: {
      y: 275,
      fontSize: 78,
      color: '#ffffff',
      font: 'Impact',
      stroke: true,
      strokeColor: '#111111',
      ...CAPITALS,
    },
    artist: { y: 365, fontSize: 24, color: '#fca5a5', font: 'Nunito', letterSpacing: 7, ...CAPITALS },
    artistRoom: 370,
  },
  midnight: {
    name: 'Midnight',
    background: { bgType: 'gradient', bg: 'linear-gradient(135deg,#070812,#1e1b4b,#7c3aed)' },
    overlay: ['vignette', 0.45],
    title: { y: 290, fontSize: 82, color: '#ffffff', font: 'Georgia', italic: true, shadow: true },
    artist: { y: 382, fontSize: 21, color: '#c4b5fd', font: 'Nunito', letterSpacing: 9, ...CAPITALS },
  },
  sticker: {
    name: 'Sticker',
    background: { bgType: 'solid', bg: '#fbbf24' },
    shape: {
      type: 'circle',
      y: 290,
      size: 380,
      color: '#ffffff',
      opacity: 1,
      strokeColor: '#111111',
      strokeWidth: 14,
      labelColor: '#111111',
    },
    title: {
      y: 285,
      fontSize: 70,
      color: '#111111',
      font: 'Arial Black',
      stroke: true,
      strokeColor: '#ffffff',
      ...CAPITALS,
    },
    artist: { y: 375, fontSize: 22, color: '#111111', font: 'Courier New', letterSpacing: 5, ...CAPITALS },
    artistRoom: 290,
  },
  neon: {
    name: 'Neon',
    background: { bgType: 'gradient', bg: 'linear-gradient(135deg,#030712,#111827,#6d28d9)' },
    overlay: ['lines', 0.2],
    keepsPhotos: true,
    title: { y: 282, fontSize: 74, color: '#f0abfc', font: 'Arial Black', shadow: true, ...CAPITALS },
    artist: { y: 382, fontSize: 20, color: '#67e8f9', font: 'Nunito', letterSpacing: 8, ...CAPITALS },
  },
  magazine: {
    name: 'Magazine',
    background: { bgType: 'solid', bg: '#f4efe4' },
    overlay: ['vignette', 0.2],
    overlayNeedsPhoto: true,
    keepsPhotos: true,
    shape: {
      type: 'square',
      size: 475,
      color: '#111111',
      opacity: 0.06,
      strokeColor: '#111111',
      strokeWidth: 2,
      labelColor: '#111111',
      labelSize: 20,
    },
    title: { y: 214, fontSize: 61, color: '#111111', font: 'Georgia', italic: true },
    artist: { y: 456, fontSize: 18, color: '#b91c1c', font: 'Arial Black', letterSpacing: 5, ...CAPITALS },
  },
  mono: {
    name: 'Mono',
    background: { bgType: 'gradient', bg: 'linear-gradient(145deg,#050505,#353535,#050505)' },
    overlay: ['grain', 0.25],
    keepsPhotos: true,
    title: { y: 300, fontSize: 78, color: '#ffffff', font: 'Impact', letterSpacing: 2, ...CAPITALS },
    artist: { y: 394, fontSize: 19, color: '#d4d4d4', font: 'Courier New', letterSpacing: 8, ...CAPITALS },
  },
  vintage: {
    name: 'Vintage',
    background: { bgType: 'gradient', bg: 'linear-gradient(145deg,#4a2818,#b9773f,#e4c18d)' },
    overlay: ['grain', 0.34],
    keepsPhotos: true,
    title: { y: 282, fontSize: 69, color: '#fff7df', font: 'American Typewriter', shadow: true },
    artist: { y: 380, fontSize: 23, color: '#2c160d', font: 'Georgia', letterSpacing: 4, ...CAPITALS },
  },
} satisfies Record<string, Layout>;

export type LayoutKind = keyof typeof LAYOUTS;
/**
 * `Object.keys` gives plain strings, hence the cast. The order is that of the table, and a test
 * relies on it.
 */
export const LAYOUT_KINDS = Object.keys(LAYOUTS) as LayoutKind[];
