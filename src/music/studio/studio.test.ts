/*
 * Checks the studio's rules from the preview of a price to the stored song: costs, quality,
 * refusals, credits, drafts and the rosters of people. Most cases take `freshSession`, change a
 * few fields and run the real functions on the shared `state`, which is set up anew before each
 * test. Quality depends on luck, so those cases replace the source of chance with a fixed number
 * and put `Math.random` back afterwards. Prices are compared twice, in the receipt and in what is
 * really taken from the player.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { creditName, creditNames } from '../../common/credits';
import { setChance } from '../../core/chance';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { draftedSession, dropDraft, keepDraft, welcomeWaitingGuests } from './draft';
import { guestEffect } from './effect';
import { freshSession } from './new-session';
import { rollQuality } from './quality';
import { receiptOf, totalOf } from './receipt';
import { createSongFull } from './record-song';
import { BEATS_LIST, COMPOSERS, MIX_ENGINEERS, REAL_WRITERS } from './rosters.data';
import type { CreditEntry, Session } from './session';

const skills = (vocals: number, writing: number, producing: number) => ({
  ...career().skills,
  vocals,
  writing,
  producing,
});
/**
 * The id serves as the name too, since these cases only look at the cost and the quality points.
 */
const person = (id: string, cost: number, qm: number): CreditEntry => ({ id, name: id, cost, qm });
const collab = (price: number) => ({ name: 'Mara Fox', price });
const sample = (cleared: boolean) => ({
  songTitle: 'Old Gold',
  artistName: 'The Elders',
  streams: 9,
  clearanceFee: 4_000,
  cleared,
  ownSong: false,
});

beforeEach(() => {
  recordPage();
  // Unlimited energy is switched off, because the tests below expect energy to be used up and to
  // run out.
  useCareer(career({ cash: 1e6, energy: 100, settings: { mogulInfiniteEnergy: false } }));
});

/**
 * The credits of an untouched session, where the artist does the work. The cases spread them to
 * replace one kind of credit and keep the others.
 */
const { credits: alone } = freshSession();

// An untouched session costs 5,000 and 20 energy, and the other rows build on that. Spatial Audio
// adds 12,000 and 4 energy. Of six guests at 100 each only four are paid, which makes 5,400. A
// paid composer who replaces the artist saves 10 energy; one who joins the artist saves none.
// Unknown options must not fail: they add no money.
it.each<[what: string, change: Partial<Session>, cash: number, energy: number]>([
  ['everything alone', {}, 5_000, 20],
  ['a style of mastering', { masterStyle: 'Spatial Audio' }, 17_000, 24],
  [
    'a paid composer beside the artist',
    { credits: { ...alone, composers: [...alone.composers, person('c', 900, 1)] } },
    5_900,
    20,
  ],
  ['a paid composer alone', { credits: { ...alone, composers: [person('c', 900, 1)] } }, 5_900, 10],
  ['takes and touches', { takes: 5, touches: ['bgv', 'adlibs'] }, 5_500, 60],
  ['a guest, and one who comes for nothing', { collabs: [collab(7_000), collab(0)] }, 12_000, 20],
  [
    'more guests than stay on a song',
    { collabs: [...'abcdef'].map((name) => ({ name, price: 100 })) },
    5_400,
    20,
  ],
  ['options that no longer exist', { takes: 4, touches: ['echo'], masterStyle: 'Cassette' }, 5_000, 10],
])('%s costs what the preview says', (_what, change, cash, energy) => {
  const session = { ...freshSession(), title: 'Glass Tide', ...change };
  expect(totalOf(receiptOf(session))).toMatchObject({ cash, energy });
  createSongFull(session);
  // The player must lose exactly what the receipt announced. For Spatial Audio that leaves 983,000
  // in cash and 76 energy.
  expect([state.cash, state.energy]).toEqual([1e6 - cash, 100 - energy]);
});

/** The quality with the worst and with the best luck. */
const between = (session: Session, own: ReturnType<typeof skills>) =>
  [0, 0.999_999].map((luck) => {
    // Chance gives numbers from 0 up to, but not including, 1, so the best luck is just below 1.
    setChance(() => luck);
    return rollQuality(session, own);
  });

it('makes a song of skills, people and the booth, and up to five points of luck', () => {
  const rich: Session = {
    ...freshSession(),
    title: 'Glass Tide',
    genres: ['Pop'],
    credits: {
      writers: [person('w', 1, 25)],
      beats: [person('b', 1, 28)],
      mixers: [person('m', 1, 12)],
      composers: [person('c', 1, 18)],
    },
    takes: 3,
    touches: ['adlibs', 'bgv'],
    collabs: [collab(1)],
    sample: sample(true),
    masterStyle: 'Radio Ready',
  };
  expect(between(rich, skills(50, 40, 30))).toEqual([73, 83]);
  expect(between(freshSession(), skills(10, 10, 10))).toEqual([10, 14]);
  // Even the worst luck reaches 100 here and the best gives no more, so this shows the upper
  // limit.
  expect(between({ ...rich, takes: 10 }, skills(100, 100, 100))).toEqual([100, 100]);
  // The fixed number would otherwise stay in force for the tests that follow.
  setChance(Math.random);
});

it('promises the same for each further guest, whoever writes, and nothing for a fifth', () => {
  // Tries writers with 0 to 29 points, each with 0, 1, 3 and 4 guests already there, and asks what
  // one more would add. A gain that changed with rounding would differ in some of the rows.
  const gains = Array.from({ length: 30 }, (_, points) =>
    [0, 1, 3, 4].map((many) => {
      const collabs = [...'abcd'].slice(0, many).map((name) => ({ name, price: 9 }));
      const credits = { ...alone, writers: [person('w', 1, points)] };
      return guestEffect({ ...freshSession(), credits, collabs }).quality;
    }),
  );
  expect(gains).toEqual(gains.map(() => [1.05, 1.05, 1.05, 0]));
});

it.each([
  ['Lo-Fi Texture', 'Lo-fi', 4],
  ['Lo-Fi Texture', 'Alt', 4],
  ['Streaming Loud', 'Hip Hop', 2],
])('fits the style %s to %s, however the two are written', (masterStyle, genre, bonus) => {
  const made = { ...freshSession(), masterStyle };
  // Takes only the first of the two results, the one with the worst luck. Both songs get the same
  // luck and skills, so the difference between them is the bonus for the fitting genre.
  const [fitting] = between({ ...made, genres: [genre] }, skills(50, 50, 50));
  const [other] = between({ ...made, genres: ['Country'] }, skills(50, 50, 50));
  expect(fitting! - other!).toBe(bonus);
  setChance(Math.random);
});

// The means lie one below what an untouched session needs: 4,999 of 5,000 in cash, and 19 of 20
// energy. This also proves that the exact amount is the limit.
test.each<[what: string, change: Partial<Session>, means: { cash?: number; energy?: number }, title: string]>(
  [
    ['without a title', { title: '  ' }, {}, 'Error'],
    ['without the money', {}, { cash: 4_999 }, 'Insufficient Funds'],
    ['without the strength', {}, { energy: 19 }, 'Exhausted'],
  ],
)('%s nothing is recorded and nothing charged', (_what, change, means, title) => {
  // Must come after the setup before each test, which would overwrite these values.
  Object.assign(state, means);
  const before = [state.cash, state.energy];
  // Wrapped in a function, since `toThrow` has to make the call itself. It is called twice below,
  // and the last check covers both attempts.
  const record = () => createSongFull({ ...freshSession(), title: 'Glass Tide', ...change });
  expect(record).toThrow(Refusal);
  expect(record).toThrow(expect.objectContaining({ title }));
  expect([[state.cash, state.energy], state.songs]).toEqual([before, []]);
});

it('writes the credits down, and lists nobody as a guest who agrees too late', () => {
  const collabs = [collab(100)];
  // `#` and `&` have a meaning in addresses and in markup, and the emoji takes two code units. The
  // cover drawn for such a title must still come out as a data address.
  const session = { ...freshSession(), title: '# & 🎉', collabs, sample: sample(false) };
  const { song } = createSongFull(session);
  // Changes the very array that the session holds. The song must have its own copy, or it would
  // gain a second guest after it was recorded.
  collabs.push(collab(5));
  // The newest song stands first, and it is the same object as the one returned, not a copy.
  expect(state.songs[0]).toBe(song);
  expect(song).toMatchObject({
    status: 'unreleased',
    streams: 0,
    writerCredits: ['Write it Myself'],
    composerCredits: [],
    mixerCredits: [],
    artistCredit: 'Vera Lune feat. Mara Fox',
    featureArtists: ['Mara Fox'],
    hasUncleared: true,
  });
  expect(song.collabs).toHaveLength(1);
  expect(song.coverArt).toMatch(/^data:image/);
});

it('keeps a half-made song whole, and completes a draft of an older game', () => {
  const session: Session = {
    ...freshSession(),
    title: 'Half',
    cover: 'assets/x.jpg',
    genres: ['Soul', 'Jazz'],
    themes: ['Dark', 'Money'],
    collabs: [collab(40)],
    sample: sample(true),
    takes: 5,
    touches: ['vfx'],
    masterStyle: 'Vinyl Warmth',
    format: 'Mixtape Cut',
    length: '7:00',
    explicit: true,
  };
  keepDraft(session);
  // `autoMusicSource` isn't expected to survive in a draft. `toEqual` treats a missing field and
  // an undefined one alike.
  expect(draftedSession()).toEqual({ ...session, autoMusicSource: undefined });
  // An older draft holds one genre and its themes as a single text. "Sad, Cold" has to become two
  // themes without the space, and the missing takes become 1.
  state.songCreationDraft = { title: 'Old', genre: 'Rock', theme: 'Sad, Cold' };
  expect(draftedSession()).toMatchObject({
    title: 'Old',
    genres: ['Rock'],
    themes: ['Sad', 'Cold'],
    takes: 1,
  });
  dropDraft();
  expect(draftedSession()).toBeNull();
});

it('has everybody once in each roster, and nobody whose name reads as the artist', () => {
  const rosters = [BEATS_LIST, REAL_WRITERS, COMPOSERS, MIX_ENGINEERS];
  // The exact sizes make an entry that was lost or added by mistake show up.
  expect(rosters.map((roster) => roster.length)).toEqual([41, 39, 24, 25]);
  expect(BEATS_LIST[0]).toMatchObject({ id: 'b0', cost: 0, quality: 5 });
  for (const roster of rosters) {
    expect(new Set(roster.map(({ id }) => id)).size).toBe(roster.length);
    expect(new Set(roster.map(({ name }) => name)).size).toBe(roster.length);
    // `creditName` changes a name only if it reads as the artist's own work. Somebody who is paid
    // and has such a name would be credited as the artist. Free entries are left out, because they
    // may stand for the artist.
    const self = roster.filter(({ cost, name }) => cost > 0 && creditName(name) !== name);
    expect(self).toEqual([]);
  }
});

it('shows the artist for what they did alone, once, under their present name', () => {
  // Capitals and spaces around a label don't matter, as the last one shows.
  const labels = ['Self-Produced (Free)', 'Write it Myself', 'DIY', '  myself '];
  expect(labels.map(creditName)).toEqual(Array(4).fill('Vera Lune'));
  // A name that merely begins like a label, or contains one, stays as it is. A missing name
  // becomes an empty text.
  expect(['Selfish', 'Write Yourself (DIY)', null].map(creditName)).toEqual([
    'Selfish',
    'Write Yourself (DIY)',
    '',
  ]);
  // The first label turns into the artist's name, which is also the second entry, so it's listed
  // once.
  expect(creditNames(['Write it Myself', 'Vera Lune', 'Kilo'])).toEqual(['Vera Lune', 'Kilo']);
});

test('a guest who agreed in an earlier version waits for the next song, and an unfinished song stays', () => {
  state.songCreationDraft = { studioState: { collabs: [collab(50_000)] } };
  welcomeWaitingGuests();
  expect([state.waitingGuests, state.songCreationDraft]).toEqual([[collab(50_000)], undefined]);
  // An empty title still marks an unfinished song, so this draft must stay, unlike the one above
  // that held only guests.
  state.songCreationDraft = { title: '', studioState: { collabs: [collab(1)] } };
  welcomeWaitingGuests();
  expect([state.waitingGuests.length, state.songCreationDraft.title]).toEqual([1, '']);
});
