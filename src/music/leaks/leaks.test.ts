/*
 * Checks the life of a leak from what may leak, through its weekly growth and the player's
 * answers, to the protection against it. The tests work on the shared state, which useCareer fills
 * anew, and replace the random source so that results are exact. The helper leaked sets up an
 * artist and starts one leak, and recordPage keeps the toasts for comparison.
 */
import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { setPage } from '../../core/page';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import { answerModal, askModal, modal, showModal } from '../../shell/overlays/modal';
import { songWith } from '../catalog/find';
import type { LeakAnswer, LeakIncident } from '../catalog/leak';
import { leakToAnswer } from '../catalog/leak-incidents';
import { checkLeaks, riskOf } from './check-leaks';
import { eligible } from './leak-candidates';
import { leakMusic } from './leak-music';
import { respond } from './respond';
import { SECURITY_LEVELS, type SecurityLevel, upgradeSecurity } from './security';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  // A fixed middle value makes every roll repeatable; tests that need luck set it to 0 themselves.
  setChance(() => 0.5);
});
// The random source is shared, so the real one is put back after each test.
afterEach(() => {
  setChance(Math.random);
});

const secret = { status: 'unreleased', quality: 50 } as const;

/** An artist with an unreleased EP of three songs and an unreleased single, one of which has just leaked. */
function leaked(what: 'album' | 'single', fields: Partial<Career> = {}): LeakIncident {
  const ep = project({ id: 9, title: 'Tides', type: 'EP' });
  const tracks = [1, 2, 3].map((id) => song({ id, project: 9, ...secret }));
  const single = song({ id: 4, title: 'Salt', ...secret });
  const artist = {
    week: 20,
    fans: 100_000,
    cash: 20_000,
    buzz: 0,
    projects: [ep],
    songs: [...tracks, single],
  };
  // The given fields come last and so override the artist's defaults.
  useCareer(career({ ...artist, ...fields }));
  // eligible lists songs first and albums last. Reversed, the EP comes first, followed by song 4,
  // the single.
  const [album, only] = eligible().reverse();
  return leakMusic(what === 'album' ? album! : only!);
}

test('secrets can leak: each once, an album from three tracks on', () => {
  // Project 9 has three tracks and counts as an album, while project 8 has two and doesn't. Of the
  // loose songs, the scrapped one can leak; the physical-only, delisted and released ones can't.
  useCareer(
    career({
      projects: [project({ id: 8 }), project({ id: 9 })],
      songs: [
        ...[1, 2, 3].map((id) => song({ id, project: 9, ...secret })),
        ...[4, 5].map((id) => song({ id, project: 8, ...secret })),
        song({ id: 6, status: 'scrapped' }),
        song({ id: 7, ...secret, physicalOnly: true }),
        song({ id: 10, status: 'delisted' }),
        song({ id: 11, status: 'released' }),
      ],
    }),
  );
  const names = () => eligible().map(({ album, tracks }) => (album ? `album ${album.id}` : tracks[0].id));
  expect(names()).toEqual([1, 2, 3, 4, 5, 6, 'album 9']);
  leakMusic(eligible().at(-1)!);
  // eligible is asked again here, after the album has leaked. Song 1 then leaks by itself, which
  // shows that an album leak doesn't protect its tracks.
  leakMusic(eligible()[0]!);
  expect(names()).toEqual([2, 3, 4, 5, 6]);
});

// With 255 secrets, level 2 halves the 4.9 percent of level 1 and level 3 leaves a tenth of it.
// The risk grows much more slowly than the number of secrets: 5,000 of them reach 6.5 percent.
test.each([
  [1, 1, 1.4],
  [255, 1, 4.9],
  [255, 2, 2.45],
  [255, 3, 0.49],
  [5_000, 1, 6.5],
])(
  '%i secrets behind security level %i leak in %f percent of the weeks',
  (secrets, securityLevel, percent) => {
    useCareer(career({ securityLevel }));
    expect(riskOf(secrets) * 100).toBeCloseTo(percent, 2);
  },
);

test('a leak grows until it is settled, and eight weeks pass before the next one', () => {
  // Zero makes every chance succeed and puts ranges at their lower end. The reach is then 12,000 ×
  // 0.55 = 6,600, and 73 percent of that gives the 4,818 plays below.
  setChance(() => 0);
  useCareer(career({ week: 1, songs: [1, 2, 3].map((id) => song({ id, ...secret })) }));
  checkLeaks();
  const [leak] = state.leakIncidents;
  expect(leak).toMatchObject({ songId: 1, week: 1, status: 'unresolved', plays: 4_818, fullLeak: true });
  state.week = 2;
  checkLeaks();
  expect(leak!.plays).toBe(4_968);
  // Ignoring the leak speeds it up: the next check adds 703 plays, after 150 in the week before.
  respond(leak!.id, 'ignore');
  state.week = 3;
  checkLeaks();
  expect(leak!.plays).toBe(5_671);

  // Left alone for long enough, everybody on earth has heard it.
  Object.assign(leak!, { plays: 7_900_000_000 });
  // The week is still 3, so each call of checkLeaks adds growth, whatever the week. The plays stop
  // at eight billion.
  checkLeaks();
  expect(leak!.plays).toBe(8_000_000_000);
  leak!.plays = 5_671;

  // The song has been released in another way.
  state.songs[0]!.status = 'released';
  // Songs 2 and 3 could leak and every chance succeeds, so it is the waiting time alone that keeps
  // the list at one leak. The released song settles the old leak, and its plays stand still.
  for (const week of [4, 5, 6, 7, 8]) {
    state.week = week;
    checkLeaks();
  }
  expect([leak!.status, leak!.plays, state.leakIncidents.length]).toEqual(['resolved', 5_671, 1]);
  state.week = 9;
  // Week 9 is the first in which a new leak is due, so the block is what holds it back here.
  state.leakBlockEnabled = true;
  checkLeaks();
  expect(state.leakIncidents).toHaveLength(1);
  state.leakBlockEnabled = false;
  checkLeaks();
  expect(state.leakIncidents.map(({ songId }) => songId)).toEqual([2, 1]);
});

/**
 * The factor for the first weeks is 0.74 or 0.82 before the reaction. The random numbers are 0, so that every chance
 * succeeds.
 */
test.each<[LeakAnswer, 'album' | 'single', object, object, object]>([
  [
    'release',
    'single',
    { status: 'resolved' },
    { status: 'released', leaked: true, leakDebutFactor: 1.12 },
    {},
  ],
  [
    'release',
    'album',
    { status: 'resolved' },
    { status: 'released', leaked: true, leakDebutFactor: 1.12 },
    {},
  ],
  ['ignore', 'single', { status: 'unresolved', hypeChange: -13 }, { status: 'unreleased' }, { cash: 20_000 }],
  ['takedown', 'album', { status: 'contained' }, { leaked: false, leakDebutFactor: 1 }, { cash: 8_000 }],
  ['takedown', 'single', { status: 'contained' }, { leaked: false, leakDebutFactor: 1 }, { cash: 16_500 }],
  ['statement', 'album', { status: 'unresolved' }, { leaked: true, leakDebutFactor: 1.04 }, { hypePool: 10 }],
  ['rework', 'album', { status: 'resolved' }, { leaked: false, quality: 54 }, { energy: 55 }],
  ['rework', 'single', { status: 'resolved' }, { leaked: false, quality: 58 }, { energy: 75 }],
  ['investigate', 'single', { status: 'unresolved', investigated: true }, { leaked: true }, { cash: 18_200 }],
  ['scrap', 'album', { status: 'resolved', hypeChange: -20 }, { status: 'scrapped' }, { cash: 20_000 }],
])('"%s" answers the leak of an %s', (key, what, leakBecomes, songBecomes, careerBecomes) => {
  const leak = leaked(what, { settings: { mogulInfiniteEnergy: false } });
  // Set after leaked has run, so the leak itself is built with 0.5 and the answer alone is rolled
  // with 0.
  setChance(() => 0);
  respond(leak.id, key);
  expect(leak).toMatchObject({ response: key, ...leakBecomes });
  // respond puts the same summary into the history and the toast, so the last toast supplies the
  // expected text.
  expect(leak.history).toEqual([{ week: 20, action: key, summary: page.toasts.at(-1)?.message }]);
  expect(state.songs.find(({ id }) => id === leak.trackIds[0])).toMatchObject(songBecomes);
  // Cash starts at 20,000, so 8,000 means that the album takedown cost 12,000, and 16,500 means
  // 3,500 for the single.
  expect(state).toMatchObject(careerBecomes);
});

/**
 * The cast to never lets this partial object pass wherever a full one is expected.
 */
const ON_BREAK = {
  break: { active: true, type: 'full', remainingWeeks: 3 },
  history: [],
  resurgences: [],
} as never;

// Cash and energy are each one short of what the answer costs: 11,999 of 12,000 and 44 of 45.
it.each<[string, LeakAnswer, Partial<Career>, string]>([
  ['no money', 'takedown', { cash: 11_999 }, 'Takedowns cost $12,000.'],
  ['no energy', 'rework', { energy: 44 }, 'Reworking needs 45 energy.'],
  ['an album that is too short', 'release', {}, 'Missing: 7 tracks min.'],
  ['an artist on a break', 'release', { careerEvolution: ON_BREAK }, 'This action unlocks in 3 weeks.'],
])('stays open with %s', (_why, key, fields, refusal) => {
  const leak = leaked('album', { settings: { mogulInfiniteEnergy: false }, ...fields });
  // As a mixtape, the album with its three tracks is too short to be released.
  state.projects[0]!.type = 'Mixtape';
  const { cash, energy } = state;
  // A deep copy is needed because respond changes the incident in place; a plain reference would
  // always equal itself.
  const before = structuredClone(leak);
  expect(() => respond(leak.id, key)).toThrow(refusal);
  expect([leak, state.cash, state.energy]).toEqual([before, cash, energy]);
});

it('leaves the card that celebrates the album', () => {
  const leak = leaked('album');
  const card = () => null;
  askModal('Album leaked', card);
  // Opening a page now shows a new modal, as a finished album release does. respond must notice
  // that the modal has changed and leave it open.
  setPage({ open: () => showModal('Release Successful', card) });
  answerModal();
  respond(leak.id, 'release');
  expect(modal.value?.title).toBe('Release Successful');
});

it('lets a song come out without asking the label or a guest', () => {
  const leak = leaked('single');
  state.label.signed = true;
  const single = songWith(leak.songId!)!;
  single.mateApprovalStatus = 'pending';
  respond(leak.id, 'release');
  expect([leak.status, single.status]).toEqual(['resolved', 'released']);
});

it('takes one answer a week, and some of them only once', () => {
  const leak = leaked('single');
  const tell = () => leak.history.map(({ action }) => action);
  respond(leak.id, 'ignore');
  // The week's answer is already given, so this call does nothing, and the cash stays at 20,000.
  respond(leak.id, 'takedown');
  expect([tell(), state.cash]).toEqual([['ignore'], 20_000]);
  state.week += 1;
  // A new week allows an answer, but not this one again. The refusal doesn't use up the week, so
  // the statement below still counts.
  respond(leak.id, 'ignore');
  expect(page.toasts.at(-1)?.title).toBe('Already done');
  respond(leak.id, 'statement');
  expect(tell()).toEqual(['ignore', 'statement']);
});

it('is asked about every week until it is settled, and not when the music has come out since', () => {
  const leak = leaked('single');
  const isAsked = () => leakToAnswer() !== undefined;
  expect(isAsked()).toBe(true);
  respond(leak.id, 'statement');
  expect(isAsked()).toBe(false);
  state.week += 1;
  expect(isAsked()).toBe(true);
  state.week += 30;
  expect(isAsked(), 'however old it is').toBe(true);
  const { status } = state.songs.at(-1)!;
  // The last song is the leaked single. Its release ends the question, and putting the old status
  // back brings it up again.
  state.songs.at(-1)!.status = 'released';
  expect(isAsked()).toBe(false);
  state.songs.at(-1)!.status = status;
  respond(leak.id, 'ignore');
  state.week += 1;
  expect(isAsked(), 'the player keeps the plan').toBe(true);
});

test('protection is paid once and never gets worse', () => {
  useCareer(career({ cash: 21_999 }));
  const [, cloud, vault] = SECURITY_LEVELS as [SecurityLevel, SecurityLevel, SecurityLevel];
  // The vault takes 20,000 of the 21,999. The cheaper level afterwards is turned down without a
  // charge or a downgrade.
  upgradeSecurity(vault);
  upgradeSecurity(cloud);
  expect(state).toMatchObject({ securityLevel: 3, cash: 1_999 });
  // Back at level 1, the remaining 1,999 is one short of the cloud's 2,000.
  state.securityLevel = 1;
  expect(() => upgradeSecurity(cloud)).toThrow('Need $2.0K');
});
