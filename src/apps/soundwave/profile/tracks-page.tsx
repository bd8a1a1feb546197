/*
 * Draws the player's tracks as a numbered list, with Shuffle and Play buttons above it. The order
 * comes whole from mostPlayedFirst, and TRACKS gives LongList the measurements that belong to
 * TrackRow.
 */
import { LongList } from '../../../ui/long-list';
import { Play, Round, TopBar } from '../pieces/buttons';
import { say } from '../pieces/say';
import { TRACKS, TrackRow } from '../pieces/track-row';
import { mostPlayedFirst } from '../plays';
import look from '../soundwave.module.css';

export function TracksPage() {
  // Row numbers are positions in this array counted from 1, so its order is the ranking shown.
  const songs = mostPlayedFirst();
  return (
    <>
      <TopBar>
        <h1 class={`text-[30px] ${look.name}`}>Tracks</h1>
      </TopBar>
      <div class="flex items-center justify-end gap-1 px-edge pb-2">
        <Round label="Shuffle" icon="shuffle" onClick={say('Shuffle play')} />
        <Play onClick={say('Now playing...')} />
      </div>
      {songs.length === 0 && <p class="px-edge text-ink-2">No tracks yet</p>}
      <LongList
        items={songs}
        {...TRACKS}
        keyOf={({ id }) => id}
        label="Tracks"
        row={(song, place) => <TrackRow song={song} place={place + 1} />}
      />
    </>
  );
}
