/**
 * Holds the table of personal milestones, each tied to one of four measures. Rows are written as
 * short tuples and turned into objects once, when the module loads. `measure` supplies a figure
 * for every name in this union, so a new name needs a figure there too.
 */
export type Measure = 'streams' | 'fans' | 'cash' | 'songs';

export interface Milestone {
  /** Stored in careers, so it never changes. */
  id: string;
  title: string;
  desc: string;
  /**
   * Reached when the figure is equal or higher: exactly 1,000 fans are enough for `social_1`.
   */
  target: number;
  type: Measure;
  icon: string;
  color: string;
}

/**
 * The order matters, as the rows are unpacked by position. Swapping two texts, such as title and
 * description, would still compile.
 */
type Row = [
  id: string,
  title: string,
  desc: string,
  target: number,
  type: Measure,
  icon: string,
  color: string,
];

/**
 * New unlocks are stored in this order, whichever was reached first.
 */
const ROWS: readonly Row[] = [
  ['stream_1', 'Bedroom Singer', 'Reach 1,000 total streams.', 1_000, 'streams', 'microphone', '#c084fc'],
  ['stream_2', 'Local Buzz', 'Reach 100,000 total streams.', 100_000, 'streams', 'play', '#fb7185'],
  ['stream_3', 'Golden Touch', 'Reach 500,000 total streams.', 500_000, 'streams', 'compact-disc', '#f5b93c'],
  [
    'stream_4',
    'Platinum Status',
    'Reach 1,000,000 total streams.',
    1_000_000,
    'streams',
    'certificate',
    '#cfd8e6',
  ],
  ['stream_5', 'Global Icon', 'Reach 100 Million total streams.', 100_000_000, 'streams', 'globe', '#67d9f0'],
  ['social_1', 'Hello World', 'Reach 1,000 Followers.', 1_000, 'fans', 'user', '#60a5fa'],
  ['social_2', 'Trending', 'Reach 50,000 Followers.', 50_000, 'fans', 'hashtag', '#38bdf8'],
  ['social_3', 'Cult Following', 'Reach 1 Million Followers.', 1_000_000, 'fans', 'users', '#818cf8'],
  ['wealth_1', 'First Paycheck', 'Earn $1,000 in cash.', 1_000, 'cash', 'wallet', '#4ade80'],
  ['wealth_2', 'Big Baller', 'Accumulate $100,000.', 100_000, 'cash', 'money-bill', '#34d399'],
  [
    'wealth_3',
    'Millionaire',
    'Have $1,000,000 in the bank.',
    1_000_000,
    'cash',
    'building-columns',
    '#a3e635',
  ],
  ['music_1', 'Debut', 'Release your first song.', 1, 'songs', 'music', '#f472b6'],
  ['music_2', 'Catalog', 'Release 10 songs.', 10, 'songs', 'layer-group', '#fb923c'],
  ['music_3', 'Prolific', 'Release 50 songs.', 50, 'songs', 'boxes-stacked', '#f87171'],
];

export const PERSONAL_ACHIEVEMENTS: readonly Milestone[] = ROWS.map(
  ([id, title, desc, target, type, icon, color]) => ({ id, title, desc, target, type, icon, color }),
);
