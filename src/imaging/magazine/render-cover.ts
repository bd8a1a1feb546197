import { loadFonts } from '../../platform/fonts';
import { drawingSurface, loadPicture } from '../../platform/pictures';
import { COVER_HEIGHT, COVER_WIDTH, type CoverDesign, drawCover } from './draw-cover';
import { layoutOf } from './layouts.data';
import { fontText, styled } from './typography';

/** Draws the finished cover as a JPEG data URL with 1080 × 1350 pixels. */
export async function renderCover(design: CoverDesign): Promise<string> {
  const { write } = await draw(design, 1);
  return write('image/jpeg', 0.88);
}

const PREVIEW_SCALE = 0.4;

/** A smaller version for live previews. Call `release` once it has been shown. */
export async function drawPreview(
  design: CoverDesign,
): Promise<{ surface: HTMLCanvasElement; release(): void }> {
  const { pen } = await draw(design, PREVIEW_SCALE);
  return { surface: pen.canvas, release: () => emptySurface(pen.canvas) };
}

/** Phones only free the memory of a canvas when its size is set to 0. */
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

function fontsFor({ layout, typography, ...texts }: CoverDesign): Promise<boolean> {
  const { masthead, name, headline } = layoutOf(layout);
  const fonts = [
    styled(masthead, typography, 'masthead'),
    styled(name, typography, 'artist'),
    styled(headline, typography, 'headline'),
  ];
  const text = `${texts.publication}${texts.artist}${texts.headline}${texts.mood} CORVANTA`.toUpperCase();
  return loadFonts(fonts.map(fontText), text);
}

/** The last photo, because a preview is redrawn many times with the same one. */
let last: { source: string; loading: Promise<HTMLImageElement | null> } | null = null;

export function forgetCoverPhoto(): void {
  last = null;
}

/** Null for a missing or damaged photo. The next call tries again. */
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
