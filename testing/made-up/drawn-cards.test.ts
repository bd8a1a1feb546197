import { expect, test, vi } from 'vitest';
import { splitStateForSave } from '../../src/core/images/take-pictures-out';
import { rehydrate } from '../../src/core/saving/rehydrate';
import { CURRENT_VERSION } from '../../src/core/slots/envelope';
import { replaceState, state } from '../../src/core/state';
import { dropWhatIsAbout } from '../../src/music/catalog/works/traces';
import { processNextWeek } from '../../src/sim/week/play-week';
import { weeklyHooks } from '../../src/sim/week/weekly-hooks';
import { career, song, useCareer } from '../careers';
import { cardsWork, drawCard } from './drawn-cards';

test('a list that a feature keeps is stored, read, shortened and forgotten like any other', () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  weeklyHooks.set([['drawn cards work', cardsWork]]);
  const luckySong = song();
  useCareer(career({ cash: 1_030, songs: [luckySong] }));
  for (let card = 0; card < 25; card++) drawCard();
  expect([state.tarotCards.length, state.cash]).toEqual([20, 30]);
  expect(drawCard).toThrow('You need $40.');

  const stored = JSON.parse(JSON.stringify(splitStateForSave(state).slim));
  stored.tarotCards = [null, { songId: luckySong.id, weeksLeft: '2' }];
  replaceState(rehydrate(CURRENT_VERSION, stored));
  expect(processNextWeek()).toBe(true);
  expect(state.tarotCards).toEqual([{ name: 'The Fool', week: 0, songId: luckySong.id, weeksLeft: 1 }]);

  dropWhatIsAbout({ ids: new Set([String(luckySong.id)]), titles: new Set() });
  expect(state.tarotCards).toEqual([]);
});
