import { isGone, isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import type { RotationLevel } from '../../../core/record/song-promotion';
import { state } from '../../../core/state';
import { type RadioStation, ROTATIONS } from '../../../data/radio-stations';

/** The player can only get this many songs on the air by pitching. Money and albums allow more. */
export const MOST_ON_AIR = 2;

export const songsOnAir = (): Song[] => state.songs.filter((song) => song.radioRotation && !isGone(song));

/** The station could play this song and doesn't yet. Another station may. */
const isNewTo = (station: RadioStation) => (song: Song) => isReleased(song) && !isPlayedBy(song, station);

export const songsFor = (station: RadioStation): Song[] => state.songs.filter(isNewTo(station));

export const hasSongFor = (station: RadioStation): boolean => state.songs.some(isNewTo(station));

const isPlayedBy = ({ radioRotation }: Song, { id }: RadioStation): boolean => radioRotation?.id === id;

/** Puts a song on the air. If another station plays it, that one stops. */
export function putOnAir(song: Song, { id }: RadioStation, level: RotationLevel): void {
  song.radioRotation = { id, level, weeksLeft: ROTATIONS[level].weeks };
}
