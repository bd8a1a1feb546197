import { state } from '../../../core/state';
import { useLive } from '../../../ui/use-live';
import { TourHub } from '../hub-view';
import { isAtHome } from './at-home';
import { RunningTour } from './running-tour';

/** Shows the running tour or, without one, the start page for touring. */
export function TouringView() {
  const home = useLive(isAtHome);
  const { tour } = state;
  return tour.active && !home ? <RunningTour tour={tour} /> : <TourHub />;
}
