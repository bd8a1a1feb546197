/*
 * Plays 26 weeks with a marked translation switched on and then searches the career for the mark.
 * The imports without names connect the subsystems as in the game, so their texts are written too.
 */
import { afterEach, expect, test } from 'vitest';
import { lifeOf, prepareLives } from '../../testing/lives';
import { state } from '../core/state';
import { translateWhatIsDrawn } from '../i18n/as-drawn';
import { fetchTexts } from '../i18n/texts';
import { speak } from '../i18n/translate';
import './week';
import './first-week';
import './load';
import './lost-songs';
import './release';

prepareLives();

// The translation and the drawing switch are shared by the whole module, so they are put back even
// when a test fails.
afterEach(() => {
  speak(null);
  translateWhatIsDrawn(false);
});

// Each known text is "translated" into itself with § in front, so "Song" would become "§Song". A §
// in the stored career therefore shows a text that was translated before it was saved. The state
// is split into lines so that a failure prints just the lines concerned, and the minimum of 1,000
// lines keeps an almost empty career from passing.
test('a career is stored in English, whatever language it is played in', async () => {
  const marked = Object.keys(await fetchTexts('de')).map((english) => [english, `§${english}`]);
  speak(Object.fromEntries(marked));
  translateWhatIsDrawn(true);
  for await (const _week of lifeOf(26, 'a', ['normal', 'Prodigy', 'US']));
  const stored = JSON.stringify(state, null, 1).split('\n');
  expect(stored.length).toBeGreaterThan(1_000);
  expect(stored.filter((line) => line.includes('§'))).toEqual([]);
});
