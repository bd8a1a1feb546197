/*
 * Tests the two lyric helpers on a real session: what they add to the pad, what they charge and
 * when they refuse. Each test starts with a new song and $500, and chance is fixed so that the
 * picked text is known.
 */
import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import { state } from '../../../core/state';
import { openSongCreator } from '../enter';
import { saveDraft } from '../leave';
import { createSongFull } from '../record-song';
import { changeSession, session } from '../session';
import {
  checkAssistantPrice,
  generateAiLyrics,
  generateCustomAiLyrics,
  LONGEST_LYRICS,
  type LyricWish,
} from './lyrics';

const WISH: LyricWish = { mood: 'Party', word: '', style: 'Simple' };
const pad = () => session.value!.lyrics;

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  useCareer(career({ cash: 500 }));
  openSongCreator();
  // With 0 the first entry is picked: the first quick line, or the verse around the word.
  setChance(() => 0);
});
// Chance is shared by the whole module, so it has to be put back.
afterEach(() => setChance(Math.random));

it('writes below what the player wrote, and keeps it all with the draft and the song', () => {
  changeSession({ lyrics: 'Mine\n', themes: ['Love', 'Party'] });
  generateAiLyrics();
  // The break after "Mine" is trimmed and one blank line is put in, so there aren't two.
  expect(pad()).toMatch(/^Mine\n\n.*love, party.*\n.+$/);
  const written = pad();
  saveDraft();
  expect(state.songCreationDraft?.lyrics).toBe(written);
  openSongCreator(true);
  expect(pad()).toBe(written);
  state.cash = 5_000;
  expect(createSongFull({ ...session.value!, title: 'Mine' }).song.lyrics).toBe(written);
});

// `lines` counts blank lines too: a hook gives 4 + 1 + 4 = 9. `$&` would be special in a text
// replacement, so it must come through unchanged. A luck of 0.9 picks the verse without the word.
test.each<[what: string, wish: Partial<LyricWish>, luck: number, lines: number, has: RegExp]>([
  ['a word of the player', { word: ' $& Rosie ' }, 0, 4, /\n.*\n.*\$& Rosie .*\n/],
  ['only blanks', { word: '  ' }, 0, 4, /Put anything on/],
  ['the other verse', { word: 'Rosie' }, 0.9, 4, /^(?!.*Rosie)/s],
  ['a mood without verses of its own', { mood: 'Angry' }, 0.9, 2, /./],
  ['a hook', { style: 'Repetitive' }, 0, 9, /\n\n\(Hook\)\n.*\nParty vibes, Party vibes,\n/],
  ['a second verse', { style: 'Complex' }, 0, 10, /\n\n\(Verse 2\)\n/],
])('the assistant is paid for %s', (_what, wish, luck, lines, has) => {
  setChance(() => luck);
  generateCustomAiLyrics({ ...WISH, ...wish });
  expect(pad()).toMatch(has);
  // 500 − 200 = 300, whatever the mood and style.
  expect([pad().split('\n').length, state.cash]).toEqual([lines, 300]);
});

it('takes nothing for nothing', () => {
  // One dollar short. The early check and the final one refuse with different words.
  state.cash = 199;
  expect(checkAssistantPrice).toThrow('AI Writer costs $200.');
  expect(() => generateCustomAiLyrics(WISH)).toThrow('Need $200.');
  state.cash = 500;
  changeSession({ lyrics: 'x'.repeat(LONGEST_LYRICS) });
  expect(() => generateCustomAiLyrics(WISH)).toThrow('Cut a few lines to make room.');
  // Without a session the call does nothing, and after the full pad the cash is still 500.
  session.set(null);
  generateCustomAiLyrics(WISH);
  expect([state.cash, page.toasts]).toEqual([500, []]);
});
