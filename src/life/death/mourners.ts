/*
 * Writes the posts that follow a death and the tributes shown for a past life. Both are fixed
 * templates filled from the `PastLife`, so the same life gives the same words each time. The posts
 * go to the reaction page of the farewell, which lays them out by the optional fields of
 * `Mourner`.
 */
import { counted } from '../../common/counted';
import { SPECIAL_ACCOUNTS } from '../../common/outlets.data';
import { formatCompact } from '../../core/format';
import type { PastLife } from './past-life';

interface Mourner {
  name: string;
  /**
   * Without the @, which the page adds. It is also the key in the list, so it has to be unique
   * among the mourners.
   */
  handle: string;
  /** Missing for the fan, who has nothing but a crying face. */
  pfp?: string;
  /**
   * A finished text such as '2m'; it doesn't count on.
   */
  age: string;
  text: string;
  /**
   * Shows the text in larger type.
   */
  isLoud?: boolean;
  counts?: string;
}

/**
 * Spread into the posts below, these supply the name, handle and picture of the accounts.
 */
const { smz, popbase, chartdata } = SPECIAL_ACCOUNTS;

/** What people write on the day of the death. */
export const mournersOf = ({ name, genre, songsCount, totalStreams }: PastLife): Mourner[] => [
  {
    ...smz,
    age: '2m',
    isLoud: true,
    text: `BREAKING: Music legend ${name} has passed away. A true icon of ${genre}. The world is in shock. 💔`,
    counts: '500K Reposts • 1.2M Likes',
  },
  {
    ...popbase,
    age: '5m',
    text: `Rest in Peace, ${name}. Leaving behind a legacy of ${counted(songsCount, 'song')} and ${formatCompact(totalStreams)} streams. You will be missed. 🕊`,
  },
  {
    ...chartdata,
    age: '10m',
    text: `${name}'s entire catalog has re-entered the Global Charts following the news. Their impact was undeniable. 📈`,
  },
  {
    name: 'Stan Account',
    handle: 'fanpage',
    age: '1m',
    text: `I literally can't breathe right now. No no no. 😭😭😭 #${name}Forever`,
  },
];

/** What fans still say years later. */
export const tributes = ({ name, genre }: PastLife): [handle: string, text: string][] => [
  ['superfan_forever', `I grew up on ${name}'s music. This doesn't feel real. 💔`],
  [
    'musichistory_arc',
    `${name} pioneered ${genre || 'their genre'} in ways nobody else could. An era-defining artist.`,
  ],
  ['chartwatch_daily', `Entire ${name} catalog back in the top 200. The streams don't lie.`],
  ['latenight_playlist', `Put on a ${name} playlist and just cried for an hour. Legendary.`],
];
