import type { Song } from '../../core/record/song';
import { playsOfSong } from '../../core/record/streams';
import { state } from '../../core/state';
import { MODEL_CONFIG } from '../../sim/model/model-config.data';

/** Songs without a count get a tenth of their streams. */
export const tixdalPlays = (song: Pick<Song, 'streams'> & Partial<Pick<Song, 'platStreams'>>): number =>
  playsOfSong(song, 'tidal', 10);

/** What all streams on Tixdal have paid, in dollars. The monthly statement counts in the same way. */
export const tixdalEarnings = (): number =>
  state.songs.reduce((sum, song) => sum + tixdalPlays(song), 0) * MODEL_CONFIG.PLATFORM_RATES.tixdal;
