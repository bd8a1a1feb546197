import { untilShown } from '../../../../core/wait';
import { drawingSurface } from '../../../../platform/pictures';
import type { CoverDesign } from '../design';
import { painterFor } from './painter';
import { loadPicturesOf, pictureOf } from './pictures';

/** Sharp on every screen of the game. */
const SIZE = 900;
/** Covers are stored in the career, so none may be longer than this. */
const LONGEST = 1_250_000;

/** The finished cover as a data URL. Rejects if one of its pictures can't be loaded. */
export async function exportCover(design: CoverDesign): Promise<string> {
  await untilShown();
  await loadPicturesOf(design);
  if (design.bgType === 'image' || design.images.length > 0) {
    const cover = written(design, SIZE, 'image/jpeg', 0.82);
    return cover.length > LONGEST ? written(design, 720, 'image/jpeg', 0.76) : cover;
  }
  // Flat colours are shorter and clearer as PNG, everything else is much shorter as JPEG.
  const [png, jpeg] = [written(design, SIZE, 'image/png'), written(design, SIZE, 'image/jpeg', 0.9)];
  return png.length < jpeg.length ? png : jpeg;
}

function written(
  design: CoverDesign,
  size: number,
  type: 'image/jpeg' | 'image/png',
  quality?: number,
): string {
  const { pen, write } = drawingSurface(size, size);
  const painter = painterFor(size);
  try {
    painter.paint(pen, design, pictureOf);
    return write(type, quality);
  } finally {
    painter.release();
  }
}
