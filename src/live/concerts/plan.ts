/*
 * Holds the rules for planning a concert, up to the moment it starts. Opening the hub clears an
 * old plan, choosing a venue creates a new one, and toggling songs fills its setlist. All of this
 * lives in the shared concertState, and the steps leave a live concert alone. Rules that fail
 * throw a Refusal, so nothing after the failed check runs.
 */
import { checkPrice, type Price, receive } from '../../common/price';
import { changeEnergy, energyText, isEnergyUnlimited } from '../../core/energy';
import { formatCompact } from '../../core/format';
import { open, showToast, updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { isConcertBooked } from '../../music/catalog/live-album';
import { type Concert, concertState } from './concert';
import { CONCERT_VENUES, type ConcertVenue } from './venues.data';
import './record';

export const MOST_SONGS = 5;
const REST_WEEKS = 2;
/**
 * Hype falls by 1 a second on stage, so without any moves or songs the crowd is gone after about
 * 50 seconds.
 */
const FIRST_HYPE = 50;

export const concertPrice = ({ name, cost }: ConcertVenue): Price => ({
  cash: cost,
  energy: 20,
  activity: 'performance',
  bookedAs: 'Concerts',
  of: name,
  tooPoor: ['Broke', `Need $${formatCompact(cost)} to book.`],
  tooTired: ['Tired', 'Need 20 Energy.'],
});

/** Concerts show energy in percent. */
export const energyLeft = (): string => `${energyText()}${isEnergyUnlimited() ? '' : '%'}`;

/** Opens the screen for planning concerts. If one is running, returns to it. */
export function openConcertHub(): void {
  if (concertState.value?.stage !== 'live') {
    concertState.set(null);
    isConcertBooked.set(false);
  }
  open('concert');
}

export const isOpenToPlayer = ({ reqBuzz }: ConcertVenue): boolean => state.buzz >= reqBuzz;

export function selectConcertVenue(id: string): void {
  const venue = CONCERT_VENUES.find((each) => each.id === id);
  if (!venue || !isOpenToPlayer(venue) || concertState.value?.stage === 'live') return;
  const { cash, tooPoor } = concertPrice(venue);
  // Only the cash is checked here. Energy and rest matter on the night, so checkConcert looks at
  // them.
  checkPrice({ cash, tooPoor });
  // From here on, live albums can come out, even if there is no song to sing yet.
  isConcertBooked.set(true);
  if (releasedSongs().length === 0) throw new Refusal('Error', 'Release songs first!');
  concertState.set({
    venue,
    setlist: [],
    stage: 'planned',
    currentSongIdx: 0,
    hype: FIRST_HYPE,
    cashEarned: 0,
  });
}

export function toggleConcertSong(id: number): void {
  const concert = concertState.value;
  if (concert?.stage !== 'planned') return;
  const { setlist } = concert;
  const others = setlist.filter((each) => each !== id);
  // Counting without the tapped song lets a full setlist still shrink: removing one of 5 leaves 4
  // others, while a sixth song finds 5 and is refused.
  if (others.length === MOST_SONGS) throw new Refusal('Full', `Max ${MOST_SONGS} songs.`, 'info');
  // New songs go to the end, so the order of taps is the playing order.
  concertState.set({ ...concert, setlist: others.length < setlist.length ? others : [...setlist, id] });
}

/**
 * After a concert in week 10, week 11 gives 2 - 1 = 1 week to wait and week 12 gives 0. Without an
 * earlier concert the result is minus infinity, which also means no wait.
 */
const weeksOfRest = (): number =>
  REST_WEEKS - (state.week - (state.lastConcertWeek ?? Number.NEGATIVE_INFINITY));

/** Refuses if the player can't give a concert tonight. */
export function checkConcert({ venue, setlist }: Concert): void {
  if (setlist.length === 0) throw new Refusal('Empty', 'Pick at least 1 song.', 'info');
  // The cash was checked when the venue was chosen, so it is left out here.
  checkPrice({ ...concertPrice(venue), cash: 0 });
  const wait = weeksOfRest();
  if (wait > 0) {
    throw new Refusal(
      'On Cooldown',
      `You just performed. Rest ${wait} more ${wait === 1 ? 'week' : 'weeks'} before the next show.`,
      'info',
    );
  }
}

/** If the phone closed the game during a concert, the concert doesn't count, and the player gets the price back. */
export function returnConcertFee(): void {
  const venue = CONCERT_VENUES.find(({ id }) => id === state.runningConcert);
  // Cleared before the early return, so a second call finds no venue and pays nothing back.
  state.runningConcert = null;
  if (!venue) return;
  const { energy = 0, ...fee } = concertPrice(venue);
  receive(fee);
  changeEnergy(energy);
  // Lifts the rest period too, so the player can perform again at once.
  state.lastConcertWeek = null;
  updateUI();
  showToast(
    'Show Cut Off',
    sentence`${venue.name} gives you your $${formatCompact(venue.cost)} back.`,
    'info',
  );
}
