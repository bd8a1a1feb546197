/*
 * Offers random award actions to a simulated player. Each idea looks at the current state and
 * returns what it acts on, its price and a `tap` that does it, or nothing if it isn't possible
 * now. The choice of show, category and work is made before the `tap`, which then goes through the
 * same functions as a real player.
 */
import type { Ideas } from '../../../testing/choice';
import { awardSeasonYear } from '../../core/award-year';
import { chance, pick } from '../../core/chance';
import { SUBMIT_MODES, setAutoSubmitMode, toggleAutoSubmit } from './auto-submit';
import { AWARD_SHOWS, type AwardCategory } from './award-shows.data';
import { CAMPAIGN_ACTIONS, campaignPrice, cvtRunAwardCampaign } from './campaign';
import { contendersOf } from './contender';
import { entryFee, entryIn } from './entries';
import {
  _awardNightGo,
  _skipEntireCeremony,
  _skipThisCategory,
  isNightAhead,
  leaveNight,
  startImmersiveCeremony,
} from './night/ceremony';
import { skipCeremony } from './night/stay-away';
import { isSubmissionOpen } from './phase';
import { _confirmShowSubmission, candidatesFor, confirmSubmission } from './submissions';

const openShow = () => pick(AWARD_SHOWS.filter((show) => isSubmissionOpen(show)));

const showTonight = () => AWARD_SHOWS.find((show) => isNightAhead(show));

export const choices: Ideas = {
  'enter one work for an award': () => {
    const show = openShow();
    // Gathered once and handed to `candidatesFor`, so that the works aren't collected again for
    // each category.
    const works = show ? contendersOf(awardSeasonYear()) : [];
    const fitting = (category: AwardCategory) => candidatesFor(category, awardSeasonYear(), works);
    // Leaves out categories that are already entered, because a second entry is refused with an
    // error.
    const category = pick(
      show?.categories.filter((each) => !entryIn(show, each) && fitting(each).length > 0) ?? [],
    );
    const work = category && pick(fitting(category));
    if (!show || !work) return;
    const tap = () => confirmSubmission(show, category, work.id);
    return { on: `${work.title}, ${category.name}`, price: entryFee(show), isOnce: true, tap };
  },
  'enter a show': () => {
    const show = openShow();
    if (!show) return;
    const works = contendersOf(awardSeasonYear());
    // Maps category ids to work ids. About half of the categories are left out, so the map can
    // also be empty, which the submission refuses.
    const picks = new Map(
      show.categories.flatMap((category) => {
        if (chance(0.5)) return [];
        // Sometimes choose something that isn't allowed.
        const work = pick(chance(0.02) ? works : candidatesFor(category, awardSeasonYear(), works));
        return work ? [[category.id, work.id]] : [];
      }),
    );
    const tap = () => _confirmShowSubmission(show, picks);
    return { on: show.name, price: entryFee(show), isOnce: true, tap };
  },
  'campaign for an award': () => {
    // Any show will do, also one without an entry, where a campaign does nothing.
    const show = pick(AWARD_SHOWS)!;
    const action = pick(CAMPAIGN_ACTIONS)!;
    const tap = () => cvtRunAwardCampaign(show, action);
    return { on: `${show.name}, ${action}`, price: campaignPrice(action), tap };
  },
  'go to an award night': () => {
    const show = showTonight();
    const tap = () => {
      if (!show || !startImmersiveCeremony(show)) return;
      // The order matters: skipping a category does nothing on the intro page, and `leaveNight`
      // works only on the finale.
      _awardNightGo();
      // May run past the last category. The ceremony is then on its finale, where this and the
      // next call do nothing.
      while (chance(0.9)) _skipThisCategory();
      _skipEntireCeremony();
      leaveNight();
    };
    return show && { on: show.name, price: { bookedAs: 'nowhere' }, earns: true, isOnce: true, tap };
  },
  'stay at home': () => {
    const show = showTonight();
    // Staying away is offered in about one of five cases, which leaves most nights to be attended.
    return show && chance(0.2) && { on: show.name, tap: () => skipCeremony(show) };
  },
  'let the game enter the shows': () => ({ tap: () => toggleAutoSubmit(chance(0.5)) }),
  'choose what the game enters': () => ({ tap: () => setAutoSubmitMode(pick(Object.keys(SUBMIT_MODES))!) }),
};
