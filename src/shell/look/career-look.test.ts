/*
 * Checks that the looks of a career replace those of the one before, and that unknown names put no
 * class on the page. Calls to the platform end up in `marks` and `around` instead of the document.
 * `marks` is emptied before each test, but the modules keep their own state, such as the last
 * social class.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { applyCareerMarks, forgetRetiredLooks } from './career-look';
import { applyHolidays, snowfall, stopSnowfall } from './holidays';
import { applyCareerTheme, applyTheme } from './themes';

const marks = new Set<string>();
let around = '';

vi.mock(import('../../platform/page-life'), async (original) => ({
  ...(await original()),
  markPage: (name: string, isSet: boolean) => void (isSet ? marks.add(name) : marks.delete(name)),
}));
vi.mock(import('../../platform/page-style'), async (original) => ({
  ...(await original()),
  colourAroundPage: (colour: string) => {
    around = colour;
  },
}));

beforeEach(() => marks.clear());

test('what one career has put up is gone in the next', () => {
  const page = recordPage();
  const enter = (settings: object) => {
    useCareer(career({ settings: { ...settings } }));
    applyHolidays();
    applyCareerMarks();
  };
  // The platinum class appears without a setting, as only `false` switches it off. The one save
  // comes from `switchHolidays`.
  enter({ christmas: true, vipTheme: true, socialTheme: 'dusk' });
  expect([...marks].sort()).toEqual([
    'christmas-mode',
    'mogul-platinum',
    'social-theme-dusk',
    'theme-vip-gold',
  ]);
  expect([snowfall.value > 0, around, page.saves]).toEqual([true, '#7f1d1d', 1]);

  // Ends the snow but leaves the lights up. `applyHolidays` goes by the lights, so it still has to
  // take the decorations down.
  stopSnowfall();
  // The space keeps "two words" from becoming a class, and the class for "dusk" goes all the same.
  enter({ socialTheme: 'two words', mogulTheme: false });
  expect([[...marks], snowfall.value, around]).toEqual([[], 0, '#000000']);
  enter({ socialTheme: 'default' });
  expect([...marks]).toEqual(['mogul-platinum']);
  expect(page.toasts.map(({ title }) => title)).toEqual(['Merry Christmas!']);
});

test('looks that the game has given up leave the career', () => {
  useCareer(career({ settings: { lightScreens: true, whiteMode: true, glass: true, textSize: 90 } }));
  forgetRetiredLooks();
  expect(state.settings).toEqual({ glass: false, iosBubbleNav: false, liquidGlass: false, textSize: 90 });
});

test('a career has the colors of one theme at most, and none that the game does not know', () => {
  const page = recordPage();
  const colors = () => [...marks].filter((name) => name.startsWith('theme-'));
  useCareer(career({ settings: { theme: 'gold' } }));
  applyCareerTheme();
  // `markTheme` goes through all names, so setting "cyber" also takes "gold" away.
  applyTheme('cyber');
  expect([colors(), state.settings.theme]).toEqual([['theme-cyber'], 'cyber']);
  expect(page.toasts.map(({ message }) => message)).toEqual(['Gold Mode Active', 'Cyber Mode Active']);

  // This name is no key of `THEMES`, so it counts as "default", which has no class.
  useCareer(career({ settings: { theme: '"><img>' } }));
  applyCareerTheme();
  expect(colors()).toEqual([]);
});
