/*
 * Follows the player in and out of the studio: starting, recording, leaving, saving, resuming and
 * discarding a song. The tests watch three things together, namely the open `session`, the draft
 * in `state.songCreationDraft`, and the pages and toasts that `recordPage` notes down. Within a
 * test the steps build on each other, so their order matters.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../testing/careers';
import { answerTap, Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { keepOpenSession } from './draft';
import { clearDraftAndOpen, openSongCreator } from './enter';
import { finished, replay, studioSteps } from './go-on';
import { discardDraft, saveDraft } from './leave';
import { freshSession } from './new-session';
import { changeSession, session } from './session';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  useCareer(career({ cash: 50_000, genre: 'R&B' }));
});

const { goOn, stepBack } = studioSteps;
const opened = () => page.opened.map(([name]) => name);

it('records a song in three steps, and then opens a fresh session, so that nobody pays for it twice', () => {
  openSongCreator(false, freshSession());
  // The refusal names the field to correct, and the session stays on its step, so the three steps
  // below still suffice.
  expect(goOn).toThrow(new Refusal('Error', 'Give your track a title first.').at('studio-title'));
  changeSession({ title: 'Glass Tide', takes: 3, sample: { ...SAMPLE, cleared: true } });
  for (let step = 1; step <= 3; step++) goOn();
  // The second half of a double tap.
  goOn();
  // The fourth `goOn` finds no session and does nothing: there is one song, and the cash has been
  // reduced from 50,000 to 45,000 only once.
  expect([session.value, state.songs.length, state.cash]).toEqual([null, 1, 45_000]);
  expect(finished.value?.id).toBe(state.songs[0]!.id);
  expect(opened()).toEqual(['studio-session', 'songs', 'song-summary-full']);

  // The song was recorded, so no draft is left to resume, and `replay` ends in a fresh session
  // with that message.
  replay();
  expect(session.value).toEqual(freshSession());
  expect(page.toasts.at(-1)?.message).toBe('Draft not found. Starting fresh.');
});

it('asks what becomes of a song that was left, and of one that is being left', () => {
  openSongCreator();
  changeSession({ title: 'Half', takes: 5 });
  // One step forward takes two steps back to leave: the first returns to the start, and the second
  // raises the question. Until it is answered, the session stays open.
  goOn();
  stepBack();
  stepBack();
  expect(opened().at(-1)).toBe('unsavedSession');
  expect(session.value).not.toBeNull();
  saveDraft();
  expect([session.value, opened().at(-1)]).toEqual([null, 'songs']);

  // Without the argument, a waiting draft leads to a question and the result false. With true, the
  // draft is resumed directly.
  expect(openSongCreator()).toBe(false);
  expect(opened().at(-1)).toBe('foundDraft');
  expect(openSongCreator(true)).toBe(true);
  expect(session.value).toMatchObject({ title: 'Half', takes: 5 });
  discardDraft();
  expect(state.songCreationDraft).toBeUndefined();

  expect(openSongCreator(true)).toBe(true);
  expect(page.toasts.at(-1)?.message).toBe('Draft not found. Starting fresh.');
  expect(session.value).toMatchObject(freshSession());
});

test('a new start gives the old song up, and a career break touches nothing', () => {
  state.songCreationDraft = { title: 'Old' };
  state.careerEvolution = BREAK;
  // The break must be checked before anything is changed, or the refusal would cost the player the
  // old draft.
  expect(() => openSongCreator(true)).toThrow('This action unlocks in 4 weeks.');
  expect([session.value, state.songCreationDraft.title]).toEqual([null, 'Old']);
  state.careerEvolution = undefined;
  clearDraftAndOpen();
  expect([session.value?.title, state.songCreationDraft]).toEqual(['', undefined]);
});

test('nobody throws a song away by a tap that comes before they could read the question', () => {
  state.songCreationDraft = { title: 'Half' };
  openSongCreator(true);
  // Makes every tap count as too early, so both ways of discarding must throw before they touch
  // the session or the draft. The call without an argument below ends this.
  answerTap(() => false);
  for (const throwAway of [clearDraftAndOpen, discardDraft]) expect(throwAway).toThrow();
  answerTap();
  expect([session.value?.title, state.songCreationDraft.title]).toEqual(['Half', 'Half']);
});

it('survives the end of the game, unless the player had emptied it', () => {
  openSongCreator();
  changeSession({ title: 'Almost' });
  keepOpenSession();
  expect(state.songCreationDraft?.title).toBe('Almost');
  // An emptied song isn't worth a question: stepping back closes the session and also removes the
  // draft that was kept before.
  changeSession({ title: '' });
  stepBack();
  expect([session.value, state.songCreationDraft]).toEqual([null, undefined]);

  openSongCreator();
  // A sample alone isn't worth keeping until its licence is cleared, which is why the same call
  // stores nothing now and a draft after the next change.
  changeSession({ sample: { ...SAMPLE, cleared: false } });
  keepOpenSession();
  expect(state.songCreationDraft).toBeUndefined();
  changeSession({ sample: { ...SAMPLE, cleared: true } });
  keepOpenSession();
  expect(state.songCreationDraft).toMatchObject({ sample: { songTitle: 'Old Gold', cleared: true } });
  // The player has paid for a licence, so closing the studio must ask first.
  stepBack();
  expect([opened().at(-1), session.value?.sample?.cleared]).toEqual(['unsavedSession', true]);
  discardDraft();

  // A draft that the player saved stays, even if they only look at it.
  state.songCreationDraft = { title: '', themes: ['Dark'] };
  openSongCreator(true);
  stepBack();
  expect(state.songCreationDraft).toEqual({ title: '', themes: ['Dark'] });
});

/**
 * Stands below the tests that use it, which works because their callbacks run only after the whole
 * module has been evaluated.
 */
const SAMPLE = {
  songTitle: 'Old Gold',
  artistName: 'The Elders',
  streams: 9,
  clearanceFee: 1,
  ownSong: false,
};
/**
 * The four weeks reappear in the refusal that the test above expects.
 */
const BREAK = { break: { active: true, type: 'short', remainingWeeks: 4 } } as typeof state.careerEvolution;
