import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { AWARD_SHOWS } from '../../career/awards/award-shows.data';
import { openInvitation } from '../../career/awards/night/invitation-card';
import { skipCeremony } from '../../career/awards/night/stay-away';
import { setChance } from '../../core/chance';
import { setPage } from '../../core/page';
import { state } from '../../core/state';
import { provideFeatures } from '../../shell/features';
import { covers } from '../../shell/overlays/covers';
import { closeModal, modal } from '../../shell/overlays/modal';
import { tellUnread } from '../../shell/overlays/tell-for-sure';
import { open } from '../../shell/router/open';
import { callToStage, cvtStartAwardNightSequence } from './evening';
import { offerStage } from './offer-stage';
import { declineAwardPerformance } from './performance';

provideFeatures([
  {
    screens: {
      performanceOffer: ({ showId }) => offerStage(showId),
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

test.each<[who: string, career: object, card: string | undefined, isWanted: boolean]>([
  ['a nominee', { activeNominations: [NOMINATION] }, 'The Gramophones Ceremony', true],
  ['who is talked about', { buzz: 500 }, 'Performance offer', false],
  ['nobody in particular', {}, undefined, false],
])('an evening begins with one card: for %s', (_, fields, card, isWanted) => {
  useCareer(
    career({ date: new Date(2031, 11, 23), week: 400, songs: [song({ releasedWeek: 390 })], ...fields }),
  );
  cvtStartAwardNightSequence();
  expect(modal.value?.title).toBe(card);
  closeModal();
  vi.advanceTimersByTime(5_000);
  expect(modal.value).toBeNull();
  // The call to the stage comes when the player has taken their seat.
  callToStage(gramophones);
  expect(covers.value.map(({ id }) => id)).toEqual(isWanted ? ['award-performance'] : []);
});

test.each<[what: string, career: object, card: string, answer: (show: typeof gramophones) => void]>([
  ['an offer to perform', { buzz: 500 }, 'Performance offer', declineAwardPerformance],
  ['an invitation', { activeNominations: [NOMINATION] }, 'The Gramophones Ceremony', skipCeremony],
])(
  '%s is still open after the phone has closed the game, until it is answered',
  (_, fields, card, answer) => {
    const songs = [song({ releasedWeek: 390 })];
    useCareer(career({ date: new Date(2031, 11, 23), week: 400, songs, ...fields }));
    const comeBack = () => {
      useCareer(structuredClone(state));
      tellUnread();
      vi.advanceTimersByTime(5_000);
      return modal.value?.title;
    };
    cvtStartAwardNightSequence();
    expect(comeBack()).toBe(card);
    answer(gramophones);
    expect(comeBack()).toBeUndefined();
  },
);
