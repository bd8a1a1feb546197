import { afterAll, beforeAll, expect, vi } from 'vitest';
import { clipTok } from '../src/apps/cliptok/feature';
import { draft, newClip } from '../src/apps/cliptok/making/draft';
import { publishTikTok } from '../src/apps/cliptok/making/publish';
import { songToFilm } from '../src/apps/cliptok/making/worth-posting';
import { instapic } from '../src/apps/instapic/feature';
import { newPost } from '../src/apps/instapic/making/draft';
import { publishInstapicPost } from '../src/apps/instapic/making/publish';
import { pulse } from '../src/apps/pulse/feature';
import { submitPulsePitch } from '../src/apps/pulse/pitch/pitch';
import { goodPitch } from '../src/apps/pulse/pitch/worth-pitching';
import { vidTube } from '../src/apps/vidtube/feature';
import { newVideo } from '../src/apps/vidtube/making/draft';
import { publishFullVideo } from '../src/apps/vidtube/making/publish';
import { songWorthFilming } from '../src/apps/vidtube/making/worth-filming';
import { changeDraft } from '../src/boot/new-career/draft';
import { finishCreation } from '../src/boot/new-career/launch';
import type { OriginId } from '../src/boot/new-career/origins';
import { _getLabelObligationCount } from '../src/business/labels/obligations';
import { leaveAfterContract } from '../src/business/labels/renewal';
import { pitchItemToLabel } from '../src/business/labels/review';
import { useLabelPR } from '../src/business/labels/services';
import { merch } from '../src/business/merch/feature';
import { nextRun } from '../src/business/merch/runs';
import { confirmRestockMerch } from '../src/business/merch/store/actions';
import { newDraft } from '../src/business/merch/studio/draft';
import { finalizeMerchCreation } from '../src/business/merch/studio/launch';
import { newDraft as newRecord } from '../src/business/merch/vinyl/draft';
import { vinylManufacture } from '../src/business/merch/vinyl/press';
import { albumToPress } from '../src/business/merch/vinyl/worth-pressing';
import { missedMost } from '../src/business/merch/worth-making';
import { ventures } from '../src/business/ventures/feature';
import { nextBusiness } from '../src/business/ventures/hub';
import { collectAll, confirmBuyBusiness } from '../src/business/ventures/ventures';
import { _runAutoSubmit } from '../src/career/awards/auto-submit';
import { _skipEntireCeremony, leaveNight, startImmersiveCeremony } from '../src/career/awards/night/ceremony';
import { advice, takeUp } from '../src/career/dashboard/advice';
import type { NextStep } from '../src/career/dashboard/next-step';
import { nextMarket, offerIn } from '../src/career/evolution/fans/offers';
import {
  activeIntSession,
  answerInterview,
  isInterviewRunning,
  startInterview,
} from '../src/career/interviews/interview';
import { acceptInterview } from '../src/career/interviews/invitations';
import { checkCareerLevelUp } from '../src/career/levels/level-up';
import { bestJob } from '../src/common/jobs';
import { seeded, setChance } from '../src/core/chance';
import { setPage } from '../src/core/page';
import type { Difficulty } from '../src/core/record/identity';
import { state } from '../src/core/state';
import { acceptJob } from '../src/life/jobs/jobs';
import { training } from '../src/life/training/feature';
import { trainSkill } from '../src/life/training/training';
import { skillToTrain } from '../src/life/training/worth-training';
import { concerts } from '../src/live/concerts/feature';
import { exitConcertHub, nextSong, startConcertPerformance } from '../src/live/concerts/on-stage';
import { playableSongs, selectConcertVenue, toggleConcertSong } from '../src/live/concerts/plan';
import { performTourAction } from '../src/live/gigs/gigs';
import { finalizeFullProject } from '../src/music/album-creator/compile';
import { launchDanceChallenge, newDance } from '../src/music/promotion/campaigns/dance';
import {
  activeSongIntSession,
  answerSongPromo,
  startSongPromoInterview,
} from '../src/music/promotion/interview/interview';
import { albumPressRun } from '../src/music/promotion/rollout/before-release';
import { dropBySurprise } from '../src/music/release/album/plan-album';
import { dropSingle } from '../src/music/release/plan-single';
import { freshSession } from '../src/music/studio/new-session';
import { createSongFull } from '../src/music/studio/record-song';
import { suggestedSession } from '../src/music/studio/suggested-session';
import { provideFeatures } from '../src/shell/features';
import { processNextWeek } from '../src/sim/week/play-week';
import { neverIdle } from './never-idle';
import '../src/wiring/charts';
import '../src/wiring/first-week';
import '../src/wiring/load';
import '../src/wiring/lost-songs';
import '../src/wiring/release';
import '../src/wiring/week';

/** Tests that play a whole life call this in their preparations. */
export function prepareLives(): void {
  beforeAll(() => {
    vi.useFakeTimers({ now: new Date(2030, 0, 1) });
    vi.spyOn(console, 'info').mockImplementation(() => {});
    setPage({});
    neverIdle();
    provideFeatures([training, ventures, concerts, merch, clipTok, instapic, pulse, vidTube]);
  });
  afterAll(() => {
    setChance(Math.random);
    vi.useRealTimers();
    vi.unstubAllGlobals();
  });
}

/** More steps than anybody takes in a week. Advice that changes nothing when it is followed would repeat forever. */
const MOST_STEPS = 60;

/** Plays one song in a bar. */
export function giveConcert(): void {
  selectConcertVenue('dive');
  toggleConcertSong(playableSongs()[0]!.id);
  startConcertPerformance();
  nextSong();
  exitConcertHub();
}

/** Does what the dashboard advises, in the way that the main buttons of its screens do. */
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
    case 'press run':
      return albumPressRun(step.album.id);
    case 'dance':
      return launchDanceChallenge(newDance(step.song));
    case 'interview request':
      return acceptInterview(state.interviews.requests[0]!.id);
    case 'interview':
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
    case 'playlist': {
      const { song, playlist } = goodPitch()!;
      return submitPulsePitch(playlist, song.id);
    }
    case 'clip':
      draft.set(newClip(songToFilm()!.id));
      return publishTikTok();
    case 'video':
      return publishFullVideo(newVideo({ songId: songWorthFilming()!.id, type: 'music_video' }));
    case 'win fans':
      return offerIn(nextMarket()).run();
    case 'gig':
      return step.advice.name === 'Play a gig' ? giveConcert() : performTourAction('openmic');
    case 'first product':
      return finalizeMerchCreation(newDraft());
    case 'invest':
      return step.advice.name === 'Collect your profits'
        ? collectAll()
        : confirmBuyBusiness(nextBusiness()!, '');
    case 'train':
      return trainSkill(skillToTrain()!);
    case 'share photo':
      return publishInstapicPost({ ...newPost(), images: ['assets/avatar.svg'] });
    case 'restock': {
      const gone = missedMost()!;
      return confirmRestockMerch(gone.id, nextRun(gone));
    }
    case 'press vinyl':
      return vinylManufacture(newRecord(albumToPress()!.album));
    case 'invitation':
      throw new Error('Nobody has told them of parties');
    case 'festival':
    case 'apply':
      throw new Error('No festival is told of them');
    case 'own label':
      throw new Error('Nobody has told them that they could found a label');
    case 'chirp':
    case 'deal':
    case 'manager':
    case 'bank':
      throw new Error('Nobody has shown them these places');
    case 'film contract':
    case 'role':
      throw new Error('Nobody has told them of films');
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

export type Start = [difficulty: Difficulty, origin: OriginId, country: string];

export function followAdvice(): void {
  let steps = 0;
  for (let step = advice(); step; step = advice()) {
    follow(step);
    steps += 1;
    expect(steps, `week ${state.week}: ${step.what}`).toBeLessThan(MOST_STEPS);
  }
}

/** Plays a life week by week, with the same habit in each week: by default, everything that the dashboard advises. */
export async function* lifeOf(
  weeks: number,
  seed: string,
  [difficulty, origin, country]: Start,
  live: () => void = followAdvice,
) {
  setChance(seeded(seed));
  changeDraft({ name: 'Ida Marlow', fanbaseName: 'Tides', difficulty, origin, country, lifespan: 'natural' });
  finishCreation();
  for (let week = 1; week <= weeks; week++) {
    live();
    processNextWeek();
    checkCareerLevelUp();
    await vi.advanceTimersByTimeAsync(5_000);
    yield week;
  }
}
