/**
 * In the light look, and for whoever wants little movement, transitions are short or none: `--longest-move` says how
 * long one may last, and here each transition in the style sheets is held to it. One rule for every element would cost
 * every screen a tenth of its time: each element would then watch all of its properties.
 */
export const followMovement = { transition: limit, 'transition-duration': limit };

function limit(declaration) {
  const durations = durationsIn(declaration);
  if (!durations.some(Boolean)) return undefined;
  const raw = durations.map((duration) => `min(${duration ?? '0s'}, var(--longest-move))`).join(', ');
  const limited = { property: 'transition-duration', raw };
  return isShorthand(declaration) ? [withoutNulls(declaration), limited] : limited;
}

/** The parser can't read back the ones that it writes itself. */
const withoutNulls = (declaration) =>
  JSON.parse(JSON.stringify(declaration, (_name, value) => value ?? undefined));

const isShorthand = ({ property, value }) =>
  (property === 'unparsed' ? value.propertyId.property : property) === 'transition';

/** As text, one for each property that moves; nothing for none. */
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

/** How utility classes write it: a variable, and another one for when it isn't set. */
function variable({ type, value }) {
  if (type !== 'var') return undefined;
  const instead = value.fallback?.map(variable).join('');
  return `var(${value.name.ident}${instead ? `, ${instead}` : ''})`;
}
