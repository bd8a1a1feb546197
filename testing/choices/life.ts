/*
 * Puts together random moves in the player's private life and with the press, out of what the game
 * state holds at that moment. An idea answers with nothing or false when the move is impossible or
 * a roll of chance leaves it out. Otherwise it gives a name to report and a tap that carries the
 * move out. The subject is drawn before the tap exists and kept by it, so when take taps twice,
 * both taps concern the same thing.
 */
import {
  activeIntSession,
  answerInterview,
  isInterviewRunning,
  shareInterviewClip,
  startInterview,
} from '../../src/career/interviews/interview';
import { acceptInterview, declineInterview } from '../../src/career/interviews/invitations';
import { chance, pick } from '../../src/core/chance';
import type { LeakAnswer } from '../../src/core/record/leak';
import { state } from '../../src/core/state';
import { COUNTRY_DATA } from '../../src/data/countries';
import { acceptJob, quitJob } from '../../src/life/jobs/jobs';
import { LUXURY_DB } from '../../src/life/luxury/catalogue.data';
import { buyLuxuryAsset, owned, priceOf, resaleValue, sellLuxuryAsset } from '../../src/life/luxury/luxury';
import { leakToAnswer } from '../../src/music/catalog/leak-incidents';
import { ANSWERS } from '../../src/music/leaks/answers';
import { respond } from '../../src/music/leaks/respond';
import { SECURITY_LEVELS, upgradeSecurity } from '../../src/music/leaks/security';
import { answer, question } from '../../src/shell/overlays/question';
import { relocate } from '../../src/world/home-country/home-country';
import type { Ideas } from './choice';

/**
 * Object.keys only promises strings, so the cast gives the names their type back. An answer added
 * to the table joins the draw by itself.
 */
const LEAK_ANSWERS = Object.keys(ANSWERS) as LeakAnswer[];

export const inLuxury: Ideas = {
  'buy something dear': () => {
    const model = pick(Object.values(LUXURY_DB).flat())!;
    // What is owned already is not offered. With isOnce, a double tap may then cost nothing or the
    // price once, but not twice.
    if (owned(model.id)) return;
    return { on: model.name, price: priceOf(model), isOnce: true, tap: () => buyLuxuryAsset(model.id) };
  },
  'sell something dear': () => {
    const asset = chance(0.2) && pick(state.assets);
    if (!asset) return;
    const price = { bookedAs: 'exchange' } as const;
    const tap = () => sellLuxuryAsset(asset.id);
    return { on: asset.name, price, pays: resaleValue(asset), isOnce: true, tap };
  },
};

export const inLife: Ideas = {
  'take a job': () => {
    const job = pick(state.availableJobs);
    return job && { on: job.name, isOnce: true, tap: () => acceptJob(job.id) };
  },
  'leave the job': () => {
    // The question is read after quitJob has run, inside the tap, so that the yes goes to whatever
    // question is up at that point and not to one from when the idea was drawn.
    const tap = () => {
      quitJob();
      return answer(question.value!, true);
    };
    return state.job && chance(0.3) && { on: state.job.name, tap };
  },
  'move to another country': () => {
    const country = pick(Object.keys(COUNTRY_DATA))!;
    return chance(0.3) && { on: country, tap: () => relocate(country) };
  },
  'answer to a leak': () => {
    const leak = leakToAnswer();
    if (!leak) return;
    const key = pick(LEAK_ANSWERS)!;
    // An answer without a price function leaves this undefined, which take reads as 0 dollars.
    const price = ANSWERS[key].price?.(leak);
    // An album that is out sells at once.
    const earns = key === 'release';
    const tap = () => respond(leak.id, key);
    return { on: `${leak.title}, ${key}`, price, earns, isOnce: true, tap };
  },
  'lock the music away': () => {
    const level = pick(SECURITY_LEVELS)!;
    const { label, price } = level;
    return chance(0.1) && { on: label, price, isOnce: true, tap: () => upgradeSecurity(level) };
  },
};

export const withThePress: Ideas = {
  'accept an interview': () => {
    const request = pick(state.interviews.requests);
    return request && { on: request.outlet.name, isOnce: true, tap: () => acceptInterview(request.id) };
  },
  'decline an interview': () => {
    const request = chance(0.5) && pick(state.interviews.requests);
    return request && { on: request.outlet.name, isOnce: true, tap: () => declineInterview(request.id) };
  },
  'give an interview': () => {
    const meeting = pick(state.interviews.scheduled);
    // One tap plays the whole interview. If it does not start, the tap ends quietly, without a
    // refusal. The question is read anew on each round, and undefined is among the draws, so a
    // question may also go without an answer.
    const tap = () => {
      if (!startInterview(meeting!.id)) return;
      while (isInterviewRunning())
        answerInterview(pick([...activeIntSession.value!.question.answers, undefined]));
    };
    return meeting && { on: meeting.outlet.name, isOnce: true, tap };
  },
  'share an interview': () => ({ tap: shareInterviewClip }),
};
