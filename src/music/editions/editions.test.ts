/*
 * Checks the offers and confirmations for editions of an album, along with its listening party and
 * film. Most tests start from the same released album, call the functions with its id and compare
 * the shared state, the toasts and the refusals. A refusal is thrown, while some other obstacles
 * only show a toast and give null, and the tests keep the two apart.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { Project } from '../../core/record/project';
import { state } from '../../core/state';
import { getDeluxeSongs } from '../catalog/tracks';
import { albumForFilm } from '../promotion/rollout/album-film';
import { albumForParty, confirmListeningParty } from '../promotion/rollout/listening-party';
import { albumForDeluxe, albumForReissue, confirmCreateDeluxe, confirmCreateReissue } from './editions';

let page: PageRecord;
/**
 * A function, because the page is replaced before each test and collects toasts as the test goes
 * on.
 */
const told = () => page.toasts.map(({ title }) => title);

/** A released album with two songs. Careers store the newest song first. */
function released(fields: Partial<Project> = {}): Project {
  // The given fields come last, so they override the defaults, even the id that the songs then
  // use.
  const album = project({ id: 100, title: 'Tides', status: 'released', songs: [1, 2], ...fields });
  const songs = [song({ id: 2, project: album.id }), song({ id: 1, project: album.id })];
  // The cash pays for exactly one deluxe edition.
  useCareer(career({ cash: 5_000, songs, projects: [album] }));
  return album;
}

beforeEach(() => {
  page = recordPage();
});

test('a deluxe edition starts empty, and knows the album also when that is gone', () => {
  const album = released({ genre: 'Rock', certifications: ['Gold'], physicalSales: 900, chartPeak: 1 });
  expect(albumForDeluxe(100)).toBe(album);
  const deluxe = confirmCreateDeluxe(100)!;

  expect(state.cash).toBe(0);
  // New editions go to the front of the list.
  expect(state.projects).toEqual([deluxe, album]);
  expect(deluxe).toMatchObject({
    title: 'Tides (Deluxe)',
    type: 'Deluxe Album',
    status: 'unreleased',
    genre: '',
    songs: [],
    parentId: 100,
    certifications: [],
    physicalSales: 0,
  });
  expect(deluxe.chartPeak).toBeUndefined();
  // With the original gone, the track order can only come from what the edition saved when it was
  // made. It is 1, 2, although the career stores song 2 first.
  state.projects = [deluxe];
  expect(getDeluxeSongs(deluxe).map(({ song }) => song!.id)).toEqual([1, 2]);
});

test('an offer that was left open pays for nothing twice', () => {
  released();
  state.cash = 50_000;
  // The second call finds the first edition, shows a toast and gives null instead of throwing.
  expect([confirmCreateDeluxe(100), confirmCreateDeluxe(100)]).toEqual([expect.anything(), null]);
  confirmCreateReissue(100);
  expect(() => confirmCreateReissue(100)).toThrow('You already have a Reissue');
  expect(told()).toEqual(['Deluxe Created', 'Deluxe Already Exists', '📀 Reissue Created!']);
  // 50,000 - 5,000 - 2,000: each edition is paid for once.
  expect(state.cash).toBe(43_000);
});

test('an album has one edition of each kind, whatever became of it', () => {
  released();
  state.cash = 50_000;
  // The array is built first, so both editions exist before either is scrapped. Editions are found
  // by parentId and kind, and their status plays no part.
  for (const edition of [confirmCreateDeluxe(100)!, confirmCreateReissue(100)!]) edition.status = 'scrapped';
  expect(albumForDeluxe(100)).toBeNull();
  expect(() => albumForReissue(100)).toThrow('You already have a Reissue');
});

// A reissue is refused because of its parentId alone. No album with id 7 has to exist.
test.each<[string, Partial<Project>, string]>([
  ['a deluxe edition', { isDeluxe: true }, 'A deluxe edition cannot'],
  ['a reissue', { isReissue: true, parentId: 7 }, 'A deluxe edition cannot'],
])('%s gets no deluxe edition', (_, fields, refusal) => {
  released(fields);
  expect(() => albumForDeluxe(100)).toThrow(refusal);
  // The same rule as for the offer, but with the wording for the payment.
  expect(() => confirmCreateDeluxe(100)).toThrow('You cannot create a deluxe');
  expect(state.cash).toBe(5_000);
});

test('the cash is counted again when it is paid', () => {
  released();
  albumForDeluxe(100);
  // Falls between offer and confirmation to one dollar less than a reissue costs.
  state.cash = 1_999;
  expect(() => confirmCreateDeluxe(100)).toThrow('Need $5,000');
  expect(() => confirmCreateReissue(100)).toThrow('Need $2,000');
  // The price is checked before anything is paid or added, so the career is unchanged.
  expect([state.cash, state.projects.length]).toEqual([1_999, 1]);
});

test('a reissue keeps the format and says what it is', () => {
  released({ type: 'EP', albumMeta: { mood: 'Dark', albumType: 'EP' } });
  expect(albumForReissue(100)).not.toBeNull();
  // Only albumType is replaced in the copied albumMeta. The mood stays.
  expect(confirmCreateReissue(100)).toMatchObject({
    title: 'Tides (Reissue)',
    type: 'EP',
    isReissue: true,
    albumMeta: { mood: 'Dark', albumType: 'Reissue' },
  });
});

test('a listening party is held once, for the songs that belong to the album', () => {
  released();
  Object.assign(state, { cash: 10_000, energy: 25, fans: 90e6, buzz: 0 });
  state.settings.mogulInfiniteEnergy = false;
  // A fixed chance makes the exact figures below repeatable.
  setChance(() => 0.5);
  albumForParty(100);
  confirmListeningParty(100);
  // The cash is already gone here, yet the refusal is about the earlier party, so that check comes
  // before the price.
  expect(() => confirmListeningParty(100)).toThrow('You already hosted');

  expect([state.cash, state.energy, state.buzz]).toEqual([0, 0, 4]);
  expect(state.fans).toBe(90e6);
  expect(state.songs.map(({ streams, platStreams }) => [streams, platStreams.spotify])).toEqual([
    [12_500, 5_000],
    [12_500, 5_000],
  ]);
  expect(state.posts[0]).toMatchObject({ user: 'SMZ', isPlayer: false });

  // Lists song 1, which still belongs to album 100.
  const bestOf = project({ type: 'Compilation', status: 'released', songs: [1] });
  Object.assign(state, { cash: 10_000, energy: 25, projects: [...state.projects, bestOf] });
  confirmListeningParty(bestOf.id);
  expect(
    state.songs.map(({ streams }) => streams),
    'what it only lists takes no part',
  ).toEqual([12_500, 12_500]);
  // Chance is shared by all tests in the file, so it goes back to random.
  setChance(Math.random);
});

test('a film is made once, by who can pay for it', () => {
  const album = released();
  // One dollar short, to test the exact limit.
  state.cash = 24_999;
  expect(() => albumForFilm(100)).toThrow('Movie production costs $25.0K.');
  state.cash = 25_000;
  expect(albumForFilm(100)).toBe(album);
  album.movieCreated = true;
  // A film that exists gives null and a toast, unlike missing cash, which throws.
  expect(albumForFilm(100)).toBeNull();
  expect(told()).toEqual(['Already Done']);
});
