import { loadFonts } from '../../platform/fonts';
import { drawingSurface, loadPicture } from '../../platform/pictures';
import { COVER_HEIGHT, COVER_WIDTH, type CoverDesign, drawCover } from './draw-cover';
import { layoutOf } from './layouts.data';
import { fontText, styled } from './typography';

/** The finished cover as a JPEG data URL, 1080 x 1350. */
export async function renderCover(design: CoverDesign): Promise<string> {
  const { write } = await draw(design, 1);
  return write('image/jpeg', 0.88);
}

const PREVIEW_SCALE = 0.4;

/** The same, small enough to follow every change of the design. Call `release` as soon as it was shown. */
export async function drawPreview(
  design: CoverDesign,
): Promise<{ surface: HTMLCanvasElement; release(): void }> {
  const { pen } = await draw(design, PREVIEW_SCALE);
  return { surface: pen.canvas, release: () => emptySurface(pen.canvas) };
}

/** Phones give a surface's memory back when it has no size, not when nobody holds it. */
export function emptySurface(surface: HTMLCanvasElement): void {
  surface.width = surface.height = 1;
}

async function draw(design: CoverDesign, scale: number) {
  const [photo] = await Promise.all([photoFrom(design.photo), fontsFor(design)]);
  const surface = drawingSurface(COVER_WIDTH * scale, COVER_HEIGHT * scale);
  surface.pen.scale(scale, scale);
  drawCover(surface.pen, design, photo);
  return surface;
}

function fontsFor({ layout, typography, ...texts }: CoverDesign): Promise<void> {
  const { masthead, name, headline } = layoutOf(layout);
  const fonts = [
    styled(masthead, typography, 'masthead'),
    styled(name, typography, 'artist'),
    styled(headline, typography, 'headline'),
  ];
  const text = `${texts.publication}${texts.artist}${texts.headline}${texts.mood} CORVANTA`.toUpperCase();
  return loadFonts(fonts.map(fontText), text);
}

/** The last photo asked for: a preview is drawn again and again with the same one. */
let last: { source: string; loading: Promise<HTMLImageElement | null> } | null = null;

export function forgetCoverPhoto(): void {
  last = null;
}

/** Nothing for a photo that is missing or broken; the next one who asks tries again. */
function photoFrom(source: string): Promise<HTMLImageElement | null> {
  if (!source) return Promise.resolve(null);
  if (last?.source === source) return last.loading;
  const entry = {
    source,
    loading: loadPicture(source).catch(() => {
      if (last === entry) last = null;
      return null;
    }),
  };
  last = entry;
  return entry.loading;
}
