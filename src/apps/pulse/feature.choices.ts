/*
 * Offers one possible move: pitching a random song to a random Pulse playlist, with its price and
 * the tap that submits it. If no song can be pitched to that playlist, there is no move.
 */
import type { Ideas } from '../../../testing/choice';
import { pick } from '../../core/chance';
import { PITCH, pitchableSongs, submitPulsePitch } from './pitch/pitch';
import { PULSE_PLAYLISTS } from './playlists.data';

export const choices: Ideas = {
  'pitch a song to Pulse': () => {
    const playlist = pick(PULSE_PLAYLISTS)!;
    const song = pick(pitchableSongs(playlist));
    if (!song) return;
    const tap = () => submitPulsePitch(playlist, song.id);
    return { on: `${song.title}, ${playlist.name}`, price: PITCH, tap };
  },
};
