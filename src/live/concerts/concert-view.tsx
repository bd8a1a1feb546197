/*
 * Picks the concert page from the shared concertState: the hub without a concert, the stage while
 * it is live, and the setlist before that.
 */
import { useLive } from '../../ui/use-live';
import { concertState } from './concert';
import { ConcertHub } from './hub-page';
import { SetlistPage } from './setlist-page';
import { StagePage } from './stage-page';

/** The pages of a concert. */
export function ConcertView() {
  const concert = useLive(concertState);
  if (!concert) return <ConcertHub />;
  return concert.stage === 'live' ? <StagePage concert={concert} /> : <SetlistPage concert={concert} />;
}
