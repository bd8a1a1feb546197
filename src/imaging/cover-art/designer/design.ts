import { inWork } from '../../../core/in-work';

/** All positions and sizes are in pixels of a cover with this edge, however large it is drawn. */
export const EDGE = 600;

export type OverlayKind = 'grain' | 'lines' | 'dots' | 'cross' | 'vignette' | 'noise' | 'halftone';

export type ShapeKind =
  | 'circle'
  | 'triangle'
  | 'square'
  | 'diamond'
  | 'hexagon'
  | 'star'
  | 'pentagon'
  | 'ring'
  | 'cross'
  | 'arrow'
  | 'crescent'
  | 'octagon';

export interface ImageLayer {
  id: number;
  /** A data URL, or the path of a stock picture. */
  src: string;
  /** The middle. */
  x: number;
  y: number;
  w: number;
  h: number;
  opacity: number;
  flip: boolean;
  /** Degrees, clockwise. */
  rotation: number;
  /** Of the corners, in percent of the shorter side. */
  radius: number;
}

export interface TextLayer {
  id: number;
  text: string;
  /** The left end, the middle or the right end of the line, depending on `align`. */
  x: number;
  /** The middle. */
  y: number;
  fontSize: number;
  color: string;
  /** An id from `COVER_FONTS`, or the name of a font family that stands for one. */
  font: string;
  bold: boolean;
  italic: boolean;
  uppercase: boolean;
  align: 'left' | 'center' | 'right';
  letterSpacing: number;
  opacity: number;
  shadow: boolean;
  shadowColor: string;
  stroke: boolean;
  strokeColor: string;
}

/** A text that is no layer yet. */
export type Writing = Omit<TextLayer, 'id'>;

export interface ShapeLayer {
  id: number;
  type: ShapeKind;
  /** The middle. */
  x: number;
  y: number;
  size: number;
  color: string;
  opacity: number;
  strokeColor: string;
  strokeWidth: number;
  rotation: number;
  label: string;
  labelColor: string;
  labelSize: number;
}

/** The colours of the background, in percent and degrees. */
export interface Adjustments {
  brightness: number;
  contrast: number;
  saturation: number;
  hue: number;
}

export interface CoverDesign extends Adjustments {
  bgType: 'gradient' | 'solid' | 'image';
  /** A colour, or a gradient like `linear-gradient(135deg,#111827,#a855f7)`. */
  bg: string;
  bgImage?: string;
  /** The name of the gradient, if it was chosen from the list. */
  swatch?: string;
  /** One of `COVER_FILTERS`. Like the adjustments, it only changes the background. Missing until the player chooses. */
  bgFilter?: string;
  /** Null if the player has chosen none. */
  overlay?: OverlayKind | null;
  overlayOpacity: number;
  overlayColor: string;
  /** The layers, lowest first. Texts lie above shapes, and shapes above images. */
  images: ImageLayer[];
  shapes: ShapeLayer[];
  texts: TextLayer[];
}

export const UNTOUCHED: Adjustments = { brightness: 100, contrast: 100, saturation: 100, hue: 0 };

export const MIDNIGHT = 'linear-gradient(135deg,#0f0c29,#302b63,#24243e)';

export const newDesign = (): CoverDesign => ({
  ...UNTOUCHED,
  bgType: 'gradient',
  bg: MIDNIGHT,
  overlayOpacity: 0.35,
  overlayColor: '#ffffff',
  images: [],
  shapes: [],
  texts: [],
});

const MIDDLE = { x: EDGE / 2, y: EDGE / 2 };

export const NEW_IMAGE: Omit<ImageLayer, 'id'> = {
  ...MIDDLE,
  src: '',
  w: 280,
  h: 280,
  opacity: 1,
  flip: false,
  rotation: 0,
  radius: 0,
};

export const NEW_TEXT: Writing = {
  ...MIDDLE,
  text: 'Text',
  fontSize: 52,
  color: '#ffffff',
  font: 'nunito',
  bold: true,
  italic: false,
  uppercase: false,
  align: 'center',
  letterSpacing: 0,
  opacity: 1,
  shadow: false,
  shadowColor: '#000000',
  stroke: false,
  strokeColor: '#000000',
};

export const NEW_SHAPE: Omit<ShapeLayer, 'id'> = {
  ...MIDDLE,
  type: 'circle',
  size: 120,
  color: '#ffffff',
  opacity: 0.85,
  strokeColor: '#000000',
  strokeWidth: 0,
  rotation: 0,
  label: '',
  labelColor: '#000000',
  labelSize: 28,
};

/** The cover that the player is designing. */
export const draft = inWork<CoverDesign>();
