/**
 * In the light look, nothing glows and animations are over at once. They also are for players who want little movement.
 * This plugin adds that to each style rule that needs it. One CSS rule for all elements would do the same, but the
 * browser would apply it to every element of a screen, and prepare a `::before` and `::after` for each.
 */
export const followLightLook = { style: addLightLook };

const OVER = { 'animation-duration': '0.01ms', 'animation-iteration-count': '1' };
const OVER_NOW = { ...OVER, 'animation-delay': '0s' };
/** What the light look adds after a property. */
const LIGHT = {
  animation: OVER_NOW,
  'animation-name': OVER_NOW,
  'box-shadow': { 'box-shadow': 'none' },
  'text-shadow': { 'text-shadow': 'none' },
  'backdrop-filter': { 'backdrop-filter': 'none' },
};

function addLightLook(rule) {
  const { selectors, declarations } = rule.value;
  const names = declarations.declarations.map(nameOf);
  const changes = Object.assign({}, ...names.map((name) => LIGHT[name]));
  if (Object.keys(changes).length === 0) return undefined;
  const light = styleRule(
    selectors.map((selector) => [...IN_LIGHT_LOOK, ...selector]),
    changes,
  );
  const moves = 'animation-duration' in changes;
  return [withoutNulls(rule), light, ...(moves ? [withLittleMovement(styleRule(selectors, OVER))] : [])];
}

const nameOf = ({ property, value }) => (property === 'unparsed' ? value.propertyId.property : property);

/** Style modules rename all classes but these. */
const globalClass = (name) => [{ type: 'pseudo-class', kind: 'global', selector: [{ type: 'class', name }] }];
/** `body:is(.perf-mode, .perf-lite)` and a space. */
const IN_LIGHT_LOOK = [
  { type: 'type', name: 'body' },
  { type: 'pseudo-class', kind: 'is', selectors: [globalClass('perf-mode'), globalClass('perf-lite')] },
  { type: 'combinator', value: 'descendant' },
];

const NOWHERE = { source_index: 0, line: 0, column: 0 };

const styleRule = (selectors, changes) => {
  const importantDeclarations = Object.entries(changes).map(([property, raw]) => ({ property, raw }));
  const declarations = { declarations: [], importantDeclarations };
  return { type: 'style', value: { selectors, declarations, rules: [], loc: NOWHERE } };
};

/** `@media (prefers-reduced-motion: reduce)` */
const withLittleMovement = (rule) => {
  const value = { type: 'ident', value: 'reduce' };
  const condition = { type: 'feature', value: { type: 'plain', name: 'prefers-reduced-motion', value } };
  const query = { mediaQueries: [{ mediaType: 'all', condition }] };
  return { type: 'media', value: { query, rules: [rule], loc: NOWHERE } };
};

/** The CSS parser writes null values that it can't read back itself. */
const withoutNulls = (rule) => JSON.parse(JSON.stringify(rule, (_name, value) => value ?? undefined));
