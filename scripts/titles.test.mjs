/*
 * Checks that a song title of any shape comes through translation whole. An English template is
 * filled with the title and sent through `inLanguage`, and the result must equal the translated
 * template filled with the same words. Mismatches are gathered in one list, so a failing run shows
 * them together.
 */
import { afterEach, expect, test } from 'vitest';
import { inLanguage } from '../src/i18n/in-language';
import { withParticles } from '../src/i18n/particles';
import { inOneDot } from '../src/i18n/sentence';
import { fetchTexts } from '../src/i18n/texts';
import { speak } from '../src/i18n/translate';
import { career, song, useCareer } from '../testing/careers';
import { sentencesWithTitles } from './interface-texts.mjs';

afterEach(() => {
  speak(null);
  useCareer(career());
});

const sentences = sentencesWithTitles();
const TITLES = [
  'Glass Tide',
  'Glass Tide (feat. Ada Noor)',
  'Stop! Go!',
  'Mr. Blue',
  'Who, Me?',
  'Tide — Live',
  'Vol. 2: Home',
  '“Heroes”',
  '$& {1}',
  'أغنية. حب',
  // Words of the game.
  'Home',
  'Love',
];

test.each(['de', 'es', 'ja', 'ko'])('a song may have any title in %s', async (language) => {
  const texts = await fetchTexts(language);
  const translated = sentences.filter(({ text }) => texts[text]);
  // Without this floor, a language with hardly any texts would leave nothing to compare and pass.
  expect(translated.length).toBeGreaterThan(150);
  const wrong = [];
  for (const title of TITLES) {
    // 'Tide — Live' begins with another title of the same career, so a short title could be
    // mistaken for a longer one.
    useCareer(career({ songs: ['Tide', 'Glass Tide', title].map((each) => song({ title: each })) }));
    speak(texts, language);
    for (const { text, gaps } of translated) {
      // Gaps count from 1 and codes from 0, so `{2}` takes `gaps[1]`. As the result of a function,
      // the title '$& {1}' goes in literally.
      const inGap = (_, place) => filling(gaps[Number(place) - 1], title);
      const filled = (template) => inOneDot(template.replace(/\{(\d+)\}/g, inGap));
      const shown = inLanguage(filled(text));
      if (shown !== withParticles(filled(texts[text]))) wrong.push(`${filled(text)} → ${shown}`);
    }
  }
  expect(wrong).toEqual([]);
});

/** What may stand in a gap that this code fills. */
function filling(code, title) {
  if (/title$/i.test(code)) return title;
  return /name|artist|who|label|city/i.test(code) ? 'Marlow' : '12';
}
