/*
 * Checks how the stored font and text size become styles of the page, and what a choice stores.
 * `stylePage` writes into the map `page`, from which `looks` reads the two values that matter
 * here. The width of a digit is fixed, so no test depends on measured fonts.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import type { Settings } from '../../core/record/career';
import { state } from '../../core/state';
import { applyTypography, chooseFont, chooseTextSize, settleFont, switchFont } from './typography';

const page = new Map<string, string>();

vi.mock(import('../../platform/page-style'), async (original) => ({
  ...(await original()),
  // A style that is taken away, with no value, is recorded as an empty text.
  stylePage: (name: string, value?: string) => void page.set(name, value ?? ''),
}));
vi.mock(import('../../platform/fonts'), async (original) => ({
  ...(await original()),
  widthOfDigit: () => 0.67,
}));

beforeEach(() => useCareer(career()));
afterEach(() => vi.unstubAllGlobals());

const looks = () => [page.get('--cvt-player-font'), page.get('--cvt-text-size')];

// "modern" is an older id for Arial. The sizes 130 and "80" are moved to the limits 120 and 85.
// "huge" and 0 count as no size at all, so they give 100, not 85.
test.each<[settings: Settings, faces: string, size: string]>([
  [{}, '', '100'],
  [{ uiFont: 'modern', textSize: 130 }, 'Arial, Roboto, sans-serif', '120'],
  [{ uiFont: 'mono.menlo', textSize: '80' }, 'Menlo, Consolas, monospace', '85'],
  [{ uiFont: 'wingdings', textSize: 'huge' }, '', '100'],
  [{ uiFont: 'system.default', textSize: 0 }, 'sans-serif', '100'],
])('%o is shown as %s at %s', (settings, faces, size) => {
  state.settings = settings;
  applyTypography();
  expect(looks()).toEqual([faces, size]);
});

test.each([
  ['Roboto', '"Roboto", sans-serif'],
  ['One UI Sans_2.0', '"One UI Sans_2.0", sans-serif'],
  ['Roboto", serif; x', 'sans-serif'],
  [' ', 'sans-serif'],
  [null, 'sans-serif'],
])('the phone calls its letters %s', (name, faces) => {
  // A name with a quotation mark would end the quoted CSS name early, so the generic family is
  // expected alone.
  vi.stubGlobal('Android', { getSystemFontFamily: () => name });
  // The older id "system" is stored as "system.default".
  chooseFont('system');
  expect([state.settings.uiFont, looks()[0]]).toEqual(['system.default', faces]);
});

test('a choice is stored, shown at once and taken back to the designed letters', () => {
  const { toasts } = recordPage();
  switchFont('nunito.default', true);
  chooseTextSize(115);
  expect(state.settings).toMatchObject({ uiFont: 'nunito.default', textSize: 115 });
  expect(looks()).toEqual(['"Nunito Variable", sans-serif', '115']);
  // Off leads to the standard font and leaves the text size alone. The size changed without a
  // toast, so there are two.
  switchFont('nunito.default', false);
  expect(state.settings).toMatchObject({ uiFont: 'archivo.default', textSize: 115 });
  expect(toasts.map(({ title }) => title)).toEqual(['Font Changed', 'Font Changed']);
});

test('an older career keeps the letters it chose', () => {
  settleFont();
  expect(state.settings).toMatchObject({ uiFont: 'archivo.default', archivoDefaultV8Applied: true });
  // These settings lack the marks, so `settleFont` runs again. It keeps "classic" as it is and
  // doesn't translate it to "serif.georgia".
  state.settings = { uiFont: 'classic' };
  settleFont();
  expect(state.settings.uiFont).toBe('classic');
});
