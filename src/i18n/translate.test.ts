/*
 * Gives English texts to `inLanguage` and the functions beside it, and compares the results with
 * expected translations. `useCareer` sets the titles and names that have to survive, and `speak`
 * sets the table of texts and the language code; both change state that the modules share, so they
 * come before the text they should affect. Plain literals must be guessed from patterns, whereas a
 * text that `sentence` made after `speak` is remembered with its gaps, which can then be filled in
 * without guessing. Calls of `speak` without a code keep English figures and quotes, even with
 * German words.
 */
import { h } from 'preact';
import { afterEach, expect, test } from 'vitest';
import { career, song, useCareer } from '../../testing/careers';
import type { Film } from '../core/record/film';
import { translateWhatIsDrawn } from './as-drawn';
import { asNamed, asShownInOrder, inBothLanguages, inLanguage, inSense, lineInLanguage } from './in-language';
import { normalizeLanguageCode } from './language';
import { drawn, sentence } from './sentence';
import { speak } from './translate';

/**
 * 120 + 457 + 13 = 590 characters, just under the 600 of `LONGEST` in `translate.ts`; above that
 * limit a text comes back unread, and the row would no longer test the reading. Its last word is
 * also the longest word of the `{1}{2}{3}{4} CORVANTA` entry, which `patternsOf` leaves out
 * because its gaps touch.
 */
const HOURS = `${'ab: '.repeat(30)}${'x'.repeat(457)} · x CORVANTA`;

/**
 * Entries compete: `3 of 12 songs` fits `{1} songs` (5 letters outside the gaps), `{1} of {2}` (2)
 * and `{1} of {2} songs` (7), and the highest number wins. So a new entry can change rows that
 * seem to have nothing to do with it. Entries that equal their English, such as `hype`, check that
 * such a text counts as known.
 */
const GERMAN = {
  Fans: 'Fans (de)',
  Single: 'Single (de)',
  'Single {1}': 'Single von {1}',
  Settings: 'Optionen',
  hype: 'hype',
  Hype: 'Hype (de)',
  '{1} songs': '{1} Lieder',
  '{1} of {2} songs': '{1} von {2} Liedern',
  '{1} has left {2}.': '{2} hat {1} verloren.',
  '{1} weeks': '{1} Wochen',
  '{1} hits': '{1} hits',
  '{1} to come': '{1} kommen noch',
  '{1} of {2}': '{1} von {2}',
  '{1}{2}{3}{4} CORVANTA': '{1}{2}{3}{4} CORVANTA',
  'Next: {1}': 'Weiter: {1}',
  'Costs {1} for {2}': '{2} kosten {1}',
  'a {1}': '{1}',
  '{1} has {2} chance to win': '{1} hat {2} Siegchance',
  '“{1}” is gone.': '„{1}“ ist weg.',
  '{1} new songs': '{1} neue Lieder',
  '{1} a year': '{1} im Jahr',
  '{1} songs · {2} a year': '{1} Lieder · {2} im Jahr',
  'You have {1}. That is enough.': 'Du hast {1}. Das reicht.',
  '{1} owns your recordings and keeps {2} for good': '{1} behält {2} für immer',
  '{1}. Buy them back.': '{1}. Kauf sie zurück.',
  '{1} views · {2}': '{1} Aufrufe · {2}',
  '~{1} first views': '~{1} erste Aufrufe',
  '· front to back': '· am Stück',
  '· opened with {1}': '· begann mit {1}',
  '1 Music Award': '1 Musikpreis',
  '{1} Music Awards': '{1} Musikpreise',
  'the {1}': '{1}',
  'is now {1}': 'hat jetzt {1}',
  '{1}x Gold': '{1}-mal Gold',
  'Enter {1}': 'Bei {1} einreichen',
  '{1} and {2}': '{1} und {2}',
  'Offer for {1}': '{1}s Angebot',
  'Dear {1}, Your heart is tired.': 'Hallo {1},\n\ndein Herz ist müde.',
  '{1} made {2}.': '{1} verdiente {2}.',
  'You have {1} cards.': 'Du hast {1} Karten.',
  '{1} Repairs cost {2}.': '{1} Reparatur: {2}.',
  'Best {1}': 'Top-{1}',
  'Best photos · Front page': 'Beste Fotos · Titelseite',
  '{1} · Better reviews every night': '{1} · Jeden Abend bessere Kritiken',
  '{1} unlocked.': '{1} erreicht.',
  'A week off in {1}.': 'In {1} ist eine Woche frei.',
  'The next night is in {1}.': 'Weiter geht es in {1}.',
  'Also {1}': 'Auch {1}',
  'Fans rushed the stage!': 'Fans stürmten die Bühne!',
  '· All-Time #1': '· Bester aller Zeiten',
  'Latin America': 'Lateinamerika',
  '{1} campaign': 'Kampagne in {1}',
  Signed: 'Mit Autogramm',
  'Signed: {1}': 'Unter Vertrag: {1}',
  Independent: 'Ohne Label',
  'Album of the Year': 'Album des Jahres',
  Top: 'Oben',
  Soul: 'Soul (de)',
  'Week {1}': '{1}. Woche',
};

// Vitest runs this after a failed test, too, when a `speak(null)` at the end of its body wasn't
// reached. Otherwise the language, the translation of drawn elements and the career would leak
// into the next test.
afterEach(() => {
  speak(null);
  translateWhatIsDrawn(false);
  useCareer(career());
});

// Rows with equal sides, apart from figures, guard texts that must stay. `Settings. Marlow sings.`
// begins with a known word, but `inPieces` gives up if one piece has no translation. In `Silt has
// left Undertow. Settings.`, the pattern `{1} has left {2}.` could take `Undertow. Settings` as
// its second gap; `isTooLong` rejects that because a sentence ends inside it, and the two
// sentences are read apart.
test.each([
  ['Latin America 🇧🇷 ·', 'Lateinamerika 🇧🇷 ·'],
  ['Settings', 'Optionen'],
  // A stranger's genre, made to be read for hours.
  [HOURS, HOURS],
  ['Signed: Independent', 'Unter Vertrag: Ohne Label'],
  ['Top Music Awards', 'Top Music Awards'],
  ['Week 85: $27.6K', '85. Woche: $27,6K'],
  ['R&B/Soul', 'R&B/Soul (de)'],
  ['Best R&B/Soul', 'Top-R&B/Soul (de)'],
  ['A week off in Washington D.C.', 'In Washington D.C. ist eine Woche frei.'],
  ['The next night is in Washington D.C.', 'Weiter geht es in Washington D.C.'],
  ['A week off in Oslo.', 'In Oslo ist eine Woche frei.'],
  ['First Night unlocked.', 'First Night erreicht.'],
  ['$5K · 12 songs · Better reviews every night', '$5K · 12 Lieder · Jeden Abend bessere Kritiken'],
  [
    'Boston: Fans rushed the stage! Repairs cost $4.0K.',
    'Boston: Fans stürmten die Bühne! Reparatur: $4,0K.',
  ],
  ['Best photos · Front page · 12 songs', 'Beste Fotos · Titelseite · 12 Lieder'],
  ['Nashville goes fastest: 668 of 2,100.', 'Nashville goes fastest: 668 of 2.100.'],
  ['Undertow Records made $20K. You have 2 cards.', 'Undertow Records verdiente $20K. Du hast 2 Karten.'],
  ['Dear Silt,\n\nYour heart is tired.', 'Hallo Silt,\n\ndein Herz ist müde.'],
  ['Silt has left Undertow. Settings.', 'Undertow hat Silt verloren. Optionen.'],
  [
    'Offer for Denim Jacoby. You have 3 songs. That is enough.',
    'Denim Jacobys Angebot. Du hast 3 Lieder. Das reicht.',
  ],
  ['Also “Nova”, “Rust” and “Fans”', 'Auch „Nova“, „Rust“ und „Fans“'],
  [
    'Boston: Fans rushed the stage! You have 3 songs. That is enough.',
    'Boston: Fans stürmten die Bühne! Du hast 3 Lieder. Das reicht.',
  ],
  ['12 songs · All-Time #1', '12 Lieder · Bester aller Zeiten'],
  ['12 Music Awards', '12 Musikpreise'],
  ['Enter the Late Radio Music Awards', 'Bei Late Radio Music Awards einreichen'],
  ['  Settings ', '  Optionen '],
  ['4 hits to come', '4 hits kommen noch'],
  ['settings', 'settings'],
  ['12 songs', '12 Lieder'],
  ['is now 2x Gold', 'hat jetzt 2-mal Gold'],
  ['3 of 12 songs', '3 von 12 Liedern'],
  ['~7.9M first views · 12 songs', '~7,9M erste Aufrufe · 12 Lieder'],
  ['“You have 3 songs. That is enough.”', '„Du hast 3 Lieder. Das reicht.“'],
  [
    'Harbor owns your recordings and keeps 9% for good. Buy them back.',
    'Harbor behält 9% für immer. Kauf sie zurück.',
  ],
  ['Silt has left Undertow.', 'Undertow hat Silt verloren.'],
  ['Glass Tide (feat. Ada Noor) has left Undertow.', 'Undertow hat Glass Tide (feat. Ada Noor) verloren.'],
  ['“Glass Tide (feat. Ada Noor)” is gone.', '„Glass Tide (feat. Ada Noor)“ ist weg.'],
  ['Fans has left Undertow.', 'Undertow hat Fans verloren.'],
  ['Silt has left Settings.', 'Optionen hat Silt verloren.'],
  ['2. Settings ✓', '2. Optionen ✓'],
  ['✏️ Settings', '✏️ Optionen'],
  ['Costs $4K for 3 weeks', '3 Wochen kosten $4K'],
  ['Single · 12 weeks', 'Single (de) · 12 Wochen'],
  ['12 songs · front to back', '12 Lieder · am Stück'],
  ['12 songs · opened with 3 songs', '12 Lieder · begann mit 3 Lieder'],
  ['Settings · ', 'Optionen · '],
  ['12 new songs · $3K a year', '12 neue Lieder · $3K im Jahr'],
  ['Settings. 12 songs', 'Optionen. 12 Lieder'],
  ['12 songs, 3 weeks', '12 Lieder, 3 Wochen'],
  ['Settings. Marlow sings.', 'Settings. Marlow sings.'],
  ['Next: ✏️ Settings', 'Weiter: ✏️ Optionen'],
  ['Latin America campaign', 'Kampagne in Lateinamerika'],
  ['Landfall campaign', 'Landfall campaign'],
  ['Oslo: 12 songs', 'Oslo: 12 Lieder'],
  ['Oslo: Landfall', 'Oslo: Landfall'],
  ['Settings: 988, 1.1K', 'Optionen: 988, 1,1K'],
  ['Next: Settings', 'Weiter: Optionen'],
  ['Costs hype for 12 songs', '12 Lieder kosten hype'],
  ['Song of the Year', 'Song of the Year'],
  ['$1.2M', '$1,2M'],
  ['Nov 22, 2024', 'Nov 22, 2024'],
  ['Next: November 2024', 'Weiter: November 2024'],
  ['⚡ Settings', '⚡ Optionen'],
  ['[Settings]', '[Optionen]'],
  ['Settings (2)', 'Optionen (2)'],
  ['Signed (2)', 'Mit Autogramm (2)'],
  ['⚡ Fans', '⚡ Fans'],
  ['×1.5 songs', '×1,5 Lieder'],
  ['"Silt has left Undertow."', '„Undertow hat Silt verloren.“'],
  ['"Settings"', '"Settings"'],
  ['Silt has a 28% chance to win', 'Silt hat 28% Siegchance'],
  ['“Nova — Live” is gone.', '„Nova — Live“ ist weg.'],
  ['You have 12 songs. That is enough. Settings.', 'Du hast 12 Lieder. Das reicht. Optionen.'],
  ['12 songs\n3 weeks', '12 Lieder\n3 Wochen'],
  ['Next: Single 12', 'Weiter: Single von 12'],
  ['Single 12 ·', 'Single von 12 ·'],
  ['Next: A single', 'Weiter: Single (de)'],
  ['Next: settings', 'Weiter: Optionen'],
  ['Next: album of the year', 'Weiter: Album des Jahres'],
  ['Settings…', 'Optionen…'],
  ['Settings, 48%', 'Optionen, 48%'],
  ['12 songs\u00a0·', '12 Lieder\u00a0·'],
  ['Next: January 2024', 'Weiter: January 2024'],
  ['Jan 15', 'Jan 15'],
])('"%s" becomes "%s"', (english, german) => {
  // The artist is called like a word in the table, so `⚡ Fans` must stay although `Fans` alone has
  // a translation. `Fans rushed the stage!` still changes, because it is a text of its own.
  useCareer(career({ name: 'Fans' }));
  // Empties the caches of readings, so no row depends on the rows before it. The code `de` brings
  // the decimal comma and the German quotes.
  speak(GERMAN, 'de');
  expect(inLanguage(english)).toBe(german);
  // Without texts, the English must come back untouched, also right after its translation was
  // cached.
  speak(null);
  expect(inLanguage(english)).toBe(english);
});

// A title is swapped for a sign before the text is read, so its dots can't divide the sentence. In
// `The next night is in R.I.P.`, one dot serves both: `setAside` takes out `R.I.P.` but leaves a
// dot for the sentence, putting the title back gives `R.I.P..`, and `inOneDot` shortens that.
test.each([
  ['“Glass Tide (feat. Ada Noor)” is gone.', '„Glass Tide (feat. Ada Noor)“ ist weg.'],
  ['“Glass Tide” is gone. Settings.', '„Glass Tide“ ist weg. Optionen.'],
  ['Stop! Go! has left Stop! Go!.', 'Stop! Go! hat Stop! Go! verloren.'],
  ['Mr. Blue has left Settings.', 'Optionen hat Mr. Blue verloren.'],
  ['The next night is in R.I.P.', 'Weiter geht es in R.I.P.'],
  ['“$& {1}” is gone.', '„$& {1}“ ist weg.'],
  ['“أغنية. حب” is gone.', '„أغنية. حب“ ist weg.'],
  ['Next: Home', 'Weiter: Home'],
  ['Also the Night has left Undertow.', 'Undertow hat Also the Night verloren.'],
  ['Also the Night', 'Also the Night'],
  ['Home is “Stop! Go!” for 12 songs.', 'Daheim: „Stop! Go!“ für 12 Lieder.'],
  // These only contain a title by chance.
  ['12 weeks', '12 Wochen'],
  ['12 songs · $3K a year', '12 Lieder · $3K im Jahr'],
  ['Tides has left Undertow.', 'Undertow hat Tides verloren.'],
  ['You have 3 songs. That is enough.', 'Du hast 3 Lieder. Das reicht.'],
])('titles keep their dots and words: "%s" becomes "%s"', (english, german) => {
  // `setAside` goes from left to right and tries the longest name first at each place. So `Glass
  // Tide` is taken before the `Tide` in it, and the title with `(feat. Ada Noor)` before the
  // shorter `Glass Tide`.
  const titles = ['Tide', 'Glass Tide', 'Glass Tide (feat. Ada Noor)', 'Stop! Go!', 'Mr. Blue', 'R.I.P.'];
  // The last three are also ends of ordinary texts. For `You have 3 songs. That is enough.`, the
  // usual reading covers 21 letters of the pattern plus 5 - 2 = 3 from the gap, 24 in all. The
  // title `That is enough.` counts 15 + 1 = 16 against it; 24 is more, so the usual reading
  // stands.
  const strange = ['$& {1}', 'أغنية. حب', 'Home', 'Also the Night', 'weeks', 'a year', 'That is enough.'];
  useCareer(career({ songs: [...titles, ...strange].map((title) => song({ title })) }));
  // `Home` is now a title, a word and the beginning of a sentence. As it has a translation and no
  // space, `isSurelyName` is false, and the text is also read with `Home` put back as a word.
  speak({ ...GERMAN, Home: 'Start', 'Home is “{1}” for {2}.': 'Daheim: „{1}“ für {2}.' }, 'de');
  expect(inLanguage(english)).toBe(german);
});

test('tours and artists keep the names that the player gave them', () => {
  useCareer(career({ artistRenames: { 'Ada Noor': 'Fans' }, tour: { ...career().tour, name: 'Settings' } }));
  speak({ ...GERMAN, '{1} gets bigger.': '{1} wird größer.' }, 'de');
  // Made after `speak`, since `sentence` remembers its gaps only while a translation is set.
  // `isOwnName` finds the first two in the career; `Single` is in no such list and gets
  // translated.
  const grown = ['Fans', 'Settings', 'Single'].map((name) => inLanguage(sentence`${name} gets bigger.`));
  expect(grown).toEqual(['Fans wird größer.', 'Settings wird größer.', 'Single (de) wird größer.']);
});

test('a sentence keeps its titles, even those that are words of the game', () => {
  useCareer(
    career({ songs: ['Settings', 'Fans', 'Silt has left Undertow.'].map((title) => song({ title })) }),
  );
  // `Settings cover art` has a translation of its own, which would win if the text were looked up
  // as a whole. `asMade` comes first and uses the template `{1} cover art`.
  speak({ ...GERMAN, '{1} cover art': 'Cover: {1}', 'Settings cover art': 'Optionen für Cover' }, 'de');
  const read = (text: string) => inLanguage(text);
  expect(read(sentence`${'Settings'} cover art`)).toBe('Cover: Settings');
  // The inner `sentence` runs first and is remembered, so its gap is translated as a sentence. The
  // other gap reads like one as well, but it is a title and stays.
  expect(read(sentence`${'Silt has left Undertow.'} has left ${sentence`${12} songs`}.`)).toBe(
    '12 Lieder hat Silt has left Undertow. verloren.',
  );
  expect(read(sentence`Next: ${'Single'}`)).toBe('Weiter: Single (de)');
  // The spaces belong to the template, not to a key of the table: `asMade` cuts them off for the
  // lookup and adds them again.
  expect(read(sentence` ${'Fans'} cover art `)).toBe(' Cover: Fans ');
});

test('stored lines are English, and translated with their names when they are shown', () => {
  speak(GERMAN);
  const settings = { bold: 'Settings' };
  // A `bold` gap marks a line to be stored, so its pieces stay in English order although German is
  // set.
  const line = sentence`${settings} has left ${'Undertow'}.`;
  expect(line).toEqual([settings, ' has left ', 'Undertow', '.']);
  expect(lineInLanguage(line)).toEqual(['Undertow hat ', settings, ' verloren.']);
  // No entry fits this line, so it comes back as it was.
  expect(lineInLanguage([settings, ' sings'])).toEqual([settings, ' sings']);
  const place = { bold: 'Oslo' };
  // The line break divides the text: the unknown first part stays, and `12 songs` is still
  // translated.
  const night = [place, ': They cheered.\n12 songs'];
  expect(lineInLanguage(night)).toEqual(['', place, ': They cheered.\n12 Lieder']);
});

test('the gaps of a drawn sentence are translated, unless they may be names', () => {
  const who = h('b', null, 'Nova');
  // A function, because `sentence` looks at the current translation when it runs, and this one is
  // needed before and after `speak`.
  const said = (genre: string) => sentence`${who} is ${genre} artist`;
  expect(said('a pop')).toEqual([who, ' is ', 'a pop', ' artist']);
  speak({
    '{1} is {2} artist': '{2}-Artist: {1}',
    'a {1}': '{1}',
    '{1} cover': 'Cover von {1}',
    Home: 'Start',
  });
  // `a Pop` begins with a small letter, so `inPlace` translates it, here to `Pop` through `a {1}`.
  // Splitting `{2}-Artist: {1}` leaves empty pieces at both ends, which `sentence` drops.
  expect(said('a Pop')).toEqual(['Pop', '-Artist: ', who]);
  // A capital may begin a name, so `Home` stays although the table has `Start` for it.
  expect(said('Home')).toEqual(['Home', '-Artist: ', who]);
  expect(sentence` ${who} cover`).toEqual([' Cover von ', who]);
  expect(drawn`${'Home'} cover`).toBe('Cover von Home');
  speak(null);
  // `ordered` returns null without a translation, and `drawn` then joins the English pieces.
  expect(drawn`${'Home'} cover`).toBe('Home cover');
});

test('searches find what the screen says, and the English word', () => {
  speak(GERMAN);
  // Both words stand in one text, so a search in it can hit either.
  expect(inBothLanguages('Settings')).toBe('Settings\nOptionen');
});

test('a stranger cannot think of a text that is read for hours', async () => {
  // The real table, because the time depends on how many patterns fit the text and its gaps.
  const { default: texts } = await import('./texts/de.json');
  speak(texts, 'de');
  // 45 × 12 + 13 = 553 characters, and 572 with `Career actions for `, so the text is still below
  // `LONGEST` and is really read. Each `of` and `and` is another place where a gap could end;
  // `whole` remembers its results, so equal parts are not worked out again.
  const genre = `${'of A and A, '.repeat(45)}of A and buzz`;
  // What counts is that the call returns within Vitest's time limit. The German wording may change
  // freely.
  expect(inLanguage(`Career actions for ${genre}`)).toMatch('buzz');
});

test('a word with two senses has two translations', () => {
  speak({ Current: 'Aktuell', 'Current (account)': 'Girokonto', 'Current ({1})': 'Aktuell ({1})' });
  // No entry exists for the sense `job`, so the English word comes back, without its sense and not
  // as `Aktuell`.
  expect([inSense('Current', 'account'), inSense('Current', 'job')]).toEqual(['Girokonto', 'Current']);
  speak(null);
  expect(inSense('Current', 'account')).toBe('Current');
});

test('Japanese texts have Japanese signs', () => {
  speak(
    {
      'It is out.': '出ました。',
      'Fans love {1}.': 'ファンは{1}が大好きです。',
      'Fans love it.': '大好評です。',
      'Genre:': 'ジャンル：',
    },
    'ja',
  );
  // The first needs its space removed between sentences, the second after the colon. The last has
  // quotes within quotes, where the inner pair has to become 『』.
  const texts = ['It is out. Fans love it.', 'Genre: ', '“It is out.”', '“Fans love "Glass Tide".”'];
  expect(texts.map(inLanguage)).toEqual([
    '出ました。大好評です。',
    'ジャンル：',
    '「出ました。」',
    '「ファンは『Glass Tide』が大好きです。」',
  ]);
});

test.each([
  ['de', '„Glass Tide“'],
  ['fr', '«\u00a0Glass Tide\u00a0»'],
  ['ja', '「Glass Tide」'],
  ['es', '"Glass Tide"'],
])('titles stand in the quotes of their language: %s', (code, title) => {
  // The second translation is built from the expected title, so it already has the quotes of its
  // language. Spanish has no entry in `QUOTES`, so its quotes stay as they are.
  speak({ '{1} fell.': '{1} ↓', '"{1}" fell.': `${title.replace('Glass Tide', '{1}')} ↓` }, code);
  // The quotes stand in the pieces around the element, not in the gap, and must change there.
  const both = lineInLanguage(sentence`"${{ bold: 'Rust' }}" fell.`);
  expect(both).toEqual([title.split('Glass Tide')[0], { bold: 'Rust' }, `${title.split('Glass Tide')[1]} ↓`]);
  // Here the gap itself brings the English quotes along, and the template has none.
  expect(inLanguage(sentence`${'"Glass Tide"'} fell.`)).toBe(`${title} ↓`);
  expect(inLanguage(sentence`"${'Glass Tide'}" fell.`)).toBe(`${title} ↓`);
});

test.each([
  ['hi', 'Genre:', 'शैली:'],
  ['fr', 'Genre:', 'Genre (fr)\u00a0:'],
  ['fr', 'Genre: Pop', 'Genre (fr)\u00a0: Pop (fr)'],
])('signs are added as one writes them: %s, "%s"', (code, english, shown) => {
  // No key has a colon, so the sign is added by code: French gets a no-break space before it,
  // Hindi doesn't. The Hindi word ends in a vowel sign, not a letter, which `withSign` has to
  // accept as well.
  speak({ Genre: code === 'hi' ? 'शैली' : 'Genre (fr)', Pop: 'Pop (fr)' }, code);
  expect(inLanguage(english)).toBe(shown);
});

test('what somebody searches for keeps its own signs, and so do films', () => {
  // Only the title matters here, hence the cast. Its comma and quotes would turn into Japanese
  // signs if `isOwnName` didn't find it among the movies.
  useCareer(career({ movies: [{ title: 'Home, "Again"' } as Film] }));
  speak(
    {
      'Nothing matches “{1}”': '「{1}」は見つかりません',
      '"{1}" is out.': '「{1}」公開。',
      '{1} premieres.': '{1}が公開。',
    },
    'ja',
  );
  // The comma in the gap would become 、 if `titlesIn` didn't protect what stands in quotes in the
  // template.
  expect(inLanguage(sentence`"${'空, 風'}" is out.`)).toBe('「空, 風」公開。');
  expect(inLanguage(sentence`Nothing matches “${'海, "花"'}”`)).toBe('「海, "花"」は見つかりません');
  expect(inLanguage(sentence`${'Home, "Again"'} premieres.`)).toBe('Home, "Again"が公開。');
});

test('texts are sorted by the rules of the language in force, not of the phone', () => {
  // Spanish has ñ as a letter of its own after n, so `nz` comes before `ña`. German treats it as
  // an n with a mark, so `ña` comes first.
  const sorted = (code: string) => {
    speak({ One: 'nz', Two: 'ña' }, code);
    return ['One', 'Two'].toSorted(asShownInOrder);
  };
  expect([sorted('es'), sorted('de')]).toEqual([
    ['One', 'Two'],
    ['Two', 'One'],
  ]);
});

test('none of something is in the singular in French', () => {
  // `1 song` is needed for zero, too: `forOne` derives that key from `{1} songs`, and `wordsFor`
  // turns `1 titre` into `0 titre`.
  const french = { '1 song': '1 titre', '{1} songs': '{1} titres', 'You have {1}.': 'Tu as {1}.' };
  speak(french, 'fr');
  expect(['0 songs', '1 song', '10 songs', 'You have 0 songs.'].map(inLanguage)).toEqual([
    '0 titre',
    '1 titre',
    '10 titres',
    'Tu as 0 titre.',
  ]);
  // The same rule on the other path, where the gaps are known from `sentence`.
  expect([0, 1_000].map((songs) => inLanguage(sentence`${songs} songs`))).toEqual(['0 titre', '1000 titres']);
});

test('a title in an attribute stays as it was typed, and so does the handle of somebody called like a word', () => {
  speak({ Home: 'Start', 'Layout by: @{1}': 'Layout: @{1}' }, 'de');
  // Without its mark, even the small `home` would become `Start`, because `readGap` also tries a
  // word with a capital.
  const shown = [inLanguage(asNamed('Home')), inLanguage(sentence`Layout by: @${asNamed('home')}`)];
  // The marks are invisible word joiners, which would make equal-looking texts differ.
  expect(shown.map((text) => text.replaceAll('\u2060', ''))).toEqual(['Home', 'Layout: @home']);
  // Nothing in this name could be translated, so it gets no mark.
  expect(asNamed('Glass Tide')).toBe('Glass Tide');
});

test('what a sentence has in quotes stays as it is: a title, or what the player searches for', () => {
  speak(GERMAN, 'de');
  const made = ['Fans', 'Settings, Fans', '12 songs'].map((title) => sentence`“${title}” is gone.`);
  expect(made.map(inLanguage)).toEqual([
    '„Fans“ ist weg.',
    '„Settings, Fans“ ist weg.',
    '„12 songs“ ist weg.',
  ]);
  // After a reload, nobody knows any more how a notice was made.
  const stored = [
    '“Hype” is gone.',
    '“Settings, Hype” is gone.',
    '“13 songs” is gone.',
    '“Tide 2. Home!” is gone.',
  ];
  // The stored texts must differ from those made above: `sentence` still remembers “Fans” and “12
  // songs”, and `speak` doesn't clear that. With the same words, this would test the known gaps
  // again, not the reading of quotes.
  expect(stored.map(inLanguage)).toEqual([
    '„Hype“ ist weg.',
    '„Settings, Hype“ ist weg.',
    '„13 songs“ ist weg.',
    '„Tide 2. Home!“ ist weg.',
  ]);
});

test.each(['Home', 'HOME', 'Vol. 2: Home', 'Home · Fans', '12 songs', 'Settings. Fans.'])(
  'what a player calls %s keeps its name as a title, also behind its place and in a sentence',
  (name) => {
    speak({ ...GERMAN, Home: 'Start', 'Add to {1}': 'Zu {1} hinzufügen' }, 'de');
    // Alone, behind a number and in a gap, the name takes three different ways through the code.
    const shown = [asNamed(name), `1. ${asNamed(name)}`, sentence`Add to ${asNamed(name)}`].map(inLanguage);
    expect(shown.map((text) => text.replaceAll('\u2060', ''))).toEqual([
      name,
      `1. ${name}`,
      `Zu ${name} hinzufügen`,
    ]);
  },
);

test('a translation that is also an English word is not translated again', () => {
  speak({ Post: 'Posten', 'Post (on Chirp)': 'Post' });
  // `Post` would be read as the English word and become `Posten`, so it gets a mark in front. It
  // has none at its end, so one `replace` is enough below.
  const title = inSense('Post', 'on Chirp');
  expect(
    [title, inLanguage(title), inLanguage(`${title} · 3`)].map((text) => text.replace('\u2060', '')),
  ).toEqual(['Post', 'Post', 'Post · 3']);
  expect(inLanguage('Post')).toBe('Posten');
  speak(null);
});

test('texts are translated as they are drawn, and what players typed is not', () => {
  speak(GERMAN);
  translateWhatIsDrawn(true);
  // Reads the children back from the element, as they are after `h` has run.
  const children = (type: string, props: object, ...inside: unknown[]) =>
    (h(type, props, ...(inside as [])).props as { children: unknown }).children;
  expect(children('b', {}, 'Settings')).toBe('Optionen');
  // Neighbouring texts are joined before the lookup, as neither `12` nor ` songs` is a key. The
  // null keeps the `i` element in third place, and Preact matches children without keys by their
  // place.
  expect(children('p', {}, 12, ' songs', h('i', null))).toEqual(['12 Lieder', null, expect.anything()]);
  // `dir="auto"` and `bdi` mark what somebody typed, so `Fans` stays although it is in the table.
  expect(children('b', { dir: 'auto' }, 'Fans')).toBe('Fans');
  expect(children('bdi', {}, 'Fans')).toBe('Fans');
  expect(h('input', { placeholder: 'Settings' }).props.placeholder).toBe('Optionen');
});

// Region, case and underscore don't matter, `tl` is an older code for `fil`, and a language
// without texts or an empty tag falls back to English.
test.each([
  ['pt-BR', 'pt'],
  ['PT_pt', 'pt'],
  ['tl-PH', 'fil'],
  ['id-ID', 'id'],
  ['es-419', 'es'],
  ['ar-SA', 'en'],
  ['zh-CN', 'en'],
  ['', 'en'],
])('a phone in %s speaks %s', (tag, code) => {
  expect(normalizeLanguageCode(tag)).toBe(code);
});

test('a sentence that gets its dot later ends as others do in that language', () => {
  // The key has no dot, so `withSign` looks up `5 cities` and adds the Japanese 。 itself.
  speak({ '{1} cities': '{1}都市' }, 'ja');
  expect(inLanguage('5 cities.')).toBe('5都市。');
});
