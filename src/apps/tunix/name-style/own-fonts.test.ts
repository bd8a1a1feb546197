/*
 * Checks importing, storing and reloading the player's own fonts, and that faces don't outlive
 * their career. The platform's file and font functions are mocked: a file is a font if its text
 * begins with "font", and families records which names are currently registered. Places start at
 * 16, after the fonts of the game.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { career, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import '../record';
import { followFontList } from './chosen-style';
import { drawableFonts, fontChoices, importFont, LARGEST_FONT, loadOwnFonts } from './own-fonts';

/** The names under which the page can draw with an imported font. */
const families = new Set<string>();

vi.mock('../../../platform/files', () => ({
  readAsDataUrl: async (file: File) => `data:,${await file.text()}`,
}));
vi.mock('../../../platform/fonts', () => ({
  async openFont(data: string) {
    if (!data.startsWith('data:,font')) throw new Error('no font');
    let name = '';
    return {
      addAs(family: string) {
        name = family;
        families.add(family);
      },
      remove: () => families.delete(name),
    };
  },
}));

const file = (name: string, content = `font ${name}`) => new File([content], name);

beforeEach(() => {
  useCareer(career());
  // Replacing the career has to remove every face that the test before it registered.
  expect(families.size).toBe(0);
});

it('keeps a font with the career, and ends with it', async () => {
  expect(await importFont(file('Neon.TTF'))).toBe(16);
  // Both imports run at once and still get different places, because importFont reads the list
  // only after its last wait and adds to it without another.
  expect(await Promise.all([importFont(file('Brush.otf')), importFont(file('Chalk.ttf'))])).toEqual([17, 18]);
  // The same content under another name gives the existing place and adds nothing.
  expect(await importFont(file('Brush copy.otf', 'font Brush.otf'))).toBe(17);
  const labels = () =>
    fontChoices()
      .slice(16)
      .map(({ label }) => label);
  expect(labels()).toEqual(['Neon.TTF', 'Brush.otf', 'Chalk.ttf']);
  expect([...families]).toEqual(['TunixCustom0', 'TunixCustom1', 'TunixCustom2']);

  const left = state;
  // A stored font that can't be opened stays in the list, so 16 + 1 choices remain, but no family
  // is registered for it.
  useCareer(career({ tunixCustomFonts: [{ name: 'Gone', data: 'data:,broken' }] }));
  loadOwnFonts();
  await vi.waitFor(() => expect(fontChoices()).toHaveLength(17));
  expect([families.size, drawableFonts.value.size]).toEqual([0, 0]);

  useCareer(left);
  loadOwnFonts();
  await vi.waitFor(() => expect(families.size).toBe(3));
  // The endings are gone because the file names are forgotten when the career is replaced. Only
  // the stored names are left.
  expect(labels()).toEqual(['Neon', 'Brush', 'Chalk']);
  useCareer(career());
});

// The second file is one byte too large: 4 + LARGEST_FONT - 3. The third passes the checks of name
// and size and fails only when it is opened.
it.each([
  ['a.woff', 'font', 'Choose a TTF/OTF font smaller than 1 MB.'],
  ['a.ttf', `font${'x'.repeat(LARGEST_FONT - 3)}`, 'Choose a TTF/OTF font smaller than 1 MB.'],
  ['a.ttf', 'a letter to my aunt', 'That font file could not be loaded.'],
])('refuses the file %s', async (name, content, reason) => {
  await expect(importFont(file(name, content))).rejects.toThrow(reason);
  expect(state.tunixCustomFonts).toEqual([]);
});

it('refuses the font that is too many', async () => {
  // Each file has exactly LARGEST_FONT bytes, which is allowed, and its data URL adds 6
  // characters. Three make 3,145,746 and a fourth would make 4,194,328, above the limit of
  // 4,194,304.
  const large = (letter: string) => file(`${letter}.ttf`, `font${letter.repeat(LARGEST_FONT - 4)}`);
  for (const letter of 'abc') await importFont(large(letter));
  await expect(importFont(large('d'))).rejects.toThrow('no room');
  expect(state.tunixCustomFonts).toHaveLength(3);
  useCareer(career());
});

it('drops a font that arrives after the career was left', async () => {
  // Not awaited, so that the career changes while the file is still being read.
  const importing = importFont(file('Late.ttf'));
  useCareer(career());
  await expect(importing).rejects.toThrow();
  expect([state.tunixCustomFonts, families.size]).toEqual([[], 0]);
});

// With two fonts of their own, places 12 and 13 of an older career become 16 and 17. Places 11 and
// 14 stay.
it.each([
  [11, 11],
  [12, 16],
  [13, 17],
  [14, 14],
])('finds the font %i of an older career at %i', (stored, today) => {
  const tunixCustomFonts = ['A', 'B'].map((name) => ({ name, data: '' }));
  useCareer(career({ tunixCustomFonts, tunixNameStyle: { font: stored } }));
  followFontList();
  // The second call must not move the place again.
  followFontList();
  expect(state.tunixNameStyle).toEqual({ font: today });
});
