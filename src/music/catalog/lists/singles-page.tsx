/*
 * Shows all singles, whether out, scheduled or in the vault, with a search and a list that is cut
 * to a limit. The limit lives in `fullListLimit`, outside the component, and `useLive` reads it
 * for the cut and for what `LoadMore` is told remains. What a row shows at its end depends on the
 * state of its song.
 */
import { useState } from 'preact/hooks';
import { worksBy } from '../../../common/search';
import { formatCompact, formatMoney } from '../../../core/format';
import { isReleased, isScheduled } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { Page } from '../../../ui/page';
import { RowFigure, SONG_ROWS } from '../../../ui/song-row';
import { useLive } from '../../../ui/use-live';
import { genreAccent, inkOf } from '../album-facts';
import { goneLabel } from '../gone';
import { ListSearch } from '../list-search';
import { OwnSong, Standing } from '../own-song';
import { isHit } from '../song-facts';
import { streamsOf } from '../song-totals';
import { RecordSong } from '../way-on';
import { allSingles, fullListLimit } from './full-list';
import { LoadMore } from './load-more';

export function SinglesPage() {
  const { singles: limit } = useLive(fullListLimit);
  const [query, search] = useState('');
  const singles = allSingles();
  // Taken from all singles, not from the matches, so the totals under the title stay the same
  // during a search.
  const released = singles.filter(isReleased);
  // The search runs before the list is cut, so it also finds singles beyond the limit.
  const found = singles.filter(worksBy(query));
  // With 120 matches and a limit of 50, the list gets the first 50 and `remaining` is 70. With 30
  // matches it is -20, so `remaining` can be below zero.
  return (
    <Page
      title="Singles"
      line={sentence`${released.length} released · ${formatCompact(streamsOf(released))} streams`}
      top={<ListSearch label="Search singles" among={singles.length} query={query} onSearch={search} />}
    >
      <LongList
        items={found.slice(0, limit)}
        {...SONG_ROWS}
        keyOf={({ id }) => id}
        label="Singles"
        row={(song) => <SingleRow song={song} />}
      />
      {found.length === 0 && (
        <EmptyState icon="music" title={query ? sentence`No singles match “${query}”` : 'No singles yet.'}>
          {!query && <RecordSong />}
        </EmptyState>
      )}
      <LoadMore type="singles" remaining={found.length - limit} />
    </Page>
  );
}

/**
 * The order of the checks matters: a released song shows earnings over streams, a scheduled one
 * its standing, and whatever is left counts as in the vault.
 */
function SingleRow({ song }: { song: Song }) {
  const { genre, quality, streams, earnings } = song;
  return (
    <OwnSong
      song={song}
      badge={isHit(song) ? 'HIT' : undefined}
      line={`${genre || '—'} · ${quality}% quality`}
      trailing={
        isReleased(song) ? (
          <RowFigure
            figure={formatMoney(earnings)}
            unit={<span style={{ color: inkOf(genreAccent(genre)) }}>{formatCompact(streams)} streams</span>}
          />
        ) : isScheduled(song) ? (
          <Standing song={song} />
        ) : (
          <RowFigure figure="In Vault" unit={goneLabel(song)} />
        )
      }
    />
  );
}
