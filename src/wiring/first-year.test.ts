import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { instapic } from '../apps/instapic/feature';
import { newPost } from '../apps/instapic/making/draft';
import { publishInstapicPost } from '../apps/instapic/making/publish';
import { changeDraft } from '../boot/new-career/draft';
import { finishCreation } from '../boot/new-career/launch';
import type { OriginId } from '../boot/new-career/origins';
import { _getLabelObligationCount } from '../business/labels/obligations';
import { leaveAfterContract } from '../business/labels/renewal';
import { pitchItemToLabel } from '../business/labels/review';
import { useLabelPR } from '../business/labels/services';
import { openingOffer } from '../business/labels/worth';
import { merch } from '../business/merch/feature';
import { nextRun } from '../business/merch/runs';
import { confirmRestockMerch } from '../business/merch/store/actions';
import { newDraft } from '../business/merch/studio/draft';
import { finalizeMerchCreation } from '../business/merch/studio/launch';
import { missedMost } from '../business/merch/worth-making';
import { _runAutoSubmit } from '../career/awards/auto-submit';
import { _skipEntireCeremony, leaveNight, startImmersiveCeremony } from '../career/awards/night/ceremony';
import { advice, takeUp } from '../career/dashboard/advice';
import type { NextStep } from '../career/dashboard/next-step';
import {
  activeIntSession,
  answerInterview,
  isInterviewRunning,
  startInterview,
} from '../career/interviews/interview';
import { acceptInterview } from '../career/interviews/invitations';
import { checkCareerLevelUp, currentLevel } from '../career/levels/level-up';
import { runCountryPromo, runWorldPromo } from '../career/reach/country-campaign';
import { isWorthTheWorld } from '../career/reach/fans-in-reach';
import { bestJob } from '../common/jobs';
import { incomingOffers } from '../common/label-offers';
import { WEEKS_A_YEAR } from '../core/calendar';
import { seeded, setChance } from '../core/chance';
import { setPage } from '../core/page';
import type { Difficulty } from '../core/record/identity';
import { isReleased } from '../core/record/is-it-out';
import { releaseWeekOf } from '../core/record/release';
import { state } from '../core/state';
import { acceptJob } from '../life/jobs/jobs';
import { concerts } from '../live/concerts/feature';
import { exitConcertHub, nextSong, startConcertPerformance } from '../live/concerts/on-stage';
import { playableSongs, selectConcertVenue, toggleConcertSong } from '../live/concerts/plan';
import { performTourAction } from '../live/gigs/gigs';
import { finalizeFullProject } from '../music/album-creator/compile';
import { launchDanceChallenge, newDance } from '../music/promotion/campaigns/dance';
import {
  activeSongIntSession,
  answerSongPromo,
  startSongPromoInterview,
} from '../music/promotion/interview/interview';
import { dropBySurprise } from '../music/release/album/plan-album';
import { dropSingle } from '../music/release/plan-single';
import { freshSession } from '../music/studio/new-session';
import { createSongFull } from '../music/studio/record-song';
import { suggestedSession } from '../music/studio/suggested-session';
import { provideFeatures } from '../shell/features';
import { processNextWeek } from '../sim/week/play-week';
import { getRegionalChartSnapshot } from '../world/charts/country-charts';
import './charts';
import './first-week';
import './load';
import './lost-songs';
import './release';
import './week';

beforeAll(() => {
  vi.useFakeTimers({ now: new Date(2030, 0, 1) });
  vi.spyOn(console, 'info').mockImplementation(() => {});
  setPage({});
  provideFeatures([concerts, merch, instapic]);
});
afterAll(() => {
  setChance(Math.random);
  vi.useRealTimers();
});

/** Nobody does more in a week. Advice that changes nothing when it is followed would never end. */
const MOST_STEPS = 60;

/** One song in a bar. */
function giveConcert(): void {
  selectConcertVenue('dive');
  toggleConcertSong(playableSongs()[0]!.id);
  startConcertPerformance();
  nextSong();
  exitConcertHub();
}

/** Does what the dashboard says, as its screens would with their brightest buttons. */
function follow(step: NextStep): unknown {
  takeUp(step);
  switch (step.what) {
    case 'work':
      return acceptJob(bestJob()!.id);
    case 'record':
      return createSongFull({
        ...freshSession(),
        title: `Song ${state.songs.length}`,
        ...suggestedSession(),
      });
    case 'star': {
      const { name, price } = step.guest;
      const session = { ...freshSession(), title: `Song ${state.songs.length}`, ...suggestedSession() };
      return createSongFull({ ...session, collabs: [{ name, price }] });
    }
    case 'single':
    case 'release':
      return dropSingle(step.song.id, { digital: true, physical: false });
    case 'make album':
      return finalizeFullProject(step.album);
    case 'release album':
      return dropBySurprise(step.album.id);
    case 'promote':
      startSongPromoInterview(step.song);
      while (activeSongIntSession.value!.qIndex < 3) {
        const { questions, qIndex } = activeSongIntSession.value!;
        answerSongPromo(questions[qIndex]!.answers[0]);
      }
      return true;
    case 'dance':
      return launchDanceChallenge(newDance(step.song));
    case 'interview':
      if (!step.isAccepted) return acceptInterview(state.interviews.requests[0]!.id);
      startInterview(state.interviews.scheduled[0]!.id);
      while (isInterviewRunning()) answerInterview(activeIntSession.value!.question.answers[0]);
      return true;
    case 'label':
      return _getLabelObligationCount() === 0 ? leaveAfterContract() : useLabelPR('crisis');
    case 'award':
      return _runAutoSubmit(step.show, 'best');
    case 'award night':
      startImmersiveCeremony(step.show);
      _skipEntireCeremony();
      return leaveNight();
    case 'win fans':
      return isWorthTheWorld(step.missing) ? runWorldPromo() : runCountryPromo('Germany');
    case 'gig':
      return step.advice.name === 'Give a concert' ? giveConcert() : performTourAction('openmic');
    case 'first product':
      return finalizeMerchCreation(newDraft());
    case 'share photo':
      return publishInstapicPost({ ...newPost(), images: ['assets/avatar.svg'] });
    case 'restock': {
      const gone = missedMost()!;
      return confirmRestockMerch(gone.id, nextRun(gone));
    }
    case 'festival':
    case 'apply':
      throw new Error('No festival is told of them');
    case 'tour':
    case 'plan tour':
      throw new Error('Nobody has sent them on tour');
    case 'pitch album':
      return pitchItemToLabel('project', step.album.id);
    case 'pitch':
    case 'answer label':
      return pitchItemToLabel('song', step.song.id);
  }
}

type Start = [difficulty: Difficulty, origin: OriginId, country: string];

/** Week by week, the life of somebody who does all that the dashboard says. */
async function* lifeOf(weeks: number, seed: string, ...[difficulty, origin, country]: Start) {
  setChance(seeded(seed));
  changeDraft({ name: 'Ida Marlow', fanbaseName: 'Tides', difficulty, origin, country, lifespan: 'natural' });
  finishCreation();
  for (let week = 1; week <= weeks; week++) {
    let steps = 0;
    for (let step = advice(); step; step = advice()) {
      follow(step);
      steps += 1;
      expect(steps, `week ${week}: ${step.what}`).toBeLessThan(MOST_STEPS);
    }
    processNextWeek();
    checkCareerLevelUp();
    await vi.advanceTimersByTimeAsync(5_000);
    yield week;
  }
}

/** The week in which a song of theirs first stands in the charts of their country. */
async function weekOfFirstChart(seed: string, ...start: Start): Promise<number> {
  for await (const week of lifeOf(WEEKS_A_YEAR, seed, ...start)) {
    if (getRegionalChartSnapshot(start[2]).some(({ isPlayer }) => isPlayer)) return week;
  }
  return Number.POSITIVE_INFINITY;
}

test.each<Start>([
  ['easy', 'Street Rat', 'JP'],
  ['normal', 'Prodigy', 'US'],
  ['normal', 'Rich Kid', 'UK'],
  ['normal', 'Influencer', 'NG'],
  ['hard', 'Prodigy', 'SE'],
  ['extreme', 'Street Rat', 'PL'],
])('who does what the dashboard says charts at home within a year: %s, %s, %s', async (...start) => {
  const weeks: number[] = [];
  for (const seed of 'abcdefg') weeks.push(await weekOfFirstChart(seed, ...start));
  // Bad luck denies it to one in fifty at most, and never to half of them.
  expect(weeks.sort((one, other) => one - other)[3], weeks.join()).toBeLessThanOrEqual(WEEKS_A_YEAR);
});

test('what labels pay is worth weeks or months of what the artist earns alone, and never years', async () => {
  const worth = new Map<string, number>();
  for await (const _week of lifeOf(WEEKS_A_YEAR, 'a', 'normal', 'Prodigy', 'US')) {
    const weekly = state.weeklyFinancials?.music ?? 0;
    // The smallest call before there is any income.
    for (const label of incomingOffers().filter(({ tier }) => tier > 1)) {
      if (!worth.has(label.id)) worth.set(label.id, openingOffer(label).advance / weekly);
    }
  }
  const weeks = [...worth.values()].sort((one, other) => one - other);
  expect(weeks.length).toBeGreaterThan(3);
  expect(weeks[0]).toBeGreaterThan(1);
  // Some luck brings the first call before there is much income.
  expect(weeks.at(-2)).toBeLessThan(48);
});

test('who is signed early hears their music come out all year', async () => {
  for await (const week of lifeOf(WEEKS_A_YEAR, 'a', 'normal', 'Prodigy', 'US')) {
    if (week === 8)
      Object.assign(state.label, { signed: true, name: 'Corner', tier: 1, albumsLeft: 2, relationship: 50 });
  }
  const works = [...state.projects, ...state.songs.filter(({ project }) => !project)].filter(isReleased);
  const weeks = works.map(releaseWeekOf).sort((one, other) => one - other);
  const pauses = [...weeks, WEEKS_A_YEAR].map((week, place) => week - (weeks[place - 1] ?? 0));
  expect(Math.max(...pauses), weeks.join()).toBeLessThan(14);
});

test('nobody stands still at the gates of the charts: three years lead to level 9', {
  timeout: 120_000,
}, async () => {
  let week = 0;
  for await (week of lifeOf(3 * WEEKS_A_YEAR, 'a', 'normal', 'Prodigy', 'US')) {
    if (currentLevel().level >= 9) break;
  }
  expect(week).toBeLessThan(3 * WEEKS_A_YEAR);
});
