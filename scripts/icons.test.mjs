/*
 * Gives `iconsIn` short pieces of code and compares the names it finds with the installed icon
 * font.
 */
import { expect, test } from 'vitest';
import { iconsIn } from './icons.mjs';

// A set that a row leaves out must stay empty. `text-up` is ignored because any quoted text may
// stand there, while `guitarr` stands where only an icon can and is reported.
test.each([
  ['<Icon name="bolt" />', { solid: ['bolt'] }],
  ["<Icon name={isOn ? 'far fa-star' : 'star'} />", { solid: ['star'], regular: ['star'] }],
  ["const LOOK = { hot: ['fire', 'text-up'] };", { solid: ['fire'] }],
  ["{ icon: 'fas fa-hashtag text-blue-400' }", { solid: ['hashtag'] }],
  ['<i class="fas fa-trophy" />', { solid: ['trophy'] }],
  ['<Icon name="guitarr" />', { unknown: ['guitarr'] }],
  ["<Pill icon={isOn ? 'chek' : 'plus'} />", { solid: ['plus'], unknown: ['chek'] }],
  ["{ icon: 'far fa-guitar' }", { unknown: ['guitar'] }],
  ['<Icon name={`caret-up`} />', { solid: ['caret-up'], unknown: ['{`caret-up`}'] }],
  ["{ icon: '🎤', kind: 'gala' }", {}],
])('%s', (code, { solid = [], regular = [], unknown = [] }) => {
  const found = iconsIn(code);
  expect({ solid: [...found.solid], regular: [...found.regular], unknown: [...found.unknown] }).toEqual({
    solid,
    regular,
    unknown,
  });
});
