/*
 * Prepares choices for award shows: entering one work, entering a whole show, campaigning, and the
 * settings for automatic entries. Entries need a show that is open now, and their candidates come
 * from the contenders of the current award season. The entry fee is the same call for one work as
 * for a whole show.
 */
import { SUBMIT_MODES, setAutoSubmitMode, toggleAutoSubmit } from '../../src/career/awards/auto-submit';
import { AWARD_SHOWS, type AwardCategory } from '../../src/career/awards/award-shows.data';
import { CAMPAIGN_ACTIONS, campaignPrice, cvtRunAwardCampaign } from '../../src/career/awards/campaign';
import { contendersOf } from '../../src/career/awards/contender';
import { entryFee, entryIn } from '../../src/career/awards/entries';
import { isSubmissionOpen } from '../../src/career/awards/phase';
import {
  _confirmShowSubmission,
  candidatesFor,
  confirmSubmission,
} from '../../src/career/awards/submissions';
import { awardSeasonYear } from '../../src/core/award-year';
import { chance, pick } from '../../src/core/chance';
import type { Ideas } from './choice';

const openShow = () => pick(AWARD_SHOWS.filter((show) => isSubmissionOpen(show)));

export const atTheAwards: Ideas = {
  'enter one work for an award': () => {
    const show = openShow();
    // Without an open show the list stays empty and the category below comes out undefined, so a
    // single test further down covers every gap.
    const works = show ? contendersOf(awardSeasonYear()) : [];
    const fitting = (category: AwardCategory) => candidatesFor(category, awardSeasonYear(), works);
    // Only categories that have no entry yet and at least one candidate are worth a tap.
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
    // Maps category ids to work ids. Each category is skipped half of the time, and also when
    // nothing fits, so the map may be empty.
    const picks = new Map(
      show.categories.flatMap((category) => {
        if (chance(0.5)) return [];
        // Now and then something that doesn't belong there.
        const work = pick(chance(0.02) ? works : candidatesFor(category, awardSeasonYear(), works));
        return work ? [[category.id, work.id]] : [];
      }),
    );
    // `void` makes the tap return undefined, so `take` counts it as done unless it throws at once.
    const tap = () => void _confirmShowSubmission(show, picks);
    return { on: show.name, price: entryFee(show), isOnce: true, tap };
  },
  'campaign for an award': () => {
    const show = pick(AWARD_SHOWS)!;
    const action = pick(CAMPAIGN_ACTIONS)!;
    // Not `isOnce`: each campaign that goes through is charged, so two taps may cost twice the
    // price.
    const tap = () => cvtRunAwardCampaign(show, action);
    return { on: `${show.name}, ${action}`, price: campaignPrice(show, action), tap };
  },
  'let the game enter the shows': () => ({ tap: () => toggleAutoSubmit(chance(0.5)) }),
  'choose what the game enters': () => ({ tap: () => setAutoSubmitMode(pick(Object.keys(SUBMIT_MODES))!) }),
};
