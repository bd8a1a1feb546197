import type { Looks, Place } from '../../../testing/looks';
import { plannedTour } from '../../../testing/planned-tour';
import { pastToursOf, tourOf } from '../../../testing/showcase/tour';
import type { Career } from '../../core/record/career';
import type { TourDraft } from './draft/draft';

export const looks: Looks = ({ career }) => {
  const canTour = career.songs.filter(({ status }) => status === 'released').length >= 5;
  return [{ screen: 'touring' }, ...(canTour ? [...ahead(career), ...onTheRoad(career)] : [])];
};

/** A tour in planning, up to the sale of the first ticket. */
function ahead(career: Career): readonly Place[] {
  const plan = plannedTour({ type: 'theater' }, career);
  const at = (step: TourDraft['step'], ...taps: string[]): Place => ({
    screen: 'tour-planner',
    given: { tourDraft: { ...plan, step } },
    taps,
  });
  return [
    { screen: 'initiateTourPlanning' },
    at(1),
    at(1, 'Prepaid cost'),
    at(1, 'Main Set'),
    at(1, 'Add headliner'),
    at(1, 'Add headliner', 'fans ·'),
    at(2),
    at(2, 'General Admission'),
    at(2, 'Add a night', ' seats'),
    at(2, 'Build a route'),
    at(2, 'Build a route', 'Preview route'),
    at(3),
  ];
}

/** Tours on sale, on the road, and finished. */
function onTheRoad(career: Career): readonly Place[] {
  const onSale = { tour: tourOf(career, { phase: 'selling', played: 0 }) };
  const running = { tour: tourOf(career, { phase: 'on_road', played: 4 }) };
  const done = { tour: tourOf(career, { phase: 'on_road', played: 8 }) };
  const past = { tourHistory: pastToursOf(career) };
  const [played, due] = running.tour.schedule.slice(3).map(({ id }) => id) as [string, string];
  return [
    { screen: 'touring', given: onSale },
    { screen: 'touring', given: running },
    { screen: 'touring', given: running, taps: ['Crew & show'] },
    { screen: 'touring', given: running, taps: ['Crew & show', 'Merch Stand'] },
    { screen: 'touring', given: running, taps: ['Crew & show', 'Route planner'] },
    { screen: 'touring', given: running, taps: ['Records'] },
    { screen: 'touring', given: running, taps: ['Records', 'Record this tour'] },
    { screen: 'touring', given: running, taps: ['Records', 'Milestones'] },
    { screen: 'touring', given: running, taps: ['Tour home'] },
    { screen: 'touring', given: done, taps: ['Complete tour'] },
    { screen: 'tour-date', given: running, props: { id: due } },
    { screen: 'tour-date', given: running, props: { id: due }, taps: ['Ticket prices'] },
    { screen: 'tour-date', given: running, props: { id: due }, taps: ['Move to another week'] },
    { screen: 'tour-date', given: running, props: { id: due }, taps: ['Change venue'] },
    { screen: 'tour-date', given: running, props: { id: due }, taps: ['Invite guest appearance'] },
    { screen: 'tour-date', given: running, props: { id: due }, taps: ['Invite guest appearance', 'fans'] },
    { screen: 'tour-date', given: running, props: { id: played } },
    { screen: 'performTourStop', given: running, props: { id: due } },
    { screen: 'performTourStop', given: running, props: { id: due }, taps: ['Take the stage'] },
    { screen: 'viewTourHistory', given: past },
    { screen: 'viewTourHistory', given: past, taps: ['Delete tours'] },
    { screen: 'openTourHistoryDetail', given: past, props: { index: 0 } },
  ];
}
