/*
 * Runs the tarot feature without a browser, on a career built for each test. `reopen` stands for
 * closing and loading the game: the state is split, turned into JSON, optionally altered and read
 * back, so the tests can tell what is stored from what lives in memory.
 */
import { expect, test, vi } from 'vitest';
import { splitStateForSave } from '../../src/core/images/take-pictures-out';
import { rehydrate } from '../../src/core/saving/rehydrate';
import { CURRENT_VERSION } from '../../src/core/slots/envelope';
import { replaceState, state } from '../../src/core/state';
import { dropWhatIsAbout } from '../../src/music/catalog/works/traces';
import { processNextWeek } from '../../src/sim/week/play-week';
import { weeklyHooks } from '../../src/sim/week/weekly-hooks';
import { career, song, useCareer } from '../careers';
import { take } from '../choice';
import { cardsWork, drawCard } from './drawn-cards';
import { choices } from './feature.choices';
import { question, writeQuestion } from './question';

/** The phone closes the game, and the career is loaded again. */
function reopen(change = (_stored: { tarotCards: unknown }) => {}): void {
  const stored = JSON.parse(JSON.stringify(splitStateForSave(state).slim));
  change(stored);
  replaceState(rehydrate(CURRENT_VERSION, stored));
}

test('a list that a feature keeps is stored, read, shortened and forgotten like any other', () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // The weekly hooks are replaced by this one, so that nothing else of the week touches the cards.
  weeklyHooks.set([['drawn cards work', cardsWork]]);
  const luckySong = song();
  useCareer(career({ cash: 1_030, songs: [luckySong] }));
  for (let card = 0; card < 25; card++) drawCard();
  // 25 cards at $40 cost $1,000 of the $1,030, which leaves $30. The list keeps its newest 20.
  expect([state.tarotCards.length, state.cash]).toEqual([20, 30]);
  expect(drawCard).toThrow('You need $40');

  reopen((stored) => {
    // A damaged save: one entry is null, the other lacks most fields and has its number as text.
    stored.tarotCards = [null, { songId: luckySong.id, weeksLeft: '2' }];
  });
  expect(processNextWeek()).toBe(true);
  // The null is gone, missing fields have their least values, and '2' was read as 2 before the
  // week took one off.
  expect(state.tarotCards).toEqual([
    { name: 'The Fool', question: '', week: 0, songId: luckySong.id, weeksLeft: 1 },
  ]);

  // Ids are compared as text here, so the song's number is converted.
  dropWhatIsAbout({ ids: new Set([String(luckySong.id)]), titles: new Set() });
  expect(state.tarotCards).toEqual([]);
});

test('a question is answered once, and forgotten when the phone closes the game', () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  useCareer(career({ cash: 100, songs: [song()] }));
  writeQuestion('Will they sing?');
  reopen();
  expect(question.value).toBeNull();
  writeQuestion('Will they dance?');
  drawCard();
  drawCard();
  // Newest first: the first draw used up the question, so the second has an empty one.
  expect(state.tarotCards.map(({ question }) => question)).toEqual(['', 'Will they dance?']);
  expect(question.value).toBeNull();
});

test('what a player can do there takes what it says', async () => {
  useCareer(career({ cash: 1_000, songs: [song()] }));
  for (const [name, idea] of Object.entries(choices)) {
    const choice = idea();
    // An idea that offers nothing gives no `true` and fails here, so the career needs a song and
    // enough cash.
    expect(choice && (await take(choice)), name).toBe(true);
  }
});
