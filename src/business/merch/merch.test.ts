/*
 * Tests the store from production costs through launch, restock, campaigns and bundles to weekly
 * sales and milestones. Most tests create products with made, which runs the real launch: it
 * charges cash, publishes a post and adds the product to state.merch. Their expected cash, posts
 * and toasts therefore include the launch unless a test resets them. A test that needs other money
 * or music calls useCareer before made, since a new career replaces the store.
 */
import '../../wiring/week';
import { existsSync } from 'node:fs';
import { beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import type { Career } from '../../core/record/career';
import type { MerchItem } from '../../core/record/merch';
import { state } from '../../core/state';
import { MERCH_TYPES } from '../../data/merch-types';
import { barsOf, merchBarcodeValue } from '../../imaging/products/barcode';
import { checkBundleItems } from './bundle-plan';
import { merchCreatorProductionCost, merchProductionCost, merchUnitCost } from './costs';
import { lastWeeks, linkedTitle, storeFigures, unitsSold } from './figures';
import { getMerchDemandSignals } from './market/signals';
import { inStoreMoney } from './money';
import { productPhoto } from './photos';
import { _checkMerchMilestones, sellMerch } from './sell-merch';
import { confirmRestockMerch, promoteMerch, restockPrice } from './store/actions';
import { adjustBundleDiscount, createBundle } from './store/bundle';
import { draft, type MerchDraft, newDraft, setMerchType } from './studio/draft';
import { finalizeMerchCreation } from './studio/launch';
import { studio } from './studio/visit';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  // A seeded chance makes random values, such as the quality of a launched product, the same on
  // each run.
  setChance(seededChance(7));
  useCareer(career({ cash: 1e6 }));
});

/**
 * The type goes to newDraft first, so that the defaults suit it; the given fields then replace
 * them.
 */
const made = (fields: Partial<MerchDraft> = {}): MerchItem =>
  finalizeMerchCreation({ ...newDraft(fields.type), ...fields });
const lastToast = () => page.toasts.at(-1);

// A run costs more than its units: 100 hoodies at $21 are $2,100, and $300 comes on top. The name
// toString exists on every plain object, so the last row checks that a lookup doesn't pick up an
// inherited function as a cost.
test.each([
  ['fragrance', 31, 3_900],
  ['hoodie', 21, 2_400],
  ['tshirt', 11, 1_350],
  ['vinyl', 14, 1_900],
  ['vinyl7', 10, 1_350],
  ['poster', 5, 750],
  ['bundle', 7, 950],
  ['toString', 7, 950],
])('a hundred of %s', (type, each, run) => {
  expect([merchUnitCost(type), merchProductionCost(type, 100)]).toEqual([each, run]);
});

it('knows a photograph of every product', () => {
  // The path is relative, so the tests must run from the folder that holds public. Collecting the
  // missing types makes a failure name them.
  const missing = Object.keys(MERCH_TYPES).filter((type) => !existsSync(`public/${productPhoto(type)}`));
  expect(missing).toEqual([]);
});

it('costs more to press an album on several records, and a run is at least one', () => {
  // The surcharge for a double set applies to vinyl, while vinyl7 ignores the format. A run of 0
  // posters is charged as one: 5 + 250 = 255.
  expect(merchCreatorProductionCost('vinyl', 100, 'double')).toBe(1_900 + 1_208);
  expect(merchCreatorProductionCost('vinyl7', 100, 'double')).toBe(1_350);
  expect(merchProductionCost('poster', 0)).toBe(255);
});

/**
 * Performance and charisma are the only skills that demand reads; the others just complete the
 * record.
 */
const NOBODY = {
  fans: 0,
  listeners: 0,
  buzz: 0,
  skills: {
    vocals: 0,
    writing: 0,
    producing: 0,
    performance: 0,
    charisma: 0,
    instruments: 0,
    management: 10,
  },
} satisfies Partial<Career>;

// The rows reach the limits of the formula. Nobody gives 0.58, raised to 0.62; a campaign makes
// that 0.62 × 1.22 = 0.76. A missing song gives 0.62 × 0.48 = 0.30, raised to 0.35. The hit scores
// 72 + 12.6 + 22, cut to 100, which makes the music factor 2.23; with 1.49 and 1.22 the product is
// about 4.1, cut to 2.9.
test.each<[string, Partial<Career>, Partial<MerchItem>, number, string]>([
  ['nobody knows the artist', NOBODY, {}, 0.62, 'Soft'],
  ['a campaign alone', NOBODY, { campaignWeeks: 1 }, 0.76, 'Soft'],
  ['a song that is no longer there', NOBODY, { linkedMusic: 'Gone' }, 0.35, 'Soft'],
  ['a star', { fans: 1e8, buzz: 1e5 }, {}, 1.49, 'Hot'],
  [
    'a star with a hit',
    { fans: 1e8, buzz: 1e5 },
    { linkedMusic: 'Hit', campaignWeeks: 3 },
    2.9,
    'Exceptional',
  ],
])('what speaks for it: %s', (_case, artist, item, demandMultiplier, tone) => {
  // Each row has this song in its career, but only the last one links to it, so a hit doesn't help
  // unlinked products.
  const hit = song({ title: 'Hit', weeklyStreams: 2e7, streams: 1e9, releaseEvent: 'mega_hit' });
  useCareer(career({ songs: [hit], ...artist }));
  expect(getMerchDemandSignals(item)).toMatchObject({ demandMultiplier, tone });
});

it('follows every song of an album, by its id or its title', () => {
  const album = project({ title: 'Night' });
  // The first song names the album by id, the second by title. The third only shares the title and
  // must not be counted with the album: 1,000 + 500 = 1,500.
  const songs = [
    song({ project: album.id, weeklyStreams: 1_000 }),
    song({ project: 'Night' as unknown as number, weeklyStreams: 500 }),
    song({ title: 'Night', weeklyStreams: 7 }),
  ];
  useCareer(career({ songs, projects: [album] }));
  const weekly = (item: Partial<MerchItem>) => getMerchDemandSignals(item).weeklyStreams;
  expect(weekly({ linkedMusic: 'Night' })).toBe(1_500);
  // As a song link without an id, the same title finds only the song called "Night".
  expect(weekly({ linkedMusic: 'Night', linkedMusicType: 'song' })).toBe(7);
  expect(weekly({ linkedMusic: 'Night', linkedMusicId: album.id, linkedMusicType: 'album' })).toBe(1_500);
});

it('pays for the first run, puts it on sale and tells the fans', () => {
  // This is exactly the cost of the run, 100 × 11 + 250, so having just enough must do.
  useCareer(career({ cash: 1_350 }));
  const shirt = made({ name: ' Tee ', price: 250 });
  expect(state).toMatchObject({ cash: 0, merch: [shirt] });
  // The launch takes the cash without writing a transaction.
  expect(state.transactions).toEqual([]);
  expect(state.posts[0]?.text).toBe('New Drop Alert! 🚨 Tee available now! Limited stock: 100. #merch');
  expect(lastToast()).toMatchObject({ title: 'Launched', message: 'Tee is live!' });
  expect(shirt).toMatchObject({
    name: 'Tee',
    stock: 100,
    maxStock: 100,
    unitCost: 11,
    status: 'active',
    // Other screens draw a CD and a cassette from these fields.
    cdLine1: 'Vera Lune',
    cdLine2: 'Album Title',
    fit: 'cover',
    casLine1: 'Vera Lune',
    casBodyA: '#111111',
    editionType: null,
    discCount: 1,
  });
  expect(shirt.barcode).toMatch(/^\d{12}$/);
  expect(shirt.quality).toBeGreaterThanOrEqual(80);
});

// The last of the 13 digits is a check digit: 12345 is padded to 000000012345, whose weighted sum
// is 33, so 7 completes it to 40. A code that is already whole stays as it is. Without a barcode
// the id serves: its fraction is dropped, and its last ten whole digits follow 20.
test.each([
  [{ barcode: '12345' }, '0000000123457'],
  [{ barcode: '4006381333931' }, '4006381333931'],
  [{ id: 1_766_534_400_000.25 }, '2065344000008'],
])('the barcode of %o', (item, value) => {
  expect(merchBarcodeValue(item)).toBe(value);
  // An EAN-13 symbol is 95 modules wide: 3 + 42 + 5 + 42 + 3.
  expect(barsOf(value)).toHaveLength(95);
});

it('costs each record of a set, and ships a pre-order later', () => {
  // A double set costs 27 a unit, against 14 for a single record.
  const box = made({ type: 'vinyl', vinylFormat: 'double', isPreorder: true, preorderWeeks: 4 });
  const expected = {
    unitCost: 27,
    discCount: 2,
    editionType: 'Standard Black',
    status: 'preorder',
    releaseIn: 4,
  };
  expect(box).toMatchObject(expected);
  expect(state.posts[0]?.text).toBe(
    `New Drop Alert! 🚨 ${box.name} available now! Limited stock: 100. #merch`,
  );
});

test.each<[Partial<MerchDraft>, string]>([
  [{ name: '  ' }, 'Name your item!'],
  [{ price: 251 }, 'Set a realistic price between $1 and $250 for this item.'],
  [{ stock: 1e6 }, 'You need $11.0M to produce 1000000 units.'],
])('refuses to launch %o, and takes nothing', (fields, message) => {
  expect(() => made(fields)).toThrow(message);
  // The checks must run before the first change, so a refused launch leaves no trace in cash,
  // store or posts.
  expect(state).toMatchObject({ cash: 1e6, merch: [], posts: [] });
});

// The second and third rows break two rules at once and so fix the order of the checks: name, then
// price, then money. Only the missing name sends the player back to step 3.
test.each<[Partial<MerchDraft>, string, number]>([
  [{ type: 'vinyl', pressingStyle: 'Picture', name: '' }, 'Add a picture-disc image before launch.', 5],
  [{ name: ' ', stock: 1e6 }, 'Name, price and stock are required.', 3],
  [{ price: 251, stock: 1e6 }, 'Set a realistic price between $1 and $250 for this item.', 5],
  [{ stock: 1e6 }, 'You need $11.0M to produce 1000000 units.', 5],
])('the review of %o says first: %s', (fields, message, step) => {
  draft.set({ ...newDraft(), ...fields, step: 5 });
  expect(studio.goOn).toThrow(message);
  expect(draft.value?.step).toBe(step);
});

// Fractions are cut off before the limit applies, so 250.9 passes as 250. A price or stock that
// would become 0 falls back to the default instead.
test.each<[Partial<MerchDraft>, number, number]>([
  [{ price: 250.9 }, 250, 100],
  [{ price: 0.5, stock: 0.5 }, 30, 100],
  [{ price: 12.9, signed: true, limited: true, stock: 5_000 }, 12, 5_000],
])('launches %o for $%i with %i units', (fields, price, stock) => {
  expect(made(fields)).toMatchObject({ price, stock });
});

it('names a product after the artist, and keeps what the player typed when the type changes', () => {
  const print = { id: 1, kind: 'image', ref: 'a.png', side: 'back' } as const;
  const link = { linkedMusic: 'Night Swimming', tintStyle: 'washed' as const };
  // The price of 30 counts as untouched and follows the new type to 20, while the typed name
  // stays. The print moves from the back to the front and gets a new position.
  draft.set({ ...newDraft('tshirt'), ...link, name: 'Tide', price: 30, graphics: [print] });
  setMerchType('tote');
  expect(draft.value).toMatchObject({ type: 'tote', name: 'Tide', price: 20, tintStyle: 'clean' });
  expect(draft.value?.graphics).toEqual([{ ...print, side: 'front', x: 0.5, y: 0.67, scale: 1.1 }]);
  // Now the reverse: the typed price of 45 stays, and the untouched name is made anew for the CD.
  draft.set({ ...newDraft('tshirt'), ...link, price: 45 });
  setMerchType('cd');
  expect(draft.value).toMatchObject({ name: "Vera Lune's Jewel Case CD", price: 45, color: '#e8e8e8' });
});

// An amount that rounds to zero must lose its minus sign too.
test.each([
  [1_234.5, '$1,234.5'],
  [51_020, '$51,020'],
  [-15, '-$15'],
  [-0.001, '$0'],
  [undefined, '$0'],
])('the store writes %s as %s', (amount, text) => {
  expect(inStoreMoney(amount)).toBe(text);
});

it('restocks and promotes for what it says', () => {
  const shirt = made({ price: 30 });
  shirt.stock = 0;
  confirmRestockMerch(shirt.id, 50);
  // Restocking raises maxStock by the same 50 units, so the number sold stays at 150 - 50 = 100.
  expect([shirt.stock, shirt.maxStock, unitsSold(shirt)]).toEqual([50, 150, 100]);
  expect(state.cash).toBe(1e6 - 1_350 - 600);
  // Zero, negative, fractional and NaN quantities are all refused.
  for (const units of [0, -5, 1.5, Number.NaN]) {
    expect(() => confirmRestockMerch(shirt.id, units)).toThrow('Enter a valid quantity.');
  }
  // A set of three records costs more to press.
  expect(restockPrice({ type: 'vinyl', price: 40, discCount: 3 }, 100).cash).toBe(3_904);
});

it('promotes a drop as often as the player pays for it', () => {
  const shirt = made({ isPreorder: true, name: 'Tee' });
  // Read after the launch, so the differences below hold only what the campaigns cost and bring.
  const { buzz, cash } = state;
  // Without fans the formula gives $24, which the lower limit raises to $250. Two campaigns cost
  // $500, but the weeks stay at 3 instead of adding up.
  state.fans = 0;
  promoteMerch(shirt.id);
  promoteMerch(shirt.id);
  expect(shirt).toMatchObject({ campaignWeeks: 3, campaignSpend: 500 });
  expect([state.buzz - buzz, cash - state.cash]).toEqual([8, 500]);
  expect(state.posts[0]?.text).toBe('Tee is available now. New campaign live. #merch #newdrop');
  expect(state.transactions).toEqual([]);
});

it('takes the units of a bundle from its parts', () => {
  expect(checkBundleItems).toThrow('Create two products before making a bundle.');
  const cheap = made({ price: 30, stock: 120 });
  const dear = made({ type: 'hoodie', price: 45, stock: 30, signed: true });
  const plan = { name: '', items: [cheap.id, dear.id], units: 50, discount: 0.15 };
  const bundle = createBundle(plan);
  // The price is 75 less 15%, 63.75 rounded to 64. The fair price counts the signature: 30 + 60 ×
  // 1.8 = 138. Of the 50 units asked for, 30 are possible, because there are only 30 hoodies.
  expect(bundle).toMatchObject({
    name: 'Bundle Pack',
    price: 64,
    sumPrice: 75,
    fairBundlePrice: 138,
    stock: 30,
  });
  expect([cheap.stock, dear.stock, state.merch[0]]).toEqual([90, 0, bundle]);
  expect(lastToast()?.message).toBe('Bundle Pack is live for $64 · stock limited to 30');
  // The first bundle used up the hoodies, so the same plan now fails.
  expect(() => createBundle(plan)).toThrow('Restock every selected item');
  expect(() => createBundle({ ...plan, items: [cheap.id] })).toThrow('Pick at least 2 items.');
  // Steps are 0.05 and stop at 0.5. The comparison is exact, so 0.35 + 0.05 has to come out as 0.4
  // without a floating-point remainder.
  expect([0.5, 0.35, 0].map((discount) => adjustBundleDiscount(discount, 1))).toEqual([0.5, 0.4, 0.05]);
});

it('a bundle keeps its fans when its album is called something else', () => {
  const album = project({ title: 'Night Swimming', status: 'released' });
  const track = song({ project: album.id, weeklyStreams: 300_000, streams: 4e6 });
  useCareer(career({ cash: 1e6, projects: [album], songs: [track] }));
  const link = { linkedMusic: album.title, linkedMusicId: album.id, linkedMusicType: 'album' as const };
  const items = [made(link), made({ type: 'cd', ...link })].map(({ id }) => id);
  const bundle = createBundle({ name: 'Pack', items, units: 9, discount: 0.15 });
  // This copy knows its music by title alone, as an older save would.
  const older = { ...bundle, id: 1, linkedMusicId: null, linkedMusicType: null };
  state.merch.push(older);
  // The week must run before the album is renamed: it copies the id from a part whose title still
  // matches. After the rename the old title would no longer find the album.
  sellMerch();
  const before = [bundle, older].map((each) => getMerchDemandSignals(each).musicScore);
  album.title = 'Day Swimming';
  expect(linkedTitle(bundle)).toBe('Day Swimming');
  expect([bundle, older].map((each) => getMerchDemandSignals(each).musicScore)).toEqual(before);
  // An unlinked product scores exactly 50 and a link without songs 0, so a higher score proves
  // that the track was found.
  expect(before[0]).toBeGreaterThan(50);
});

it('reaches each milestone once, the lowest first', () => {
  const shirt = made();
  // This revenue passes two thresholds at once, so both messages must come from a single check.
  Object.assign(shirt, { revenue: 1.2e6, stock: 0 });
  // Emptying the array in place drops the launch message, while the page keeps recording into the
  // same array.
  page.toasts.length = 0;
  _checkMerchMilestones();
  _checkMerchMilestones();
  expect(page.toasts.map(({ message }) => message)).toEqual([
    'First item sold out! Resale value is climbing.',
    '$100K in merch revenue!',
    '$1M in merch revenue!',
  ]);
});

it('adds up the last weeks, with what only paid for the products', () => {
  // An empty store must give a share of 0, not the NaN of 0 / 0.
  expect(storeFigures()).toMatchObject({ revenue: 0, produced: 0, sellThrough: 0, pulse: [] });
  const shirt = { ...made({ price: 30 }), salesHistory: [10, 20] };
  const atALoss = { ...made({ price: 5 }), salesHistory: [1] };
  // Histories line up at their ends, so both products share the last week. The shirt adds 20 × 11
  // = 220 to the cost of 110. The other one sells for less than its unit cost of 11, so its cost
  // counts only up to the price of 5: 335 in all, against 300 + 600 + 5 = 905.
  expect(lastWeeks([shirt, atALoss]).slice(-3)).toEqual([
    { cost: 0, total: 0 },
    { cost: 110, total: 300 },
    { cost: 335, total: 905 },
  ]);
});
