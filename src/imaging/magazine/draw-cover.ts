import { contrast } from '../cards/legible';
import { coverCrop } from '../cards/shapes';
import { linesOf, write } from '../cards/text';
import { layoutOf, type Type } from './layouts.data';
import { fontText, scaleOf, styled, type Typography } from './typography';

type Pen = CanvasRenderingContext2D;

/** The contents of a magazine cover. */
export interface CoverDesign {
  /** The magazine's name. */
  publication: string;
  artist: string;
  headline: string;
  layout: string;
  accent: string;
  masthead: string;
  /** The word in the footer. */
  mood: string;
  typography: Typography;
  /** A data URL or an address. Empty for none. */
  photo: string;
}

export const COVER_WIDTH = 1080;
export const COVER_HEIGHT = 1350;
const WHOLE = [0, 0, COVER_WIDTH, COVER_HEIGHT] as const;

/** Draws the cover. All positions are for 1080 × 1350 pixels, and are scaled to the size of the canvas. */
export function drawCover(pen: Pen, design: CoverDesign, photo: HTMLImageElement | null): void {
  drawGround(pen, design, photo);
  drawFrame(pen, design);
  pen.textBaseline = 'top';
  drawMasthead(pen, design);
  drawStory(pen, design);
}

function drawGround(pen: Pen, { layout, accent }: CoverDesign, photo: HTMLImageElement | null): void {
  const fill = (paint: string | CanvasGradient) => {
    pen.fillStyle = paint;
    pen.fillRect(...WHOLE);
  };
  fill(accent || '#17131c');
  if (photo) coverCrop(pen, photo, WHOLE);
  else {
    const dusk = pen.createLinearGradient(...WHOLE);
    dusk.addColorStop(0, accent || '#7c28c8');
    dusk.addColorStop(1, '#09070d');
    fill(dusk);
  }
  if (layout === 'Monochrome') {
    pen.globalCompositeOperation = 'saturation';
    fill('#777');
    pen.globalCompositeOperation = 'source-over';
  }
  if (layout === 'Archive') fill('rgba(118,82,35,.24)');

  const shade = pen.createLinearGradient(0, 360, 0, COVER_HEIGHT);
  shade.addColorStop(0, layout === 'Minimal' ? 'rgba(0,0,0,.02)' : 'rgba(0,0,0,.12)');
  shade.addColorStop(1, layout === 'Neon' ? 'rgba(3,5,22,.95)' : 'rgba(0,0,0,.9)');
  fill(shade);
}

function drawFrame(pen: Pen, { layout, accent }: CoverDesign): void {
  if (layout === 'Split Cover') {
    pen.globalAlpha = 0.88;
    pen.fillStyle = accent;
    pen.fillRect(0, 0, BAND, COVER_HEIGHT);
    pen.globalAlpha = 1;
  }
  if (layout === 'Neon') {
    pen.strokeStyle = accent;
    pen.lineWidth = 18;
    glow(pen, accent, 26);
    pen.strokeRect(22, 22, 1036, 1306);
    glow(pen, 'transparent', 0);
  }
  if (layout === 'Luxury' || layout === 'Archive') {
    pen.strokeStyle = layout === 'Luxury' ? '#e9c778' : 'rgba(245,229,190,.75)';
    pen.lineWidth = 4;
    pen.strokeRect(48, 48, 984, 1254);
  }
}

/** Canvases scale everything except blur, so do that here. */
function glow(pen: Pen, colour: string, blur: number): void {
  pen.shadowColor = colour;
  pen.shadowBlur = blur * pen.getTransform().a;
}

/**
 * Colours with less contrast to black can't be read on the dark lower part of a cover. Pure red can, although it's no
 * brighter than some dark blues.
 */
const READABLE = 2.9;
const isDark = (colour: string, least = READABLE): boolean => contrast(colour, '#000') < least;

/** The colour itself, or white if it would be too dark. */
const inkOnDark = (colour: string): string => (isDark(colour) ? '#fff' : colour);

/** A shadow that keeps light text readable on a bright photo. */
const shadeBehind = (pen: Pen, letters: string): void =>
  glow(pen, isDark(letters) ? 'transparent' : 'rgba(0,0,0,.6)', 20);

/** The width of the coloured band on a split cover. */
const BAND = 390;

function drawMasthead(pen: Pen, { publication, layout, accent, masthead, typography }: CoverDesign): void {
  const isSplit = layout === 'Split Cover';
  const type = styled(layoutOf(layout).masthead, typography, 'masthead');
  const colour = mastheadColour(layout, accent, masthead === 'Vertical');

  if (masthead === 'Vertical') {
    pen.fillStyle = 'rgba(0,0,0,.34)';
    pen.fillRect(0, 0, 205, COVER_HEIGHT);
    shadeBehind(pen, colour);
    pen.save();
    pen.beginPath();
    pen.rect(24, 120, 150, 1080);
    pen.clip();
    pen.translate(70, 1190);
    pen.rotate(-Math.PI / 2);
    pen.fillStyle = colour;
    pen.textAlign = 'left';
    pen.font = fontText(type);
    write(pen, publication, 0, 0);
    pen.restore();
    return;
  }
  shadeBehind(pen, colour);
  pen.fillStyle = colour;
  pen.textAlign = 'center';
  if (isSplit) setWithin(pen, type, publication, BAND - 40);
  else pen.font = fontText(type);
  write(pen, publication, isSplit ? BAND / 2 : COVER_WIDTH / 2, masthead === 'Centre' ? 540 : 58);
}

function mastheadColour(layout: string, accent: string, isOnRail: boolean): string {
  if (layout === 'Luxury') return GOLD;
  if (layout === 'Neon') return inkOnDark(accent);
  if (layout !== 'Split Cover') return '#fff';
  // On the band, only a third of the accent colour is visible.
  return isDark(accent, isOnRail ? 9 : undefined) ? '#fff' : '#101014';
}
const GOLD = '#f2d28d';

function drawStory(pen: Pen, design: CoverDesign): void {
  const { layout, accent, typography } = design;
  const { name, headline } = layoutOf(layout);
  const [x, width] = columnOf(design);
  pen.textAlign = 'left';
  shadeBehind(pen, '#fff');

  pen.fillStyle = layout === 'Luxury' ? GOLD : '#fff';
  const artist = (design.artist || 'Artist').toUpperCase();
  pen.font = fontText(styled(name, typography, 'artist'));
  const lines = linesOf(pen, artist, width).slice(0, 2);
  lines.forEach((line, place) => {
    write(pen, line, x, name.top + place * name.step);
  });

  pen.fillStyle = layout === 'Split Cover' ? '#fff' : inkOnDark(accent);
  pen.font = fontText(styled(headline, typography, 'headline'));
  const headlineStep = Math.round(headline.step * scaleOf(typography, 'headline'));
  const top = layout === 'Minimal' ? Math.max(1085, 930 + lines.length * 72 + 34) : 1100;
  linesOf(pen, design.headline.toUpperCase(), width)
    .slice(0, headline.lines)
    .forEach((line, place) => {
      write(pen, line, x, top + place * headlineStep);
    });

  pen.fillStyle = 'rgba(255,255,255,.82)';
  pen.font = fontText({ weight: 700, size: 20, font: 'Nunito' });
  write(pen, `${(design.mood || 'Cover story').toUpperCase()}  ·  CORVANTA`, x, 1310);
}

function columnOf({ layout, masthead }: CoverDesign): [x: number, width: number] {
  if (layout === 'Split Cover') return [420, 590];
  return masthead === 'Vertical' ? [235, 775] : [70, 930];
}

const SMALLEST = 22;

/** Makes the magazine's name smaller if it is too wide for the band, where the cover's edge would cut it off. */
function setWithin(pen: Pen, type: Type, text: string, width: number): void {
  for (let { size } = type; ; size -= 2) {
    pen.font = fontText({ ...type, size });
    if (size <= SMALLEST || pen.measureText(text).width <= width) return;
  }
}
