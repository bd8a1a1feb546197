/** A vector drawing on a square sheet of 640 units. */
export const sheet = (content, { width = 640, height = width } = {}) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

export const repeat = (count, draw) => Array.from({ length: count }, (_, i) => draw(i)).join('');

/** Rounds a number to keep the markup short. */
export const n = (value) => Number(value.toFixed(2));

/** The colours of a gradient, evenly spaced or as `colour@position`. */
export const stops = (...colours) =>
  colours
    .map((entry, i) => {
      const [colour, position] = entry.split('@');
      return `<stop offset="${position ?? n(i / (colours.length - 1))}" stop-color="${colour}"/>`;
    })
    .join('');

export const blur = (id, amount) =>
  `<filter id="${id}" x="-1" y="-1" width="3" height="3"><feGaussianBlur stdDeviation="${amount}"/></filter>`;

/** Frays edges as a torn sheet or a dry brush does. */
export const fray = (id, { size = 0.03, depth = 10, seed = 1 } = {}) =>
  `<filter id="${id}" x="-.2" y="-.2" width="1.4" height="1.4"><feTurbulence type="fractalNoise" baseFrequency="${size}" numOctaves="4" seed="${seed}"/><feDisplacementMap in="SourceGraphic" scale="${depth}" xChannelSelector="R" yChannelSelector="G"/></filter>`;
