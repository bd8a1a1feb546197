/**
 * In the light look, and for players who want little movement, transitions are short or off. `--longest-move` says how
 * long one may last, and this plugin limits each transition in the style sheets to it. One CSS rule for all elements
 * would slow every screen by a tenth, because the browser would then watch all properties of every element.
 */
export const followMovement = { transition: limit, 'transition-duration': limit };

function limit(declaration) {
  const durations = durationsIn(declaration);
  if (!durations.some(Boolean)) return undefined;
  const raw = durations.map((duration) => `min(${duration ?? '0s'}, var(--longest-move))`).join(', ');
  const limited = { property: 'transition-duration', raw };
  return isShorthand(declaration) ? [withoutNulls(declaration), limited] : limited;
}

/** The CSS parser writes null values that it can't read back itself. */
const withoutNulls = (declaration) =>
  JSON.parse(JSON.stringify(declaration, (_name, value) => value ?? undefined));

const isShorthand = ({ property, value }) =>
  (property === 'unparsed' ? value.propertyId.property : property) === 'transition';

/** The durations as CSS text, one for each property that moves. Empty if there are none. */
function durationsIn({ property, value }) {
  if (property === 'transition') return value.map(({ duration }) => written(duration));
  if (property === 'transition-duration') return value.map(written);
  const parts = [[]];
  for (const token of value.value) {
    if (token.value.type === 'comma') parts.push([]);
    else parts.at(-1).push(token);
  }
  return parts.map((part) => {
    const time = part.find(({ type }) => type === 'time');
    return time ? written(time.value) : part.length === 1 ? variable(part[0]) : undefined;
  });
}

const written = ({ type, value }) =>
  value === 0 ? undefined : `${Number(value.toFixed(4))}${type === 'seconds' ? 's' : 'ms'}`;

/** Utility classes write a duration as a variable with another variable as its default. */
function variable({ type, value }) {
  if (type !== 'var') return undefined;
  const instead = value.fallback?.map(variable).join('');
  return `var(${value.name.ident}${instead ? `, ${instead}` : ''})`;
}
