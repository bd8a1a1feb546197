/*
 * Lets the player search the songs and choose one as the sound of the clip. A tap writes the song
 * into the draft shared with the composer and then goes back, so the choice needn't be handed
 * over. The search text belongs to this page and is gone when it closes.
 */
import { useState } from 'preact/hooks';
import { inOneLine } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { goBack } from '../../../shell/router/path';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { ScreenHeader } from '../../../ui/screen-header';
import { SearchField } from '../../../ui/search-field';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { AppPage } from '../pieces/app-page';
import { draft, selectTikTokSong } from './draft';
import { soundsFor } from './sounds';

/** The list of all songs that can be used in the clip. */
export function SoundsPage() {
  const [query, setQuery] = useState('');
  const songs = soundsFor(query);
  const choose = (song: Song) => {
    // This also turns the post style to "promote", even if the player had picked a duet before.
    selectTikTokSong(song);
    goBack();
  };
  return (
    <AppPage>
      <ScreenHeader title="Choose a song" />
      <SearchField label="Search all your songs" value={query} onInput={setQuery} class="mb-2" />
      {songs.length === 0 ? (
        <EmptyState icon="music" title="No songs match this search." />
      ) : (
        <LongList
          items={songs}
          {...SONG_ROWS}
          keyOf={({ id }) => id}
          label="Your songs"
          row={(song) => (
            <SongRow
              title={song.title}
              cover={song.coverArt}
              line={lineOf(song)}
              isPressed={isChosen(song)}
              trailing={<Icon name={isChosen(song) ? 'check' : 'chevron-right'} />}
              onClick={() => choose(song)}
            />
          )}
        />
      )}
    </AppPage>
  );
}

/**
 * The draft may be gone, hence the `?.`; there is then no id to match.
 */
const isChosen = ({ id }: Song): boolean => sameId(draft.value?.songId, id);

/**
 * Streams for a released song, quality for one still to come, rounded so that 71.6 reads 72. A
 * song without a genre is simply called "Song".
 */
const lineOf = (song: Song): string =>
  isReleased(song)
    ? inOneLine('Released', song.genre || 'Song', `${formatCompact(count(song.streams))} streams`)
    : inOneLine('Unreleased', song.genre || 'Song', `${Math.round(count(song.quality))} quality`);
