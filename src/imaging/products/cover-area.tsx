/*
 * Draws the front of a product as a nested SVG that can be placed anywhere in a larger drawing.
 * CoverArea converts the given size to a width of 100 units, asks layoutOf for the place of the
 * picture and for the printed words, and then paints stickers and layers over them. Positions of
 * stickers and layers are percentages, so a design keeps its arrangement on products of other
 * proportions. With handles the layers also react to touch and show which one is selected; without
 * them the same code only draws.
 */
import type { MerchLayer } from '../../core/record/merch';
import { inLanguage } from '../../i18n/in-language';
import { shownPicture } from '../../ui/shown-pictures';
import { brightness } from './colour';
import type { ProductLook } from './look';
import { artistOn, titleOn } from './printed-words';
import { Sticker } from './sticker';

export interface Handles {
  /** Called when a finger touches a layer. */
  onPress: (event: PointerEvent, layer: number) => void;
  /**
   * The index in merchLayers of the layer to be framed. A number that matches no index frames
   * none.
   */
  selected: number;
}

/**
 * Position and size are in the units of the surrounding drawing.
 */
interface CoverAreaProps {
  look: ProductLook;
  x: number;
  y: number;
  width: number;
  height: number;
  handles?: Handles;
}

const PAPER = '#f7f5f0';
const INK = '#15141a';

/** The front of a product: picture, title and artist in the chosen layout, with the player's layers on top. */
export function CoverArea({ look, x, y, width, height, handles }: CoverAreaProps) {
  const { merchLayers = [], merchStickers = [], designImg, image, merchArtworkFit } = look;
  // The product's own image goes before the design picture.
  const art = image || designImg;
  // The drawing is always 100 units wide.
  const high = (100 * height) / width;
  // For a width of 50 and a height of 75, high is 150, and every vertical position below is
  // measured against that.
  const { picture, type } = layoutOf(look, high, Boolean(art));
  // Later elements cover earlier ones, so layers lie above stickers and a later layer above an
  // earlier one. A sticker at top 50 with high 150 stands at 75 + 8 = 83; the added 11 and 8 move
  // it in from the left and top edges.
  return (
    <svg
      aria-hidden="true"
      x={x}
      y={y}
      width={width}
      height={height}
      viewBox={`0 0 100 ${high}`}
      data-frame={handles && ''}
    >
      <path d={`M0 0H100V${high}H0Z`} fill={PAPER} />
      {art && (
        <image
          href={shownPicture(art)}
          {...picture}
          preserveAspectRatio={merchArtworkFit === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'}
        />
      )}
      {type}
      {merchStickers.map(({ kind, text, x: left = 0, y: top = 0 }, place) => (
        <g key={place} transform={`translate(${clamp(left, 88) + 11} ${(clamp(top, 88) * high) / 100 + 8})`}>
          <Sticker kind={kind} text={text} look={look} />
        </g>
      ))}
      {merchLayers.map((layer, place) => (
        <Layer key={place} layer={layer} place={place} look={look} high={high} handles={handles} />
      ))}
    </svg>
  );
}

/**
 * NaN counts as 0, so a broken number cannot get into a transform.
 */
const clamp = (value: number, most = 100): number => Math.min(most, Math.max(0, value || 0));

/** The largest font size that fits. It is estimated from the number of letters. */
const sizeFor = (text: string, width: number, most: number): number =>
  Math.min(most, width / (0.66 * Math.max(1, text.length)));

/**
 * Spread first, so that a font-weight written after it wins.
 */
const WIDE = { 'font-weight': 800, 'font-stretch': '100%' } as const;

/**
 * Gives the box for the picture and the words to draw over it. A box without x or y starts at 0.
 */
function layoutOf(look: ProductLook, high: number, hasArt: boolean) {
  const [title, artist] = [titleOn(look), artistOn(look)];
  const whole = { width: 100, height: high };
  // Both baselines are counted up from bottom. With 88 units of room, a title of 10 letters could
  // be 13.3 high and is held at most, while one of 20 letters shrinks to 6.7.
  const lines = (left: number, bottom: number, fill: string, room = 88, most = 9) => (
    <g {...WIDE} fill={fill}>
      <text x={left} y={bottom - 6} font-size={sizeFor(title, room, most)}>
        {title}
      </text>
      <text x={left} y={bottom - 1.2} font-size={sizeFor(artist, room, 4)} font-weight="500">
        {artist}
      </text>
    </g>
  );
  // 'title' has no case of its own: it shares the default with unknown names.
  switch (look.merchTemplate ?? 'title') {
    case 'clean':
      return { picture: whole, type: null };
    // The dark band makes white words readable on a picture. Without a picture there is no band,
    // and the words are in ink on the paper.
    case 'full':
      return {
        picture: whole,
        type: (
          <>
            <path d={`M0 ${high - 30}H100V${high}H0Z`} fill={hasArt ? 'rgb(0 0 0 / 0.42)' : 'none'} />
            {lines(6, high - 7, hasArt ? '#fff' : INK, 88, 12)}
          </>
        ),
      };
    case 'split':
      return {
        picture: { y: high * 0.36, width: 100, height: high * 0.64 },
        type: (
          <>
            <path d={`M0 0H100V${high * 0.36}H0Z`} fill="#d2452d" />
            {lines(6, high * 0.36 - 5, '#fff', 88, 13)}
          </>
        ),
      };
    // The picture's top edge at high - 38 is tied to the 42 in Words.
    case 'type':
      return {
        picture: { x: 62, y: high - 38, width: 32, height: 32 },
        type: <Words title={title} artist={artist} high={high} />,
      };
    default:
      return {
        picture: { width: 100, height: high - 17 },
        type: (
          <>
            <path d={`M0 ${high - 17}H100V${high}H0Z`} fill="#fff" />
            {lines(5, high - 3, INK, 90, 8)}
          </>
        ),
      };
  }
}

/** A layout with one word in each line, as large as possible. */
function Words({ title, artist, high }: { title: string; artist: string; high: number }) {
  const words = title.toUpperCase().split(/\s+/).slice(0, 5);
  // Words start at 4 and take up at most high - 42, so they end at high - 38, where the small
  // picture begins. With high 150, three words get the full 24 each and five get 21.6. An empty
  // title still splits into one word, so the divisor is never 0.
  const step = Math.min(24, (high - 42) / words.length);
  return (
    <g {...WIDE} font-weight="900" fill={INK}>
      {words.map((word, place) => (
        <text key={place} x="5" y={4 + step * (place + 0.85)} font-size={sizeFor(word, 76, step)}>
          {word}
        </text>
      ))}
      <text x="5" y={high - 7} font-size={sizeFor(artist, 54, 5)} font-weight="600">
        {artist}
      </text>
    </g>
  );
}

/** A new text is never wider than this. The player can make it larger. */
const ROOM = 92;

interface LayerProps extends Pick<CoverAreaProps, 'look' | 'handles'> {
  layer: MerchLayer;
  place: number;
  high: number;
}

function Layer({ layer, place, look, high, handles }: LayerProps) {
  const { kind, text, color = '', src, ref = '', x = 50, y = 50, scale = 1, opacity = 1, hidden } = layer;
  // Hidden layers are skipped here and not filtered out earlier, so that place stays the index in
  // merchLayers that onPress and selected use.
  if (hidden) return null;
  // A scale of 0 or NaN counts as 1; others are held between 0.2 and 3.
  const size = Math.min(3, Math.max(0.2, scale || 1));
  const isSelected = handles?.selected === place;
  // Only a # with six hex digits is accepted, a form that brightness can read for the choice of
  // the edge colour.
  const ink = /^#[\da-f]{6}$/i.test(color) ? color : '#111111';
  const words = text || inLanguage('TEXT');
  // The touch area is filled with transparent because a shape with no fill takes no touches
  // inside. Its line is divided by size to undo the scaling: at size 2 it is 0.5 wide and appears
  // as 1.
  return (
    <g
      data-layer={place}
      transform={`translate(${clamp(x)} ${(clamp(y) * high) / 100}) scale(${size})`}
      opacity={clamp(opacity, 1)}
      class={handles && 'cursor-move touch-none'}
      onPointerDown={handles && ((event) => handles.onPress(event, place))}
    >
      {/* Makes the touch area larger than the text. */}
      {handles && (
        <rect
          x="-17"
          y="-11"
          width="34"
          height="22"
          rx="2"
          fill="transparent"
          stroke={isSelected ? '#a855f7' : 'none'}
          stroke-width={1 / size}
          stroke-dasharray="2 1.5"
        />
      )}
      {kind === 'image' && src && <image href={shownPicture(src)} x="-16" y="-16" width="32" height="32" />}
      {kind === 'sticker' && <Sticker kind={ref} text={text} look={look} />}
      {kind === 'text' && (
        <text
          {...WIDE}
          y="3"
          font-size={sizeFor(words, ROOM, 8)}
          text-anchor="middle"
          fill={ink}
          // An edge, so that the text can be read on every picture.
          stroke={brightness(ink) > 0.5 ? '#000' : '#fff'}
          stroke-width=".7"
          stroke-opacity=".5"
          stroke-linejoin="round"
          paint-order="stroke"
        >
          {words}
        </text>
      )}
    </g>
  );
}
