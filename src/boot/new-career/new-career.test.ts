/*
 * Checks the creation of a career from opening a free slot to saving and reopening the result. The
 * tests drive the real draft, launch and saving code against a store in memory, a recorded page
 * and seeded chance. The import of the first-week wiring is needed for its effect: it fills the
 * steps that finishCreation runs. Draft, state and session are shared by the whole module, so a
 * test either sets what it needs or opens a slot first.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { memoryStore } from '../../../testing/memory-store';
import { seededChance, setChance } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { setPage } from '../../core/page';
import { markChanged } from '../../core/saving/changes';
import { rehydrate } from '../../core/saving/rehydrate';
import { flushSaveNow } from '../../core/saving/save-game';
import { session } from '../../core/saving/session';
import { isCareerRow, slotRegistry } from '../../core/saving/slot-registry';
import { loadFromSQLite } from '../../core/slots/career-store';
import { state } from '../../core/state';
import { getGameDateString } from '../../core/today';
import { setStore } from '../../platform/store/store';
import { currentView } from '../../shell/router/path';
import '../../wiring/first-week';
import { createNewSlot } from '../switch-career';
import {
  changeDraft,
  createStep,
  draft,
  nameArtist,
  randomizeArtistIdentity,
  setCustomAge,
  setCustomEra,
  switchCreateStep,
} from './draft';
import { chooseArtistPhoto } from './identity-step';
import { finishCreation } from './launch';
import type { OriginId } from './origins';
import { plannedDeath, startingFigures } from './starting-career';

/**
 * Taken before a test can change the draft. changeDraft replaces the object instead of writing
 * into it, so this one keeps the values of a fresh page.
 */
const PAGE_START = draft.value;
let store = memoryStore();
let page = recordPage();

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // The same seed before each test makes the rolled names, genres and years repeatable.
  setChance(seededChance(7));
  store = memoryStore();
  setStore(store);
  page = recordPage();
  draft.set(PAGE_START);
});

describe('a free slot is opened', () => {
  it('in place of the career before, with nothing of it, and stores nothing', async () => {
    // Cash, font and text size differ from those of a fresh career, so anything left over would
    // show.
    useCareer(career({ name: 'Vera Lune', cash: 900, settings: { uiFont: 'nunito', textSize: 130 } }));
    session.isReady = true;
    switchCreateStep(3);
    // What the player chose for the last artist has to survive. Only name, fanbase and genre are
    // rolled anew.
    const chosen = {
      year: 1977,
      origin: 'Rich Kid',
      birthName: 'Vera Lund',
      avatar: 'data:image/jpeg;base64,vera',
      lifespan: 'custom',
      lifespanText: 'Died: 5/1990',
      deathYear: '1990',
      deathMonth: '5',
    } as const;
    // "Vera Lune" can't come out of the dice, so the check that the name has changed can't fail by
    // chance.
    changeDraft({ ...chosen, name: 'Vera Lune' });
    createNewSlot(4);

    expect(state).toMatchObject({ name: 'Player', saveSlot: 4, cash: 0, reviews: [] });
    expect(state.settings).toEqual({ uiFont: 'archivo.default', textSize: 100, homeBgImage: null });
    expect([currentView.value, createStep.value, CHART_DATA.songs.length]).toEqual(['create', 1, 200]);
    // An opened slot doesn't count as a career until the launch.
    expect(isCareerRow(slotRegistry()[4])).toBe(false);
    expect(draft.value).toMatchObject(chosen);
    expect(draft.value.name).not.toBe('Vera Lune');
    expect(draft.value.fanbaseName).toBe(`${draft.value.name} Nation`);

    // Nothing of the career may be written yet. The one save allowed is that of the app's own
    // state.
    expect(await flushSaveNow()).toBe(false);
    const written = store.requests.filter(({ operation }) => operation === 'save');
    expect(written.map(({ key }) => key)).toEqual(['cvt_global_app_state']);
  });
});

it('calls the fans after their artist until the player names them', () => {
  randomizeArtistIdentity();
  // Types a name and returns the fanbase that results.
  const fans = (name: string) => {
    nameArtist(name);
    return draft.value.fanbaseName;
  };
  // The order matters. Emptying the name empties the fanbase too, and since the two still match,
  // the next name is followed again. The space after "Éloïse" is trimmed.
  expect(['É', '', 'Éloïse '].map(fans)).toEqual(['É Nation', '', 'Éloïse Nation']);
  changeDraft({ fanbaseName: 'Les Oiseaux' });
  expect(fans('Rico')).toBe('Les Oiseaux');
  // An emptied fanbase is also the player's choice: '' differs from "Rico Nation", so "Luna"
  // doesn't fill it.
  changeDraft({ fanbaseName: '' });
  expect(fans('Luna')).toBe('');
});

it('rolls a name with its fanbase, and one of five genres', () => {
  const genres = new Set<string>();
  // Sixty rolls are plenty to meet all five genres.
  for (let roll = 0; roll < 60; roll++) {
    randomizeArtistIdentity();
    genres.add(draft.value.genre);
    // The ending is optional, because two of the seven entries are empty.
    expect(draft.value.name).toMatch(/^\w+( (X|World|Boy|Girl|The Kid))?$/);
    expect(draft.value.fanbaseName).toBe(`${draft.value.name} Nation`);
  }
  expect([...genres].sort()).toEqual(['Alt', 'Hip Hop', 'Pop', 'R&B', 'Rock']);
});

it('gives the artist the photo that was picked', async () => {
  createNewSlot(1);
  // No picked picture stands for a player who cancels, and the default avatar stays.
  setPage({ pickImages: async () => [] });
  await chooseArtistPhoto();
  expect(draft.value.avatar).toBe('assets/avatar.svg');
  setPage({ pickImages: async () => ['data:image/jpeg;base64,one'] });
  await chooseArtistPhoto();
  // Passes the check of the names because opening the slot has already rolled a name and a
  // fanbase.
  finishCreation();
  expect(state.avatar).toBe('data:image/jpeg;base64,one');
});

// parseInt reads the leading digits, so "1999 or so" gives 1999. An empty text gives NaN, which
// fails both comparisons. A refused year leaves the 2024 of the fresh draft.
it.each([
  ['1', true, 1],
  ['12000', true, 12_000],
  ['1999 or so', true, 1_999],
  ['0', false, 2_024],
  ['', false, 2_024],
  // Browsers don't support such dates.
  ['300000', false, 2_024],
])('start year "%s"', (typed, isTaken, year) => {
  // The list is evaluated from left to right, so the year is read after the attempt to set it.
  expect([setCustomEra(typed), draft.value.year]).toEqual([isTaken, year]);
  expect(page.toasts.map(({ title }) => title)).toEqual(isTaken ? [] : ['Invalid Year']);
});

it.each([
  ['120', true, 120],
  ['121', false, 18],
  ['0', false, 18],
])('starting age "%s"', (typed, isTaken, startingAge) => {
  expect([setCustomAge(typed), draft.value.startingAge]).toEqual([isTaken, startingAge]);
});

// Easy adds 5000 cash and 50 buzz to normal: 50 and 0 become 5050 and 50 for the Street Rat. Hard
// halves the cash and lowers each skill to 5, extreme lowers them to 2, and neither leaves any
// buzz or fans.
it.each<[OriginId, number[][]]>([
  // Cash, buzz, fans, vocals, writing and production, for each difficulty from easy to extreme.
  [
    'Street Rat',
    [
      [5050, 50, 0, 30, 10, 10],
      [50, 0, 0, 30, 10, 10],
      [25, 0, 0, 5, 5, 5],
      [12, 0, 0, 2, 2, 2],
    ],
  ],
  [
    'Rich Kid',
    [
      [10000, 50, 0, 10, 10, 10],
      [5000, 0, 0, 10, 10, 10],
      [2500, 0, 0, 5, 5, 5],
      [100, 0, 0, 2, 2, 2],
    ],
  ],
  [
    'Influencer',
    [
      [5100, 250, 2000, 10, 10, 10],
      [100, 200, 2000, 10, 10, 10],
      [50, 0, 0, 5, 5, 5],
      [25, 0, 0, 2, 2, 2],
    ],
  ],
  [
    'Prodigy',
    [
      [5000, 50, 0, 40, 40, 40],
      [0, 0, 0, 40, 40, 40],
      [0, 0, 0, 5, 5, 5],
      [0, 0, 0, 2, 2, 2],
    ],
  ],
])('what a %s begins with', (origin, expected) => {
  // The difficulties stand in the order of the rows above, because the whole table is compared at
  // once.
  const figures = (['easy', 'normal', 'hard', 'extreme'] as const).map((difficulty) => {
    const { cash, buzz, fans, vocals, writing, production } = startingFigures(origin, difficulty);
    return [cash, buzz, fans, vocals, writing, production];
  });
  expect(figures).toEqual(expected);
});

describe('the month of death', () => {
  const death = (lifespan: 'natural' | '27' | 'peak' | 'custom', deathYear = '', deathMonth = '') =>
    plannedDeath({ lifespan, year: 2024, deathYear, deathMonth });

  it('follows the plan', () => {
    // With a start in 2024, these plans end 7 and 15 years later.
    expect([death('27').year, death('peak').year]).toEqual([2031, 2039]);
    // The natural end lies 50 to 69 years after the start. 400 draws are enough to meet both ends
    // of that range.
    const years = Array.from({ length: 400 }, () => death('natural').year);
    expect([Math.min(...years), Math.max(...years)]).toEqual([2074, 2093]);
    // The typed month counts from 1 and the stored one from 0, so "1" becomes 0. An empty month
    // gives 12, one past December.
    expect(death('custom', '2024', '1')).toEqual({ year: 2024, month: 0 });
    // An invalid month is stored as null, and must not come back as January.
    expect(death('custom', '2030', '')).toEqual({ year: 2030, month: 12 });
  });

  // The first two hold no number, the others lie before the start in 2024. The start year itself
  // is accepted, as the test above shows.
  it.each(['', 'soon', '0', '2023'])('is refused for the year "%s"', (year) => {
    expect(() => death('custom', year, '5')).toThrow('Death year must be in the future!');
  });
});

describe('a career is launched', () => {
  // Spaces around the names and 90 letters in the birth name put the trimming and the limit of 80
  // to work. Year 77 has to stay 77, although JavaScript's Date constructor would read it as 1977.
  const create = () => {
    createNewSlot(2);
    changeDraft({
      name: '  Nova X ',
      birthName: ` ${'N'.repeat(90)}`,
      fanbaseName: ' Novas ',
      sex: 'Female',
      genre: 'Alté',
      country: 'NG',
      year: 77,
      startingAge: 21,
      origin: 'Influencer',
      difficulty: 'easy',
      lifespan: 'peak',
    });
  };

  it('with the artist as described and a world around them', () => {
    create();
    finishCreation();
    // Compares only the fields listed. The figures are those of an Influencer on easy, and the
    // peak plan ends 15 years after 77, in 92.
    expect(state).toMatchObject({
      name: 'Nova X',
      birthName: 'N'.repeat(80),
      fanbaseName: 'Novas',
      sex: 'Female',
      genre: 'Alté',
      country: 'NG',
      avatar: 'assets/avatar.svg',
      difficulty: 'easy',
      startingAge: 21,
      saveSlot: 2,
      week: 1,
      cash: 5100,
      buzz: 250,
      fans: 2000,
      energy: 100,
      creditScore: 500,
      skills: { vocals: 10, writing: 10, production: 10, producing: 10 },
      installedPacks: ['default'],
      deathDate: { year: 92 },
      emails: [{ sender: 'Manager', subject: 'Welcome to the Industry', time: 'Jan 1, 77' }],
    });
    expect(getGameDateString()).toBe('Jan 1, 77');
    expect(CHART_DATA.songs.length).toBeGreaterThanOrEqual(200);
    expect(session).toMatchObject({ isReady: true, hasImages: true, hasChartWorld: true });
  });

  // The second value tells whether the store can be sure that something is missing, the third is a
  // career found in the slot after all. Only the first case lets the old data go as soon as the
  // slot is opened.
  it.each([
    ['is free', true, null],
    ['may be free', false, null],
    ['only seems to be free', true, { name: 'Vera Lune', week: 9, songs: [] }],
  ])('in a slot that %s, without what an earlier career left', async (_, isSure, stored) => {
    store.knowsWhatIsMissing = () => isSure;
    const left = ['chartData_slot_2', 'chartArtists_slot_2', 'gameImages_slot_2'];
    for (const key of left) await store.save(key, { old: true });
    if (stored) await store.save('gameState_slot_2', stored);
    create();
    // Lets the reading that the opening began come to its end.
    await new Promise((read) => setTimeout(read));
    // What may belong to a career is left alone until the launch.
    expect(left.filter((key) => store.stored(key))).toEqual(isSure && !stored ? [] : left);
    finishCreation();
    // welcomePlayer, which saves after the introduction, doesn't run here, so the test saves by
    // itself.
    markChanged();
    expect(await flushSaveNow()).toBe(true);

    expect(store.stored('chartArtists_slot_2')).toBeFalsy();
    expect(store.stored('chartData_slot_2')).toMatchObject({ songs: expect.any(Array) });
    expect(slotRegistry()[2]?.name).toBe('Nova X');
    const found = await loadFromSQLite(2);
    const { date, ...reopened } = rehydrate(found!.version, found!.state);
    const { date: launched, ...running } = state;
    // The trip through JSON drops undefined fields, as storing does. It would also turn a Date
    // into text, so the date is compared separately.
    expect(reopened).toMatchObject(JSON.parse(JSON.stringify(running)));
    expect(date).toEqual(launched);
  });

  it.each([
    ['no name', { name: '  ' }, 'Enter Artist Name!'],
    ['the name of a free slot', { name: 'New Career' }, `"New Career" can't be an artist name.`],
    ['the name of an outlet', { name: 'Pop Zone' }, `"Pop Zone" can't be an artist name.`],
    ['no fanbase', { fanbaseName: '' }, 'Name your Fanbase!'],
    ['a death without a date', { lifespan: 'custom' as const }, 'Death year must be in the future!'],
  ])('not with %s', (_case, change, message) => {
    create();
    changeDraft(change);
    // Kept to compare the object itself: replaceState must not have been reached. The imported
    // state is read anew below.
    const before = state;
    expect(finishCreation).toThrow(message);
    expect([state === before, state.name, session.isReady]).toEqual([true, 'Player', false]);
  });
});
