import type { Song } from '../../../core/record/song';
import { GreenButton } from '../pieces/green-button';
import { areEditorsListening } from './pitch';
import { pitchSongModal } from './pitch-modal';
import { bestPlaylistFor } from './worth-pitching';

/** Leads to the playlist that would help this song most, as long as an editor may take it this week. */
export function PitchSong({ song }: { song: Song }) {
  const playlist = areEditorsListening() ? bestPlaylistFor(song) : undefined;
  if (!playlist) return null;
  return (
    <div class="mt-4">
      <GreenButton onClick={() => pitchSongModal(playlist, song)}>Pitch it to a playlist</GreenButton>
    </div>
  );
}
