/*
 * Shows a closing card in a modal once a concert is over. The caller passes a venue id and whether
 * the show was played. From these, one of two cards is chosen, and both lead back to the concert
 * hub by the same button handler.
 */
import type { Screens } from '../../core/page';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { FigureTile } from '../../ui/figure-tile';
import { MainButton } from '../../ui/main-button';
import css from './concerts.module.css';
import { openConcertHub } from './plan';
import { CONCERT_VENUES, type ConcertVenue } from './venues.data';

/** Tells how a concert has ended, over whatever screen is open. */
export function tellEnd({ venueId, isPlayed }: Screens['concertEnd']): void {
  const venue = CONCERT_VENUES.find(({ id }) => id === venueId);
  // The Wrapped card prints the venue's name, so it needs a venue that was found as well as a show
  // that was played.
  if (isPlayed && venue) showModal('Show Wrapped! 🎉', Wrapped, { venue });
  else showModal('Show Cancelled 📉', Cancelled);
}

/**
 * The card lies over another screen, so it is closed before the hub opens beneath it.
 */
const toHub = () => {
  closeModal();
  openConcertHub();
};

const Wrapped = ({ venue }: { venue: ConcertVenue }) => (
  <div class="grid gap-3 text-center text-ink">
    <span aria-hidden="true" class={css.seal}>
      ✓
    </span>
    <div>
      <p class="label">Performance Report</p>
      <h3 class="title mt-1">{venue.name}</h3>
    </div>
    <FigureTile label="Audience" figure="Expanding 📈" />
    <MainButton onClick={toHub}>CONTINUE</MainButton>
  </div>
);

const Cancelled = () => (
  <div class="grid gap-3 text-center">
    <span aria-hidden="true" class={css.seal} data-bad>
      👎
    </span>
    <h3 class="title text-ink">The crowd left early.</h3>
    <p>You lost the room. Try playing smaller venues or improve your skills.</p>
    <MainButton onClick={toHub}>Back to Hub</MainButton>
  </div>
);
