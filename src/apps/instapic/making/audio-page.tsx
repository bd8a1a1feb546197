/*
 * Lists the player's released songs under a search field and lets them attach one to the post in
 * progress. A tap writes the song's id into the shared draft and goes back, so nothing is returned
 * to the page before. The composer reads the same draft and shows the choice from there. The
 * search text belongs to this page and is not part of the draft.
 */
import { useState } from 'preact/hooks';
import { worksBy } from '../../../common/search';
import { formatCompact } from '../../../core/format';
import { sentence } from '../../../i18n/sentence';
import { OwnSong } from '../../../music/catalog/own-song';
import { goBack } from '../../../shell/router/path';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { ScreenHeader } from '../../../ui/screen-header';
import { SearchField } from '../../../ui/search-field';
import { SONG_ROWS } from '../../../ui/song-row';
import { draft, songsToPlay } from './draft';

/** All songs that can be attached to the post. */
export function AudioPage() {
  const [query, search] = useState('');
  // The filter keeps the order of `songsToPlay`, so matches stay newest first.
  const songs = songsToPlay().filter(worksBy(query));
  return (
    <>
      <ScreenHeader title="Choose audio" />
      <div class="px-edge">
        <SearchField label="Search your released songs" value={query} onInput={search} class="mb-2" />
        {songs.length === 0 && <p class="small py-6 text-center">No released songs match this search.</p>}
        <LongList
          items={songs}
          {...SONG_ROWS}
          keyOf={({ id }) => id}
          row={(song) => (
            <OwnSong
              song={song}
              line={sentence`${song.genre || song.type || 'Song'} · ${formatCompact(song.streams)} streams`}
              trailing={<Icon name={song.id === draft.value?.songId ? 'check' : 'chevron-right'} />}
              onClick={() => {
                // A draft holds one song, so this replaces an earlier choice. Publishing looks the
                // song up again by this id.
                draft.change({ songId: song.id });
                goBack();
              }}
            />
          )}
        />
      </div>
    </>
  );
}
