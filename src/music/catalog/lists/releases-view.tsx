import { useState } from 'preact/hooks';
import { open } from '../../../core/page';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { ScreenHeader } from '../../../ui/screen-header';
import { searchedBy } from '../search';
import { WayToRelease } from '../way-on';
import { ListSearch } from './list-search';
import { releasedTracks } from './released';
import { RowFigure, WORK_ROW, WorkRow } from './work-row';

/** The songs that are out, the most heard first. */
export function ReleasesView() {
  const [query, search] = useState('');
  const finds = searchedBy(query);
  const released = releasedTracks('streams');
  const songs = released.filter(({ title, genre }) => finds(title, genre));
  return (
    <div class="flex h-full flex-col">
      <ScreenHeader title="Releases" />
      <ListSearch label="Search releases" among={released.length} query={query} onSearch={search} />
      <div class="custom-scroll min-h-0 flex-1 px-edge">
        {songs.length > 0 ? (
          <LongList
            items={songs}
            rowHeight={WORK_ROW}
            keyOf={({ id }) => id}
            label="Releases"
            row={({ id, title, coverArt, genre, streams }) => (
              <WorkRow
                title={title}
                cover={coverArt}
                trailing={<RowFigure figure={streams} unit="streams" />}
                onClick={() => open('showSongDetails', { id })}
              >
                {genre}
              </WorkRow>
            )}
          />
        ) : (
          <EmptyState icon="music" title={query ? `Nothing called “${query}”` : 'No released tracks yet'}>
            {!query && <WayToRelease />}
          </EmptyState>
        )}
      </div>
    </div>
  );
}
