import { keepInCareer } from '../../core/keep-in-career';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { EVENT_TYPES, type EventType } from './event-types.data';

export type Style = 'budget' | 'designer';
export type Mood = 'great' | 'good' | 'meh';

/** An invitation that the player has opened. It stays in the career until the night is over or declined. */
export interface SocialNight {
  eventId: string;
  stage: 'invited' | 'carpet' | 'over';
  style?: Style;
  /** The place of the moment on the red carpet in the list of all of them. */
  moment?: number;
  result?: { buzz: number; fans: number; outcome: string; mood: Mood };
}

interface EventFields {
  socialNight: SocialNight | null;
}

declare module '../../core/record/career' {
  interface Career extends EventFields {}
}

keepInCareer<EventFields>({}, () => ({ socialNight: null }));

export const eventOf = (id: string | undefined): EventType | undefined =>
  EVENT_TYPES.find((event) => event.id === id);

/** The evening in progress. An event that the game doesn't know any more counts as none. */
export const tonight = (): { night: SocialNight; event: EventType } | null => {
  const event = eventOf(state.socialNight?.eventId);
  return state.socialNight && event ? { night: state.socialNight, event } : null;
};

/** The same if the player has paid for it and it isn't settled yet. */
export const eveningUnderWay = (): ReturnType<typeof tonight> =>
  state.socialNight?.stage === 'carpet' ? tonight() : null;

export type HubTab = 'host' | 'invites' | 'history';

export const hubTab = careerMemory<HubTab>(() => 'host');

/** Below this buzz, a party or a gala changes nothing about the fans. */
const KNOWN = 500;

/** How many fans an evening wins or costs. */
export const fansFromNight = (fans: number): number =>
  state.buzz < KNOWN ? 0 : Math.max(-state.fans, Math.floor(fans));
