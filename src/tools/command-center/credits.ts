import { atLuck, pick } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { Song } from '../../core/record/song';
import { ROSTERS } from '../../music/studio/new-session';
import type { RosterRow } from '../../music/studio/rosters.data';
import type { CreditKind } from '../../music/studio/session';
import { untilChange } from '../../shell/until-change';
import { buildFullCollabPool, type CollabCandidate } from '../../world/artists/collab-pool';

/** The people on new songs, by name. If a list is empty, each song gets somebody else from the roster. */
export interface CreditChoices {
  producer: readonly string[];
  writer: readonly string[];
  composer: readonly string[];
  mixer: readonly string[];
  /** Featured artists, who are on every song. */
  collab: readonly string[];
}

export type Crew = Exclude<keyof CreditChoices, 'collab'>;

export const NO_CHOICES: CreditChoices = { producer: [], writer: [], composer: [], mixer: [], collab: [] };

export const MOST_GUESTS = 4;
export const MOST_CREW = 20;

interface CrewRoster {
  roster: readonly RosterRow[];
  /** The entry with which the artists do it themselves. The studio gives no credit for that. */
  alone?: string;
}

const rosterOf = (kind: CreditKind, alone?: string): CrewRoster => ({ roster: ROSTERS[kind], alone });

export const CREW: Record<Crew, CrewRoster> = {
  producer: rosterOf('beats'),
  writer: rosterOf('writers'),
  composer: rosterOf('composers', 'none'),
  mixer: rosterOf('mixers', 'diy'),
};

type Credits = Pick<
  Song,
  'producer' | 'producerCredits' | 'writerCredits' | 'composerCredits' | 'mixerCredits'
>;

/** The credits of one new song. `isHired` leaves out whatever the artists would do themselves. */
export function creditsFor(choices: CreditChoices, isHired = false): Credits {
  const producers = namesFor('producer', choices, isHired);
  return {
    producer: producers.join(' & '),
    producerCredits: producers,
    writerCredits: namesFor('writer', choices, isHired),
    composerCredits: namesFor('composer', choices, isHired),
    mixerCredits: namesFor('mixer', choices, isHired),
  };
}

function namesFor(kind: Crew, choices: CreditChoices, isHired: boolean): string[] {
  const { roster, alone } = CREW[kind];
  const isOther = ({ id }: RosterRow) => id !== alone;
  const chosen = roster.filter(({ name }) => choices[kind].includes(name));
  const drawn = [pick(isHired ? roster.filter(isOther) : roster)].filter((row) => row !== undefined);
  return (chosen.length > 0 ? chosen : drawn).filter(isOther).map(({ name }) => name);
}

const FEW = 20;
const MOST_LISTED = 160;

/**
 * Everyone who can be featured: the artists of the charts, or all others as well while there are only a few. In the
 * studio, some name a new fee every time; here it is always the middle one.
 */
export const guestPool = untilChange((): readonly CollabCandidate[] => {
  const pool = atLuck(0.5, buildFullCollabPool);
  const charting = new Set(CHART_DATA.artists.map(({ name }) => name));
  const known = pool.filter(({ name, origName }) => charting.has(origName) || charting.has(name));
  return (known.length < FEW ? pool : known).slice(0, MOST_LISTED);
});

/** Those of the chosen artists who can still be featured. The charts may have changed since they were chosen. */
export const guestsAmong = (names: readonly string[]): readonly CollabCandidate[] =>
  names.length > 0 ? guestPool().filter(({ name }) => names.includes(name)) : [];

/** What the featured artists want for one song, in dollars. */
export const guestFees = (names: readonly string[]): number =>
  guestsAmong(names).reduce((sum, { price }) => sum + price, 0);
