/*
 * Plays through the evening of an award show, from the offer to perform, over the song and its
 * result, to the invitation to the ceremony. The real modal, covers and router are used, and fake
 * timers skip the pauses between the cards. The tests start the evening with
 * `cvtStartAwardNightSequence`, let time pass, answer, and read the title of the modal. Later ones
 * also store and reload the career, to prove that a card comes back until it is answered.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { AWARD_SHOWS } from '../../career/awards/award-shows.data';
import { isNightAhead } from '../../career/awards/night/ceremony';
import { attendCeremony } from '../../career/awards/night/invitation';
import { openInvitation } from '../../career/awards/night/invitation-card';
import { skipCeremony } from '../../career/awards/night/stay-away';
import { setChance } from '../../core/chance';
import { setPage } from '../../core/page';
import { state } from '../../core/state';
import { deliverWhatIsOwed } from '../../core/this-career';
import { provideFeatures } from '../../shell/features';
import { covers } from '../../shell/overlays/covers';
import { askModal, closeModal, modal, turnAway } from '../../shell/overlays/modal';
import { tellUnread } from '../../shell/overlays/tell-for-sure';
import { toast } from '../../shell/overlays/toast';
import { open } from '../../shell/router/switch-view';
import {
  accept,
  beginEvening,
  cvtStartAwardNightSequence,
  decline,
  missEvening,
  tellResult,
} from './evening';
import { offerStage } from './offer';
import { run } from './performance';

// Binds the three screen names of the evening to their cards, for the real `open` that is set
// before each test.
provideFeatures([
  {
    screens: {
      performanceOffer: ({ showId }) => offerStage(showId),
      performanceResult: ({ showId, score }) => tellResult(showId, score),
      awardInvitation: ({ showId }) => openInvitation(showId),
    },
  },
]);

const gramophones = AWARD_SHOWS[0]!;
const NOMINATION = {
  key: 'k',
  awardId: 'grammy',
  catId: 'roty',
  year: 2031,
  status: 'nominated',
  title: 'Undertow',
};

beforeEach(() => {
  vi.useFakeTimers();
  recordPage();
  setPage({ open });
  // With 0, every chance of a booking succeeds.
  setChance(() => 0);
});
afterEach(() => {
  closeModal();
  covers.set([]);
  setChance(Math.random);
  vi.useRealTimers();
});

/**
 * A career on 23 December 2031, with one song out for ten weeks and just the 30 energy that a
 * performance needs. `fields` come last, so a test can override any of it.
 */
const begin = (fields: object) =>
  useCareer(
    career({
      date: new Date(2031, 11, 23),
      week: 400,
      energy: 30,
      settings: { mogulInfiniteEnergy: false },
      songs: [song({ releasedWeek: 390 })],
      ...fields,
    }),
  );

/** The cards of the evening, from first to last. `answer` closes the offer. */
function cards(answer: () => void): (string | undefined)[] {
  cvtStartAwardNightSequence();
  const first = modal.value?.title;
  vi.advanceTimersByTime(3_000);
  // The invitation is left unanswered, so a career without an offer reads the same title twice.
  if (first === 'Performance offer') answer();
  vi.advanceTimersByTime(3_000);
  return [first, modal.value?.title];
}

const PROMPT = 'The Gramophones Ceremony';

test('no notice of the week lies over the first card', () => {
  begin({ activeNominations: [NOMINATION] });
  // Lies there before the evening starts and has to be gone once the offer is up.
  toast.set({ title: '🎪 NYE', message: 'Applications are open. Check your mail.', kind: 'info' });
  cvtStartAwardNightSequence();
  beginEvening();
  expect([modal.value?.title, toast.value]).toEqual(['Performance offer', null]);
});

test.each<[who: string, career: object, first: string]>([
  ['a nominee', { activeNominations: [NOMINATION] }, 'Performance offer'],
  ['who is talked about', { buzz: 500 }, 'Performance offer'],
  ['who is too tired', { buzz: 500, energy: 29 }, 'Performance offer'],
  ['nobody in particular', {}, PROMPT],
])('the offer comes first, then the invitation: for %s', (_, fields, first) => {
  begin(fields);
  // With 29 energy the offer is accepted in vain, and the invitation has to follow all the same.
  const answer = () => (state.energy < 30 ? accept(gramophones) : decline(gramophones));
  expect(cards(answer)).toEqual([first, PROMPT]);
});

test('whoever has performed is invited afterwards', () => {
  begin({ buzz: 500 });
  // No card may be up during the song. The invitation waits until the stage is left.
  expect(cards(() => accept(gramophones))).toEqual(['Performance offer', undefined]);
  vi.advanceTimersByTime(3_000);
  leaveStage();
  expect(modal.value?.title).toBe(PROMPT);
});

test('the cross of the offer means "Not tonight", and the invitation comes', () => {
  begin({ activeNominations: [NOMINATION] });
  expect(cards(turnAway)).toEqual(['Performance offer', PROMPT]);
  // The year's offer counts as answered although nobody sang, so it won't be made again.
  expect(state.awardPerformances).toEqual({ perf_grammy_2031: true });
});

test('a night waits until the player has been called, also into the next year, and then it is over', () => {
  begin({ activeNominations: [NOMINATION] });
  // This modal holds the place, so neither of the two calls can show a card until it is closed.
  askModal('Something else', 'It has to be answered first.');
  cvtStartAwardNightSequence();
  // The week moves on into January 2032, but the night keeps the year 2031, as the check of
  // `awardNight` shows.
  Object.assign(state, { date: new Date(2032, 0, 7), week: 401 });
  cvtStartAwardNightSequence();
  closeModal();
  vi.advanceTimersByTime(3_000);
  expect(modal.value?.title).toBe('Performance offer');
  decline(gramophones);
  vi.advanceTimersByTime(3_000);
  expect(modal.value?.title).toBe(PROMPT);
  attendCeremony(gramophones.id);
  expect(state.awardNight).toMatchObject({ showId: 'grammy', year: 2031 });

  state.awardNight = null;
  covers.set([]);
  vi.advanceTimersByTime(3_000);
  cvtStartAwardNightSequence();
  expect([isNightAhead(gramophones), state.calledTo]).toEqual([false, null]);
});

test('whoever is arrested in the week of a night has missed it', () => {
  begin({ activeNominations: [NOMINATION] });
  askModal('The police', 'They take the artist along.');
  cvtStartAwardNightSequence();
  // Gives up the waiting call, so closing the police modal must bring up nothing.
  missEvening();
  Object.assign(state, { date: new Date(2032, 9, 7), week: 440 });
  closeModal();
  vi.advanceTimersByTime(3_000);
  expect([modal.value, isNightAhead(gramophones)]).toEqual([null, false]);
});

function leaveStage(): void {
  const [scene] = covers.value;
  expect(scene!.id).toBe('award-performance');
  // Ends the scene through the callback it was given, then waits for what follows.
  (scene!.props as { onEnd: () => void }).onEnd();
  vi.advanceTimersByTime(3_000);
}

/** The phone closes the game, and the player comes back to the career as it was stored. */
function comeBack(): string | undefined {
  // Comes before the copy is made, so that whatever it adds to `state` is stored too.
  deliverWhatIsOwed();
  closeModal();
  covers.set([]);
  // A deep copy shares no objects with the old career, as after a real reload.
  useCareer(structuredClone(state));
  tellUnread();
  vi.advanceTimersByTime(5_000);
  return modal.value?.title;
}

test.each([0, 2_000, 20_000])(
  'the nominee whose game is closed %i ms into the song learns how it went, and is invited, once',
  (sungFor) => {
    begin({ activeNominations: [NOMINATION] });
    cvtStartAwardNightSequence();
    vi.advanceTimersByTime(3_000);
    accept(gramophones);
    vi.advanceTimersByTime(sungFor);
    // The score is settled as soon as the offer is accepted, even 0 ms into the song, so it can be
    // compared after the reload.
    const { score } = run.value!;
    expect(comeBack()).toBeUndefined();
    expect(run.value).toEqual({ show: gramophones, score, phase: 'result' });
    leaveStage();
    expect(modal.value?.title).toBe(PROMPT);
    // The invitation is still unanswered and returns, but the result must not be shown again.
    expect(comeBack()).toBe(PROMPT);
    expect(covers.value).toEqual([]);
    expect(state.news.filter(({ headline }) => headline === 'The Gramophones Tonight!')).toHaveLength(1);
    skipCeremony(gramophones);
    expect(comeBack()).toBeUndefined();
  },
);

test.each<[what: string, career: object, card: string, answer: (show: typeof gramophones) => void]>([
  ['an offer to perform', { buzz: 500 }, 'Performance offer', skipCeremony],
  [
    'an invitation',
    { activeNominations: [NOMINATION], awardPerformances: { perf_grammy_2031: true } },
    PROMPT,
    skipCeremony,
  ],
])(
  '%s is still open after the phone has closed the game, until it is answered',
  (_, fields, card, answer) => {
    const songs = [song({ releasedWeek: 390 })];
    useCareer(career({ date: new Date(2031, 11, 23), week: 400, songs, ...fields }));
    cvtStartAwardNightSequence();
    expect(comeBack()).toBe(card);
    // Skipping the ceremony settles an open offer too, so neither card comes back.
    answer(gramophones);
    expect(comeBack()).toBeUndefined();
  },
);
