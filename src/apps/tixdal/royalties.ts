import { sumOf } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import { playsOfSong } from '../../core/record/streams';
import { state } from '../../core/state';

/** Songs without a count get a tenth of their streams. */
export const tixdalPlays = (song: Pick<Song, 'streams'> & Partial<Pick<Song, 'platStreams'>>): number =>
  playsOfSong(song, 'tidal', 10);

/** The royalties that the app shows, in dollars: a cent for each stream. The week pays by rates of its own. */
export const tixdalEarnings = (): number =>
  sumOf(state.songs, ({ platStreams, streams }) => platStreams.tidal || streams / 10) / 100;
