/*
 * Lists the released songs of the player, each with its plays and a bar for its part of the total.
 * Hidden songs stay in the list and are only marked, so that they can still be opened.
 */
import { formatCompact } from '../../../core/format';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { LongList } from '../../../ui/long-list';
import { playsOf, weeklyPlaysOf } from '../plays';
import { visit } from '../way';
import { totalPlays } from './overview-figures';
import { BAR_ROW_HEIGHT, BarRow, ListHead } from './pieces';

export function SongsTab() {
  const songs = releasedSongs();
  // Ids become text here and in the row, so 7 and "7" match. The set also spares each row a walk
  // through the list.
  const hidden = new Set(state.soundifyRemovedSongs.map(String));
  // The base of each bar: 50 plays of 200 fill 0.25. A total of zero gives 0 instead of a division
  // by zero.
  const total = totalPlays();
  return (
    <>
      <ListHead
        title={`${songs.length} ${songs.length === 1 ? 'Song' : 'Songs'}`}
        line={`${state.soundifyRemovedSongs.length} hidden · tap any song for details`}
        total={total}
      />
      {songs.length === 0 && <p class="px-edge py-6 text-ink-2">No songs released yet.</p>}
      <LongList
        items={songs}
        rowHeight={BAR_ROW_HEIGHT}
        label="Your Songs"
        row={(song) => (
          <BarRow
            cover={song.coverArt}
            title={song.title}
            line={`${song.project ? 'Album track' : 'Single'} · ${formatCompact(weeklyPlaysOf(song))}/wk`}
            value={playsOf(song)}
            unit="streams"
            share={total > 0 ? playsOf(song) / total : 0}
            isHidden={hidden.has(String(song.id))}
            onClick={() => visit('songAnalytics', { id: song.id })}
          />
        )}
      />
    </>
  );
}
