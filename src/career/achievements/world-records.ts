import type { Career } from '../../core/record/career';
import { isReleased } from '../../core/record/is-it-out';

export interface WorldRecord {
  id: string;
  /** The name of the artist or work that holds the record. */
  title: string;
  desc: string;
  holder: string;
  target: number;
  /** "$" is written before the figure, other units after it. */
  unit: '' | '$' | ' Copies';
  /** The career's figure. The record is broken when it reaches `target`. */
  check: (career: Career) => number;
}

const STREAMS_PER_COPY = 1_500;

export const WORLD_RECORDS: readonly WorldRecord[] = [
  {
    id: 'listeners',
    title: 'The Marchetti Month',
    desc: 'Most Monthly Listeners',
    holder: 'Elliot Marchetti',
    target: 155_000_000,
    unit: '',
    check: ({ listeners }) => listeners,
  },
  {
    id: 'most_streamed',
    title: 'Paper Satellites',
    desc: 'Most Streamed Song',
    holder: 'Camila Ferrow',
    target: 5_100_000_000,
    unit: '',
    check: ({ songs }) => songs.reduce((most, { streams }) => Math.max(most, streams), 0),
  },
  {
    id: 'best_selling_album',
    title: 'Night Over Copper Hill',
    desc: 'Best Selling Album',
    holder: 'Grand Marshal Tee',
    target: 67_000_000,
    unit: ' Copies',
    check: mostCopies,
  },
  {
    id: 'social_king',
    title: 'Tariqo Everywhere',
    desc: 'Most Followed on Instapic',
    holder: 'Tariqo',
    target: 669_000_000,
    unit: '',
    check: ({ instapicFollowers }) => instapicFollowers,
  },
  {
    id: 'networth',
    title: 'The Ardane Fortune',
    desc: 'Highest Net Worth',
    holder: 'Scarlet Ardane',
    target: 1_100_000_000,
    unit: '$',
    check: ({ netWorth }) => netWorth,
  },
  {
    id: 'catalog',
    title: 'The Workhorse',
    desc: 'Songs Released',
    holder: 'Nicco Ravello',
    target: 100,
    unit: '',
    check: ({ songs }) => songs.filter(isReleased).length,
  },
  {
    id: 'cash',
    title: "Sovereign's Vault",
    desc: 'Cash on Hand',
    holder: 'Kid Sovereign',
    target: 500_000_000,
    unit: '$',
    check: ({ cash }) => cash,
  },
];

function mostCopies({ songs, projects }: Career): number {
  const streams = new Map<unknown, number>();
  for (const song of songs) streams.set(song.project, (streams.get(song.project) ?? 0) + song.streams);
  return Math.max(0, ...projects.map(({ id }) => Math.floor((streams.get(id) ?? 0) / STREAMS_PER_COPY)));
}
