import type { PackDesign } from '../../../core/record/merch';

/** For clothes and posters. */
export const COLORS = [
  ['#ffffff', 'White'],
  ['#111111', 'Black'],
  ['#6b7280', 'Slate'],
  ['#f5eee2', 'Cream'],
  ['#e2ddd2', 'Bone'],
  ['#dc2626', 'Red'],
  ['#6b1d2a', 'Oxblood'],
  ['#2563eb', 'Blue'],
  ['#78afce', 'Sky'],
  ['#22543d', 'Forest'],
  ['#1c7d80', 'Sea'],
  ['#b88a2e', 'Gold'],
  ['#7b3f89', 'Grape'],
  ['#db81c5', 'Pink'],
  ['#db682f', 'Tangerine'],
  ['#765a43', 'Brown'],
] as const;

/** For any record. */
export const RECORD_COLORS = [
  ['#111111', 'Black'],
  ['#dc2626', 'Red'],
  ['#2563eb', 'Blue'],
  ['#f5eee2', 'Cream'],
  ['#d4a017', 'Gold'],
  ['#22543d', 'Forest'],
] as const;

/** For records whose finish has a colour. */
export const PRESS_COLORS = [
  ['#111111', 'Ink'],
  ['#f3e8d0', 'Ivory'],
  ['#9b243d', 'Crimson'],
  ['#4165a3', 'Cobalt'],
  ['#1d807d', 'Lagoon'],
  ['#784b86', 'Amethyst'],
  ['#d69239', 'Amber'],
  ['#b8c7b6', 'Sage'],
] as const;

export const DISC_COLORS = [
  ['#e8e8e8', 'Silver'],
  ['#111111', 'Black'],
  ['#dc2626', 'Red'],
  ['#2563eb', 'Blue'],
  ['#d4a017', 'Gold'],
] as const;

/** How the two colors of a CD meet. */
export const BLENDS = [
  ['radial', 'Radial'],
  ['sweep', 'Diagonal'],
  ['linear', 'Vertical'],
] as const;

/** The jewel case of a CD. */
export const CASES = [
  ['clear', 'Clear'],
  ['black', 'Black Tray'],
  ['smoke', 'Smoke'],
] as const;

/** For cassettes, the second color of a CD and the label of a record. */
export const TAPE_COLORS = [
  ['#111111', 'Black'],
  ['#ffffff', 'White'],
  ['#e8e4dc', 'Bone'],
  ['#7c3aed', 'Violet'],
  ['#dc2626', 'Red'],
  ['#16a34a', 'Green'],
  ['#0ea5e9', 'Blue'],
  ['#d97706', 'Amber'],
  ['#db2777', 'Pink'],
  ['#c8a84b', 'Gold'],
] as const;

/** For the paper of a cassette's label. */
export const LABEL_COLORS = [
  ['#f0e6d3', 'Cream'],
  ['#ffffff', 'White'],
  ['#111111', 'Black'],
  ['#7c3aed', 'Violet'],
  ['#dc2626', 'Red'],
  ['#16a34a', 'Green'],
  ['#0ea5e9', 'Blue'],
  ['#fbbf24', 'Yellow'],
  ['#db2777', 'Pink'],
] as const;

/** The glass in front of the reels. */
export const WINDOWS = [
  ['clear', 'Clear'],
  ['smoke', 'Smoke'],
  ['dark', 'Dark'],
  ['tint', 'Tinted'],
] as const;

export const TEXT_COLORS = [
  ['#111111', 'Black'],
  ['#ffffff', 'White'],
  ['#dc2626', 'Red'],
  ['#b88a2e', 'Gold'],
  ['#22543d', 'Green'],
  ['#2563eb', 'Blue'],
] as const;

/** For texts and graphics on clothes. */
export const INKS = [
  ['#111111', 'Black'],
  ['#ffffff', 'White'],
  ['#dc2626', 'Red'],
  ['#f59e0b', 'Amber'],
  ['#fbbf24', 'Yellow'],
  ['#16a34a', 'Green'],
  ['#0ea5e9', 'Blue'],
  ['#7c3aed', 'Violet'],
  ['#db2777', 'Pink'],
  ['#e8e8e8', 'Silver'],
] as const;

interface Pressing {
  name: string;
  line: string;
  /** The name of this finish in stored products. */
  edition: string;
  /** The colour that the record takes on with it. */
  colour?: string;
  hasColours?: boolean;
}

export const PRESSINGS: readonly Pressing[] = [
  { name: 'Classic', line: 'Black grooves, printed center label', edition: 'Standard Black' },
  { name: 'Color', line: 'Solid color pressing', edition: 'Colored Vinyl', hasColours: true },
  { name: 'Splatter', line: 'Bold contrasting color flecks', edition: 'Splatter Vinyl', hasColours: true },
  { name: 'Marble', line: 'Two-tone flowing marble', edition: 'Standard Black', hasColours: true },
  { name: 'Clear', line: 'Translucent record', edition: 'Standard Black', colour: '#d5d8d5' },
  { name: 'Metallic', line: 'Reflective metal finish', edition: 'Standard Black', hasColours: true },
  { name: 'Glow', line: 'Luminous green pressing', edition: 'Standard Black', colour: '#a1d842' },
  { name: 'Picture', line: 'Your image across the disc', edition: 'Picture Disc' },
];

export const TEMPLATES: readonly [PackDesign['merchTemplate'], string][] = [
  ['clean', 'Artwork only'],
  ['title', 'Title strip'],
  ['split', 'Split color'],
  ['type', 'Typography'],
  ['full', 'Full bleed'],
];

/** Each with a short name for the preview. */
export const STICKERS = [
  ['advisory', 'Parental advisory', 'Advisory'],
  ['seal', 'Edition seal', 'Limited'],
  ['plastic', 'Plastic wrap', 'Wrap'],
  ['ripped', 'Ripped barcode', 'Barcode'],
  ['star', 'Star', 'Star'],
  ['heart', 'Heart', 'Heart'],
] as const;
