/*
 * Plays the life of a vinyl record on a small career: drafting, pressing, selling, pressing again,
 * uploading its bonus tracks and ending it. Tests call the real functions and then read the shared
 * `state`, which is built anew before each of them. Many find songs and projects by position, so
 * it matters that new ones are put at the front by the upload and at the end by most tests.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { repairTrackLists } from '../../../music/catalog/track-order';
import { playingOrder } from '../../../music/catalog/tracks';
import { confirmReleaseProject } from '../../../music/release/album/release-album';
import { provideFeatures } from '../../../shell/features';
import { holdExclusives, returnExclusives, takeOffRecords } from '../exclusives';
import { merch } from '../feature';
import { discontinue } from '../store/actions';
import { draft, newDraft, vinylToggleAlternate, vinylToggleExclusive } from './draft';
import { type Edition, editionsOf } from './editions';
import { adoptRecordsOf } from './older-records';
import { plan, pressingCost, repressPrice, vinylManufacture, vinylRepress } from './press';
import { cvtRecordVinylSale } from './sales';
import { balanced, moved, turned, withTrack } from './sides';
import { isWaiting, type Strategy, vinylReleaseExclusive, waysOf } from './upload';

provideFeatures([merch]);

/**
 * Out since week 2 while the career stands at week 20, so it can be pressed without a release
 * first.
 */
const ALBUM = project({ id: 7, title: 'Water', status: 'released', releasedWeek: 2, coverArt: 'cover.jpg' });
const track = (id: number) =>
  song({ id, title: `Track ${id}`, project: 7, trackNumber: id, releasedWeek: 2 });
const VAULT = song({ id: 50, title: 'Hidden', status: 'unreleased', quality: 80 });
const BONUS = 'exclusive:50';

beforeEach(() => {
  // A fixed draw gives the same result on each run wherever chance plays a part.
  setChance(() => 0.5);
  recordPage();
  // The bonus song is at 0 and Track 1 at 1, which tests rely on. The shared constants are cloned
  // because pressing and uploading write to songs and albums.
  const songs = [structuredClone(VAULT), ...[1, 2, 3, 4].map(track)];
  useCareer(
    career({ week: 20, cash: 100_000, fans: 80_000, buzz: 900, songs, projects: [structuredClone(ALBUM)] }),
  );
});

/**
 * Whatever is first now. After an upload that makes an EP or another gathering release, that one
 * is first, and this no longer gives Water.
 */
const album = () => state.projects[0]!;
/**
 * Presses the four album tracks with the bonus song as fifth and last entry. The draft is read
 * again from `draft.value` at the end, since the toggle has changed it after it was set.
 */
function press(fields: Partial<ReturnType<typeof newDraft>> = {}): Edition {
  draft.set({ ...newDraft(album()), ...fields });
  vinylToggleExclusive(state.songs.find(({ id }) => id === 50)!);
  return vinylManufacture(draft.value!);
}

/**
 * Counts in the order A, B, C, D, so a side without tracks shows as 0.
 */
const sidesOf = (tracks: readonly { side: string }[]) =>
  ['A', 'B', 'C', 'D'].map((side) => tracks.filter((each) => each.side === side).length);
/**
 * All start on side A, and `balanced` gives them their real sides. The keys are the places from
 * '0' on, which makes a changed order easy to read.
 */
const tracks = (many: number) =>
  balanced(
    Array.from({ length: many }, (_, place) => ({
      key: `${place}`,
      kind: 'song' as const,
      title: '',
      side: 'A' as const,
    })),
  );

// Sides are filled in turn with the rounded-up share. 15 over two is 8 and 7; 17 over four is 5,
// 5, 5, with 2 left for side D.
it('spreads tracks over two sides, and over four from the seventeenth on', () => {
  expect([15, 16, 17].map((many) => sidesOf(tracks(many)))).toEqual([
    [8, 7, 0, 0],
    [8, 8, 0, 0],
    [5, 5, 5, 2],
  ]);
  // Has no side yet, as `withTrack` chooses it. The sixteenth track still fits on B, while the
  // seventeenth spreads all of them anew over four sides.
  const added = { key: 'new', kind: 'exclusive' as const, title: 'New' };
  expect(withTrack(tracks(15), added).at(-1)!.side).toBe('B');
  expect(sidesOf(withTrack(tracks(16), added))).toEqual([5, 5, 5, 2]);
  // Of four tracks, '0' and '1' are on side A. '1' is the last there, so moving it down changes
  // nothing and doesn't push it onto side B.
  expect(moved(tracks(4), '1', 1).map(({ key }) => key)).toEqual(['0', '1', '2', '3']);
  expect(moved(tracks(4), '1', -1).map(({ key }) => key)).toEqual(['1', '0', '2', '3']);
  // From B, the last of two sides, the next one is A again.
  expect(turned(tracks(4), '3').at(-1)!.side).toBe('A');
});

// The price asked for 500 copies has to be what leaves the cash, 95,550 of 100,000 being left.
// Record, album and song then point to one another by id, and ending the record makes the song
// unreleased again.
it('presses an album with a bonus track that exists nowhere else, for the price on the button', () => {
  expect(pressingCost('Standard Black', 500)).toBe(4_450);
  const item = press({ quantity: 500 });
  expect(state.cash).toBe(100_000 - 4_450);
  expect(item).toMatchObject({ stock: 500, type: 'vinyl', linkedMusicId: 7, quality: 89 });
  expect(item.vinylData.entries).toHaveLength(5);
  expect([item.unitCost, item.productionCost]).toEqual([undefined, undefined]);
  expect(album().vinylEditionIds).toEqual([item.id]);
  expect(state.songs[0]).toMatchObject({
    status: 'vinyl-exclusive',
    physicalOnly: true,
    vinylExclusiveOf: item.id,
    vinylExclusiveProjectId: 7,
    physicalReleaseWeek: 20,
  });
  discontinue(item.id);
  expect(state.songs[0]).toMatchObject({ status: 'unreleased', physicalOnly: false });
});

// The song is released by another way while its entry stays on the record. Holding the record's
// songs again must not pull it back to vinyl only, nor touch its streams.
it('leaves a song alone that came out meanwhile', () => {
  const item = press({ quantity: 100 });
  Object.assign(state.songs[0]!, { status: 'released', streams: 9_000 });
  holdExclusives(item);
  expect(isWaiting(item.vinylData.entries!.at(-1)!)).toBe(false);
  expect(state.songs[0]).toMatchObject({ status: 'released', streams: 9_000 });
});

it('brings the bonus tracks out with a pre-order that nobody ordered', () => {
  const item = press({ quantity: 100, releaseMode: 'preorder' });
  expect(state.songs[0]).toMatchObject({ status: 'vinyl-scheduled', physicalReleaseWeek: null });
  // Set by hand, without an order or a sale, so that only `adoptRecordsOf` can move the song on
  // from scheduled.
  item.status = 'active';
  adoptRecordsOf(album());
  expect(state.songs[0]).toMatchObject({ status: 'vinyl-exclusive', physicalReleaseStatus: 'released' });
});

it('forgets a song that was deleted', () => {
  const item = press({ quantity: 100 });
  // Ids are given as text here, though the song has the number 50. The four album tracks stay.
  takeOffRecords({ ids: new Set(['50']), titles: new Set() });
  expect(item.vinylData.entries).toHaveLength(4);
});

it('signs as many copies as the player pays for, with 20 energy for each edition', () => {
  // With endless energy switched off, 39 pays for one signed edition and leaves 19. More copies of
  // it cost no energy, but a second edition is refused for want of one point.
  Object.assign(state, { energy: 39, settings: { ...state.settings, mogulInfiniteEnergy: false } });
  const item = press({ editionType: 'Signed Edition', quantity: 5_000 });
  expect([item.stock, item.signed, item.limited, state.energy]).toEqual([5_000, true, true, 19]);
  vinylRepress(item, 100);
  expect([item.stock, state.energy]).toEqual([5_100, 19]);
  expect(() => press({ editionType: 'Signed Edition', quantity: 100 })).toThrow('needs 20 energy');
});

// Nothing typed, as 0, gives 45. Other amounts are kept between 10 and 500, and 55.5 isn't
// rounded.
it.each([
  [0, 45],
  [5, 10],
  [55.5, 55.5],
  [700, 500],
])('a record for $%s costs $%s', (typed, price) => {
  expect(plan({ ...newDraft(album()), price: typed }, album()).price).toBe(price);
});

it('counts copies for the album, and tells of every sell-out', () => {
  const [first, second] = [press({ quantity: 500 }), press({ quantity: 500 })];
  // Read after both pressings, so that the differences below come from sales alone.
  const buzz = state.buzz;
  for (const item of [first, second]) {
    item.stock = 0;
    cvtRecordVinylSale(item, 500);
  }
  // Two sell-outs bring 300 each. The album adds up both editions: 1,000 copies at $45 are 45,000.
  expect(state.buzz - buzz).toBe(600);
  expect(album()).toMatchObject({ physicalSales: 1_000, physicalDebutSales: 1_000, vinylRevenue: 45_000 });
  expect(first.vinylData.firstWeekSales).toBe(500);
  expect(repressPrice(first, 100).cash).toBe(1_400);
  // A second pressing clears `soldOutPosted`, which lets the next sell-out count again: buzz is up
  // by 2,100 in all, 1,500 more than before.
  vinylRepress(first, 100);
  expect(first.vinylData).toMatchObject({ pressingNumber: 2, firstPressingUnits: 500, soldOutPosted: false });
  first.stock = 0;
  cvtRecordVinylSale(first, 3_500);
  expect(state.buzz - buzz).toBe(2_100);
});

// The new EP is put at the front of the projects, so it is the first one. The song is its only
// track and gets number 1. Buzz goes from 900 to 1,000.
it('puts a bonus track on streaming, where it starts from nothing', () => {
  const item = press({ quantity: 100 });
  vinylReleaseExclusive(item, BONUS, 'ep');
  const [ep] = state.projects;
  expect(ep).toMatchObject({ type: 'Bonus Track EP', parentId: 7, status: 'released' });
  const hidden = state.songs.find(({ id }) => id === 50)!;
  expect(hidden).toMatchObject({
    status: 'released',
    physicalOnly: false,
    streams: 0,
    pendingDebut: true,
    project: ep!.id,
    trackNumber: 1,
    vinylExclusiveReleasedFrom: item.id,
  });
  // A hundred for a record that hasn't sold yet, and nothing for a second tap.
  expect(state.buzz).toBe(1_000);
  // The entry has its `digitalRelease` by now, so this returns before anything changes, even with
  // another strategy.
  vinylReleaseExclusive(item, BONUS, 'standalone');
  expect(state.buzz).toBe(1_000);
});

it('comes out with an album that lists it, for good', () => {
  const item = press({ quantity: 100 });
  const songs = [song({ id: 60, status: 'unreleased' }), song({ id: 61, status: 'unreleased' })];
  state.songs.push(...songs);
  // Lists the vault song by id next to two others. Releasing this EP is a way out that doesn't
  // pass through the vinyl upload at all.
  const coming = project({ id: 8, type: 'EP', status: 'unreleased', songs: [50, 60, 61] });
  state.projects.push(coming);
  confirmReleaseProject(8);
  expect(playingOrder(coming).map(({ title }) => title)).toContain('Hidden');
  expect(state.songs[0]).toMatchObject({ physicalOnly: false, pendingDebut: true });
  expect(item.vinylData.entries!.filter(isWaiting)).toEqual([]);
  // Ending the record frees only songs that are still held by it; one that has come out must stay
  // released.
  discontinue(item.id);
  expect(state.songs[0]!.status).toBe('released');
});

it.each(['ep', 'standalone'] as const)(
  'stays where it was uploaded to (%s), though a new album had it',
  (way) => {
    const item = press({ quantity: 100 });
    // The song is tied to the unreleased album three times: in its list, as lead single and by its
    // own `project`. The upload has to undo them all, or repairing the lists could bring it back.
    state.projects.push(project({ id: 8, status: 'unreleased', songs: [50], leadSingleId: 50 }));
    state.songs[0]!.project = 8;
    vinylReleaseExclusive(item, BONUS, way);
    repairTrackLists();
    // An EP was put at the front, whereas a standalone song has no project. The album stays last
    // either way.
    const [ep] = way === 'ep' ? state.projects : [];
    expect(state.songs[0]!.project).toBe(ep?.id ?? null);
    expect(state.projects.at(-1)).toMatchObject({ songs: [], leadSingleId: null });
  },
);

it('puts a bonus track out on its own when the album has been deleted', () => {
  const item = press({ quantity: 100 });
  state.projects = [];
  expect(waysOf(item).map(({ id }) => id)).toEqual(['standalone', 'streaming']);
  // The refused call leaves the entry untouched, so the streaming way still works after it.
  vinylReleaseExclusive(item, BONUS, 'ep');
  expect(state.projects).toEqual([]);
  vinylReleaseExclusive(item, BONUS, 'streaming');
  expect(state.songs.find(({ id }) => id === 50)).toMatchObject({ status: 'released', project: null });
});

it('uploads other versions as songs of their own, at any time', () => {
  draft.set({ ...newDraft(album()), quantity: 100 });
  const [, first] = state.songs;
  const credits = { releaseLabelName: 'Harbor', releaseLabelLocked: true, writerCredits: ['Ida Marlow'] };
  // Credits and label go along to a version, but streams and certifications are what this one
  // recording has achieved and must stay with it.
  Object.assign(first!, { ...credits, streams: 9_000, certifications: ['Gold'] });
  vinylToggleAlternate(first!, 'Demo');
  vinylToggleAlternate(first!, 'Live');
  const item = vinylManufacture(draft.value!);
  for (const variant of ['Demo', 'Live']) {
    vinylReleaseExclusive(item, `alt:${first!.id}:${variant}`, 'standalone');
    // The newest version is first, since it is put at the front; Live takes the place of Demo on
    // the second round.
    expect(state.songs[0]).toMatchObject({
      ...credits,
      title: `Track 1 (${variant})`,
      alternateOf: 1,
      alternateType: variant,
      status: 'released',
      streams: 0,
      pendingDebut: true,
    });
    expect(state.songs[0]).not.toHaveProperty('certifications');
  }
  expect(first!.streams).toBe(9_000);
  expect(item.vinylData.entries!.filter(isWaiting)).toEqual([]);
});

// A deluxe edition has its parent's four tracks before its own, a reissue only its own. The
// delisted song is on neither.
it.each([
  ['a deluxe edition', { isDeluxe: true }, ['Track 1', 'Track 2', 'Track 3', 'Track 4', 'New']],
  ['a reissue', { isReissue: true }, ['New']],
])('has what apps list on the record of %s', (_name, fields, titles) => {
  const edition = project({ id: 8, ...fields, parentId: 7, status: 'released' });
  state.projects.unshift(edition);
  state.songs.push(song({ id: 9, title: 'New', project: 8 }), song({ project: 8, status: 'delisted' }));
  expect(newDraft(edition).entries.map(({ title }) => title)).toEqual(titles);
});

describe('bonus tracks of an album land on one release for each way', () => {
  const bonus = [60, 61];
  // Finds the release through the song's `project`, so the tests see where the song really ended
  // up.
  const upload = (item: Edition, id: number, way: Strategy) => {
    vinylReleaseExclusive(item, `exclusive:${id}`, way);
    return state.projects.find((each) => each.id === state.songs.find((song) => song.id === id)!.project);
  };
  // The default album is looked up at the time of the call, when `beforeEach` has already built
  // the career.
  const pressBoth = (of = album()): Edition => {
    state.songs.push(...bonus.map((id) => song({ id, status: 'unreleased' })));
    draft.set({ ...newDraft(of), quantity: 100 });
    for (const id of bonus) vinylToggleExclusive(state.songs.find((each) => each.id === id)!);
    return vinylManufacture(draft.value!);
  };

  it.each(['deluxe', 'ep', 'anniversary'] as const)('for a reissue, too, as %s', (way) => {
    const reissue = project({ id: 8, isReissue: true, parentId: 7, status: 'released' });
    state.projects.push(reissue);
    const item = pressBoth(reissue);
    const [first, second] = bonus.map((id) => upload(item, id, way));
    // `toBe` asks for the very same object: the second upload must find the first release and not
    // make an equal one. Its parent is the reissue that was pressed, 8, and not the album behind
    // it, 7.
    expect(first).toBe(second);
    expect(first!.parentId).toBe(8);
  });

  it('never on one that was taken down', () => {
    const item = pressBoth();
    const first = upload(item, 60, 'ep');
    // A delisted release counts as gone, so the next bonus track gets a new EP.
    first!.status = 'delisted';
    expect(upload(item, 61, 'ep')).not.toBe(first);
  });
});

it('has all tracks of an older record on two sides', () => {
  // Thirteen more make 17 tracks. A new draft would need four sides for them, but an older record
  // keeps two, with 9 and 8.
  state.songs.push(...Array.from({ length: 13 }, (_, place) => track(place + 5)));
  state.merch = [{ id: 3, type: 'vinyl', name: 'Old Water', linkedMusic: 'Water', stock: 10 }] as MerchItem[];
  adoptRecordsOf(album());
  expect(sidesOf(editionsOf(album())[0]!.vinylData.entries!)).toEqual([9, 8, 0, 0]);
});

it('makes editions of older records, and frees songs whose record is gone', () => {
  const older = { id: 3, type: 'vinyl', name: 'Old Water', price: 30, revenue: 0, stock: 10, maxStock: 60 };
  // The first and last are linked by the album's title, and 60 made less 10 in stock gives 50
  // sold. The second belongs to a song, so it becomes no edition of the album.
  state.merch = [
    { ...older, linkedMusic: 'Water', signed: true },
    { ...older, id: 4, linkedMusic: 'Water', linkedMusicId: 1, linkedMusicType: 'song' },
    // A box of four from the merch studio, too.
    { ...older, id: 5, linkedMusic: 'Water', discCount: 4, mockupVersion: 3 },
  ] as MerchItem[];
  // No record has the id 99, so this song is set free. The delisted one below must stay delisted.
  Object.assign(state.songs[0]!, { status: 'vinyl-exclusive', physicalOnly: true, vinylExclusiveOf: 99 });
  Object.assign(state.songs[1]!, { status: 'delisted', physicalOnly: true });
  adoptRecordsOf(album());
  returnExclusives();
  expect(
    editionsOf(album()).map(({ id, vinylData }) => [id, vinylData.editionType, vinylData.totalUnits]),
  ).toEqual([
    [3, 'Signed Edition', 50],
    [5, 'Standard Black', 50],
  ]);
  expect(state.songs.slice(0, 2).map(({ status }) => status)).toEqual(['unreleased', 'delisted']);
});
