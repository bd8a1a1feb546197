import { followTextSize } from './text-size.mjs';

/**
 * Style sheets space letters and lines as Latin letters need it. Other alphabets may fall apart when their letters are
 * spread, and may need higher lines. With this plugin, `--letter-spread` and `--least-line` change that for a whole
 * language. `theme.css` sets them.
 */
export const suitAlphabets = { 'letter-spacing': spread, 'line-height': heighten };

/** Lines at least this high suit every alphabet. */
const HIGH_ENOUGH = 1.3;

/** Letters that are drawn together suit every alphabet. */
function spread({ property, value }) {
  const variable = variableIn(value);
  if (variable) return { property: 'letter-spacing', raw: `calc(var(${variable}) * var(--letter-spread))` };
  const { unit, value: length } = (property !== 'unparsed' && value.value?.value) || {};
  return length > 0 ? { property, raw: `calc(${short(length)}${unit} * var(--letter-spread))` } : undefined;
}

function heighten(declaration) {
  const { type, value } = declaration.value;
  const isNamed = variableIn(declaration.value) === '--leading-tight';
  if (!isNamed && !(type === 'number' && value < HIGH_ENOUGH))
    return followTextSize['line-height'](declaration);
  const height = isNamed ? 'var(--leading-tight)' : short(value);
  return { property: 'line-height', raw: `max(${height}, var(--least-line))` };
}

/** The name of the variable, if the value is nothing else. */
function variableIn({ value }) {
  const [first, ...rest] = Array.isArray(value) ? value : [];
  return first?.type === 'var' && rest.length === 0 ? first.value.name.ident : undefined;
}

/** The CSS parser returns 0.02 as 0.019999999552965164. */
const short = (number) => Number(number.toFixed(4));
