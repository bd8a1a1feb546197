/*
 * Lists the states of the events screen that are worth looking at. Each entry names the screen,
 * the fields of the career to set and the labels to tap in order, from the empty calendar to a
 * gala that is over.
 */
import type { Looks } from '../../../testing/looks';

/**
 * The type and the event id make this mail count as an invitation, hence the label Invites (1) in
 * the entry that uses it.
 */
const MAIL = {
  id: 7,
  sender: 'PR Team',
  subject: 'INVITATION',
  body: '',
  type: 'event_invite',
  time: '',
  read: false,
  data: { eventId: 'met_gala' },
} as const;
/**
 * Newest first, with hosted parties and a gala mixed in one list.
 */
const past = [
  { name: 'Yacht Gala', date: 'Week 4', year: 2024, outcome: 'Hosted by You', buzz: 80, fans: 40 },
  { name: 'The Fashion Gala', date: 'Week 3', year: 2024, outcome: 'You looked classy.', buzz: 50, fans: 50 },
  { name: 'Neon Nightclub', date: 'Week 2', year: 2024, outcome: 'Sold Out', buzz: 5, fans: 12 },
];

/**
 * Taps go by the visible label, so renaming a tab or venue breaks its entry here. The last entry
 * has a fan loss and the mood meh, which brings out the red accent and the Lost Interest text.
 */
export const looks: Looks = () => [
  { screen: 'events' },
  { screen: 'events', taps: ['Invites'] },
  { screen: 'events', given: { emails: [MAIL] }, taps: ['Invites (1)'] },
  { screen: 'events', given: { pastEvents: past }, taps: ['Memories'] },
  { screen: 'events', given: { cash: 900_000 }, taps: ['Host Event', 'Club Takeover'] },
  { screen: 'events', given: { socialNight: { eventId: 'met_gala', stage: 'invited' } } },
  {
    screen: 'events',
    given: { socialNight: { eventId: 'fashion_week', stage: 'carpet', style: 'designer', moment: 2 } },
  },
  {
    screen: 'events',
    given: {
      socialNight: {
        eventId: 'afterparty',
        stage: 'over',
        style: 'budget',
        result: {
          buzz: 37,
          fans: -40,
          outcome: 'Your stunt was seen as incredibly cringe. The memes are ruthless.',
          mood: 'meh',
        },
      },
    },
  },
];
