import type { Career } from '../../core/record/career';
import type { ChartSong } from '../../core/record/chart';

const LEAST_STREAMS = 30_000;
/** An older song needs a real following to stay. */
const OLD = 20;
const LEAST_STREAMS_OF_OLD = 200_000;

/** The player's songs that this week's streams bring into the race, as rows that nobody has ranked yet. */
export function playerSongRows({ name, songs, week }: Career): ChartSong[] {
  return songs
    .filter(({ status, weeklyStreams = 0, releasedWeek }) => {
      const isOld = week - (releasedWeek ?? 0) > OLD;
      return status === 'released' && weeklyStreams >= (isOld ? LEAST_STREAMS_OF_OLD : LEAST_STREAMS);
    })
    .map((song) => ({
      id: song.id,
      title: song.title,
      artist: name,
      cover: song.coverArt,
      isPlayer: true,
      genre: song.genre,
      producer: song.producer,
      weeklyStreams: song.weeklyStreams ?? 0,
      streams: song.streams || 0,
      chartScore: song.weeklyStreams ?? 0,
      rank: null,
      lastRank: null,
      peakRank: song.peakRank ?? 101,
      weeksOnChart: 0,
    }));
}
