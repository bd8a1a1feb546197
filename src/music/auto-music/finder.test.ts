import { beforeEach, expect, it, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../testing/careers';
import { answerTap } from '../../core/refusal';
import { state } from '../../core/state';
import { isDrawingReadable } from '../../platform/hidden-drawings';
import { catalogRequest } from '../../platform/music-catalogue/catalogue';
import { downloadCover } from '../../platform/music-catalogue/covers';
import { CatalogueFault, TimedOut } from '../../platform/music-catalogue/faults';
import { draft } from '../album-creator/draft';
import { session } from '../studio/session';
import {
  backToMatches,
  finder,
  leaveFinder,
  openAutoMusic,
  review,
  search,
  selectKind,
  typeQuery,
  useChosen,
} from './finder';

vi.mock('../../platform/music-catalogue/catalogue', () => ({ catalogRequest: vi.fn() }));
vi.mock('../../platform/music-catalogue/covers', () => ({ downloadCover: vi.fn() }));

vi.mock('../../platform/hidden-drawings', () => ({ isDrawingReadable: vi.fn(() => true) }));

const PICTURE = 'data:image/jpeg;base64,cover';
const id = (at: number) => `${String(at).padStart(8, '0')}-0000-4000-8000-000000000000`;
const songs = (from: number, count: number) => ({
  recordings: Array.from({ length: count }, (_, place) => ({ id: id(from + place), title: 'Tide' })),
});
const answer = vi.mocked(catalogRequest);

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  useCareer(career());
  answer.mockReset();
  vi.mocked(downloadCover).mockReset().mockResolvedValue(PICTURE);
  openAutoMusic();
  typeQuery(' tide ');
});

/** An answer of the catalogue that the test releases later. */
function held() {
  let come = (_: unknown) => {};
  answer.mockReturnValueOnce(
    new Promise((resolve) => {
      come = resolve;
    }),
  );
  return (reply: unknown) => come(reply);
}

it('looks for the artist too when few songs have the title, and shows none twice', async () => {
  answer.mockResolvedValueOnce(songs(1, 11)).mockResolvedValueOnce(songs(11, 3));
  await search();
  expect(finder.value.status).toBe('13 matches · tap one to review');
  expect(answer.mock.calls.map(([path]) => path)).toEqual([
    'recording/?query=tide&fmt=json&limit=100&dismax=true',
    'recording/?query=artistname%3A%22tide%22&fmt=json&limit=100',
  ]);
  answer.mockResolvedValueOnce(songs(1, 11)).mockRejectedValueOnce(new Error());
  await search();
  answer.mockResolvedValueOnce(songs(1, 12));
  await search();
  expect([finder.value.matches.length, answer.mock.calls.length]).toEqual([12, 5]);

  typeQuery('x ');
  await search();
  expect([finder.value.status, answer.mock.calls.length]).toEqual(['Type at least two characters.', 5]);
});

it('shows an album once, however often it was pressed', async () => {
  selectKind('album');
  const pressing = (at: number, group: number) => ({
    id: id(at),
    title: 'Tide',
    'release-group': { id: id(group) },
  });
  answer.mockResolvedValue({ releases: [pressing(1, 9), pressing(2, 9), pressing(3, 8)] });
  await search();
  expect(finder.value.matches.map((match) => match.id)).toEqual([id(1), id(3)]);
});

test.each<[string, unknown, string]>([
  ['out of time', new TimedOut(), 'Search timed out. Try again.'],
  ['offline', new TypeError('Failed to fetch'), 'Could not search. Check your connection and try again.'],
  ['busy', new CatalogueFault('Busy'), 'Could not search. Check your connection and try again.'],
])('a search that is %s ends in one line', async (_, fault, line) => {
  answer.mockRejectedValueOnce(fault);
  await search();
  expect(finder.value).toMatchObject({ status: line, isBusy: false, query: ' tide ' });
  answer.mockResolvedValueOnce('It works!');
  await search();
  expect(finder.value.status).toMatch(/^Could not search/);
});

test.each<[string, () => unknown]>([
  ['another tab', () => selectKind('album')],
  ['the way out', leaveFinder],
  ['another career', () => useCareer(career())],
])('an answer after %s is nobody’s', async (_, go) => {
  const come = held();
  const searching = search();
  go();
  const before = finder.value;
  come(songs(1, 12));
  await searching;
  expect(finder.value).toBe(before);
});

it('keeps the matches when one of them cannot be opened', async () => {
  answer.mockResolvedValueOnce(songs(1, 12));
  await search();
  answer.mockRejectedValueOnce(new CatalogueFault('Catalogue is busy. Try again shortly.'));
  await review(finder.value.matches[3]!);
  expect(finder.value).toMatchObject({ status: 'Catalogue is busy. Try again shortly.', chosen: null });
  answer.mockRejectedValueOnce(new SyntaxError('Unexpected token <'));
  await review(finder.value.tapped!);
  expect(finder.value.status).toBe('Could not load details.');
  expect([backToMatches(), finder.value.matches.length, backToMatches()]).toEqual([true, 12, false]);
});

const SONG = {
  ...{ id: id(1), title: 'Tide', length: 29_000, genres: [{ name: 'hip-hop' }] },
  releases: [{ id: id(2), country: 'GB' }],
};

async function look(entry: object = SONG): Promise<void> {
  answer.mockResolvedValueOnce(songs(1, 12)).mockResolvedValueOnce(entry);
  await search();
  await review(finder.value.matches[0]!);
}

it('begins a song in place of the one that was left, once', async () => {
  state.songCreationDraft = { title: 'Old' };
  await look();
  await Promise.all([useChosen(), useChosen()]);
  expect(session.value).toMatchObject({ title: 'Tide', cover: PICTURE, genres: ['Hip-Hop'], length: '1:00' });
  expect(session.value?.autoMusicSource?.coverArt).toMatch(/^https:.*front-500$/);
  expect(state.songCreationDraft).toBeUndefined();
  expect(page.opened.map(([name]) => name)).toEqual(['auto-music', 'studio-session']);
});

it('touches nothing during a career break, unread, or once the player has gone back', async () => {
  state.songCreationDraft = { title: 'Old' };
  await look();
  const using = useChosen();
  backToMatches();
  await using;
  await look();
  answerTap(() => false);
  await expect(useChosen()).rejects.toThrow();
  answerTap();
  state.careerEvolution = { break: { active: true, type: 'short', remainingWeeks: 4 } } as never;
  await expect(useChosen()).rejects.toThrow('This action unlocks in 4 weeks.');
  expect([session.value, draft.value, state.songCreationDraft?.title]).toEqual([null, null, 'Old']);
});

it('lets the player try again when no cover can be kept', async () => {
  vi.mocked(downloadCover).mockRejectedValue(new Error('offline'));
  await look();
  await useChosen();
  expect(finder.value).toMatchObject({ cover: 'missing', status: expect.stringContaining('tap again') });
  vi.mocked(downloadCover).mockResolvedValue(PICTURE);
  await useChosen();
  expect(session.value?.cover).toBe(PICTURE);
});

it('uses a printed cover where the browser hides all drawings', async () => {
  vi.mocked(downloadCover).mockRejectedValue(new Error('hidden'));
  vi.mocked(isDrawingReadable).mockReturnValue(false);
  await look();
  await useChosen();
  expect(session.value?.cover).toMatch('assets/letters/T');
});
