/*
 * Draws the emblems of the accounts and the mark of the chart house as vector markup on a field of
 * 640 by 640. Account markup passes through emblem(), which stores it and returns a function;
 * calling that function lays the markup on a sheet, engraves it and adds grain. Every emblem gets
 * a sheet of its own, so two of them can both name their gradient "g" without a clash. The chart
 * house skips the engraving and hands back the bare sheet.
 */
import { engrave, grain } from './kit/plate.mjs';
import { n, repeat, sheet, stops } from './kit/vector.mjs';

/**
 * The outer call only keeps the markup and the inner async function does the work, so importing
 * the emblems engraves nothing. The shapes are written for 640 units but the plate is 400 wide: a
 * stroke of 16 units comes out 10 pixels thick, which sets a limit to fine detail.
 */
const emblem = (content) => async () => grain(await engrave(sheet(content), { width: 400 }), 0.012, 3);

/** The gossip desk: a keyhole with an eye behind it. */
const gossip =
  emblem(`<rect width="640" height="640" fill="#e11d2e"/><path d="M0 640 640 0V640Z" fill="#b90f22"/>
  <path d="M320 96a142 142 0 0 1 76 262l52 190H192l52-190A142 142 0 0 1 320 96z" fill="#14060a"/>
  <path d="M206 236 Q320 136 434 236 Q320 336 206 236Z" fill="#fff6ec"/><circle cx="336" cy="234" r="42" fill="#14060a"/><circle cx="350" cy="220" r="12" fill="#fff6ec"/>`);

/** The pop news desk: the bang of a bubble. */
const popNews = emblem(`<rect width="640" height="640" fill="#ff5fae"/>
  <path d="M320 62L374 168 486 104 470 226 594 236 502 322 586 414 464 414 470 536 366 474 300 590 262 470 146 526 166 410 44 392 148 316 64 214 190 220 176 98 280 168Z" fill="#2a0f4e" transform="translate(14 18)"/>
  <path d="M320 62L374 168 486 104 470 226 594 236 502 322 586 414 464 414 470 536 366 474 300 590 262 470 146 526 166 410 44 392 148 316 64 214 190 220 176 98 280 168Z" fill="#ffe14a"/>
  <path d="M286 196H358L344 348H300z" fill="#2a0f4e" stroke="#2a0f4e" stroke-width="14" stroke-linejoin="round"/><circle cx="322" cy="408" r="32" fill="#2a0f4e"/>`);

/** The chart desk: five bars, one of them news. */
const chartDesk = emblem(`<rect width="640" height="640" fill="#0c2b24"/>
  ${[230, 150, 300, 210, 400].map((height, i) => `<rect x="${112 + i * 88}" y="${520 - height}" width="62" height="${height}" rx="31" fill="${i === 4 ? '#d8ff3e' : '#3f8f77'}"/>`).join('')}`);

/** The fan: a heart that wears headphones. */
const fan = emblem(`<rect width="640" height="640" fill="#ffb01f"/>
  <path d="M320 520 C250 464 140 390 140 286 C140 214 192 176 240 176 C280 176 306 198 320 228 C334 198 360 176 400 176 C448 176 500 214 500 286 C500 390 390 464 320 520Z" fill="#e5302a"/>
  <path d="M132 320 V284 A188 188 0 0 1 508 284 V320" fill="none" stroke="#2a0f14" stroke-width="34"/><rect x="92" y="272" width="78" height="132" rx="36" fill="#2a0f14"/><rect x="470" y="272" width="78" height="132" rx="36" fill="#2a0f14"/>`);

/**
 * Both halves of the wreath, joined into one string when the module loads. The leaves carry no
 * fill of their own, so they take the colour of the group that they are placed in.
 */
const laurel = [1, -1]
  .map((side) => {
    // Leaf pairs sit on a circle of radius 214. Angles run clockwise from the top, so pair 0 at
    // 166 degrees is close to the bottom and pair 7, at 166 - 122.5 = 43.5, ends well short of the
    // top, which leaves the wreath open there.
    const leaf = (i) =>
      `<g transform="rotate(${n(166 - i * 17.5)}) translate(0 -214)"><path d="M0 0C-10 -30 -2 -54 30 -66C40 -36 28 -10 0 0Z" transform="rotate(-84)"/><path d="M0 0C-10 -30 -2 -54 30 -66C40 -36 28 -10 0 0Z" transform="rotate(-34) scale(.8)"/></g>`;
    // A side of -1 mirrors the half about its own origin. The translation puts that origin at x
    // 320, the middle of the field, so the two halves match without a second set of angles.
    return `<g transform="translate(320 318) scale(${side} 1)">${repeat(8, leaf)}</g>`;
  })
  .join('');

/** The recording academy: a record in a wreath. */
const recordingAcademy =
  emblem(`<defs><linearGradient id="g" x2="1" y2="1">${stops('#ffe9a8', '#d59b2d@.55', '#8f5a12')}</linearGradient></defs><rect width="640" height="640" fill="#15110c"/>
  <g fill="#e0ab45">${laurel}</g><circle cx="320" cy="312" r="132" fill="url(#g)"/><g fill="none" stroke="#15110c" stroke-width="6"><circle cx="320" cy="312" r="112"/><circle cx="320" cy="312" r="92"/><circle cx="320" cy="312" r="72"/></g><circle cx="320" cy="312" r="44" fill="#15110c"/><circle cx="320" cy="312" r="13" fill="url(#g)"/>`);

/** The video academy: a lens whose blades leave a play sign open. */
const videoAcademy =
  emblem(`<defs><linearGradient id="g" x2="1" y2="1">${stops('#ff3fb4', '#5b2bff')}</linearGradient></defs><rect width="640" height="640" fill="#0b0716"/>
  <circle cx="320" cy="320" r="226" fill="url(#g)"/><g stroke="#0b0716" stroke-width="14" fill="none"><path d="M250 190 L470 320"/><path d="M470 320 L250 450"/><path d="M250 450 V190"/><path d="M250 190 L160 60"/><path d="M470 320 L600 330"/><path d="M250 450 L130 560"/></g><path d="M250 190 L470 320 250 450Z" fill="#fff"/>`);

/** The lyric desk: a quotation that is still being written. */
const lyrics =
  emblem(`<rect width="640" height="640" fill="#2f6bff"/><g fill="#fff"><path d="M108 372V262C108 176 160 122 250 112V176C214 184 192 206 190 242H262V372zM312 372V262C312 176 364 122 454 112V176C418 184 396 206 394 242H466V372z"/></g>
  <path d="M108 478H388" stroke="#ffd23c" stroke-width="34" stroke-linecap="round"/><path d="M436 430V528" stroke="#fff" stroke-width="20" stroke-linecap="round"/>`);

/** The tour desk: a pass on its ribbon. */
const backstage =
  emblem(`<rect width="640" height="640" fill="#6a24d9"/><path d="M206 -10L320 190 434 -10" fill="none" stroke="#ff8a2b" stroke-width="54"/>
  <g transform="rotate(-7 320 370)"><rect x="176" y="196" width="288" height="366" rx="34" fill="#2b0a66" opacity=".55" transform="translate(-14 16)"/><rect x="176" y="190" width="288" height="366" rx="34" fill="#fff4de"/><rect x="276" y="214" width="88" height="24" rx="12" fill="#6a24d9"/>
  <path d="M320 282l26 58 62 7-46 42 13 62-55-32-55 32 13-62-46-42 62-7z" fill="#ff3d6e"/><path d="M232 500H408" stroke="#2b0a66" stroke-width="26" stroke-linecap="round"/></g>`);

/** The night radio: a mast that sends to the moon. */
const nightRadio =
  emblem(`<rect width="640" height="640" fill="#101a3d"/><path d="M452 74A118 118 0 1 0 566 218A96 96 0 0 1 452 74z" transform="translate(244 16) scale(.62)" fill="#ffe7a3"/>
  <path d="M250 250L150 580M250 250L350 580M182 474H318M206 394H294M182 474L294 394M318 474L206 394" fill="none" stroke="#ff6a4d" stroke-width="24" stroke-linecap="round" stroke-linejoin="round"/><circle cx="250" cy="226" r="34" fill="#fff"/>
  <g fill="none" stroke="#57e0d0" stroke-width="24" stroke-linecap="round"><path d="M182 158a96 96 0 0 0 0 136M318 158a96 96 0 0 1 0 136"/><path d="M128 104a172 172 0 0 0 0 244M372 104a172 172 0 0 1 0 244" opacity=".55"/></g>`);

/** The chart house: three steps and a star on the last. */
const chartHouse = () =>
  sheet(`<rect width="640" height="640" fill="#f4efe4"/>
  <path d="M88 440H236V552H88z" fill="#14141a"/><path d="M246 336H394V552H246z" fill="#14141a"/><path d="M404 232H552V552H404z" fill="#ff4b2e"/>
  <path d="M478 72l20 45 49 5 -37 33 11 48 -43 -25 -43 25 11 -48 -37 -33 49 -5z" fill="#14141a"/>`);

/**
 * Each value is a function that must be called and awaited to get its plate. The keys are the ids
 * by which the emblems are looked up, so renaming one also means renaming it wherever it is used.
 */
export const accounts = {
  tmz: gossip,
  popbase: popNews,
  chartdata: chartDesk,
  enthusiast: fan,
  grammy: recordingAcademy,
  vma: videoAcademy,
  lyrics,
  backstage,
  'night-radio': nightRadio,
};
/**
 * Kept out of the accounts because its function returns a drawing at once, not a promise of a
 * plate. That form matters for a path ending in .svg, where develop() writes the picture out as
 * text.
 */
export { chartHouse };
