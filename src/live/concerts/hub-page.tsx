/*
 * Draws the concert hub, where past shows are summed up and a venue is chosen for the next one.
 * Past concerts are filtered once from the player's events and feed both the banner's totals and
 * the row of tickets. Each venue card works out for itself whether it is open and affordable. A
 * tap hands the venue's id to the planning code, which checks again before it starts a plan. Going
 * back stops any concert and leads to the world screen.
 */
import { canPay } from '../../common/price';
import { formatCompact, formatMoney } from '../../core/format';
import { count } from '../../core/numbers';
import { getPlayerPlatformAvatar } from '../../core/player-profile';
import type { PastEvent } from '../../core/record/stage';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { Figure } from '../../ui/figure';
import { FigureTile } from '../../ui/figure-tile';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { Page } from '../../ui/page';
import { SectionTitle } from '../../ui/section-title';
import css from './concerts.module.css';
import { exitConcertHub } from './on-stage';
import { estimateAt } from './pay';
import { energyLeft, isOpenToPlayer, selectConcertVenue } from './plan';
import { CONCERT_VENUES, type ConcertVenue } from './venues.data';

/**
 * Limits only the tickets. The banner and the "total" beside the heading still count every concert
 * in the list.
 */
const LATEST = 5;

/** Lets the player choose a venue, and shows the latest concerts. */
export function ConcertHub() {
  // The newest show must come first, because the tickets are cut from the front. Their keys count
  // down from the number of shows: with 7 shows they are 7, 6, 5, 4 and 3. An eighth show gets key
  // 8, and the older tickets keep theirs.
  const shows = state.pastEvents.filter(({ type }) => type === 'concert');
  return (
    <div class="rests-first h-full">
      <Page title="Concerts" onBack={exitConcertHub}>
        <Banner shows={shows} />
        {shows.length > 0 && (
          <>
            <SectionTitle title="Recent Shows" aside={`${shows.length} total`} />
            {/* biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach */}
            <ul class="side-scroll" aria-label="Recent Shows" tabIndex={0}>
              {shows.slice(0, LATEST).map((show, place) => (
                <Ticket key={shows.length - place} show={show} />
              ))}
            </ul>
          </>
        )}
        <SectionTitle
          title="Book a Venue"
          aside={`${formatCompact(state.buzz)} buzz · Energy ${energyLeft()}`}
        />
        <div class="grid gap-3">
          <Growing onePhone={4}>
            {CONCERT_VENUES.map((venue) => (
              <Venue key={venue.id} venue={venue} />
            ))}
          </Growing>
        </div>
      </Page>
    </div>
  );
}

/**
 * A player without past concerts sees only the heading, with no row of zeros.
 */
function Banner({ shows }: { shows: readonly PastEvent[] }) {
  const picture = getPlayerPlatformAvatar();
  const earned = shows.reduce((sum, { earnings }) => sum + count(earnings), 0);
  // The text must match the outcome that is saved when a concert is settled, or sold-out shows go
  // uncounted here and on the tickets.
  const soldOut = shows.filter(({ outcome }) => outcome === 'Sold Out').length;
  return (
    <section class={css.banner}>
      {picture && <img src={picture} alt="" class="picture-glow" />}
      <p class="label">Live Performance</p>
      <h2 class="figure mt-1 text-[34px]">CONCERTS</h2>
      {shows.length > 0 && (
        <div class="mt-4 grid grid-cols-3 gap-2">
          <FigureTile label="Shows" figure={shows.length} />
          <FigureTile label="Earned" figure={formatMoney(earned)} />
          <FigureTile label={inSense('Sold Out', 'a show')} figure={soldOut} />
        </div>
      )}
    </section>
  );
}

const Ticket = ({ show }: { show: PastEvent }) => {
  // Figures that an event may lack fall back to 0, so the ticket still shows a number.
  const { name, date, earnings = 0, outcome, attendance = 0, fans } = show;
  // Any other outcome is shown as a good show.
  const isSoldOut = outcome === 'Sold Out';
  return (
    <li class={css.ticket}>
      <span class="flex items-center gap-2">
        <Icon name="ticket" class="text-ink-3" />
        <b class="min-w-0 leading-tight">{name}</b>
      </span>
      <span class="small">{date}</span>
      <b class="figure mt-2.5 mb-1 text-[20px]">+${formatCompact(earnings)}</b>
      <span class="small">
        {formatCompact(attendance)} came · +{formatCompact(fans)} fans
      </span>
      <span class={`small font-[680] ${isSoldOut ? 'text-up!' : 'text-gold!'}`}>
        {isSoldOut ? '🔥 Sold Out' : '⚡ Good Show'}
      </span>
    </li>
  );
};

/**
 * Too little buzz disables the card, but too little cash only adds a badge. The card can then
 * still be tapped, and the price check in selectConcertVenue answers with the amount needed. The
 * estimate is 15% of capacity times payout: 100 places at 20 give 300.
 */
function Venue({ venue }: { venue: ConcertVenue }) {
  const { id, name, cap, cost, reqBuzz, img, colour } = venue;
  const isOpen = isOpenToPlayer(venue);
  return (
    <button
      type="button"
      class={css.venue}
      style={{ '--house': colour }}
      disabled={!isOpen}
      onClick={() => selectConcertVenue(id)}
    >
      <span class={css.house}>
        <img class="fills-frame -z-20" src={img} alt="" loading="lazy" />
        <span class={css.badges}>
          {isOpen ? <b>● AVAILABLE</b> : <b>🔒 {formatCompact(reqBuzz)} Buzz Required</b>}
          {isOpen && !canPay({ cash: cost }) && <b data-bad>💸 CAN'T AFFORD</b>}
        </span>
        <span class="title">{name}</span>
      </span>
      <span class={css.facts}>
        <Fact label="Capacity" figure={formatCompact(cap)} />
        <Fact label="Booking" figure={formatMoney(cost)} />
        <Fact label="Est. Earn" figure={formatMoney(estimateAt(venue))} />
      </span>
    </button>
  );
}

/**
 * The figure arrives already formatted, so capacity and money can share one layout.
 */
const Fact = ({ label, figure }: { label: string; figure: string }) => (
  <span class="min-w-0">
    <span class="label mb-1 block">{label}</span>
    <Figure size={15}>{figure}</Figure>
  </span>
);
