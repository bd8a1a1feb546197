import { hueOf } from './initials';

interface Artist {
  genre: string;
  sex: 'Male' | 'Female';
}

/** Stage lights in two colours: rays, rings, blinds or dots. */
const LIGHTS = [
  `<path fill="var(--b)" d="${Array.from({ length: 15 }, (_, ray) => wedge(6 + 24 * ray)).join('')}"/>`,
  repeated('radial', 'cx="100" cy="84" r="28"'),
  repeated('linear', 'x2="29" y2="13.5"'),
  '<pattern id="p" width="25" height="25" patternUnits="userSpaceOnUse"><circle cx="12.5" cy="12.5" r="6.8" fill="var(--b)"/></pattern><path fill="url(#p)" d="M0 0h200v200H0z"/>',
];

function wedge(from: number): string {
  const at = (degrees: number) =>
    `${Math.round(100 + 260 * Math.sin((degrees * Math.PI) / 180))} ${Math.round(84 - 260 * Math.cos((degrees * Math.PI) / 180))}`;
  return `M100 84L${at(from)}L${at(from + 12)}z`;
}

function repeated(kind: 'linear' | 'radial', place: string): string {
  const stop = (offset: number, colour: string) => `<stop offset="${offset}" stop-color="var(--${colour})"/>`;
  return `<${kind}Gradient id="p" ${place} gradientUnits="userSpaceOnUse" spreadMethod="repeat">${stop(0, 'b')}${stop(0.49, 'b')}${stop(0.5, 'd')}${stop(0.99, 'd')}</${kind}Gradient><path fill="url(#p)" d="M0 0h200v200H0z"/>`;
}

const GLOW =
  '<radialGradient id="g" cx="100" cy="80" r="156" gradientUnits="userSpaceOnUse"><stop stop-color="#fff" stop-opacity=".35"/><stop offset=".45" stop-color="#fff" stop-opacity="0"/><stop offset=".46" stop-opacity="0"/><stop offset="1" stop-opacity=".45"/></radialGradient><path fill="url(#g)" d="M0 0h200v200H0z"/>';
/** The shoulders catch some of the light, or they would vanish on the black pages of most apps. */
const SHINE =
  '<linearGradient id="f" x2="0" y1="100" y2="200" gradientUnits="userSpaceOnUse"><stop/><stop offset="1" stop-color="var(--f)"/></linearGradient>';
const HAIR =
  '<path fill="url(#f)" d="M108 31c14-26 62-20 62 30 0 34-10 52-3 82-22-8-31-32-27-56 3-20 2-36-16-42z"/>';
const BODY =
  '<path fill="url(#f)" d="M8 230c0-54 22-74 58-84 12-4 19-8 19-18v-8h30v8c0 10 7 14 19 18 36 10 58 30 58 84zM100 34c19 0 30 14 30 36 0 26-14 48-30 48S70 96 70 70c0-22 11-36 30-36z"/>';
const PHONES =
  '<path fill="none" stroke="#000" stroke-width="7" d="M67 78c-4-34 11-53 33-53s37 19 33 53"/><rect x="58" y="66" width="15" height="30" rx="7"/><rect x="127" y="66" width="15" height="30" rx="7"/>';

/** Older browsers would draw it in black only. */
const PLAIN =
  '<style>@supports not (color:oklch(0 0 0)){svg{--b:#c77dff!important;--d:#4a1a80!important;--f:#3b1a66!important}}</style>';

/** Nobody has more than a few careers, so there are only a few pictures. */
const drawn = new Map<string, string>();

/** The lights of a stage, in colours that depend on the genre. */
export const stageLights = (genre: string): string => draw(genre, '');

/** The portrait of an artist without a photo: a dark figure with headphones in these lights. */
export const unknownArtist = ({ genre, sex }: Artist): string =>
  draw(genre, `${SHINE}${BODY}${sex === 'Female' ? HAIR : ''}${PHONES}`);

function draw(genre: string, figure: string): string {
  const key = `${genre} ${figure}`;
  const hue = hueOf(genre);
  const picture =
    drawn.get(key) ??
    `data:image/svg+xml,${encodeURIComponent(
      `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 200 200" style="--b:oklch(.74 .19 ${hue});--d:oklch(.42 .16 ${hue + 30});--f:oklch(.4 .13 ${hue + 30})">${PLAIN}<path fill="var(--d)" d="M0 0h200v200H0z"/>${LIGHTS[hue % LIGHTS.length]}${GLOW}${figure}</svg>`,
    )}`;
  drawn.set(key, picture);
  return picture;
}
