import { open } from '../../core/page';
import { Pill } from '../../ui/pill';
import { ownSongs } from './ownership';

/** Shown where the player needs released music and has none. Suggests what to do. */
export function WayToRelease() {
  const isRecorded = ownSongs().some(({ status }) => status === 'unreleased');
  return isRecorded ? (
    <Pill icon="rocket" onClick={() => open('showUnreleasedScreen')}>
      Release a song
    </Pill>
  ) : (
    <RecordSong />
  );
}

export const RecordSong = () => (
  <Pill icon="microphone" onClick={() => open('openSongCreator', {})}>
    Record a Song
  </Pill>
);
