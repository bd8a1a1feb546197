/*
 * Draws the Social Calendar: the player's standing on top and below it one of three tabs, to host,
 * to answer invitations or to look back. Figures are read from state while rendering, and hubTab
 * decides which tab is shown. A tapped venue goes through choose to openHostingPlanner, which sets
 * the planned party. A tapped invitation is opened with the ids of its event and its mail.
 * Memories finds icons again by name, because a hosted party is recorded with its venue's name and
 * no id.
 */
import { inOneLine } from '../../common/price';
import { formatBeside, formatCompact, formatMoney, withSign } from '../../core/format';
import { open } from '../../core/page';
import type { PastEvent } from '../../core/record/stage';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { Avatar } from '../../ui/avatar';
import { EmptyState } from '../../ui/empty-state';
import { FigureTile } from '../../ui/figure-tile';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { Page } from '../../ui/page';
import { ProgressBar } from '../../ui/progress-bar';
import { RowText } from '../../ui/row-text';
import { SectionTitle } from '../../ui/section-title';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { EVENT_TYPES } from './event-types.data';
import css from './events.module.css';
import { openInvitations } from './invitations';
import { lookOf, socialRank } from './look';
import { isHosted, openHostingPlanner, partiesLeft, partiesThisYear, venueCalled } from './party';
import { VENUE_OPTIONS, type Venue } from './party.data';
import { eventOf, type HubTab, hubTab } from './record';

export function SocialHub() {
  // The tab lives outside the component, which lets the party summary set it to 'history' before
  // the hub is drawn.
  const tab = useLive(hubTab);
  const { name, avatar, buzz, fans, pastEvents } = state;
  const rank = socialRank(buzz);
  // Counts the same list that the invites tab shows, so the number drops as soon as an invitation
  // is opened.
  const invitations = openInvitations().length;
  const tabs = [
    ['host', 'Host Event'],
    ['invites', invitations > 0 ? `Invites (${invitations})` : 'Invites'],
    ['history', 'Memories'],
  ] as const;
  return (
    <Page title="Social Calendar" id="events-content">
      <section class={css.banner}>
        {avatar && <img src={avatar} alt="" class={`fills-frame ${css.backdrop}`} draggable={false} />}
        <Avatar name={name} picture={avatar} size={72} class={css.gold} />
        <div class="min-w-0">
          <h2 dir="auto" class="title truncate text-[22px]">
            {name}
          </h2>
          <p class={css.rank} style={{ color: rank.colour }}>
            {rank.name}
          </p>
        </div>
      </section>
      <div class="mt-3 grid grid-cols-3 gap-2">
        <FigureTile label="Buzz" figure={formatCompact(buzz)} />
        <FigureTile label="Events" figure={String(pastEvents.length)} />
        <FigureTile label="Fans" figure={formatCompact(fans)} />
      </div>
      <div class="mt-4">
        <SegmentedTabs
          label="Social Calendar"
          tabs={tabs}
          current={tab}
          onChange={(next: HubTab) => hubTab.set(next)}
        />
      </div>
      {tab === 'host' ? <Hosting /> : tab === 'invites' ? <Invites /> : <Memories />}
    </Page>
  );
}

function Hosting() {
  // Both figures come from the history in pastEvents. After one party this year, used is 1 and
  // left is 3, and the bar is filled to 1 / 4.
  const used = partiesThisYear();
  const left = partiesLeft();
  // Within this component the name stands for the slot text and hides the imported function open.
  const open = left === 0 ? 'Year limit reached' : left === 1 ? '1 slot left' : `${left} slots left`;
  return (
    <>
      <section class="card mt-4">
        <div class="flex items-baseline justify-between gap-3">
          <p class="label">Events This Year</p>
          <b>{left} / 4</b>
        </div>
        <p class="mt-1 text-[14px]">{sentence`${used} of 4 used — ${open}`}</p>
        <ProgressBar class="mt-2.5" value={used / 4} colour={left > 0 ? '#d4af37' : 'var(--color-down)'} />
      </section>
      <SectionTitle title="Choose Your Venue" />
      <p class="small -mt-1 mb-3">Bigger venues = more buzz. Select a venue to start planning.</p>
      <div class="grid gap-3">
        {VENUE_OPTIONS.map((venue) => (
          <VenueCard key={venue.id} venue={venue} hasSlot={left > 0} />
        ))}
      </div>
      <p class="small mt-4">
        <b>Pro Tip</b> VIP guest lists and media coverage multiply your buzz gains significantly.
      </p>
    </>
  );
}

/** A venue that can't be had says why. */
function choose(venue: Venue): void {
  // Tested before the money, so a player who lacks both a slot and the cash is told about the
  // limit.
  if (partiesLeft() === 0) throw new Refusal('Limit Reached', "You've already hosted 4 events this year.");
  // Having exactly the fee is enough. The message sets the two sums side by side, and formatBeside
  // gets both of them each time.
  if (state.cash < venue.cost) {
    throw new Refusal(
      'Insufficient Funds',
      `Need ${formatBeside(venue.cost, state.cash)} — You have ${formatBeside(state.cash, venue.cost)}`,
    );
  }
  // Repeats both checks, which have passed by now, and then plans a party with the mixed list, the
  // luxury theme and no add-ons.
  openHostingPlanner(venue);
}

/**
 * The card stays clickable when it is closed, because the click is what brings up the reason.
 * hasSlot is passed in, so the yearly count is worked out once for the whole list.
 */
function VenueCard({ venue, hasSlot }: { venue: Venue; hasSlot: boolean }) {
  const { name, cost, capacity, buzzGain, img, tier, icon } = venue;
  // Governs the look and the labels, while choose makes its own checks. Energy is not part of it:
  // a tired player can still plan, and the 20 energy are asked for with the payment. When closed,
  // hasSlot separates 'Need funds' from 'Year limit'.
  const isOpen = hasSlot && state.cash >= cost;
  return (
    <button type="button" class={`${css.venue} ${isOpen ? '' : css.closed}`} onClick={() => choose(venue)}>
      <img class="fills-frame -z-20" src={img} alt="" draggable={false} />
      <span class={css.tier}>
        <Icon name={isOpen ? icon : 'lock'} /> {tier}
      </span>
      <span class={css.venueText}>
        <span class="min-w-0">
          <b class="block text-[19px]">{name}</b>
          <span class="text-small">
            {inOneLine(
              `${capacity < 1_000 ? capacity : formatCompact(capacity)} guests`,
              `+${formatCompact(buzzGain)} Buzz`,
              '20 NRG',
            )}
          </span>
        </span>
        <span class="shrink-0 text-end">
          <b class={`block text-[17px] ${state.cash < cost ? 'text-down' : ''}`}>{formatMoney(cost)}</b>
          <span class="text-small">{isOpen ? 'Tap to plan' : hasSlot ? 'Need funds' : 'Year limit'}</span>
        </span>
      </span>
    </button>
  );
}

function Invites() {
  const invitations = openInvitations();
  if (invitations.length === 0) {
    // Finds the nearest threshold above the current buzz. If events asked for 100, 500 and 2,000,
    // a player with 300 would be shown 500. The map makes a new array, so sorting leaves
    // EVENT_TYPES in its order. Past the highest threshold there is no result, and the plain buzz
    // figure is shown instead.
    const next = EVENT_TYPES.map(({ reqBuzz }) => reqBuzz)
      .sort((one, other) => one - other)
      .find((buzz) => state.buzz < buzz);
    return (
      <EmptyState icon="envelope-open" title="No Invitations Yet">
        <p>Build your buzz to get invited to exclusive galas, premieres, and charity events.</p>
        <p class="rounded-full bg-riser px-3 py-1.5 font-[700] text-ink">
          {next
            ? sentence`Need ${next} Buzz — You have ${Math.floor(state.buzz)}`
            : `Buzz: ${formatCompact(Math.floor(state.buzz))}`}
        </p>
      </EmptyState>
    );
  }
  return (
    <>
      <SectionTitle
        title="Your Invitations"
        aside={<span class={css.fresh}>{invitations.length} New</span>}
      />
      <p class="small -mt-1 mb-3">{sentence`${invitations.length} pending — tap to respond`}</p>
      <ul class="grid gap-2">
        {invitations.map(({ id, subject, data }) => {
          // Can be undefined when the mail has no data or its event is no longer known. The row
          // then falls back to the mail's subject and a general line, and leaves out the chips for
          // cost and buzz.
          const event = eventOf(data?.eventId);
          const { icon, accent } = lookOf(data?.eventId ?? '');
          // Keyed by mail and not by event, since two open invitations may be for the same event.
          return (
            <li key={id} class={`card ${css.invitation}`}>
              <span class={`icon-tile ${css.seal}`} style={{ color: accent }}>
                <Icon name={icon} />
              </span>
              <RowText onClick={() => open('openEventHub', { eventId: data?.eventId ?? '', emailId: id })}>
                <b class="block">{event?.name ?? (subject || 'Event Invitation')}</b>
                <span class="small block">
                  {event?.desc ?? 'An exclusive invitation awaits your response.'}
                </span>
                {event && (
                  <span class="mt-2 flex flex-wrap gap-1.5" style={{ '--accent': accent }}>
                    <span class={css.chip}>{formatMoney(event.cost)}</span>
                    <span class={css.chip}>+{event.rewards.buzz} Buzz</span>
                  </span>
                )}
              </RowText>
              <Icon name="chevron-right" class="text-ink-3" />
            </li>
          );
        })}
      </ul>
    </>
  );
}

function Memories() {
  const { pastEvents } = state;
  if (pastEvents.length === 0) {
    return (
      <EmptyState icon="camera-retro" title="No Memories Yet">
        <p>Host an event or attend a gala to start building your social legacy.</p>
      </EmptyState>
    );
  }
  // An entry without the figure counts as zero; without that fallback, one missing number would
  // turn the whole sum into NaN.
  const sumOf = (figure: 'buzz' | 'fans') => pastEvents.reduce((sum, event) => sum + (event[figure] || 0), 0);
  // What isn't marked as hosted counts as attended, so the two tiles always add up to the length
  // of the history.
  const hosted = pastEvents.filter(isHosted).length;
  // Needs its own sign, because an evening can also cost fans: fansFromNight lets negative figures
  // through. The buzz tile has a fixed plus.
  const fans = sumOf('fans');
  return (
    <>
      <div class="mt-4 grid grid-cols-2 gap-2">
        <FigureTile label="Buzz Earned" figure={`+${formatCompact(sumOf('buzz'))}`} />
        <FigureTile label="Fans Gained" figure={withSign(fans)} />
        <FigureTile label={inSense('Hosted', 'how often')} figure={String(hosted)} />
        <FigureTile label={inSense('Attended', 'how often')} figure={String(pastEvents.length - hosted)} />
      </div>
      <SectionTitle title={pastEvents.length === 1 ? '1 Event' : `${pastEvents.length} Events`} />
      <div class={css.memories}>
        <Growing onePhone={8}>
          {pastEvents.map((event, place) => (
            <Memory key={place} event={event} isTall={place % 3 === 0} />
          ))}
        </Growing>
      </div>
    </>
  );
}

/**
 * Every third tile is tall, beginning with the first: places 0, 3 and 6.
 */
function Memory({ event, isTall }: { event: PastEvent; isTall: boolean }) {
  // An entry with no year is shown with the current one, and a buzz of zero is left out of the
  // line.
  const { name, year, buzz } = event;
  // The history is matched by name, so an event renamed in EVENT_TYPES loses its own icon and
  // colour here and gets the general look.
  const known = EVENT_TYPES.find((each) => each.name === name);
  const look = lookOf(known?.id ?? '');
  // Found for hosted parties, whose entry bears the venue's name. 'Yacht Gala' gets the anchor
  // from its venue, while its accent is the general gold unless an event has the same name.
  const venue = venueCalled(name);
  return (
    <article class={`${css.memory} ${isTall ? css.tall : ''}`} style={{ '--accent': look.accent }}>
      {state.avatar && (
        <img class="fills-frame -z-20" src={state.avatar} alt="" loading="lazy" draggable={false} />
      )}
      <span class={css.tier}>
        <Icon name={venue?.icon ?? look.icon} /> {isHosted(event) ? 'Hosted' : 'Attended'}
      </span>
      <span class={css.memoryText}>
        <b class="line-clamp-2">{name}</b>
        <span class="text-small">
          {year || state.date.getFullYear()}
          {buzz ? ` · +${formatCompact(buzz)}` : ''}
        </span>
      </span>
    </article>
  );
}
