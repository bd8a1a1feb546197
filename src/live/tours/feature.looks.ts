import type { Looks, Place } from '../../../testing/looks';
import { pastToursOf, tourOf } from '../../../testing/showcase/tour';
import type { Career } from '../../core/record/career';

export const looks: Looks = ({ career }) => {
  const canTour = career.songs.filter(({ status }) => status === 'released').length >= 5;
  return [{ screen: 'touring' }, ...(canTour ? [...AHEAD, ...onTheRoad(career)] : [])];
};

/** A tour in planning, up to the sale of the first ticket. */
const AHEAD: readonly Place[] = (
  [
    [],
    ['Likely result'],
    ['Main Set'],
    ['Add headliner'],
    ['Add headliner', 'fans ·'],
    ['Next: the route'],
    ['Next: the route', 'General Admission'],
    ['Next: the route', 'Add a night', ' seats'],
    ['Next: the route', 'Build a route'],
    ['Next: the route', 'Build a route', 'Preview route'],
    ['Next: the route', 'Next: review'],
  ] as const
).map((taps) => ({ screen: 'initiateTourPlanning', taps }));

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
    { screen: 'dashboard', given: running },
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
