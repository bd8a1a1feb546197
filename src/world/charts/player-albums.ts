import { uniform } from '../../core/chance';
import type { Career } from '../../core/record/career';
import type { ChartAlbum } from '../../core/record/chart';

/** Streams that count as one album sold. */
const STREAMS_PER_UNIT = 400;
const LEAST_UNITS = 100;

/** The player's albums that sell enough to compete, as rows that nobody has ranked yet. */
export function playerAlbumRows(career: Career): ChartAlbum[] {
  const streams = streamsByAlbum(career);
  return career.projects
    .filter(({ status }) => status === 'released')
    .map((album): ChartAlbum => {
      const age = career.week - (album.releaseWeek ?? album.releasedWeek ?? 0);
      const units = albumUnits(career, age, streams.get(String(album.id)) ?? 0);
      return {
        id: album.id,
        title: album.title,
        artist: career.name,
        cover: album.coverArt,
        isPlayer: true,
        chartScore: units,
        units,
        rank: null,
        lastRank: null,
        peakRank: 201,
        weeksOnChart: 0,
      };
    })
    .filter(({ chartScore }) => chartScore > LEAST_UNITS);
}

function streamsByAlbum({ songs }: Career): Map<string, number> {
  const streams = new Map<string, number>();
  for (const { project, weeklyStreams = 0 } of songs) {
    if (project) streams.set(String(project), (streams.get(String(project)) ?? 0) + weeklyStreams);
  }
  return streams;
}

/** Fans buy it on the first day, and the first weeks sell best. */
function albumUnits({ fans, buzz }: Career, age: number, streams: number): number {
  let units = Math.floor(streams / STREAMS_PER_UNIT);
  if (age === 0) units += fans * 0.25 + buzz * 150;
  if (age <= 2) units = Math.floor(units * 1.5);
  return Math.floor(units * uniform(0.9, 1.1));
}
