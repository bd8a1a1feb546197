import { followingSize, growthOf } from '../src/ui/text-size.ts';

/**
 * Style sheets give text sizes as designed. This plugin makes each of them, and each line height in pixels, follow the
 * text size that the player chose. Sizes that are calculated from the available room stay as they are.
 */
export const followTextSize = { 'font-size': follow, 'line-height': follow };

/** Larger letters are decoration and don't grow with the player's text size. */
const LARGEST_TEXT = 80;
/** The pixels behind the game's own text sizes, such as `--text-small`. */
const HOUSE_SIZES = { label: 11, small: 12, body: 15, title: 20 };

function follow({ property, value }) {
  if (property === 'unparsed') {
    const name = nameIn(value.value);
    return name && following(value.propertyId.property, `var(--text-${name})`, HOUSE_SIZES[name]);
  }
  const { unit, value: pixels } = (value.type === 'length' && value.value.value) || {};
  return unit === 'px' && pixels <= LARGEST_TEXT ? following(property, `${pixels}px`, pixels) : undefined;
}

function nameIn([first, ...rest]) {
  const name = first?.type === 'var' && rest.length === 0 ? first.value.name.ident : '';
  return Object.keys(HOUSE_SIZES).find((size) => name === `--text-${size}`);
}

const following = (property, size, pixels) => ({ property, raw: followingSize(size, growthOf(pixels)) });
