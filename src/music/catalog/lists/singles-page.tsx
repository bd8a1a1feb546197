import { useState } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { isReleased, isScheduled, wasReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { ScreenHeader } from '../../../ui/screen-header';
import { useLive } from '../../../ui/use-live';
import { streamsOf } from '../by-album';
import { goneLabel } from '../gone';
import { searchedBy } from '../search';
import { RecordSong } from '../way-on';
import { genreAccent } from './accent';
import { allSingles, fullListLimit } from './full-list';
import { ListSearch } from './list-search';
import { LoadMore } from './load-more';
import { RowFigure, WORK_ROW, WorkRow } from './work-row';

export function SinglesPage() {
  const { singles: limit } = useLive(fullListLimit);
  const [query, search] = useState('');
  const finds = searchedBy(query);
  const singles = allSingles();
  const released = singles.filter(isReleased);
  const found = singles.filter(({ title, genre }) => finds(title, genre));
  return (
    <div class="flex h-full flex-col">
      <ScreenHeader
        title="Singles"
        line={`${released.length} released · ${formatCompact(streamsOf(released))} streams`}
      />
      <ListSearch label="Search singles" among={singles.length} query={query} onSearch={search} />
      <div class="custom-scroll min-h-0 flex-1 px-edge">
        <LongList
          items={found.slice(0, limit)}
          rowHeight={WORK_ROW}
          keyOf={({ id }) => id}
          label="Singles"
          row={(song) => <SingleRow song={song} />}
        />
        {found.length === 0 && (
          <EmptyState icon="music" title={query ? `No single called “${query}”` : 'No singles yet.'}>
            {!query && <RecordSong />}
          </EmptyState>
        )}
        <LoadMore type="singles" remaining={found.length - limit} />
      </div>
    </div>
  );
}

function SingleRow({ song }: { song: Song }) {
  const { id, title, coverArt, genre, quality, streams, earnings, releaseEvent } = song;
  const isOut = isReleased(song);
  return (
    <WorkRow
      title={title}
      cover={coverArt}
      badge={releaseEvent === 'hit' ? 'HIT' : undefined}
      isUnheard={!isOut}
      trailing={wasReleased(song) && <RowFigure figure={formatMoney(earnings)} unit="earned" />}
      onClick={() => open('showSongDetails', { id })}
    >
      {genre || '—'} · {quality}% quality
      <br />
      {isOut ? (
        <span style={{ color: genreAccent(genre) }}>{formatCompact(streams)} streams</span>
      ) : (
        <span class="text-ink-3">{stateOf(song)}</span>
      )}
    </WorkRow>
  );
}

function stateOf(song: Song): string {
  const gone = goneLabel(song);
  if (gone) return wasReleased(song) ? `${gone} · ${formatCompact(song.streams)} streams` : gone;
  return isScheduled(song) ? 'Scheduled' : 'In Vault';
}
