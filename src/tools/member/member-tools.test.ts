/*
 * Checks the member tools from the outside: every choice of the feature can be taken, a new name
 * follows the rules, and the skill editor keeps its fields in step. Each test starts with
 * recordPage and a fresh career, because the tools write to the shared state.
 */
import { expect, test, vi } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { take } from '../../../testing/choice';
import { richCareer } from '../../../testing/showcase';
import { setChance } from '../../core/chance';
import { appState } from '../../core/slots/app-state';
import { state } from '../../core/state';
import { choices } from './feature.choices';
import { executeRenameVIP } from './identity/rebrand';
import { currentSkills, premiumSaveSkills } from './skills/edit-skills';

test('every tool gives what it says, to a second tap as well', async () => {
  vi.useFakeTimers();
  recordPage();
  setChance(() => 0.2);
  // Every idea gets its own career, and the gift is made available again, so that a tool can't use
  // up what a later one needs.
  for (const [name, idea] of Object.entries(choices)) {
    useCareer({ ...richCareer(), week: 301, isTributeWaiting: true });
    state.settings.mogulInfiniteEnergy = false;
    appState.monthlyGiftAvailable = true;
    const choice = idea();
    expect(choice, name).toBeTruthy();
    // The empty choice is there for the types only, since the check above has already failed if
    // there was none.
    const taken = take(choice || { tap() {} });
    // The timers are false ones, so the choice is started first and awaited after they have been
    // moved on. Awaiting it at once could wait for ever.
    await vi.advanceTimersByTimeAsync(5_000);
    expect(await taken, name).toBe(true);
  }
  setChance(Math.random);
  vi.useRealTimers();
});

test('a rebrand is announced each time, unless the name is blank or not a name for artists', () => {
  recordPage();
  useCareer(career());
  executeRenameVIP('  Nova Reyes ');
  executeRenameVIP('Nova Reyes');
  expect(state.name).toBe('Nova Reyes');
  expect(state.posts.map(({ text }) => text)).toEqual([
    "New era. New name. It's officially Nova Reyes now. 🚀",
    "New era. New name. It's officially Nova Reyes now. 🚀",
  ]);
  // The first is blank after trimming, the others are refused as official names. None of them may
  // change the state, which the next line checks.
  for (const name of ['  ', 'Player', 'New Career']) expect(() => executeRenameVIP(name)).toThrow();
  expect(state.name).toBe('Nova Reyes');
});

test('the skill editor writes all skills, and production where both are read', () => {
  recordPage();
  const { skills } = career();
  // The two production fields differ on purpose, 55 and 10, to show that saving brings both to the
  // value of producing.
  useCareer(career({ skills: { ...skills, vocals: 30.4, producing: 55, production: 10 } }));
  const shown = currentSkills();
  expect([shown.vocals, shown.producing]).toEqual([30, 55]);
  // Vocals were shown rounded, so 30.4 is saved as 30, and a charisma of 140 is cut to 100.
  premiumSaveSkills({ ...shown, charisma: 140 });
  expect(state.skills).toMatchObject({ vocals: 30, charisma: 100, producing: 55, production: 55 });
  premiumSaveSkills({ ...shown, producing: 70 });
  expect(state.skills).toMatchObject({ producing: 70, production: 70 });
});
