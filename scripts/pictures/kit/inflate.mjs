import { span } from './march.mjs';
import { engrave, look } from './plate.mjs';

/** Makes a skin that is held at its outline bulge under even pressure. Starts from a coarse guess and refines it. */
function bulge(mask, size, guess) {
  const height = new Float32Array(size * size);
  if (guess) {
    const half = size / 2;
    for (let i = 0; i < height.length; i++) {
      height[i] = guess[Math.floor(Math.floor(i / size) / 2) * half + Math.floor((i % size) / 2)] * 4;
    }
  }
  for (let round = 0; round < 260; round++) {
    for (let row = 1; row < size - 1; row++) {
      for (let at = row * size + 1 + ((row + round) % 2); at < row * size + size - 1; at += 2) {
        if (mask[at] < 0.5) {
          height[at] = 0;
          continue;
        }
        const level = (height[at - 1] + height[at + 1] + height[at - size] + height[at + size] + 1) / 4;
        height[at] += 1.85 * (level - height[at]);
      }
    }
  }
  return height;
}

/**
 * Inflates a flat white-on-black drawing like a foil balloon. The result tells for every point how much of it is
 * covered, how high it is and which way it faces: right, up, towards the viewer.
 */
export async function inflate(svg, { size = 640, roundness = 1 } = {}) {
  let height;
  let outline;
  for (let scale = size / 8; scale <= size; scale *= 2) {
    outline = await engrave(svg, { width: scale });
    const mask = Float32Array.from({ length: scale * scale }, (_, i) => outline.data[i * 3]);
    height = bulge(mask, scale, height);
  }
  const dome = soften(
    height.map((value) => Math.sqrt(Math.max(0, value)) * roundness),
    size,
    2,
  );
  const slopes = new Float32Array(size * size * 3);
  for (let at = size; at < dome.length - size; at++) {
    slopes[at * 3] = dome[at - 1] - dome[at + 1];
    slopes[at * 3 + 1] = dome[at + size] - dome[at - size];
    slopes[at * 3 + 2] = dome[at] / size;
  }
  const surface = { width: size, height: size, data: slopes };
  return (x, y) => {
    const [across, up, height] = look(surface, x, y);
    const length = span(across, up, 2);
    return { cover: look(outline, x, y)[0], normal: [across / length, up / length, 2 / length], height };
  };
}

function soften(values, size, rounds) {
  let from = values;
  for (let round = 0; round < rounds; round++) {
    const to = Float32Array.from(from);
    for (let at = size + 1; at < from.length - size - 1; at++) {
      to[at] = (from[at] * 4 + from[at - 1] + from[at + 1] + from[at - size] + from[at + size]) / 8;
    }
    from = to;
  }
  return from;
}
