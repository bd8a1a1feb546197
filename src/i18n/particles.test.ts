/*
 * Checks that a translation with two forms, such as "이(가)" or "de(d')", keeps the one that fits
 * the name beside it. Plain texts go through `inLanguage`, stored lines through `lineInLanguage`
 * and lines with elements through `sentence`, and all have to choose the same form. Each call of
 * `speak` replaces the texts of the one before.
 */
import { h } from 'preact';
import { afterEach, expect, test } from 'vitest';
import { career, song, useCareer } from '../../testing/careers';
import { inLanguage, lineInLanguage } from './in-language';
import { sentence } from './sentence';
import { speak } from './translate';

afterEach(() => speak(null));

// The sound counts, not the spelling. "Moon!" is judged without its sign and ends in a consonant,
// so 이 follows. "App" is a word with a consonant at its end, but "EP" is spelled out and ends in a
// vowel. 서울 ends in ㄹ, which takes 로 like a vowel, while 부산 takes 으로.
test.each([
  ['하루 has left.', '하루가 떠났어요.'],
  ['민준 has left.', '민준이 떠났어요.'],
  ['“Domino Kiss” has left.', '“Domino Kiss”가 떠났어요.'],
  ['“Blue Moon” has left.', '“Blue Moon”이 떠났어요.'],
  ['“Blue Moon!” has left.', '“Blue Moon!”이 떠났어요.'],
  ['“Dance Alone” has left.', '“Dance Alone”이 떠났어요.'],
  ['“Glass Tide” has left.', '“Glass Tide”가 떠났어요.'],
  ['Joined Castle.', 'Castle로 합류했어요.'],
  ['Debut EP has left.', 'Debut EP가 떠났어요.'],
  ['Weather App has left.', 'Weather App이 떠났어요.'],
  ['Joined Seoul.', 'Seoul로 합류했어요.'],
  ['Joined 서울.', '서울로 합류했어요.'],
  ['Joined 부산.', '부산으로 합류했어요.'],
  ['Paid $12.', '$12를 냈어요.'],
  ['Paid 13.', '13을 냈어요.'],
])('Korean particles fit the word before them: %s', (english, korean) => {
  speak({
    '{1} has left.': '{1}이(가) 떠났어요.',
    'Joined {1}.': '{1}으로(로) 합류했어요.',
    'Paid {1}.': '{1}을(를) 냈어요.',
  });
  expect(lineInLanguage([english])).toEqual([korean]);
});

test.each([
  ['Post by Éloïse', "Post d'Éloïse"],
  ['Post by Nova', 'Post de Nova'],
  ['Post by One More', 'Post de One More'],
  // Marked as a name.
  ['Post by \u2060Album\u2060', "Post d'\u2060Album\u2060"],
  ['They say that Onyx is in love.', "On dit qu'Onyx est amoureux."],
])('French words are shortened before a vowel: %s', (english, french) => {
  speak(
    {
      'Post by {1}': "Post de(d') {1}",
      'They say that {1} is in love.': "On dit que(qu') {1} est amoureux.",
    },
    'fr',
  );
  expect(inLanguage(english)).toBe(french);
  const [before, name] = english.split(/(Éloïse)/);
  // Only the row with "Éloïse" goes on, because the split finds no name in the others.
  if (!name) return;
  const stored = { bold: name };
  expect(lineInLanguage([before!, stored])).toEqual(["Post d'", stored, '']);
  const element = h('b', null, name);
  expect(sentence`Post by ${element}`).toEqual(["Post d'", element]);
  const picture = h('img', null);
  // A picture has no words to judge, so the long form stays.
  expect(sentence`Post by ${picture}`).toEqual(['Post de ', picture]);
  useCareer(career({ name }));
  expect(inLanguage(english)).toBe(french);
});

// The name is read up to a small word or a sign: "Simon & Joe" ends before "ay", and "Mr. Blue" is
// judged by "Mr" alone. The capital in "Si(Ang)" is kept for either article.
test.each([
  ['Nova has left.', 'Umalis na si Nova.'],
  ['The Copper Wolves has left.', 'Umalis na ang The Copper Wolves.'],
  // Marked as a name.
  ['\u2060The Fans\u2060 has left.', 'Umalis na ang \u2060The Fans\u2060.'],
  ['Simon & Joe has started work.', 'Ang Simon & Joe ay nagsimula na.'],
  ['Mr. Blue has started work.', 'Si Mr. Blue ay nagsimula na.'],
  ['blink has started work.', 'Si blink ay nagsimula na.'],
])('Filipino has other articles for bands than for people: %s', (english, filipino) => {
  speak(
    { '{1} has left.': 'Umalis na si(ang) {1}.', '{1} has started work.': 'Si(Ang) {1} ay nagsimula na.' },
    'fil',
  );
  expect(inLanguage(english)).toBe(filipino);
  useCareer(career({ songs: [song({ title: 'The Copper Wolves' })] }));
  expect(inLanguage(english)).toBe(filipino);
  const stored = { bold: 'The Copper Wolves' };
  expect(lineInLanguage([stored, ' has left.'])).toEqual(['Umalis na ang ', stored, '.']);
  const element = h('b', null, 'The Copper Wolves');
  expect(sentence`${element} has left.`).toEqual(['Umalis na ang ', element, '.']);
});

test('they also fit names that are elements, or are put in later', () => {
  speak({ '“{1}” is out.': '“{1}”이(가) 나왔어요.', '{1} has left the label.': '{1}이(가) 떠났어요.' }, 'ko');
  const name = h('b', null, 'Blue Moon');
  // The closing quote is in the piece after the name, so the particle has to look past it to
  // "Moon".
  expect(sentence`“${name}” is out.`).toEqual(['“', name, '”이 나왔어요.']);
  useCareer(career({ songs: [song({ title: 'Mr. Moon' })] }));
  expect(inLanguage('“Mr. Moon” is out.')).toBe('“Mr. Moon”이 나왔어요.');
  speak({ '{1} earns ${2} more.': `{1}은(는) \${2}을(를) 더 벌어요.` }, 'ko');
  // The dollar sign stands in the piece before the gap, and still counts: "$500" is read with 달러
  // at its end and takes 를, where "500" alone would take 을.
  expect(sentence`${name} earns $${'500'} more.`).toEqual([name, '은 $', '500', '를 더 벌어요.']);
  speak({ '{1} has left the label.': '{1}이(가) 떠났어요.' }, 'ko');
  const stored = { bold: 'Domino Kiss' };
  expect(lineInLanguage([stored, ' has left the label.'])).toEqual(['', stored, '가 떠났어요.']);
});
