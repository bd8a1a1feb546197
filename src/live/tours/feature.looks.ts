/*
 * Lists the touring screens to be looked at for a given career. Each place names a screen, the
 * part of the state to put in before it opens (`given`), and the words to tap one after another.
 * `ahead` covers the planner with a single draft, and `onTheRoad` covers tours at several stages.
 * The taps repeat words seen on the screen, such as "View all tours", so a button that gets a new
 * text needs the same change here.
 */
import type { Looks, Place } from '../../../testing/looks';
import { plannedTour } from '../../../testing/planned-tour';
import { pastToursOf, tourOf } from '../../../testing/showcase/tour';
import type { Career } from '../../core/record/career';
import { STEPS, type Step } from './draft/draft';

export const looks: Looks = ({ career }) => {
  // With four released songs only the start page is listed; the fifth adds the planner and the
  // tours.
  const canTour = career.songs.filter(({ status }) => status === 'released').length >= 5;
  return [{ screen: 'touring' }, ...(canTour ? [...ahead(career), ...onTheRoad(career)] : [])];
};

/** A tour in planning, up to the sale of the first ticket. */
function ahead(career: Career): readonly Place[] {
  // The places in the planner share this plan and differ only in the step and the taps.
  const plan = plannedTour({ type: 'theater' }, career);
  // The draft counts its steps from 1 but `indexOf` counts from 0, so the first entry of `STEPS`
  // is stored as 1.
  const at = (step: Step, ...taps: string[]): Place => ({
    screen: 'tour-planner',
    given: { tourDraft: { ...plan, step: STEPS.indexOf(step) + 1 } },
    taps,
  });
  // Taps lead deeper one at a time, so that the stages in between are seen as well. "fans ·" is
  // only a part of the line under an artist, which lets it fit whoever is listed.
  return [
    { screen: 'initiateTourPlanning' },
    at('show'),
    at('show', 'Prepaid cost'),
    at('show', 'create setlist'),
    at('show', 'create setlist', 'edit current set'),
    at('show', 'Add headliner'),
    at('show', 'Add headliner', 'fans ·'),
    at('route'),
    at('route', 'Build a route'),
    at('route', 'Build a route', 'Preview route'),
    at('review'),
  ];
}

/** Tours on sale, on the road, and finished. */
function onTheRoad(career: Career): readonly Place[] {
  const onSale = { tour: tourOf(career, { phase: 'selling', played: 0 }) };
  const running = { tour: tourOf(career, { phase: 'on_road', played: 4 }) };
  // Eight shows are played but the phase is still `on_road`, so there is a tour left to end with
  // "Complete tour".
  const done = { tour: tourOf(career, { phase: 'on_road', played: 8 }) };
  const past = { tourHistory: pastToursOf(career) };
  // Four shows are played, at places 0 to 3, so place 4 holds the next one. The tour needs at
  // least five dates, or reading the id fails.
  const due = running.tour.schedule[4]!.id;
  // Opens the date in London first, so the running tour must have one that can be tapped there.
  const date = (...taps: string[]): Place => ({
    screen: 'touring',
    given: running,
    taps: ['London', ...taps],
  });
  return [
    { screen: 'touring', given: onSale },
    { screen: 'touring', given: running },
    { screen: 'touring', given: running, taps: ['Ticket sales & financial overview'] },
    { screen: 'touring', given: running, taps: ['Lineup, setlist & touring controls'] },
    { screen: 'touring', given: running, taps: ['Lineup, setlist & touring controls', 'Setlist: Main Set'] },
    { screen: 'touring', given: running, taps: ['Lineup, setlist & touring controls', 'Merch Stand'] },
    { screen: 'touring', given: running, taps: ['Route & show preparation'] },
    { screen: 'touring', given: running, taps: ['Route & show preparation', 'Route planner'] },
    { screen: 'touring', given: running, taps: ['Add dates'] },
    { screen: 'touring', given: running, taps: ['Record this tour'] },
    { screen: 'touring', given: running, taps: ['Milestones'] },
    { screen: 'touring', given: { ...running, ...past }, taps: ['Tour home'] },
    { screen: 'touring', given: done, taps: ['Complete tour'] },
    date(),
    date('Ticket prices'),
    date('Choose show setlist'),
    date('Change venue'),
    date('Invite guest appearance'),
    { screen: 'touring', given: running, taps: ['Completed', 'Hamburg'] },
    { screen: 'performTourStop', given: running, props: { id: due } },
    { screen: 'performTourStop', given: running, props: { id: due }, taps: ['Take the stage'] },
    { screen: 'touring', given: past, taps: ['View all tours'] },
    { screen: 'touring', given: past, taps: ['Late Motel, Live'] },
    { screen: 'touring', given: past, taps: ['Late Motel, Live', 'Hamburg'] },
    { screen: 'touring', given: past, taps: ['Late Motel, Live', 'Back to archive'] },
    { screen: 'touring', given: past, taps: ['Late Motel, Live', 'Back to archive', 'Delete tours'] },
  ];
}
