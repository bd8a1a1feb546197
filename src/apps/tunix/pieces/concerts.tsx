/*
 * Shows the pending stops of the active tour as a shelf of cards, which all open the touring page.
 */
import { open } from '../../../core/page';
import { isPending } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { Card } from './cards';
import { Shelf } from './shelf';

const MOST = 8;

/** The next dates of a running tour. A tap leads to it. */
export function Concerts() {
  const { active, schedule } = state.tour;
  // Filtering comes before cutting, so stops that are no longer pending take no places.
  const stops = active ? schedule.filter(isPending).slice(0, MOST) : [];
  // Without this, `Shelf` would show its text for an empty catalogue.
  if (stops.length === 0) return null;
  return (
    <Shelf title="Concerts">
      {stops.map(({ id, city, venue, scheduledWeek }) => (
        <Card
          key={id}
          title={state.name}
          line={[city || venue, scheduledWeek && sentence`Week ${scheduledWeek}`].filter(Boolean).join(' · ')}
          picture={state.avatar}
          onClick={() => open('touring')}
        />
      ))}
    </Shelf>
  );
}
