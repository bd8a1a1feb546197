import { isDeepStrictEqual } from 'node:util';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { onCareerRead, onChartWorldRead } from '../src/boot/load-career';
import { changeDraft } from '../src/boot/new-career/draft';
import { finishCreation } from '../src/boot/new-career/launch';
import { confirmFoundLabel, newFoundation } from '../src/business/own-label/found';
import { LBL_MIN_LEVEL } from '../src/business/own-label/tables.data';
import { AWARD_SHOWS } from '../src/career/awards/award-shows.data';
import { copyCareer } from '../src/core/career-copy';
import { chance, pick, seeded, setChance } from '../src/core/chance';
import { CHART_DATA, replaceChartWorld } from '../src/core/chart-world';
import { splitStateForSave } from '../src/core/images/take-pictures-out';
import { setPage } from '../src/core/page';
import { businessDefaults } from '../src/core/record/business';
import type { Career } from '../src/core/record/career';
import { Refusal } from '../src/core/refusal';
import { rehydrate } from '../src/core/saving/rehydrate';
import { session } from '../src/core/saving/session';
import { CURRENT_VERSION } from '../src/core/slots/envelope';
import { replaceState, state } from '../src/core/state';
import { weekSummary } from '../src/sim/week/end-of-week';
import { processNextWeek } from '../src/sim/week/play-week';
import { markRead } from '../src/sim/week/unread-review';
import type { EventLine } from '../src/sim/week/week';
import '../src/wiring/week';
import '../src/wiring/features';
import '../src/wiring/first-week';
import '../src/wiring/load';
import '../src/wiring/lost-songs';
import '../src/wiring/release';
import { QUESTIONS } from '../src/wiring/questions';
import { type Choice, take } from './choice';
import { IDEAS, thinkOf } from './choices';
import { neverIdle } from './never-idle';
import { patiently } from './patiently';
import { picture } from './picture';
import { throughPrison } from './prison';
import { stillEnglish } from './still-english';
import { ofThisWeek, wrongFigures } from './wrong-figures';

const MONTH = 4;
const YEAR = 12 * MONTH;
const WEEKS = 10 * YEAR;
const IDEAS_A_WEEK = 11;
/** Copying the career takes long, so it is only watched in some weeks, at other times of each year. */
const UNDO_CHECK = 7;
/** Income from streams is paid in whole dollars, so sums may differ by this much. */
const FEW_DOLLARS = 3;
/** The monthly fee of Chirp Blue, a label's bonus for a number one, both and neither of them. */
const NEVER_BOOKED = [0, -500, 250_000, 249_500];
/** What an album earns on its first day for each pre-save: at least and at most. It isn't booked either. */
const PRESALES = [0.08 * 0.99, 0.15 * 0.99];
/** The things that musicians do most, and how likely each is in a week. */
const HABITS = {
  'record a song': 0.5,
  'drop a single': 0.3,
  'compile a short one': 0.05,
  // A studio that wants the artist waits for the signature until the end of the week only.
  'read for a role': 0.2,
  'sign for a film': 0.9,
};

/** Events that come to every player once and that no choice can cause yet, by week. */
const FATE: Readonly<Record<number, () => void>> = {
  [2 * YEAR]: signToLabel,
  [5 * YEAR]: () => {
    state.label = businessDefaults().label;
    state.cash += 150_000_000;
    state.careerLevel = Math.max(LBL_MIN_LEVEL, state.careerLevel);
    confirmFoundLabel({ ...newFoundation(), name: 'Undertow' });
  },
  [6 * YEAR]: () => {
    state.cash += 500_000_000;
    state.chirpFollowers += 1_000_000;
    state.buzz += 5_000;
  },
  [9 * YEAR]: () => {
    state.chirpFollowers += 40_000_000;
  },
};

const MATES = ['Mara Fox', 'Jon Vale', 'Silt', 'Ana Reef'];

/**
 * Signs the player to a label. The advance matters: without money the player could never record a song for the label.
 */
function signToLabel(): void {
  state.cash += 200_000;
  const mates = MATES.map((name) => ({ name, buzz: 900, rel: 60, img: '' }));
  state.label = { ...state.label, signed: true, name: 'Harbor', royaltyRate: 50, relationship: 80, mates };
}

const seen = new WeakSet<object>();

/** The lines of the mails that have come since the last time. */
function newMails(): string[][] {
  const mails = state.emails.filter((mail) => !seen.has(mail));
  for (const mail of mails) seen.add(mail);
  return mails.flatMap(({ sender, subject, body }) =>
    [sender, subject, ...body.split('\n')].map((line) => [line]),
  );
}

/** Answers that take time have arrived after this long. */
const PATIENCE_MS = 10_000;

/**
 * Tests ten years with random choices from everything that the game offers. The choices are the same every time, but each
 * change of a rule deals another life. Whether a fault is yours or was only met by chance, other lives tell:
 *
 *     LUCK=7 npm test -- src/wiring/long-career/normal
 */
export function tenYears(difficulty: 'easy' | 'normal' | 'hard' | 'extreme'): void {
  /** Notices, mails and lines of the week's review. */
  const said: EventLine['parts'][] = [];
  beforeAll(() => {
    vi.useFakeTimers({ now: new Date(2030, 0, 1) });
    neverIdle();
    vi.spyOn(console, 'info').mockImplementation(() => {});
    setPage({
      showToast: (title, message = '') => said.push([title], [message]),
      pickImages: async () => [picture()],
    });
    setChance(seeded(difficulty + (process.env.LUCK ?? '')));
  });
  afterAll(() => {
    setChance(Math.random);
    vi.useRealTimers();
  });

  test(`ten years on ${difficulty}`, { timeout: 0 }, async () => {
    const errors = vi.spyOn(console, 'error');
    changeDraft({ name: 'Ida Marlow', fanbaseName: 'Tides', difficulty, lifespan: 'natural' });
    finishCreation();
    // Nobody will want to come back to these weeks, so none of them is kept.
    session.isReady = false;
    state.deathDate = undefined;
    state.settings.mogulInfiniteEnergy = difficulty === 'easy' || difficulty === 'normal';

    const done = new Set<string>();
    /** Done at least once without the price that the screen says. */
    const free = new Set<string>();
    const sizes: number[] = [];
    let weeksInside = 0;
    /** In how many weeks each question has waited, and which of them somebody has answered. */
    const waited = new Map<string, number>();
    const answered = new Set<string>();
    for (let week = 1; week <= WEEKS; week++) {
      weeksInside += await patiently(throughPrison());
      FATE[week]?.();
      const asked = QUESTIONS.filter(({ about }) => about());
      const names = await patiently(live(week, done, free));
      for (const { screen, about } of asked) {
        waited.set(screen, (waited.get(screen) ?? 0) + 1);
        if (!about()) answered.add(screen);
      }
      const story = `week ${week}, after: ${names.join(', ')}`;
      const { cash, assets, transactions: ledger, awardEntryFees: fees } = state;
      const before = { cash, assets, ledger, fees: { ...fees } };
      const converted = new Set(state.projects.filter(({ presaveConverted }) => presaveConverted));
      const lastReview = weekSummary.value;
      const proveCopy = week % UNDO_CHECK === 0 ? watchCopy() : undefined;
      expect(processNextWeek(), story).toBe(true);
      expect(proveCopy?.() ?? true, `${story}: the copy for going back has changed, too`).toBe(true);
      const unbooked = notInTheLedger(before);
      const presold = inAll(
        state.projects
          .filter((album) => album.presaveConverted && !converted.has(album))
          .map(({ presaveCount }) => presaveCount),
      );
      const difference = Math.min(
        ...NEVER_BOOKED.map((dollars) =>
          apart(
            unbooked - dollars,
            PRESALES.map((share) => share * presold),
          ),
        ),
      );
      expect(difference, story).toBeLessThan(FEW_DOLLARS);
      expect(errors.mock.calls, story).toEqual([]);
      expect(wrongFigures({ ...ofThisWeek(), industry: CHART_DATA }), story).toEqual([]);
      if (weekSummary.value !== lastReview) said.push(...weekSummary.value!.events.map(({ parts }) => parts));
      said.push(...newMails());
      if (week % MONTH === 0) expect(stillEnglish(said.splice(0)), story).toEqual([]);
      markRead();
      if (week % YEAR === 0) sizes.push(reopened() / (state.songs.length + state.projects.length));
    }
    expect(state.week).toBe(WEEKS + weeksInside + 1);
    expect(CHART_DATA.songs.length).toBeGreaterThanOrEqual(100);
    // The size of a career depends on its catalogue, not on its weeks. The feed grows with the weeks at first, and there
    // are years with little music.
    expect(sizes.at(-1)).toBeLessThan(1.25 * sizes[4]!);
    // Some choices need luck, and others follow from them: a career without a break can't end one early. If more than
    // one in twenty is missing, something can no longer be done at all.
    const ignored = [...waited].filter(([screen, weeks]) => weeks > YEAR / 2 && !answered.has(screen));
    expect(ignored, 'No feature.choices.ts has an answer to this').toEqual([]);
    const ideas = Object.keys(IDEAS);
    const missing = ideas.filter((name) => !done.has(name));
    expect(
      missing.filter((name) => free.has(name)),
      'They never took their price',
    ).toEqual([]);
    expect(missing.length, missing.join(', ')).toBeLessThan(ideas.length / 20);
  });
}

/**
 * A week can be taken back with the copy from before it. Returns a function that tells whether the copy is still the same:
 * only what it shares with the career could have changed.
 */
function watchCopy(): () => boolean {
  const { career, world } = copyCareer();
  const shared: object[] = [];
  gatherShared(shared, career, state);
  gatherShared(shared, world, CHART_DATA);
  const before = shared.map((part) => JSON.stringify(part));
  return () => shared.every((part, at) => JSON.stringify(part) === before[at]);
}

/** The outermost objects that stand in both. */
function gatherShared(shared: object[], copy: unknown, original: unknown): void {
  if (!isRecord(copy) || !isRecord(original)) return;
  if (copy === original) shared.push(copy);
  else for (const part in copy) gatherShared(shared, copy[part], original[part]);
}

/** Or a list. */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** How far a figure lies outside these limits. */
const apart = (figure: number, [least = 0, most = 0]: readonly number[]): number =>
  Math.max(least - figure, figure - most, 0);

/** How much cash has changed in a week without an entry in the ledger. */
function notInTheLedger({
  cash,
  assets,
  ledger,
  fees,
}: {
  cash: number;
  assets: Career['assets'];
  ledger: Career['transactions'];
  fees: Career['awardEntryFees'];
}): number {
  // The game may have entered award shows. Their fees are never booked.
  const entered = AWARD_SHOWS.filter(({ id }) =>
    Object.keys(state.awardEntryFees).some((season) => season.startsWith(`${id}_`) && !fees[season]),
  );
  const seized = assets.filter(({ id }) => !state.assets.some((asset) => asset.id === id));
  const forcedSale = seized.reduce((sum, { price }) => sum + Math.floor(price * 0.4), 0);
  // Neither is what films and Netwatch pay.
  const premieres = state.movies.filter(({ releasedWeek }) => releasedWeek === state.week);
  const screens =
    inAll(premieres.map(({ playerPay }) => playerPay)) +
    inAll(state.netwatchLibrary.map(({ weeklyRevenue }) => weeklyRevenue));
  const unbooked = forcedSale + screens - inAll(entered.map(({ cost }) => cost));
  return state.cash - cash - inAll(newIn(ledger)) - unbooked;
}

function newIn(ledger: Career['transactions']): number[] {
  const known = new Set(ledger.map(({ id }) => id));
  return state.transactions.flatMap(({ id, amount }) => (known.has(id) ? [] : amount));
}

const inAll = (amounts: readonly number[]): number => amounts.reduce((sum, amount) => sum + amount, 0);

/** Closes the game and loads the career again, and checks that nothing was lost. Returns its size. */
function reopened(): number {
  const career = stored();
  const world = JSON.stringify(CHART_DATA);
  replaceState(rehydrate(CURRENT_VERSION, JSON.parse(career)));
  expect(JSON.parse(stored())).toMatchObject(JSON.parse(career));
  onCareerRead.run();
  replaceChartWorld(JSON.parse(world));
  onChartWorldRead.run();
  return career.length;
}

/** The career as it is stored. Most of that was written by earlier saves, and must still be true. */
function stored(): string {
  const { slim, text } = splitStateForSave(state);
  const json = text!.join('');
  // Where a picture stood, there is null in the store, and an empty text in the career until it is put back.
  const read = (json: string) => JSON.parse(json, (_field, value) => value ?? '');
  expect(isDeepStrictEqual(read(json), read(JSON.stringify(slim)))).toBe(true);
  return json;
}

/** Plays one week. Returns the names of the choices that succeeded. */
async function live(week: number, before: Set<string>, free: Set<string>): Promise<string[]> {
  const names = Object.keys(IDEAS);
  const wanted = [
    ...Object.entries(HABITS).flatMap(([name, often]) => (chance(often) ? [name] : [])),
    // Choices that never succeeded are tried again and again.
    ...names.filter((name) => !before.has(name) && chance(0.5)),
    ...Array.from({ length: IDEAS_A_WEEK }, () => pick(names)!),
  ];
  const done: string[] = [];
  for (const name of wanted) {
    let choice: Choice | undefined;
    try {
      choice = thinkOf(name);
      if (choice && (await take(choice, () => free.add(name)))) done.push(name);
    } catch (cause) {
      const on = choice?.on ? ` (${choice.on})` : '';
      throw new Error(`week ${week}: ${name}${on}, after: ${done.join(', ')}`, { cause });
    }
  }
  await answersArrive();
  for (const name of done) before.add(name);
  return done;
}

async function answersArrive(): Promise<void> {
  try {
    await vi.advanceTimersByTimeAsync(PATIENCE_MS);
  } catch (thrown) {
    if (!(thrown instanceof Refusal)) throw thrown;
    await answersArrive();
  }
}
