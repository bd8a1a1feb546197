import { isGone, isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import type { RotationLevel } from '../../../core/record/song-promotion';
import { state } from '../../../core/state';
import { type RadioStation, ROTATIONS, stationWith } from '../../../data/radio-stations';
import { sentence } from '../../../i18n/sentence';

/** The player can only get this many songs on the air by pitching. Money and albums allow more. */
export const MOST_ON_AIR = 2;

export const songsOnAir = (): Song[] => state.songs.filter((song) => song.radioRotation && !isGone(song));

/** The station could play this song and doesn't yet. Another station may. */
const isNewTo = (station: RadioStation) => (song: Song) => isReleased(song) && !isPlayedBy(song, station);

export const songsFor = (station: RadioStation): Song[] => state.songs.filter(isNewTo(station));

export const hasSongFor = (station: RadioStation): boolean => state.songs.some(isNewTo(station));

export const isPlayedBy = ({ radioRotation }: Song, { id }: RadioStation): boolean =>
  radioRotation?.id === id;

export const isOnAir = ({ radioRotation }: Song): boolean => Boolean(radioRotation);

/** A song plays on one station at a time. Says what ends if another one takes it, or nothing. */
export function whatWouldEnd({ radioRotation }: Song): string {
  const station = radioRotation && stationWith(radioRotation.id);
  if (!station) return '';
  const { weeksLeft } = radioRotation;
  return weeksLeft === 1
    ? sentence`If they take it, ${station.name} stops playing it a week early.`
    : sentence`If they take it, ${station.name} stops playing it ${weeksLeft} weeks early.`;
}

/** Puts a song on the air. If another station plays it, that one stops. */
export function putOnAir(song: Song, { id }: RadioStation, level: RotationLevel): void {
  song.radioRotation = { id, level, weeksLeft: ROTATIONS[level].weeks };
}
