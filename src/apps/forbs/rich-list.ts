import { uniform, whole } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { count, orZero } from '../../core/numbers';
import type { ChartArtist } from '../../core/record/chart';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { sentence } from '../../i18n/sentence';
import { totalStreams } from './profile-facts';

export interface RichListEntry {
  name: string;
  pic: string | null;
  /** In dollars. */
  netWorth: number;
  /** Above zero if the fortune grows, below if it shrinks. */
  change: number;
  age: number;
  /** A country code, or the name of a country. */
  country: string;
  /** Where the money comes from. */
  source: string;
  streams: number;
  bio: string;
  isPlayer: boolean;
}

/** How many places the magazine prints. */
const PRINTED = 50;

interface RichList {
  /** The richest first. */
  printed: readonly RichListEntry[];
  /** The player's place, also if it isn't printed. */
  place: number;
}

/** What the magazine has found out about the others. It doesn't ask again before the game is closed. */
const others = careerMemory<readonly RichListEntry[] | null>(() => null);

/** The player stands behind artists who are exactly as rich. */
export function richList(): RichList {
  if (!others.value) others.set(CHART_DATA.artists.filter(({ isPlayer }) => !isPlayer).map(entryOf));
  const entries = [...others.value!, playerEntry()].sort((one, other) => other.netWorth - one.netWorth);
  return {
    printed: entries.slice(0, PRINTED),
    place: entries.findIndex(({ isPlayer }) => isPlayer) + 1,
  };
}

/** The most dollars, and the most streams, that don't depend on the fans. */
const MOST_BESIDES = 5_000_000;

function entryOf({ name, pic, totalFans, country }: ChartArtist): RichListEntry {
  const fans = count(totalFans);
  return {
    name,
    pic,
    netWorth: Math.floor(fans * 2.5 + uniform(0, MOST_BESIDES)),
    change: whole(-3, 6),
    age: whole(25, 54),
    country: country || 'United States',
    source: 'Music',
    streams: Math.floor(fans * 150 + uniform(0, MOST_BESIDES)),
    bio: sentence`${name} is one of the most successful artists in the music industry, known for chart-topping hits and global influence.`,
    isPlayer: false,
  };
}

function playerEntry(): RichListEntry {
  const { name, avatar, genre } = state;
  const netWorth = orZero(state.netWorth);
  return {
    name,
    pic: avatar,
    netWorth,
    change: netWorth > 1_000_000 ? 2 : 0,
    age: ageOfPlayer(),
    country: homeOfPlayer(),
    source: genre || 'Music',
    streams: totalStreams(),
    bio: sentence`${name} is a self-made music artist climbing the ranks of the industry's wealthiest.`,
    isPlayer: true,
  };
}

export const ageOfPlayer = (): number => (state.startingAge || 18) + Math.floor(count(state.week) / 52);

export const homeOfPlayer = (): string => state.country || 'United States';
