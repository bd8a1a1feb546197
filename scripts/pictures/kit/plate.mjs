import sharp from 'sharp';
import { dice } from './chance.mjs';
import { clamp } from './colour.mjs';

/**
 * A plate is a picture in the making: screen colours as numbers, so that shapes, light and grain can be
 * worked over one another. One with a `cover` shows something without its ground.
 * @typedef {{ width: number, height: number, data: Float32Array, cover?: Float32Array }} Plate
 */

/**
 * Asks `shade(x, y)` for the colour of every point; both run from 0 to 1, from the top left. Where neighbouring points
 * differ there is an edge, so more points are calculated there.
 */
export function paint(shade, { width = 640, height = width, fine = 3 } = {}) {
  const first = new Float32Array(width * height * 3);
  for (let row = 0, at = 0; row < height; row++) {
    for (let column = 0; column < width; column++, at += 3) {
      const colour = shade((column + 0.5) / width, (row + 0.5) / height);
      for (let c = 0; c < 3; c++) first[at + c] = clamp(colour[c]);
    }
  }
  const data = Float32Array.from(first);
  for (let row = 0, at = 0; row < height; row++) {
    for (let column = 0; column < width; column++, at += 3) {
      if (!hasEdge(first, width, height, column, row)) continue;
      const sum = [0, 0, 0];
      for (let i = 0; i < fine * fine; i++) {
        const x = column + ((i % fine) + 0.5) / fine;
        const y = row + (Math.floor(i / fine) + 0.5) / fine;
        const colour = shade(x / width, y / height);
        for (let c = 0; c < 3; c++) sum[c] += clamp(colour[c]);
      }
      for (let c = 0; c < 3; c++) data[at + c] = sum[c] / fine ** 2;
    }
  }
  return { width, height, data };
}

function hasEdge(data, width, height, column, row) {
  const at = (row * width + column) * 3;
  const differs = (other) =>
    Math.abs(data[at] - data[other]) +
      Math.abs(data[at + 1] - data[other + 1]) +
      Math.abs(data[at + 2] - data[other + 2]) >
    0.09;
  return (
    (column > 0 && differs(at - 3)) ||
    (column < width - 1 && differs(at + 3)) ||
    (row > 0 && differs(at - width * 3)) ||
    (row < height - 1 && differs(at + width * 3))
  );
}

/** Turns a vector drawing into a plate. */
export async function engrave(svg, { width = 640, height = width } = {}) {
  const image = sharp(Buffer.from(svg), { density: 72 }).resize(width, height, { fit: 'fill' });
  const bytes = await image
    .flatten({ background: '#000' })
    .removeAlpha()
    .toColourspace('srgb')
    .raw()
    .toBuffer();
  return { width, height, data: Float32Array.from(bytes, (byte) => byte / 255) };
}

/** A vector drawing without its background: its colours, and how much of each point it covers. */
export async function cutOut(svg, { width = 640, height = width } = {}) {
  const image = sharp(Buffer.from(svg), { density: 72 }).resize(width, height, { fit: 'fill' }).ensureAlpha();
  const bytes = await image.raw().toBuffer();
  const colour = { width, height, data: new Float32Array(width * height * 3) };
  const cover = { width, height, data: new Float32Array(width * height * 3) };
  for (let i = 0; i < width * height; i++) {
    for (let c = 0; c < 3; c++) {
      colour.data[i * 3 + c] = bytes[i * 4 + c] / 255;
      cover.data[i * 3 + c] = bytes[i * 4 + 3] / 255;
    }
  }
  return { colour, cover };
}

/** The colour of a plate at a point, read between its pixels. */
export function look({ width, height, data }, x, y) {
  const px = clamp(x * width - 0.5, 0, width - 1.001);
  const py = clamp(y * height - 0.5, 0, height - 1.001);
  const column = Math.floor(px);
  const row = Math.floor(py);
  const [u, v] = [px - column, py - row];
  const at = (row * width + column) * 3;
  const below = at + width * 3;
  const read = (c) =>
    (data[at + c] * (1 - u) + data[at + 3 + c] * u) * (1 - v) +
    (data[below + c] * (1 - u) + data[below + 3 + c] * u) * v;
  return [read(0), read(1), read(2)];
}

/** The even speckle of film or of ink on paper. */
export function grain(plate, amount = 0.03, seed = 1) {
  const { roll } = dice(seed);
  const { data } = plate;
  for (let at = 0; at < data.length; at += 3) {
    const speck = (roll() + roll() + roll() - 1.5) * amount * 1.6;
    for (let c = 0; c < 3; c++) data[at + c] = clamp(data[at + c] + speck);
  }
  return plate;
}

export function toImage({ width, height, data, cover }) {
  const channels = cover ? 4 : 3;
  const bytes = Buffer.alloc(width * height * channels);
  for (let i = 0; i < width * height; i++) {
    for (let c = 0; c < 3; c++) bytes[i * channels + c] = Math.round(clamp(data[i * 3 + c]) * 255);
    if (cover) bytes[i * channels + 3] = Math.round(clamp(cover[i]) * 255);
  }
  return sharp(bytes, { raw: { width, height, channels } });
}
