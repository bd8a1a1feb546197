/*
 * Draws seven articles as SVG markup on a field of 640 by 640. Four of them go through `garment`,
 * which uses one outline as clip, as two blurred shadows and as the cloth itself, then lays
 * blurred folds inside it and puts the details on top. Outline and folds must therefore carry no
 * fill or stroke of their own, since they take black, white or the cloth's gradient from the group
 * around them. The disc, the record and the poster set up their own layers. Ids such as `g` and
 * `k` recur from picture to picture and are unique only within one.
 */
import { blur, n, repeat, sheet, stops } from '../kit/vector.mjs';

/** The print on all merch: a star with a beat in it. */
const print = (x, y, size, colour) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M0 -50C6 -16 16 -6 50 0C16 6 6 16 0 50C-6 16 -16 6 -50 0C-16 -6 -6 -16 0 -50Z" fill="${colour}"/><path d="M-66 0H-58M58 0H66" stroke="${colour}" stroke-width="7" stroke-linecap="round"/></g>`;

/**
 * Something to wear, laid flat in the light of a photographer.
 * @param {{ ground: [string, string], cloth: [string, string], shape: string, folds: string, details?: string }} piece
 */
const garment =
  ({ ground, cloth, shape, folds, details = '' }) =>
  () =>
    sheet(`<defs>${blur('s3', 2.5)}${blur('s9', 9)}${blur('s20', 20)}<radialGradient id="g" cx=".38" cy=".3" r=".9">${stops(...ground)}</radialGradient><linearGradient id="c" x2=".5" y2="1">${stops(...cloth)}</linearGradient><clipPath id="k">${shape}</clipPath></defs>
          <rect width="640" height="640" fill="url(#g)"/><g transform="translate(-16 30)" fill="#000" opacity=".38" filter="url(#s20)">${shape}</g><g transform="translate(-4 7)" fill="#000" opacity=".4" filter="url(#s3)">${shape}</g>
          <g fill="url(#c)">${shape}</g><g clip-path="url(#k)"><g fill="none" stroke-linecap="round"><g stroke="#000" stroke-opacity=".3" stroke-width="15" filter="url(#s9)">${folds}</g><g transform="translate(9 -5)" stroke="#fff" stroke-opacity=".2" stroke-width="9" filter="url(#s9)">${folds}</g></g></g>${details}`);

/**
 * Round caps add half the stroke width to both ends of a dash, so a stitch looks 11.5 long and the
 * gap 2.5. One path may hold several seams, each begun with its own `M`. The default black suits
 * light cloth; the dark shirt passes white.
 */
const seam = (path, colour = '#000', opacity = 0.32) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-opacity="${opacity}" stroke-width="3.5" stroke-dasharray="8 6" stroke-linecap="round"/>`;

/**
 * The outline is symmetrical about x = 320, so points pair up to 640, such as 238 and 402 at the
 * neck. The first detail repeats the neck curve of `shape` and fills the space above it as the
 * inside of the collar; change both together or a gap opens. The print is centred on its point,
 * and at size 1.5 its star reaches 75 to each side.
 */
const tshirt = garment({
  ground: ['#ffd05a', '#f0a01e'],
  cloth: ['#2a2933', '#17161d'],
  shape:
    '<path d="M238 92C262 136 378 136 402 92L476 118Q500 126 514 150L594 278 508 334 474 286V556Q474 574 456 574H184Q166 574 166 556V286L132 334 46 278 126 150Q140 126 164 118Z"/>',
  folds:
    '<path d="M170 300C210 330 216 420 190 570M470 300C436 350 430 460 456 580M250 560C280 500 300 480 360 470M150 170C190 200 196 240 168 300M490 170C450 200 446 240 472 300"/>',
  details: `<path d="M238 92C262 136 378 136 402 92L390 86C366 116 274 116 250 86Z" fill="#0e0d12"/><path d="M232 96C258 152 382 152 408 96" fill="none" stroke="#45424f" stroke-width="5"/>${seam('M174 550H466', '#fff', 0.22)}${seam('M58 262L138 314M582 262L502 314', '#fff', 0.22)}${print(320, 296, 1.5, '#ff4f3a')}<path d="M254 392H386M274 412H366" stroke="#ff4f3a" stroke-width="9"/>`,
});

/**
 * The details rely on their order: the two dark shapes that make the hood's opening, then the
 * cords, the pocket and the seams over it. The print at y = 352 reaches from 302 to 402, which
 * keeps it below the cords, the longer of which ends at 292, and above the pocket, which starts at
 * 440.
 */
const hoodie = garment({
  ground: ['#bfe7ff', '#6cbcf0'],
  cloth: ['#b79bff', '#8458e8'],
  shape:
    '<path d="M226 128C206 60 260 34 320 34S434 60 414 128L482 150Q512 160 522 192L590 500Q594 520 576 526L522 540Q506 544 502 528L470 380V572Q470 588 454 588H186Q170 588 170 572V380L138 528Q134 544 118 540L64 526Q46 520 50 500L118 192Q128 160 158 150Z"/>',
  folds:
    '<path d="M172 400C190 300 176 240 150 200M468 400C450 300 464 240 490 200M96 470C130 440 130 380 126 330M544 470C510 440 510 380 514 330M200 300C230 340 230 380 214 440M440 300C410 340 410 380 426 440"/>',
  details: `<path d="M240 134C222 82 268 56 320 56S418 82 400 134C386 168 350 184 320 184S254 168 240 134Z" fill="#4a25a0"/><path d="M262 132C254 96 284 78 320 78S386 96 378 132C366 156 344 166 320 166S274 156 262 132Z" fill="#34177a"/><path d="M320 184V214" stroke="#5b30b8" stroke-width="5"/><path d="M282 176C276 220 284 250 276 292M358 176C364 220 354 250 364 280" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round"/>
    <path d="M234 566L254 440H386L406 566Z" fill="#7a4edd" stroke="#5b30b8" stroke-width="4"/>${seam('M266 452H374', '#2c0f6b')}${seam('M178 560H232M408 560H462', '#2c0f6b')}${seam('M66 506L128 522M574 506L512 522', '#2c0f6b')}${print(320, 352, 1, '#fff')}`,
});

/**
 * The handles rise above the cloth, which starts at y = 232, and so belong in the details, which
 * are not clipped. The shadows made from `shape` leave them out as well, so they bring one of
 * their own, using the `s9` blur that `garment` defines. The same path is drawn broad for the
 * strap and again thin and dashed for its stitching. The patches come later and cover the strap
 * ends at y = 262.
 */
const tote = garment({
  ground: ['#ff9d8a', '#ee5f4e'],
  cloth: ['#fbf3e0', '#e6d8ba'],
  shape: '<path d="M140 232H500L520 574Q521 590 504 590H136Q119 590 120 574Z"/>',
  folds:
    '<path d="M180 250C196 340 168 440 190 590M470 250C440 350 476 470 440 590M300 590C310 540 340 520 400 510M200 240C240 270 280 274 320 268"/>',
  details: `<g fill="none"><path d="M222 250C214 20 426 20 418 250" stroke="#8c2c1f" stroke-opacity=".45" stroke-width="26" transform="translate(-12 18)" filter="url(#s9)"/><path d="M222 262C214 30 426 30 418 262" stroke="#f3e7cc" stroke-width="26"/><path d="M222 262C214 30 426 30 418 262" stroke="#b7a57e" stroke-width="3" stroke-dasharray="8 6"/></g><path d="M208 250h28v40h-28zM404 250h28v40h-28z" fill="#efe1c2"/>${seam('M208 252h28v38h-28zM404 252h28v38h-28z', '#6b5a32', 0.7)}${seam('M146 250H494', '#6b5a32', 0.7)}${print(320, 400, 1.9, '#1f3fd6')}<path d="M226 522H414" stroke="#1f3fd6" stroke-width="12"/>`,
});

/**
 * The 13 ribs fan out from the crown: the first runs from x = 122 to 284, the middle one stays at
 * 320 and the last runs from 518 to 356. The details draw them again as crisp lines over the soft
 * folds, so both formulas have to change together. The band is painted afterwards and hides the
 * lower ends at y = 410. Threads of the bobble turn by 2.4 radians, close to the golden angle,
 * which spreads them evenly, with lengths from 42 to 74.
 */
const beanie = garment({
  ground: ['#8ff0c8', '#2fbf8a'],
  cloth: ['#ff7a45', '#e8452a'],
  shape: '<path d="M122 400C116 230 206 150 320 150S524 230 518 400Z"/>',
  folds: `${repeat(13, (i) => `<path d="M${n(122 + i * 33)} 410Q${n(170 + i * 25)} 220 ${n(284 + i * 6)} 150"/>`)}`,
  details: `<g fill="none" stroke="#b32c16" stroke-opacity=".6" stroke-width="4">${repeat(13, (i) => `<path d="M${n(122 + i * 33)} 410Q${n(170 + i * 25)} 220 ${n(284 + i * 6)} 152"/>`)}</g>
    <g transform="translate(-8 12)" fill="#5a1408" opacity=".45" filter="url(#s9)"><circle cx="320" cy="124" r="66"/></g><g stroke-linecap="round" stroke-width="9">${repeat(90, (i) => `<path d="M320 118L${n(320 + Math.cos(i * 2.4) * (42 + (i % 5) * 8))} ${n(118 + Math.sin(i * 2.4) * (42 + (i % 5) * 8))}" stroke="${['#fff6e6', '#ffe3c2', '#f2c9a0'][i % 3]}"/>`)}</g>
    <rect x="104" y="378" width="432" height="118" rx="34" transform="translate(-6 12)" fill="#000" opacity=".3" filter="url(#s9)"/><rect x="104" y="374" width="432" height="118" rx="34" fill="#ff8a54"/><g stroke="#c43a1e" stroke-opacity=".7" stroke-width="5">${repeat(25, (i) => `<path d="M${122 + i * 16.5} 384V482"/>`)}</g>
    <rect x="270" y="396" width="100" height="74" rx="8" fill="#1d1a24"/>${print(320, 433, 0.55, '#fff')}`,
});

/** A disc under a lamp, which shines in all colours of the rainbow. */
const cd = () => {
  // Three degrees of hue for each degree of angle, so a fan of 64 degrees runs through more than
  // half of the colour circle. A turn of 10 gives 230, and one of 73 gives 419, which wraps to 59.
  const colour = (turn) => `hsl(${Math.round(turn * 3 + 200) % 360} 95% 68%)`;
  // Builds a beam from wedges one degree apart, starting at `from` degrees. Angles run clockwise
  // from the right, as y grows downwards in SVG.
  const fan = (from, width) =>
    repeat(width, (i) => {
      // A point on the rim. The centre 320, 312 and the radius 262 have to match the circles in
      // the markup below.
      const ray = (angle) =>
        `${n(320 + Math.cos((angle * Math.PI) / 180) * 262)} ${n(312 + Math.sin((angle * Math.PI) / 180) * 262)}`;
      // Half a sine wave over the beam fades both edges. For 64 wedges the first has an opacity of
      // about 0.02 and the middle ones 0.9; the added half step makes the fade symmetrical.
      const opacity = n(Math.sin((Math.PI * (i + 0.5)) / width) * 0.9);
      // A wedge is 1.6 degrees wide though the next starts after 1, and this overlap hides
      // hairline gaps between them.
      return `<path d="M320 312L${ray(from + i)} ${ray(from + i + 1.6)}Z" fill="${colour(from + i)}" opacity="${opacity}"/>`;
    });
  // The arcs end 0.1 beside their start, because an arc that ends exactly where it began is not
  // drawn. The even-odd rule turns the inner circles into holes, so the ground shows through the
  // middle. The beams come in pairs 180 degrees apart, 10 with 190 and 112 with 292, and so cross
  // the whole disc. Their clip sits on the group outside the blur, which keeps the edges sharp at
  // the radii 96 and 262 and leaves the label ring free of colour.
  return sheet(`<defs>${blur('s3', 4)}${blur('s20', 20)}<radialGradient id="g" cx=".35" cy=".28" r=".9">${stops('#ffb6de', '#ec5fb0')}</radialGradient><linearGradient id="d" x2="1" y2="1">${stops('#f4f5fa', '#a9adbd@.45', '#e6e8f0@.6', '#8f94a8')}</linearGradient><clipPath id="k"><path clip-rule="evenodd" d="M320 50a262 262 0 1 0 .1 0zM320 216a96 96 0 1 1-.1 0z"/></clipPath></defs>
    <rect width="640" height="640" fill="url(#g)"/><circle cx="302" cy="346" r="258" fill="#5c0a3c" opacity=".5" filter="url(#s20)"/><path fill-rule="evenodd" d="M320 50a262 262 0 1 0 .1 0zM320 274a38 38 0 1 1-.1 0z" fill="url(#d)"/>
    <g clip-path="url(#k)"><g filter="url(#s3)">${fan(10, 64)}${fan(190, 64)}${fan(112, 34)}${fan(292, 34)}</g></g>
    <path fill-rule="evenodd" d="M320 216a96 96 0 1 0 .1 0zM320 274a38 38 0 1 1-.1 0z" fill="#fff" opacity=".55"/><g fill="none" stroke="#fff"><circle cx="320" cy="312" r="260" stroke-opacity=".8" stroke-width="4"/><circle cx="320" cy="312" r="96" stroke-width="4"/><circle cx="320" cy="312" r="66" stroke-opacity=".7" stroke-width="3"/><circle cx="320" cy="312" r="39" stroke-width="4"/></g>`);
};

/** A record half out of its sleeve. */
const vinyl = () =>
  sheet(`<defs>${blur('s3', 3)}${blur('s20', 18)}<radialGradient id="g" cx=".35" cy=".3" r=".9">${stops('#4b5bff', '#2430b8')}</radialGradient><clipPath id="r"><circle cx="400" cy="320" r="206"/></clipPath></defs><rect width="640" height="640" fill="url(#g)"/>
        <g fill="#050a40" opacity=".6" filter="url(#s20)"><circle cx="388" cy="346" r="206"/><path d="M36 136H408V560H36z"/></g>
        <circle cx="400" cy="320" r="206" fill="#121116"/><g fill="none" stroke="#34323c">${repeat(26, (i) => `<circle cx="400" cy="320" r="${88 + i * 4.4}" stroke-width="${i % 7 === 3 ? 3.4 : 1.3}"/>`)}</g>
        <g clip-path="url(#r)" fill="#fff" filter="url(#s3)"><path d="M400 320L640 170V262Z" opacity=".2"/><path d="M400 320L640 200V226Z" opacity=".25"/><path d="M400 320L640 470V400Z" opacity=".12"/></g><circle cx="400" cy="320" r="76" fill="#ffd23c"/><circle cx="400" cy="320" r="10" fill="#121116"/>
        <path d="M52 118H408V522H52z" fill="#f5efe2"/><path d="M52 118H408V522H52z" fill="#ff5a3c"/><circle cx="230" cy="320" r="132" fill="#ffd23c"/><path d="M98 320a132 132 0 0 0 264 0z" fill="#1d1a2b"/>${print(230, 320, 1.5, '#fff7e8')}<path d="M398 118h10v404h-10z" fill="#000" opacity=".22"/><path d="M52 118h6v404h-6z" fill="#fff" opacity=".3"/>`);

/** A sheet on a wall, held by two strips of tape. */
const poster = () =>
  sheet(`<defs>${blur('s3', 3)}${blur('s20', 18)}<radialGradient id="g" cx=".35" cy=".28" r=".95">${stops('#c9b8ff', '#8a6cf0')}</radialGradient><linearGradient id="p" x2=".4" y2="1">${stops('#1d1a2b', '#3a1f5c@.6', '#ff5a3c')}</linearGradient></defs><rect width="640" height="640" fill="url(#g)"/>
    <g transform="rotate(-3 320 320)"><path d="M150 70H490V574H150z" transform="translate(-14 24)" fill="#1b0d4a" opacity=".5" filter="url(#s20)"/><path d="M150 70H490V574H150z" fill="url(#p)"/><circle cx="320" cy="288" r="118" fill="#ffd23c"/><path d="M202 288a118 118 0 0 0 236 0z" fill="#ff8a54"/>${print(320, 288, 1.6, '#fff7e8')}
    <g fill="#fff7e8"><path d="M186 448H454V476H186zM186 492H392V504H186zM186 518H344V530H186z"/></g><path d="M150 70H490V574H150z" fill="none" stroke="#fff" stroke-opacity=".25" stroke-width="3"/><path d="M150 320H490" stroke="#000" stroke-opacity=".18" stroke-width="5" filter="url(#s3)"/>
    <g fill="#f5efe2" opacity=".85"><path d="M118 62L190 40L198 66L126 88zM442 40L514 62L506 88L434 66z"/></g></g>`);

/** What fans buy at the stall. */
export const merch = { beanie, cd, hoodie, poster, tote, tshirt, vinyl };
