import { handleOf } from '../../common/accounts';
import { CHART_DATA } from '../../core/chart-world';
import { orZero } from '../../core/numbers';
import { firstYear } from '../../core/past-weeks';
import type { ChartArtist } from '../../core/record/chart';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import { sentence } from '../../i18n/sentence';
import { npcDraw, npcHandleHash } from '../../world/artists/artist-name';
import { getNPCGameStats } from '../../world/artists/career-stats';
import { fortuneOf } from '../../world/artists/fortune';
import { getNPCProfile } from '../../world/artists/profile';
import { totalStreams, weeklyChange } from './profile-facts';

export interface RichListEntry {
  name: string;
  pic: string | null;
  /** In dollars. */
  netWorth: number;
  /** Above zero if the fortune has grown since last week, below if it has shrunk. */
  change: number;
  isPlayer: boolean;
}

/** How many places the magazine prints. */
export const PRINTED = 50;

export interface RichList {
  /** Everybody, the richest first. */
  entries: readonly RichListEntry[];
  /** The player's place, also if it isn't printed. */
  place: number;
}

/** The player stands behind artists who are exactly as rich. */
export function richList(): RichList {
  const others = CHART_DATA.artists.filter(({ isPlayer }) => !isPlayer).map(entryOf);
  const entries = [...others, playerEntry()].sort((one, other) => other.netWorth - one.netWorth);
  return { entries, place: entries.findIndex(({ isPlayer }) => isPlayer) + 1 };
}

function entryOf(artist: ChartArtist): RichListEntry {
  const change = (drawFor(artist.name, FORTUNES + state.week) % 10) - 3;
  return {
    name: artist.name,
    pic: artist.pic,
    netWorth: fortuneOf(artist.name, artist.totalFans),
    change,
    isPlayer: false,
  };
}

const playerEntry = (): RichListEntry => ({
  name: state.name,
  pic: state.avatar,
  netWorth: orZero(state.netWorth),
  change: weeklyChange().amount,
  isPlayer: true,
});

/** Each figure about an artist is drawn with a number of its own. Fortunes take one for every week. */
const AGE = 51;
const FORTUNES = 1_000;

const drawFor = (name: string, figure: number): number => npcDraw(npcHandleHash(handleOf(name)), figure);

/** What the page of a person says below their fortune. */
export function portraitOf({ name, isPlayer }: RichListEntry) {
  if (isPlayer) {
    return {
      age: ageOfPlayer(),
      country: nameOfCountry(state.country),
      source: state.genre || 'Music',
      streams: totalStreams(),
      bio: sentence`${name} is a self-made music artist climbing the ranks of the industry's wealthiest.`,
    };
  }
  return {
    age: 25 + (drawFor(name, AGE) % 30),
    country: homeOf(name),
    source: getNPCProfile(name).genre || 'Music',
    streams: getNPCGameStats(name).catalogStreams,
    bio: sentence`${name} is one of the most successful artists in the music industry, known for chart-topping hits and global influence.`,
  };
}

export const ageOfPlayer = (): number => (state.startingAge || 18) + state.date.getFullYear() - firstYear();

export const nameOfCountry = (code: string | null | undefined): string =>
  (code && Object.hasOwn(COUNTRY_DATA, code) && COUNTRY_DATA[code]?.name) || code || 'United States';

const homeOf = (name: string): string =>
  Object.values(COUNTRY_DATA).find(({ nativeArtists }) => nativeArtists?.includes(name))?.name ??
  'United States';
