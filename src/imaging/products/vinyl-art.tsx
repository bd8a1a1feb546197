/*
 * Draws a vinyl product as one SVG: further records of a set, the front record, the sleeve over
 * its left part, and a badge with the number of records. The outer component settles the colour
 * and the artist's name and hands them to the front record, so that the whole set matches. The
 * front record is drawn in its own 164 units around its centre and scaled down by a nested svg.
 * Both read the product's look, and the artist comes from the shared state.
 */
import { useId } from 'preact/hooks';
import { state } from '../../core/state';
import { shownPicture } from '../../ui/shown-pictures';
import { shade } from './colour';
import { EditionFace, VINYL_EDITION_STYLES, vinylEditionOf } from './edition-face';
import type { ProductLook } from './look';
import { RoundPicture } from './photo';

/** Labels on which dark letters can be read. */
const BRIGHT = ['#c8a84b', '#e8e8e8', '#f5f5f4', '#fbbf24', '#f59e0b', '#d4a017'];
/**
 * The radii run from 74 down to 27.5, which ends just outside the ring of 27 around the label.
 */
const GROOVES = Array.from({ length: 16 }, (_, groove) => 74 - 3.1 * groove);
/** The bands of a record that stands behind another one. */
const BANDS = [4, 11, 18, 25, 32, 39];

/** A record that slides out of its sleeve, with the others of its set behind it. */
export function VinylArt({ look }: { look: ProductLook }) {
  // These defaults replace only undefined, so null or an empty string gets through. The label's
  // default is repeated in the front record and has to be the same there, or the records of a set
  // would get different labels.
  const { discCount = 1, designImg, sleeveColor = '#1a1a2e', labelColor = '#c8a84b' } = look;
  // A colour chosen for the product wins over the one in its vinyl data, and the edition's own
  // colour is the last resort.
  const colour =
    look.vinylColor || look.vinylData?.discColor || VINYL_EDITION_STYLES[vinylEditionOf(look)].colour;
  const artist = state.name || 'Artist';
  // Several of these pictures can be on one page, and ids count for the whole page. With a fixed
  // id, a sleeve could be clipped by the shape of another picture.
  const cut = useId();
  // Later shapes cover earlier ones, so the order is: records behind, front record, sleeve, badge.
  // The front record starts at x 56 and the sleeve ends at 90, which hides its first 34 units. At
  // most three records stand behind, so a set of 6 shows four in total while the badge still says
  // 6. A count of 0 or 1 gives none behind and no badge.
  return (
    <svg aria-hidden="true" viewBox="0 0 160 95" overflow="visible" class="block w-full">
      {Array.from({ length: Math.min(4, discCount) - 1 }, (_, behind) => (
        <g key={behind} transform={`translate(${110 + 9 * behind} 47)`}>
          <circle r="43" fill="#111" />
          {BANDS.map((radius) => (
            <circle key={radius} r={radius} fill="none" stroke={colour} stroke-width="2.4" />
          ))}
          <circle r="18" fill={labelColor} stroke="#111" stroke-width="5" />
        </g>
      ))}
      <svg
        aria-hidden="true"
        x="56"
        y="4"
        width="86"
        height="86"
        viewBox="0 0 164 164"
        overflow="visible"
        class="[filter:drop-shadow(-3px_3px_6px_rgb(0_0_0/0.7))]"
      >
        <Disc look={look} colour={colour} artist={artist} />
      </svg>
      <clipPath id={cut}>
        <rect y="2" width="90" height="90" rx="2" />
      </clipPath>
      <g clip-path={`url(#${cut})`}>
        <path d="M0 2H90V92H0Z" fill={sleeveColor} />
        {designImg ? (
          <image
            href={shownPicture(designImg)}
            y="2"
            width="90"
            height="90"
            preserveAspectRatio="xMidYMid slice"
          />
        ) : (
          <g fill="#fff" text-anchor="middle">
            <text x="45" y="46" font-size="7" font-weight="700" opacity=".2">
              {artist.toUpperCase()}
            </text>
            <text x="45" y="54" font-size="5" font-weight="700" font-style="italic" opacity=".12">
              {look.name || 'Album'}
            </text>
          </g>
        )}
        <path d="M0 89H90V92H0Z" opacity=".4" />
      </g>
      {discCount > 1 && (
        <g transform="translate(158 3)">
          <rect x="-27" width="27" height="11" rx="5.5" fill="#15141a" />
          <text x="-13.5" y="8" font-size="7" font-weight="750" text-anchor="middle" fill="#fff">
            {discCount} × LP
          </text>
        </g>
      )}
    </svg>
  );
}

/** A drawing of 164 units. */
function Disc({ look, colour, artist }: { look: ProductLook; colour: string; artist: string }) {
  // The gradient of the shine needs an id of its own for each record on the page, as the sleeve's
  // clip path does.
  const id = useId();
  const { designImg, labelImage, pictureImage, vinylData, linkedProjectId, linkedMusic } = look;
  // The default is in the list of bright labels, so an unset label gets dark letters. Colours are
  // compared as exact strings.
  const { labelColor = '#c8a84b', name } = look;
  const label = labelImage || vinylData?.coverArt || ((linkedProjectId || linkedMusic) && designImg) || null;
  // The design goes on the label only if the product is linked to music. Otherwise it can still
  // cover the face of the record, while the label shows the artist and the name as text. Null is
  // what selects that text.
  return (
    <g transform="translate(82 82)">
      <circle r="81" fill="#050505" />
      <circle r="79" fill={colour} />
      {GROOVES.map((radius, place) => (
        <g key={radius} fill="none">
          <circle r={radius} stroke={shade(colour, 22)} stroke-width=".5" opacity={place % 3 ? 0.09 : 0.15} />
          <circle r={radius - 0.6} stroke={shade(colour, -6)} stroke-width=".3" opacity=".14" />
        </g>
      ))}
      <g transform="scale(79)">
        <EditionFace
          edition={vinylEditionOf(look)}
          art={pictureImage || designImg || label}
          editionNumber={vinylData?.editionNumber}
        />
      </g>
      <circle r="27" fill={colour} />
      <circle r="25" fill={labelColor} />
      {label ? (
        <RoundPicture src={label} radius={25} />
      ) : (
        <g
          text-anchor="middle"
          font-family="Georgia, serif"
          fill={BRIGHT.includes(labelColor) ? '#1a0a00' : '#ffffff'}
        >
          <text y="-6" font-size="6" font-weight="700">
            {artist}
          </text>
          <path d="M-14 -1.25H14V-.75H-14Z" opacity=".4" />
          <text y="5" font-size="4" font-style="italic" opacity=".8">
            {name || 'Album'}
          </text>
          <text y="14" font-size="3" opacity=".45">
            33⅓ RPM
          </text>
        </g>
      )}
      <circle r="3" fill="#050505" />
      <circle r="1.8" fill="#1c1c1c" />
      <radialGradient id={id} cx=".3" cy=".28" r=".7">
        <stop stop-color="#fff" stop-opacity=".14" />
        <stop offset=".5" stop-color="#fff" stop-opacity=".02" />
        <stop offset="1" stop-color="#000" stop-opacity=".3" />
      </radialGradient>
      <circle r="79" fill={`url(#${id})`} />
    </g>
  );
}
