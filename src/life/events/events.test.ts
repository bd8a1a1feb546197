/*
 * Plays whole evenings against the shared game state: invitations, galas, hosted parties and the
 * ranks that buzz earns. Chance is replaced by a fixed number, so each outcome can be worked out
 * by hand from the event tables. Each test starts from the same fresh career and changes only the
 * fields that it is about.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { state } from '../../core/state';
import { provideFeatures } from '../../shell/features';
import { makeRoomForNews } from '../../sim/week/prune-lists';
import { events } from './feature';
import { attendEvent, finishEvent, resolveEvent } from './gala';
import { openEventHub, openInvitations, triggerEventInvite } from './invitations';
import { socialRank } from './look';
import { executeHostedEvent, openHostingPlanner, type Party, partiesLeft, planned } from './party';
import { VENUE_OPTIONS } from './party.data';

provideFeatures([events]);

beforeEach(() => {
  // Tests that need another roll set it again just before the call that rolls.
  setChance(() => 0.5);
  recordPage();
  // A buzz of 500 is exactly what the Fashion Gala requires, and also the lowest at which an
  // evening moves the fans.
  useCareer(career({ week: 5, cash: 500_000, buzz: 500, fans: 1_000 }));
});

const venue = (name: string) => VENUE_OPTIONS.find(({ id }) => id === name)!;
const party = (fields: Partial<Party> = {}): Party => ({
  venue: venue('club'),
  extras: [],
  guestList: 'mix',
  theme: 'luxury',
  ...fields,
});
/**
 * The planner's choice has to be in place first, because executeHostedEvent takes no party as an
 * argument.
 */
const throwParty = (fields: Partial<Party>) => {
  planned.set(party(fields));
  executeHostedEvent();
};

it('invites those who are talked about enough, and the invitation is lost below newer mails', () => {
  // 30 lies below the lowest requirement in the table, the 50 of the afterparty.
  state.buzz = 30;
  triggerEventInvite();
  expect(state.emails).toEqual([]);
  state.buzz = 500;
  setChance(() => 0);
  triggerEventInvite();
  expect(state.emails[0]).toMatchObject({
    subject: 'INVITATION: The Fashion Gala',
    data: { eventId: 'met_gala' },
  });
  // The copies keep the event id in their data but are plain info mails, so they must not count as
  // invitations once the real one has been pushed out.
  const others = Array.from({ length: 30 }, (_, id) => ({ ...state.emails[0]!, id, type: 'info' as const }));
  state.emails = [...others, ...state.emails] as never;
  makeRoomForNews();
  expect(openInvitations()).toEqual([]);
});

it.each([
  ['designer', true, 0.9, 375, 150],
  ['budget', true, 0.9, 125, 100],
  ['budget', false, 0.5, 50, 50],
  ['designer', true, 0.1, 300, -75],
] as const)('a gala in %s clothes, bold: %s, with luck %d', (style, isBold, luck, buzz, fans) => {
  triggerEventInvite();
  openEventHub('met_gala', state.emails[0]!.id);
  expect(openInvitations()).toEqual([]);
  attendEvent(style);
  // Each step is called twice to show that the second tap does nothing: the ticket is paid once,
  // and one memory is kept.
  attendEvent(style);
  expect(state.cash).toBe(500_000 - (style === 'designer' ? 35_000 : 25_000));
  setChance(() => luck);
  resolveEvent(isBold);
  resolveEvent(isBold);
  // For example, designer clothes with luck 0.9 give 100 × 1.5 × 2.5 = 375 buzz and 500 × 1.5 × 2
  // × 0.1 = 150 fans.
  expect([state.buzz - 500, state.fans - 1_000]).toEqual([buzz, fans]);
  expect([state.pastEvents.length, state.transactions]).toEqual([1, []]);
  finishEvent();
  expect(state.socialNight).toBeNull();
});

it('never takes more fans than there are, and none from somebody unknown', () => {
  const disaster = (fans: number) => {
    state.fans = fans;
    state.socialNight = { eventId: 'met_gala', stage: 'carpet', style: 'designer' };
    setChance(() => 0);
    resolveEvent(true);
    return state.fans - fans;
  };
  // The full loss is 500 × 1.5 × 0.1 = 75 fans, however many there are, but somebody with 40 can
  // lose only 40.
  expect([disaster(40), disaster(20_000_000)]).toEqual([-40, -75]);
  // The disaster itself adds 300 buzz, so this also shows that the fans are judged by the buzz
  // from before the evening.
  state.buzz = 400;
  expect(disaster(1_000)).toBe(0);
});

it('lets one evening wait while another invitation comes', () => {
  openEventHub('afterparty');
  attendEvent('budget');
  triggerEventInvite();
  openEventHub('met_gala', state.emails[0]!.id);
  // A paid evening is not replaced, and the new invitation stays open. Once the first evening is
  // over, the same mail can be opened.
  expect([state.socialNight?.eventId, openInvitations().length]).toEqual(['afterparty', 1]);
  resolveEvent(true);
  openEventHub('met_gala', state.emails[0]!.id);
  expect([state.socialNight?.eventId, openInvitations().length]).toEqual(['met_gala', 0]);
});

it('shows an invitation until it is answered or another one is opened, also after a way back', () => {
  triggerEventInvite();
  openEventHub('afterparty');
  openEventHub('met_gala', state.emails[0]!.id);
  expect(state.socialNight?.eventId).toBe('met_gala');
  // Going back leaves the evening in the state, although its mail no longer counts as open.
  events.views?.events?.back?.();
  expect([state.socialNight?.eventId, openInvitations().length]).toEqual(['met_gala', 0]);
});

it('pays at the door for as many fans as there are', () => {
  throwParty({ venue: venue('stadium'), guestList: 'fans' });
  // The stadium costs 100,000 and the 1,000 fans pay 20 each, which leaves 420,000.
  expect(state.cash).toBe(500_000 - 100_000 + 20 * 1_000);
});

it('ends after four parties a year, and refuses what costs too much', () => {
  for (let night = 0; night < 4; night++) throwParty({ venue: venue('house') });
  expect(partiesLeft()).toBe(0);
  expect(() => openHostingPlanner(venue('house'))).toThrow('You can only host 4 events per year.');
  // Without past events the yearly limit is lifted, so the next refusal can only be about money.
  state.pastEvents = [];
  state.cash = 4_000;
  expect(() => openHostingPlanner(venue('club'))).toThrow('Need $5.0K');
});

// The pairs sit on both sides of a limit: 200 is still the lower rank, and 201 is the next.
it.each([
  [200, 'Rising Star'],
  [201, 'Local Celeb'],
  [1_001, 'A-Lister'],
  [5_000, 'A-Lister'],
  [5_001, 'Global Icon'],
])('calls somebody with %i buzz a %s', (buzz, rank) => {
  expect(socialRank(buzz).name).toBe(rank);
});
