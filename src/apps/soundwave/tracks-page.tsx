/*
 * Shows the songs from mostPlayedFirst in one LongList and hands the same array to PlayList, so
 * the buttons and the rows share one order.
 */
import { LongList } from '../../ui/long-list';
import { PlayList, TopBar } from './buttons';
import { mostPlayedFirst } from './plays';
import look from './soundwave.module.css';
import { TRACKS, TrackRow } from './track-row';

export function TracksPage() {
  // When this is empty, the heading and PlayList still stand, with a line of text below them.
  const songs = mostPlayedFirst();
  return (
    <>
      <TopBar>
        <h1 class={`text-[30px] ${look.name}`}>Tracks</h1>
      </TopBar>
      <div class="flex items-center justify-end gap-1 px-edge pb-2">
        <PlayList songs={songs} />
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
