import { isGone, isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import type { RotationLevel } from '../../../core/record/song-promotion';
import { state } from '../../../core/state';
import { type RadioStation, ROTATIONS } from '../../../data/radio-stations';

/** The stations play so many songs of one artist at a time; money and albums find ways around it. */
export const MOST_ON_AIR = 2;

export const songsOnAir = (): Song[] => state.songs.filter((song) => song.radioRotation && !isGone(song));

/** What the station could play and doesn't: songs that others play, too. */
export const songsFor = ({ id }: RadioStation): Song[] =>
  state.songs.filter((song) => isReleased(song) && song.radioRotation?.id !== id);

/** A song is played by one station at a time: this one takes it over. */
export function putOnAir(song: Song, { id }: RadioStation, level: RotationLevel): void {
  song.radioRotation = { id, level, weeksLeft: ROTATIONS[level].weeks };
}
