/**
 * Style sheets give text sizes as they were designed. Here each of them, and each line height in pixels, is made to
 * follow the one that the player chose: `--cvt-text-size`, where 100 is as designed. What is worked out from the room
 * there is stays as it is.
 */
export const followTextSize = { Declaration: { 'font-size': follow, 'line-height': follow } };

/** Beyond it letters are an ornament. */
const LARGEST_TEXT = 80;

function follow({ property, value }) {
  if (property === 'unparsed') {
    const name = nameIn(value.value);
    return name && scaled(value.propertyId.property, `var(${name})`);
  }
  const { unit, value: pixels } = (value.type === 'length' && value.value.value) || {};
  return unit === 'px' && pixels <= LARGEST_TEXT ? scaled(property, `${pixels}px`) : undefined;
}

/** Of the house's own sizes, such as `--text-small`. */
function nameIn([first, ...rest]) {
  const name = first?.type === 'var' && rest.length === 0 ? first.value.name.ident : '';
  return /^--text-[a-z]+$/.test(name) ? name : undefined;
}

const scaled = (property, size) => ({ property, raw: `calc(${size} * var(--cvt-text-size) / 100)` });
