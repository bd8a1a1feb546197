import type { Career } from '../../core/record/career';
import { isReleased } from '../../core/record/is-it-out';
import { names } from '../../data/names';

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

/** Legends of the past. Artists of today are followed by the charts and magazines, which would contradict. */
const [HALLORAN, LANTERNS, DRAY, MARCHAND, VANTERPOOL, WREN, GOLDIE] = names`
  Maeve Halloran, The Tin Lanterns, Corwin Dray, Ludivine Marchand,
  Augustin Vanterpool, Tobias Wren, Mother Goldie
`;

export const WORLD_RECORDS: readonly WorldRecord[] = [
  {
    id: 'listeners',
    title: 'The Halloran Month',
    desc: 'Most Monthly Listeners',
    holder: HALLORAN!,
    target: 155_000_000,
    unit: '',
    check: ({ listeners }) => listeners,
  },
  {
    id: 'most_streamed',
    title: 'Paper Satellites',
    desc: 'Most Streamed Song',
    holder: LANTERNS!,
    target: 5_100_000_000,
    unit: '',
    check: ({ songs }) => songs.reduce((most, { streams }) => Math.max(most, streams), 0),
  },
  {
    id: 'best_selling_album',
    title: 'Night Over Copper Hill',
    desc: 'Best Selling Album',
    holder: DRAY!,
    target: 67_000_000,
    unit: ' Copies',
    check: mostCopies,
  },
  {
    id: 'social_king',
    title: 'Ludivine Everywhere',
    desc: 'Most Followed on Instapic',
    holder: MARCHAND!,
    target: 669_000_000,
    unit: '',
    check: ({ instapicFollowers }) => instapicFollowers,
  },
  {
    id: 'networth',
    title: 'The Vanterpool Fortune',
    desc: 'Highest Net Worth',
    holder: VANTERPOOL!,
    target: 1_100_000_000,
    unit: '$',
    check: ({ netWorth }) => netWorth,
  },
  {
    id: 'catalog',
    title: 'The Workhorse',
    desc: 'Songs Released',
    holder: WREN!,
    target: 100,
    unit: '',
    check: ({ songs }) => songs.filter(isReleased).length,
  },
  {
    id: 'cash',
    title: "Mother Goldie's Vault",
    desc: 'Cash on Hand',
    holder: GOLDIE!,
    target: 500_000_000,
    unit: '$',
    check: ({ cash }) => cash,
  },
];

const STREAMS_A_COPY = 1_500;

/** Every so many streams of its songs count as a copy of the album. */
function mostCopies({ songs, projects }: Career): number {
  const streams = new Map<unknown, number>(projects.map(({ id }) => [id, 0]));
  for (const { project, streams: more } of songs) {
    const sum = streams.get(project);
    if (sum !== undefined) streams.set(project, sum + more);
  }
  return Math.max(0, ...[...streams.values()].map((sum) => Math.floor(sum / STREAMS_A_COPY)));
}
