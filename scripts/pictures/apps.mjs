/*
 * Draws the icons of the phone's apps from one table and offers them as two lists of pairs, a key
 * and a function that draws. A mark holds the upper and lower colour of a gradient and the SVG
 * text of a sign. `tile` and `poster` put the same sign on different grounds and hand the markup
 * to `sheet`, so a change in the table shows in both. The sign is inserted as it stands, so it has
 * to be valid SVG within the 120 units and must not use the id `t`, which the gradient has.
 */
import { sheet, stops } from './kit/vector.mjs';

/**
 * One mark for each app on the game's phone: the same tile, one bold sign of two tones.
 * `from` and `to` colour the tile, the sign is drawn on a field of 120 units.
 */
const marks = {
  chirp: [
    '#5cc0ff',
    '#2a5cf0',
    '<g stroke-width="6" stroke-linejoin="round"><path d="M22 55C26 34 48 24 80 33L44 56Z" fill="#fff" stroke="#fff"/><path d="M23 67C28 86 46 93 70 88L44 67Z" fill="#ffe27a" stroke="#ffe27a"/></g><g stroke="#fff" stroke-width="8" stroke-linecap="round"><path d="M72 60h6M92 60h6M87 46l7-4M85 75l7 4"/></g>',
  ],
  soundify: [
    '#2ee07a',
    '#0c9a4c',
    '<g stroke="#06301a" stroke-width="10" stroke-linecap="round"><path d="M32 52v16M46 38v44M60 28v64M74 42v36M88 52v16"/></g>',
  ],
  tunix: [
    '#ff5a6e',
    '#d8123a',
    '<path d="M44 24v26a16 16 0 0 0 32 0V24M60 66v32" fill="none" stroke="#fff" stroke-width="11" stroke-linecap="round"/><path d="M28 30v18M92 30v18" stroke="#ffc2cb" stroke-width="7" stroke-linecap="round"/>',
  ],
  tixdal: [
    '#1c2a33',
    '#05090c',
    '<g fill="none" stroke="#22d3ee" stroke-width="9" stroke-linecap="round"><path d="M26 46q17-16 34 0t34 0"/><path d="M26 64q17-16 34 0t34 0" opacity=".7"/><path d="M26 82q17-16 34 0t34 0" opacity=".4"/></g>',
  ],
  pulse: [
    '#ff2f72',
    '#e00046',
    '<g fill="none" stroke-width="11" stroke-linejoin="round"><path d="M14 68h20l10-26 18 50 11-24h25" stroke="#00f2ea"/><path d="M20 61h20l10-26 18 50 11-24h25" stroke="#fff"/></g>',
  ],
  soundwave: [
    '#ffc163',
    '#f0850f',
    '<circle cx="60" cy="60" r="11" fill="#3d1c00"/><g fill="none" stroke="#3d1c00" stroke-width="9" stroke-linecap="round"><path d="M42 42a26 26 0 0 0 0 36M78 42a26 26 0 0 1 0 36"/><path d="M28 30a43 43 0 0 0 0 60M92 30a43 43 0 0 1 0 60" opacity=".55"/></g>',
  ],
  imusic: [
    '#ff8ad0',
    '#a13cff',
    '<path d="M34 46h52l6 46H28z" fill="#fff" stroke="#fff" stroke-width="6" stroke-linejoin="round"/><path d="M46 50v-8a14 14 0 0 1 28 0v8" fill="none" stroke="#fff" stroke-width="8"/><path d="M54 60l18 10-18 10z" fill="#b03cf0" stroke="#b03cf0" stroke-width="4" stroke-linejoin="round"/>',
  ],
  vidtube: [
    '#ff5b4a',
    '#b80d1c',
    '<path d="M46 20l14 16 16-16" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/><rect x="20" y="36" width="80" height="60" rx="14" fill="#fff"/><rect x="29" y="45" width="48" height="42" rx="10" fill="#4a060e"/><circle cx="88" cy="56" r="5" fill="#4a060e"/><circle cx="88" cy="72" r="5" fill="#e2303a"/>',
  ],
  instapic: [
    '#ff86a4',
    '#dd2c66',
    '<g transform="rotate(-8 60 60)"><rect x="28" y="22" width="64" height="76" rx="7" fill="#fff"/><path d="M36 30h48v44H36z" fill="#5c1238"/><path d="M36 74l16-20 12 13 8-7 12 14z" fill="#ffb347"/><circle cx="72" cy="42" r="6" fill="#fff"/></g>',
  ],
  cliptok: [
    '#8fe6e0',
    '#1f98a6',
    '<path d="M24 54h72v34a8 8 0 0 1-8 8H32a8 8 0 0 1-8-8z" fill="#06343c"/><path d="M22 42l69-18 4 15-69 18z" fill="#06343c"/><path d="M38 38l12 12 10-3-12-12zM62 31l12 12 10-3-12-12z" fill="#d9fffb"/><path d="M52 64l20 11-20 11z" fill="#d9fffb" stroke="#d9fffb" stroke-width="4" stroke-linejoin="round"/>',
  ],
  awards: [
    '#ffdf7a',
    '#d18a0a',
    '<path d="M40 26h40v24a20 20 0 0 1-40 0z" fill="#3d2203"/><path d="M40 32H26c0 16 6 24 17 25M80 32h14c0 16-6 24-17 25" fill="none" stroke="#3d2203" stroke-width="7"/><path d="M60 68v14M42 92h36" stroke="#3d2203" stroke-width="10" stroke-linecap="round"/>',
  ],
  webpedia: [
    '#f7f4ec',
    '#d9d3c4',
    '<path d="M60 36c-10-8-22-10-36-8v56c14-2 26 0 36 8 10-8 22-10 36-8V28c-14-2-26 0-36 8z" fill="#23262e"/><path d="M60 40v46" stroke="#f2eee3" stroke-width="5"/><path d="M34 44c6 0 11 1 16 4M34 58c6 0 11 1 16 4M86 44c-6 0-11 1-16 4M86 58c-6 0-11 1-16 4" fill="none" stroke="#f2eee3" stroke-width="5" stroke-linecap="round"/>',
  ],
  ratecritic: [
    '#2a2f3d',
    '#10131b',
    '<path d="M60 24l11 24 26 3-19 18 5 26-23-13-23 13 5-26-19-18 26-3z" fill="#ffc933" stroke="#ffc933" stroke-width="5" stroke-linejoin="round"/><path d="M60 24v58L37 95l5-26-19-18 26-3z" fill="#fff1b8" stroke="#fff1b8" stroke-width="5" stroke-linejoin="round"/>',
  ],
  zezeziz: [
    '#ff5d3c',
    '#cf2410',
    '<path d="M34 34h52L34 86h52" fill="none" stroke="#fff" stroke-width="13" stroke-linecap="round" stroke-linejoin="round"/><circle cx="92" cy="60" r="7" fill="#3d0a04"/>',
  ],
  voduvozir: [
    '#8df0c4',
    '#17a578',
    '<path d="M24 34a8 8 0 0 1 8-8h56a8 8 0 0 1 8 8v38a8 8 0 0 1-8 8H62L44 96V80H32a8 8 0 0 1-8-8z" fill="#063d2d"/><path d="M40 44l20 22 20-22" fill="none" stroke="#9ff7d0" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>',
  ],
  rirezaz: [
    '#5b6cff',
    '#2a2fc0',
    '<g fill="#fff"><rect x="26" y="28" width="56" height="13" rx="6.5"/><rect x="26" y="53" width="68" height="13" rx="6.5" fill="#b9ffea"/><rect x="26" y="78" width="38" height="13" rx="6.5"/></g>',
  ],
  mail: [
    '#7fd6ff',
    '#2c8df0',
    '<rect x="22" y="34" width="76" height="54" rx="9" fill="#fff"/><path d="M28 42l32 26 32-26" fill="none" stroke="#2c7fe0" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>',
  ],
  forbs: [
    '#2f7a60',
    '#0d3529',
    '<g fill="#f3d98a"><path d="M30 76h60v10a30 9 0 0 1-60 0z"/><ellipse cx="60" cy="76" rx="30" ry="9" fill="#fff0bd"/><path d="M30 54h60v10a30 9 0 0 1-60 0z"/><ellipse cx="60" cy="54" rx="30" ry="9" fill="#fff0bd"/><path d="M30 32h60v10a30 9 0 0 1-60 0z"/><ellipse cx="60" cy="32" rx="30" ry="9" fill="#fff0bd"/></g>',
  ],
  artistwebsite: [
    '#c9a2ff',
    '#7a3cf0',
    '<rect x="22" y="28" width="76" height="64" rx="10" fill="#fff"/><path d="M22 46h76" stroke="#7a3cf0" stroke-width="5"/><g fill="#7a3cf0"><circle cx="33" cy="37" r="3.6"/><circle cx="44" cy="37" r="3.6"/></g><path d="M60 52l5 11 12 1-9 8 3 12-11-6-11 6 3-12-9-8 12-1z" fill="#7a3cf0"/>',
  ],
  news: [
    '#ffd3b8',
    '#ef8a5c',
    '<path d="M84 44h10a5 5 0 0 1 5 5v34a9 9 0 0 1-18 0z" fill="#9c4a24"/><path d="M27 26h50a7 7 0 0 1 7 7v50c0 5 1 8 4 10H32a12 12 0 0 1-12-12V33a7 7 0 0 1 7-7z" fill="#2a130a"/><path d="M33 40h38M56 58h15M56 70h15M56 82h8" stroke="#ffe9dc" stroke-width="7" stroke-linecap="round"/><rect x="29" y="54" width="19" height="31" rx="4" fill="#ff9a68"/>',
  ],
  magazines: [
    '#e2f56e',
    '#8fbf22',
    '<path d="M38 22h50a5 5 0 0 1 5 5v66a5 5 0 0 1-5 5H38z" fill="#5c7a0c"/><rect x="26" y="22" width="58" height="76" rx="5" fill="#1b2405"/><path d="M35 35h40" stroke="#e8f99a" stroke-width="9" stroke-linecap="round"/><circle cx="55" cy="60" r="10" fill="#fff"/><path d="M35 90a20 17 0 0 1 40 0z" fill="#fff"/>',
  ],
};

/**
 * Shipped as pixel images, because twenty small vector drawings on one screen take a slow phone a quarter of a second.
 */
const tile = ([from, to, sign]) =>
  sheet(
    `<g transform="scale(1.6)"><defs><linearGradient id="t" x2="0" y2="1">${stops(from, to)}</linearGradient></defs><rect width="120" height="120" rx="28" fill="url(#t)"/>${sign}<rect x="1" y="1" width="118" height="118" rx="27" fill="none" stroke="#fff" stroke-opacity=".16" stroke-width="2"/></g>`,
    { width: 192 },
  );

/**
 * Nothing is drawn until a caller runs the function of a pair, so importing the list costs little.
 * The pairs keep the order of the table, and a new entry there appears here by itself. Each tile
 * comes out at 192 pixels, because the field of 120 units is scaled by 1.6; whoever changes one of
 * these numbers has to change the others, or the tile no longer fills its image. The pale rim lies
 * one unit inside the edge with a stroke of two units, so it ends exactly where the tile does.
 */
export const apps = Object.entries(marks).map(([key, mark]) => [key, () => tile(mark)]);

/** The same mark as a full square without round corners, for places that show a cover. */
const poster = ([from, to, sign]) =>
  sheet(
    `<defs><linearGradient id="t" x2="0" y2="1">${stops(from, to)}</linearGradient></defs><rect width="640" height="640" fill="url(#t)"/><g transform="translate(32 32) scale(4.8)">${sign}</g>`,
  );

/**
 * Only the apps named here get a poster, so a new mark has to be added by hand. A key that the
 * table lacks fails only when its poster is drawn, because the lookup happens inside the function.
 * The sign grows by 4.8, from 120 to 576 units, and the shift of 32 on each side centres it on the
 * 640 of the square. These keys also stand in `apps`, so the two lists have to stay apart: merged
 * by key, one picture would replace the other.
 */
export const appPosters = ['chirp', 'instapic', 'soundify', 'tunix'].map((key) => [
  key,
  () => poster(marks[key]),
]);
