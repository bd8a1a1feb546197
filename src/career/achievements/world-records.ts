import type { Career } from '../../core/record/career';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { _miaaSongSales, albumUnits, sumOf } from '../../music/certifications/units';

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

/** The holders are legends of the past. Artists of today are followed by the charts and magazines, which would contradict. */
export const WORLD_RECORDS: readonly WorldRecord[] = [
  {
    id: 'listeners',
    title: 'The Halloran Month',
    desc: 'Most Monthly Listeners',
    holder: 'Maeve Halloran',
    target: 155_000_000,
    unit: '',
    check: ({ listeners }) => listeners,
  },
  {
    id: 'most_streamed',
    title: 'Paper Satellites',
    desc: 'Most Streamed Song',
    holder: 'The Tin Lanterns',
    target: 5_100_000_000,
    unit: '',
    check: ({ songs }) => songs.reduce((most, { streams }) => Math.max(most, streams), 0),
  },
  {
    id: 'best_selling_album',
    title: 'Night Over Copper Hill',
    desc: 'Best Selling Album',
    holder: 'Corwin Dray',
    target: 67_000_000,
    unit: ' Copies',
    check: mostCopies,
  },
  {
    id: 'social_king',
    title: 'Zizi Everywhere',
    desc: 'Most Followed on Instapic',
    holder: 'Zizi Marchand',
    target: 669_000_000,
    unit: '',
    check: ({ instapicFollowers }) => instapicFollowers,
  },
  {
    id: 'networth',
    title: 'The Vanterpool Fortune',
    desc: 'Highest Net Worth',
    holder: 'Augustin Vanterpool',
    target: 1_100_000_000,
    unit: '$',
    check: ({ netWorth }) => netWorth,
  },
  {
    id: 'catalog',
    title: 'The Workhorse',
    desc: 'Songs Released',
    holder: 'Tobias Wren',
    target: 100,
    unit: '',
    check: ({ songs }) => songs.filter(isReleased).length,
  },
  {
    id: 'cash',
    title: "Mother Goldie's Vault",
    desc: 'Cash on Hand',
    holder: 'Mother Goldie',
    target: 500_000_000,
    unit: '$',
    check: ({ cash }) => cash,
  },
];

/** Copies of an album, and streams that count as some. */
function mostCopies({ songs, projects }: Career): number {
  const tracks = new Map<unknown, Song[]>();
  for (const { id } of projects) tracks.set(id, []);
  for (const song of songs) tracks.get(song.project)?.push(song);
  const copiesOf = (album: Project) => albumUnits(sumOf(tracks.get(album.id)!), _miaaSongSales(album));
  return Math.max(0, ...projects.map(copiesOf));
}
