/*
 * Checks that the player's edits to artists still reach the right people when names are swapped,
 * shared, deleted or malformed. Most cases hand chart artists and edit records to `reopen`, which
 * applies the edits, syncs the pool with the chart world, and does both again. It then compares
 * the two passes, and the names in the chart world with those in the pool. All of this works on
 * shared module state, which is set up afresh before each test.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { CHART_DATA } from '../../core/chart-world';
import type { ChartArtist, NpcEdit } from '../../core/record/chart';
import { state } from '../../core/state';
import { resetChartWorld } from '../charts/build-world';
import { recordNpcDelete } from './edits';
import { FAKE_ARTISTS } from './pool';
import { applyNpcEdits, syncNpcArtistUniverse } from './universe';

beforeEach(() => {
  useCareer(career());
  resetChartWorld();
});

const artist = (id: string, name: string, fields: Partial<ChartArtist> = {}): ChartArtist => ({
  id,
  name,
  pic: `${id}.jpg`,
  totalFans: 10,
  buzz: 5,
  weeklyStreams: 0,
  chartScore: 0,
  rank: null,
  lastRank: null,
  peakRank: 101,
  weeksOnChart: 0,
  ...fields,
});

/** Opens the career with this industry twice. Returns the names of those `ids` that exist afterwards. */
function reopen(artists: ChartArtist[], npcEdits: Record<string, unknown>): string[] {
  // Taken now, because the sync adds many more artists to the chart world, and only those of the
  // test should be returned.
  const ids = artists.map(({ id }) => id);
  // The cast lets a test pass records that don't have the shape of an edit.
  state.npcEdits = npcEdits as Record<string, NpcEdit>;
  CHART_DATA.artists = artists;
  // The second pass starts from artists who already carry their new names. An edit matched by
  // today's name instead of by person would then hit the wrong artist, and the two results would
  // differ.
  const seen = [1, 2].map(() => {
    applyNpcEdits();
    syncNpcArtistUniverse();
    return CHART_DATA.artists.filter(({ id }) => ids.includes(id)).map(({ id, name }) => `${id} ${name}`);
  });
  expect(seen[1]).toEqual(seen[0]);
  const names = CHART_DATA.artists.map(({ name }) => name);
  // The pool and the chart world may be ordered differently, so both are sorted. They are copied
  // first, because `sort` would reorder the live lists. A name that is twice in one list and once
  // in the other fails here too.
  expect([...names].sort()).toEqual([...FAKE_ARTISTS].sort());
  return seen[1]!;
}

const TARIQO = 'Tariqo';
const FEMZO = 'Femzo';

it('artists who swapped their names, or took that of one who moved on, all stay', () => {
  // The keys are first names: the artist who began as Tariqo is 'one' and is now called Femzo.
  const swapped = {
    [TARIQO]: { orig: TARIQO, name: FEMZO, id: 'one', fans: 111 },
    [FEMZO]: { orig: FEMZO, name: TARIQO, id: 'two', fans: 222 },
  };
  // The first list is the industry before the edits were applied, the second is the same one with
  // the new names and `_orig` already in place. Both must end up alike.
  for (const artists of [
    [artist('two', FEMZO), artist('one', TARIQO)],
    [artist('two', TARIQO, { _orig: FEMZO }), artist('one', FEMZO, { _orig: TARIQO })],
  ]) {
    expect(reopen(artists, swapped)).toEqual(['two Tariqo', 'one Femzo']);
    expect(CHART_DATA.artists.slice(0, 2).map(({ totalFans }) => totalFans)).toEqual([222, 111]);
  }
  // Here the names move along a chain: 'one' takes Femzo while the former Femzo becomes Old Femzo.
  // The records have no `orig`, so the key has to tell whom they belong to.
  const followed = { [TARIQO]: { name: FEMZO, id: 'one' }, [FEMZO]: { name: 'Old Femzo', id: 'two' } };
  expect(reopen([artist('one', TARIQO), artist('two', FEMZO)], followed)).toEqual([
    'one Femzo',
    'two Old Femzo',
  ]);
});

// The mate is stored as Tariqo without `_orig`, so the name is read as the current one. It belongs
// to the second record, whose artist began as Femzo, hence 'second.jpg'. A search by first name
// would give 'first.jpg'.
it('mates at the label follow a swap by the name they have now', () => {
  state.label.mates = [{ name: TARIQO, buzz: 1, rel: 1, img: '' }];
  reopen([], {
    [TARIQO]: { name: FEMZO, pic: 'first.jpg' },
    [FEMZO]: { name: TARIQO, pic: 'second.jpg' },
  });
  expect(state.label.mates).toMatchObject([{ name: TARIQO, img: 'second.jpg' }]);
});

it.each([
  ['the one who took the name', 'one', TARIQO, ['two Femzo']],
  ['the one who had it first', 'two', FEMZO, ['one Femzo']],
])('of two artists with one name, %s can be deleted', (_who, id, key, left) => {
  // Both artists are called Femzo now, so only `_orig` and the id tell them apart.
  const renamed = artist('one', FEMZO, { _orig: TARIQO });
  const namesake = artist('two', FEMZO, { _orig: FEMZO });
  state.npcEdits = { [TARIQO]: { orig: TARIQO, name: FEMZO, id: 'one' } };
  recordNpcDelete(key, FEMZO, id === 'one' ? renamed : namesake);
  expect(reopen([renamed, namesake], state.npcEdits)).toEqual(left);
});

it('an artist whom the player created can go, and their namesake stays', () => {
  // This artist has the same name and the same `_orig` as the namesake, while the record is kept
  // under 'custom_17'. The deletion below is asked for by name, so it has to find that record
  // through the artist.
  const made = artist('custom_17', FEMZO, { _orig: FEMZO });
  state.npcEdits = {
    custom_17: { orig: 'custom_17', created: true, id: 'custom_17', name: FEMZO, obj: made },
  };
  recordNpcDelete(FEMZO, FEMZO, made);
  expect(reopen([artist('two', FEMZO), made], state.npcEdits)).toEqual(['two Femzo']);
});

it('a deleted artist comes back by no name they ever had', () => {
  // The sync adds the artists of installed packs again, which is a way a deleted name could
  // return.
  state.installedPacks = ['default'];
  reopen([], {
    Nobody: { orig: 'Nobody', name: TARIQO, deleted: true },
    [FEMZO]: { name: FEMZO, deleted: true },
  });
  expect(FAKE_ARTISTS).not.toContain(TARIQO);
  expect(FAKE_ARTISTS).not.toContain(FEMZO);
});

it('records that make no sense stop nobody else', () => {
  // Keeps the expected warnings out of the test output and records them. The key of the record is
  // the second argument of each call.
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The one valid rename stands last, so it is reached only if the records before it don't stop
  // the run.
  const edits = {
    Empty: null,
    Text: 'oops',
    'Scarlet Ardane': { name: { first: 'Scarlet' } },
    custom_1: { created: true, obj: 'lost', name: 'Lost' },
    [TARIQO]: { name: 'Old Tariqo' },
  };
  expect(reopen([artist('one', TARIQO), artist('two', 'Scarlet Ardane')], edits)).toEqual([
    'one Old Tariqo',
    'two Scarlet Ardane',
  ]);
  // Other warnings are allowed, so it stays open whether the null record causes one.
  expect(warn.mock.calls.map(([, key]) => key)).toEqual(
    expect.arrayContaining(['Text', 'Scarlet Ardane', 'custom_1']),
  );
});
