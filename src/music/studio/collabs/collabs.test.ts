/*
 * Tests the talks with guests, the odds behind them, and the pool of artists with the names the
 * player gives them. Fake timers stand in for the pauses, and a fixed draw replaces luck, so each
 * test decides the answer and then moves the clock to receive it. What the player would see is
 * read from the recorded page. Every test starts in an open studio with the same cash and buzz.
 */
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../../testing/careers';
import { adjustChirpRelationship, chirpRelation } from '../../../common/chirp-relations';
import { setChance } from '../../../core/chance';
import { emptyChartWorld, replaceChartWorld } from '../../../core/chart-world';
import type { ChartArtist } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { renameCollab, resetCollabName } from '../../../world/artists/collab-names';
import { buildFullCollabPool } from '../../../world/artists/collab-pool';
import { foundArtistPool, resetArtistPool } from '../../../world/artists/pool';
import { openSongCreator } from '../enter';
import { studioSteps } from '../go-on';
import { discardDraft } from '../leave';
import { changeSession, session } from '../session';
import {
  acceptance,
  addCollabToSession,
  attemptCollabNegotiation,
  eagerness,
  openAdvancedCollabMenu,
} from './collab-talks';

const artist = (name: string, buzz: number, fields: Partial<ChartArtist> = {}) =>
  ({ name, buzz, pic: `${name}.jpg`, totalFans: 1, isPlayer: false, ...fields }) as ChartArtist;
/**
 * With the starting buzz of 150 and a neutral relation these terms give odds of exactly 0.5: 150
 * isn't more than twice 100, so there is no bonus for fame.
 */
const terms = { name: 'Mara Fox', price: 900, requiredBuzz: 100, willingness: 0.5 };
/**
 * Undefined when no session is open, which differs from an open session without guests.
 */
const guests = () => session.value?.collabs.map(({ name }) => name);

let page: PageRecord;
beforeEach(() => {
  vi.useFakeTimers();
  page = recordPage();
  useCareer(career({ cash: 10_000, buzz: 150 }));
  openSongCreator();
});
// The draw, the charts and the artist pool are shared by the whole module, so a test that changed
// them would otherwise affect the next.
afterEach(() => {
  vi.useRealTimers();
  setChance(Math.random);
  replaceChartWorld(emptyChartWorld());
  resetArtistPool();
});

const answers = () => page.opened.filter(([name]) => name === 'collabAnswer').map(([, answer]) => answer);
/**
 * A draw of 0 is below even the lowest odds of 0.05, and 0.99 is above the highest of 0.95, so the
 * answer is certain whatever the terms.
 */
const agree = () => setChance(() => 0);
const refuse = () => setChance(() => 0.99);

it('adds a guest who agrees, for nothing yet, and who likes the player better for it', () => {
  agree();
  attemptCollabNegotiation(terms);
  expect(guests()).toEqual([]);
  vi.advanceTimersByTime(2_000);
  expect(session.value!.collabs).toEqual([{ name: 'Mara Fox', price: 900 }]);
  // The fee is untouched because it is due at recording. The relation starts at 50 and gains 4.
  expect([state.cash, chirpRelation('MaraFox')]).toEqual([10_000, 54]);
  expect(answers()).toEqual([{ kind: 'accepted', name: 'Mara Fox', price: 900 }]);
});

it('can be recorded while an artist is still thinking, and then without them', () => {
  agree();
  changeSession({ title: 'Both of Us' });
  changeSession({ step: 3 });
  attemptCollabNegotiation(terms);
  // Recording ends the session before the two seconds are over, so the answer has no session left
  // to join.
  studioSteps.goOn();
  vi.advanceTimersByTime(2_000);
  expect(state.songs[0]).toMatchObject({ title: 'Both of Us', collabs: [] });
});

test.each([
  [0.95, 50, 95],
  [0.3, 80, 44],
  [0.1, 0, 5],
])('with a willingness of %f and a relation of %i, the hype is %i', (willingness, relation, hype) => {
  // The relation starts at 50, so adding the difference lands on the wanted value.
  adjustChirpRelationship('MaraFox', relation - 50);
  expect(eagerness({ ...terms, willingness })).toBe(hype);
});

it('opens the menu again after a refusal, wherever the player is, if there is room for a guest', () => {
  refuse();
  attemptCollabNegotiation(terms);
  vi.advanceTimersByTime(2_000);
  expect([guests(), chirpRelation('MaraFox')]).toEqual([[], 49]);
  // The high draw also picks the last of the reasons.
  expect(answers()).toEqual([{ kind: 'declined', reason: 'they want more money' }]);
  vi.advanceTimersByTime(2_000);
  expect(page.opened.at(-1)).toEqual(['collab-menu']);

  attemptCollabNegotiation(terms);
  vi.advanceTimersByTime(2_000);
  // Four guests fill the song between the refusal and the return of the menu, so the menu throws
  // and the refusal stays the last page opened.
  for (const name of ['A', 'B', 'C', 'D']) addCollabToSession(name, 1);
  expect(() => vi.advanceTimersByTime(2_000)).toThrow('Max 4 collaborators allowed.');
  expect(page.opened.at(-1)![0]).toBe('collabAnswer');
});

test.each([
  ['left the studio', () => discardDraft()],
  [
    'began another song',
    () => {
      discardDraft();
      openSongCreator();
    },
  ],
  [
    'opened another career',
    () => {
      useCareer(career());
      openSongCreator();
    },
  ],
])('gives no answer to a player who %s', (_what, leave) => {
  agree();
  attemptCollabNegotiation(terms);
  leave();
  vi.advanceTimersByTime(5_000);
  expect(answers()).toEqual([]);
  // The fallback covers the player who left the studio and has no session at all.
  expect(guests() ?? []).toEqual([]);
  expect(state.chirpRelations).toEqual({});
});

it('holds four guests, however many agree at once, and each of them once', () => {
  agree();
  for (const name of ['A', 'B', 'C']) addCollabToSession(name, 1);
  expect(() => addCollabToSession('C', 1)).toThrow('Artist already added!');
  // Asking doesn't check the room, so D and E are both asked while one place is left. D's answer
  // takes it and E's then throws.
  attemptCollabNegotiation({ ...terms, name: 'D' });
  attemptCollabNegotiation({ ...terms, name: 'E' });
  expect(() => vi.advanceTimersByTime(2_000)).toThrow('Max 4 collaborators allowed.');
  expect(guests()).toEqual(['A', 'B', 'C', 'D']);
  expect(openAdvancedCollabMenu).toThrow('Max 4 collaborators allowed.');
});

it('asks nobody who would not read it, or whom the player cannot pay', () => {
  // Both requests miss by one: 151 against a buzz of 150, and 10,001 against 10,000 in cash.
  attemptCollabNegotiation({ ...terms, requiredBuzz: 151 });
  expect(answers()).toEqual([{ kind: 'ignored', name: 'Mara Fox', requiredBuzz: 151 }]);
  expect(() => attemptCollabNegotiation({ ...terms, price: 10_001 })).toThrow('You need $10.0K');
  vi.advanceTimersByTime(5_000);
  // The clock has run past any pause, so the request the player couldn't pay for never started a
  // talk.
  expect(answers()).toHaveLength(1);
});

test.each([
  ['a legend and a famous player', 2_500, 1_000, 0.3, 50, 0.6],
  ['the same among friends', 2_500, 1_000, 0.3, 80, 0.8],
  ['twice the buzz is not more than twice', 2_000, 1_000, 0.3, 50, 0.3],
  ['a beginner', 1, 0, 0.95, 100, 0.95],
  ['an enemy', 0, 0, 0.1, 0, 0.05],
])('%s', (_what, buzz, requiredBuzz, willingness, relation, odds) => {
  Object.assign(state, { buzz, chirpRelations: { MaraFox: relation } });
  const asked = { ...terms, requiredBuzz, willingness };
  expect(acceptance(asked)).toBeCloseTo(odds);
});

it('lists everybody once: the roster before the charts, the charts before mere names', () => {
  // VERA LUNE is the player in other letters and the charted "ellie  lapttop" matches an artist of
  // the roster, so neither may appear among the entries added after the roster.
  foundArtistPool(['Нова', '星野', 'Lone Name', 'VERA LUNE']);
  const player = artist('Vera Lune', 900, { isPlayer: true });
  const artists = [player, artist('ellie  lapttop', 900), artist('Nobody Known', 0), artist('Titan', 12_000)];
  replaceChartWorld({ ...emptyChartWorld(), artists });
  agree();
  const pool = buildFullCollabPool();
  expect(pool.slice(0, 2).map(({ name }) => name)).toEqual(['Closet Booth Clay', 'Ellie Laptop']);
  expect(
    pool.slice(53).map(({ name, tier, price, requiredBuzz }) => [name, tier, price, requiredBuzz]),
  ).toEqual([
    ['Nobody Known', 'Rising', 80_000, 40],
    ['Titan', 'Iconic', 9_600_000, 4_800],
    ['Нова', 'Street', 12_000, 10],
    ['星野', 'Rising', 70_000, 38],
    ['Lone Name', 'Global Star', 300_000, 86],
  ]);
  // Index 54 is Titan, the second entry of the slice that starts at 53.
  expect(pool[54]!.willingness).toBe(0.1);
});

it('calls artists what the player calls them, unless the industry was edited', () => {
  const shown = (origName: string) => buildFullCollabPool().find((each) => each.origName === origName)?.name;
  // A space and a zero-width space together still count as blank.
  expect(() => renameCollab('Ellie Laptop', ' \u200b')).toThrow('Name cannot be blank.');
  renameCollab('Ellie Laptop', ' El ');
  expect(shown('Ellie Laptop')).toBe('El');
  // An edit of the industry wins over the player's own name for Ellie, and a deleted artist leaves
  // the pool. Once the edits are gone, the earlier rename shows again.
  state.npcEdits = {
    'Ellie Laptop': { orig: 'Ellie Laptop', name: 'Eleanor' },
    'Basement Bray': { orig: 'Basement Bray', name: 'Basement Bray', deleted: true },
  };
  expect([shown('Ellie Laptop'), shown('Basement Bray')]).toEqual(['Eleanor', undefined]);
  state.npcEdits = {};
  // Two artists can't have the same name, so the first one keeps it.
  renameCollab('Basement Bray', 'EL');
  expect([shown('Ellie Laptop'), shown('Basement Bray')]).toEqual(['El', undefined]);
  // An artist's own name in other case counts as no rename, so the original spelling returns and
  // nothing stays stored.
  renameCollab('Basement Bray', 'basement bray');
  resetCollabName('Ellie Laptop');
  expect([shown('Ellie Laptop'), shown('Basement Bray')]).toEqual(['Ellie Laptop', 'Basement Bray']);
  expect(state.artistRenames).toEqual({});
});
