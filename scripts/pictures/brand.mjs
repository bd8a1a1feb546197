import { clamp, light, mix, rgb, smooth } from './kit/colour.mjs';
import { inflate } from './kit/inflate.mjs';
import { span } from './kit/march.mjs';
import { engrave, look, paint } from './kit/plate.mjs';
import { sheet, stops } from './kit/vector.mjs';

/**
 * The game's mark: a raven's head that is also a four-pointed star. Crest, nape and throat end in feathers,
 * the fourth ray is the beak.
 */
const raven =
  'M300 20C318 132 356 192 424 218C512 236 586 282 624 352C560 326 500 326 440 342C484 352 530 366 574 396C510 394 446 404 398 432C350 464 322 524 300 620C284 516 252 446 192 406C140 370 84 344 16 326C92 306 168 276 216 228C266 178 288 112 300 20Z';
const eye =
  'M372 246C376 268 384 276 406 280C384 284 376 292 372 314C368 292 360 284 338 280C360 276 368 268 372 246Z';
const mark = `<path fill-rule="evenodd" d="${raven}${eye}"`;

/** The mark alone, for the dark start screen. */
export const splash = () =>
  sheet(
    `<defs><linearGradient id="m" x1=".1" y1="0" x2=".7" y2="1">${stops('#f5ebff', '#c792ff@.4', '#7c3aed')}</linearGradient></defs><g transform="scale(.8)">${mark} fill="url(#m)"/></g>`,
    { width: 512 },
  );

/** The mark as polished metal in violet light, with its eye cut out. */
function polished({ size, scale, ground }) {
  return async () => {
    const placed = (shape) =>
      sheet(
        `<g fill="#fff" transform="translate(320 320) scale(${scale}) translate(-320 -320)"><path d="${shape}"/></g>`,
      );
    const [body, hole] = await Promise.all([
      inflate(placed(raven), { size: 1280 }),
      engrave(placed(eye), { width: 1280 }),
    ]);
    return paint(
      (x, y) => {
        const back = ground(x, y);
        const { cover, normal } = body(x, y);
        const solid = cover * (1 - look(hole, x, y)[0]);
        if (solid < 0.01) return back;
        const [nx, ny, nz] = normal;
        const up = 2 * nz * ny + 0.2 * nx;
        const sky = smooth(0.02, 0.2, up) * (1 - 0.55 * smooth(0.3, 1, up));
        const below = smooth(-0.25, -0.95, up);
        let metal = mix(light('#3b0f86'), light('#a35bff'), smooth(-0.5, 0.4, up));
        metal = mix(metal, light('#f1e4ff'), sky * 0.9);
        metal = mix(metal, light('#ff7ad9'), below * 0.8);
        return mix(
          back,
          metal.map((c) => clamp(c) ** (1 / 2.2)),
          solid,
        );
      },
      { width: size, fine: 4 },
    );
  };
}

const halo = (centre, edge, reach) => (x, y) =>
  mix(rgb(centre), rgb(edge), smooth(0, reach, span(x - 0.5, y - 0.5)));

export const star = polished({ size: 640, scale: 0.82, ground: halo('#5a22b8', '#12081f', 0.72) });

/** The app's icon: phones cut off its corners, and the start screen shows it on black. */
export const icon = polished({ size: 512, scale: 0.76, ground: halo('#3d1583', '#000000', 0.5) });

/**
 * Careers store this picture for an artist without a photo. The game draws the same figure in the colours of the genre
 * (`ui/unknown-artist.ts`).
 */
export const avatar = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256" viewBox="0 0 200 200"><defs><radialGradient id="l" cx=".5" cy=".4" r=".7"><stop offset="0" stop-color="#fff" stop-opacity=".4"/><stop offset=".6" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-opacity=".4"/></radialGradient></defs><path fill="#b067fb" d="M0 0h200v200H0z"/><path stroke="#7c2fe0" stroke-width="19" d="${[-70, -28, 14, 56, 98, 140, 182].map((x) => `M${x} 200 ${x + 100} 0`).join('')}"/><path fill="url(#l)" d="M0 0h200v200H0z"/><g fill="#0a0a0c"><path d="M8 230c0-54 22-74 58-84 12-4 19-8 19-18v-8h30v8c0 10 7 14 19 18 36 10 58 30 58 84z"/><path d="M100 34c19 0 30 14 30 36 0 26-14 48-30 48S70 96 70 70c0-22 11-36 30-36z"/><path fill="none" stroke="#0a0a0c" stroke-width="7" d="M67 78c-4-34 11-53 33-53s37 19 33 53"/><rect x="58" y="66" width="15" height="30" rx="7"/><rect x="127" y="66" width="15" height="30" rx="7"/></g></svg>`;

/** A record without a sleeve, shown where a cover is missing. */
export const missingCover = () =>
  sheet(
    `<path fill="#1c1c22" d="M0 0h256v256H0z"/><circle cx="128" cy="128" r="92" fill="#0e0e12"/><g fill="none" stroke="#fff" stroke-opacity=".09" stroke-width="2"><circle cx="128" cy="128" r="80"/><circle cx="128" cy="128" r="68"/><circle cx="128" cy="128" r="56"/></g><path d="M128 128 63 63a92 92 0 0 1 40-23zM128 128l65 65a92 92 0 0 1-40 23z" fill="#fff" fill-opacity=".07"/><circle cx="128" cy="128" r="34" fill="#a855f7"/><circle cx="128" cy="128" r="6" fill="#0e0e12"/>`,
    { width: 256 },
  );
