import { receive } from '../../common/price';
import { changeEnergy } from '../../core/energy';
import { formatCompact } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { concertPrice } from './plan';
import { CONCERT_VENUES } from './venues.data';

/** If the phone closed the game during a concert, the concert doesn't count, and the player gets the price back. */
export function returnConcertFee(): void {
  const venue = CONCERT_VENUES.find(({ id }) => id === state.runningConcert);
  state.runningConcert = null;
  if (!venue) return;
  const { energy = 0, ...fee } = concertPrice(venue);
  receive(fee);
  changeEnergy(energy);
  state.lastConcertWeek = null;
  updateUI();
  showToast(
    'Show Cut Off',
    sentence`${venue.name} gives you your $${formatCompact(venue.cost)} back.`,
    'info',
  );
}
