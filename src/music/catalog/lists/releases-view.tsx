/*
 * Lists the released songs on a page with a search box. Only the query is kept here: each render
 * reads the sorted songs again and narrows them by it. If nothing is left, the page says that
 * nothing matches or, without a query, offers a way to release something.
 */
import { useState } from 'preact/hooks';
import { worksBy } from '../../../common/search';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { Page } from '../../../ui/page';
import { SONG_ROWS } from '../../../ui/song-row';
import { ListSearch } from '../list-search';
import { OwnSong } from '../own-song';
import { WayToRelease } from '../way-on';
import { releasedTracks } from './released';

/** Released songs, the most streamed first. */
export function ReleasesView() {
  const [query, search] = useState('');
  const released = releasedTracks('streams');
  // Filtering keeps the order by streams. The search box gets the length of `released`, so that
  // number doesn't shrink while the player types.
  const songs = released.filter(worksBy(query));
  return (
    <Page
      title="Releases"
      top={<ListSearch label="Search releases" among={released.length} query={query} onSearch={search} />}
    >
      {songs.length > 0 ? (
        <LongList
          items={songs}
          {...SONG_ROWS}
          keyOf={({ id }) => id}
          label="Releases"
          row={(song) => <OwnSong song={song} line={song.genre} />}
        />
      ) : (
        <EmptyState
          icon="music"
          title={query ? sentence`Nothing matches “${query}”` : 'No released tracks yet'}
        >
          {!query && <WayToRelease />}
        </EmptyState>
      )}
    </Page>
  );
}
