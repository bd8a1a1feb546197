import { pick } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { Song } from '../../core/record/song';
import { COUNTRY_DATA } from '../../data/countries';
import { ROSTERS } from '../../music/studio/new-session';
import type { RosterRow } from '../../music/studio/rosters.data';
import type { CreditKind } from '../../music/studio/session';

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
  /** The entry with which the artists do it themselves. Nobody who orders songs in words gets it. */
  alone?: string;
}

const rosterOf = (kind: CreditKind, alone?: string): CrewRoster => ({ roster: ROSTERS[kind], alone });

export const CREW: Record<Crew, CrewRoster> = {
  producer: rosterOf('beats'),
  writer: rosterOf('writers'),
  composer: rosterOf('composers', 'none'),
  mixer: rosterOf('mixers', 'diy'),
};

/** The names in the credits, for a song as well as for an album. */
export type CrewCredits = Pick<
  Song,
  'producerCredits' | 'writerCredits' | 'composerCredits' | 'mixerCredits'
>;

/** The credits of one new song. `isHired` leaves out whatever the artists would do themselves. */
export function creditsFor(choices: CreditChoices, isHired = false): CrewCredits & Pick<Song, 'producer'> {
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
  if (choices[kind].length > 0) return [...choices[kind]];
  const { roster, alone } = CREW[kind];
  const drawn = pick(isHired ? roster.filter(({ id }) => id !== alone) : roster);
  return drawn ? [drawn.name] : [];
}

const FEW = 20;
const MOST_LISTED = 160;

/** Everyone who can be featured: the artists of the charts, and those of all countries while there are only a few. */
export function guestPool(): string[] {
  const charting = namesIn(CHART_DATA.artists.filter(({ isPlayer }) => !isPlayer).map(({ name }) => name));
  if (charting.length >= FEW) return charting;
  return namesIn([...charting, ...Object.values(COUNTRY_DATA).flatMap(({ nativeArtists }) => nativeArtists)]);
}

function namesIn(artists: readonly string[]): string[] {
  const names = new Map<string, string>();
  for (const artist of artists) {
    const name = artist.trim();
    if (name && !names.has(name.toLowerCase())) names.set(name.toLowerCase(), name);
  }
  return [...names.values()].slice(0, MOST_LISTED);
}
