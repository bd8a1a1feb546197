import { counted } from '../../common/counted';
import { wait } from '../../core/wait';
import { inLanguage } from '../../i18n/in-language';
import { drawingSurface } from '../../platform/pictures';
import { coverCrop, imageFrom, roundRect } from './shapes';
import { cutText, fitColumn, wrapLines, write } from './text';

/** The contents of the poster for an unreleased album. */
export interface TracklistPoster {
  title: string;
  artist: string;
  /** The titles in track order. */
  tracks: readonly string[];
  cover: string | null;
}

type Pen = CanvasRenderingContext2D;

const WIDTH = 720;
const HEIGHT = 900;
const MARGIN = 38;
const RIGHT = WIDTH - MARGIN;
const COVER = [MARGIN, MARGIN, 255, 255] as const;
/** The left edge and the width of the texts beside the cover. */
const BESIDE = 330;
const TITLE_WIDTH = RIGHT - BESIDE - 2;
const TITLE_SIZE = 42;

const WHITE = '#ffffff';
const GOLD = '#f6c85f';
const GREY = '#a7abb7';

/** In milliseconds. After this time, the poster is drawn without its cover. */
const COVER_PATIENCE = 10_000;

/** Draws the poster as a JPEG data URL. Only fails if the phone can't export pictures at all. */
export async function buildTracklistPoster(poster: TracklistPoster): Promise<string> {
  const cover = await coverOf(poster);
  const { pen, write: finish } = drawingSurface(WIDTH, HEIGHT);
  drawPoster(pen, poster, cover);
  cover?.removeAttribute('src');
  try {
    return finish('image/jpeg', 0.78);
  } catch (refusal) {
    if (!poster.cover) throw refusal;
    // Some covers can be shown but not exported, so try again without.
    return buildTracklistPoster({ ...poster, cover: null });
  }
}

const coverOf = ({ cover }: TracklistPoster): Promise<HTMLImageElement | null> =>
  Promise.race([imageFrom(addressIn(cover ?? '')), wait(COVER_PATIENCE).then(() => null)]);

/** Some covers in older careers are stored as CSS: `url("…")`. */
const addressIn = (cover: string): string =>
  cover
    .trim()
    .replace(/^url\(["']?/i, '')
    .replace(/["']?\)$/, '');

const font = (weight: number, size: number): string => `${weight} ${size}px system-ui, sans-serif`;

export function drawPoster(pen: Pen, poster: TracklistPoster, cover: HTMLImageElement | null): void {
  const say = (text: string, x: number, y: number, weight: number, size: number, colour: string) => {
    pen.font = font(weight, size);
    pen.fillStyle = colour;
    write(pen, text, x, y);
  };
  const { title, artist, tracks } = poster;

  const night = pen.createLinearGradient(0, 0, WIDTH, HEIGHT);
  night.addColorStop(0, '#191c25');
  night.addColorStop(0.48, '#090a0e');
  night.addColorStop(1, '#050609');
  pen.fillStyle = night;
  pen.fillRect(0, 0, WIDTH, HEIGHT);

  pen.save();
  roundRect(pen, COVER, 24, '#242832');
  pen.clip();
  if (cover) coverCrop(pen, cover, COVER);
  pen.restore();
  if (!cover) {
    pen.textAlign = 'center';
    say('♫', 165, 218, 900, 138, '#a78bfa');
  }
  pen.textAlign = 'left';

  pen.letterSpacing = '2px';
  say(inLanguage('OFFICIAL TRACKLIST'), BESIDE, 66, 800, 14, GOLD);
  pen.letterSpacing = '0px';

  pen.font = font(900, TITLE_SIZE);
  const lines = wrapLines(pen, title || 'Untitled', TITLE_WIDTH, 3);
  // If a single word is too wide for the poster, the text gets smaller.
  const widest = Math.max(...lines.map((line) => pen.measureText(line).width));
  const titleSize = Math.floor(TITLE_SIZE * Math.min(1, TITLE_WIDTH / widest));
  for (const [place, line] of lines.entries()) say(line, BESIDE, 116 + 46 * place, 900, titleSize, WHITE);

  const length = `  ·  ${inLanguage(counted(tracks.length, 'track')).toUpperCase()}`;
  pen.font = font(700, 17);
  const beside = TITLE_WIDTH - pen.measureText(length).width;
  const by = artist || 'Artist';
  const nameSize = fitColumn(pen, [by], { font, weight: 700, sizes: [17, 12], width: beside });
  const name = cutText(pen, by, beside);
  // Drawn separately, because an Arabic name would reverse the whole line.
  say(name, BESIDE, 274, 700, nameSize, GREY);
  say(length, BESIDE + pen.measureText(name).width, 274, 700, 17, GREY);

  rule(pen, MARGIN, 326, RIGHT - MARGIN, 'rgba(255,255,255,.15)');
  const { width, height, places } = trackPlaces(tracks.length);
  const size = Math.min(17, height - 5);
  const room = width - 48;
  for (const [index, [x, y]] of places.entries()) {
    say(String(index + 1).padStart(2, '0'), x, y, 800, 13, '#686e7b');
    pen.font = font(800, size);
    say(cutText(pen, tracks[index] || 'Untitled', room), x + 39, y, 800, size, WHITE);
    // With many tracks, the line would otherwise cross the next title.
    rule(pen, x, y + Math.min(17, height - 18), width, 'rgba(255,255,255,.07)');
  }

  say(inLanguage('COMING SOON'), MARGIN, 854, 900, 15, GOLD);
  const mark = 'CORVANTA · NEW ERA';
  pen.font = font(700, 13);
  say(mark, Math.min(522, RIGHT - pen.measureText(mark).width), 854, 700, 13, '#777d89');
}

function rule(pen: Pen, x: number, y: number, width: number, colour: string): void {
  pen.strokeStyle = colour;
  pen.lineWidth = 1;
  pen.beginPath();
  pen.moveTo(x, y);
  pen.lineTo(x + width, y);
  pen.stroke();
}

/** The positions of all tracks. More than ten are divided into two columns. */
function trackPlaces(count: number) {
  const columns = count > 10 ? 2 : 1;
  const rows = Math.ceil(count / columns);
  const height = Math.min(47, Math.floor(490 / Math.max(1, rows)));
  const places = Array.from({ length: count }, (_, index): [x: number, y: number] => [
    MARGIN + Math.floor(index / rows) * 338,
    374 + (index % rows) * height,
  ]);
  return { width: columns === 2 ? 306 : RIGHT - MARGIN, height, places };
}
