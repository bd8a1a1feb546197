/*
 * Shows the artists who can be booked, narrowed by a search, and reports the one that is tapped.
 * It decides nothing about terms: the caller supplies the words in each row, what stands above the
 * search field, and what happens after a choice.
 */
import type { ComponentChildren } from 'preact';
import { useMemo, useState } from 'preact/hooks';
import { searchedBy } from '../../../common/search';
import type { ChartArtist } from '../../../core/record/chart';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { SearchField } from '../../../ui/search-field';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { artistId, bookableArtists } from './bookable';

interface Props {
  /** Shown above the search field. */
  children?: ComponentChildren;
  /** A few words about each artist. */
  lineOf?: (artist: ChartArtist) => string;
  /** A few words at the end of each row. */
  end?: string;
  /**
   * Gets the whole artist and not just an id, so the caller can work out a fee without looking
   * them up again.
   */
  onPick: (artist: ChartArtist) => void;
}

/** A searchable list of artists who could share the stage. */
export function ArtistList({ children, lineOf, end, onPick }: Props) {
  const [search, setSearch] = useState('');
  // Sorting the artists is done once, when the list opens, and not again with each letter typed.
  // Changes to fans or charts show up the next time it is opened.
  const artists = useMemo(bookableArtists, []);
  const finds = searchedBy(search);
  // Filtering keeps the order, so artists of similar size stay on top.
  const found = artists.filter(({ name }) => finds(name));
  // The search is the key of the long list, so each new search builds it again from its first row.
  return (
    <div class="min-h-[70vh]">
      <div class="list-top flex flex-col gap-2">
        {children}
        <SearchField label="Search artists" value={search} onInput={setSearch} />
      </div>
      {found.length === 0 && (
        <EmptyState icon="magnifying-glass" title="No matching artists in this career." />
      )}
      <LongList
        key={search}
        items={found}
        {...SONG_ROWS}
        keyOf={(artist) => artistId(artist)}
        label="Artists"
        row={(artist) => (
          <SongRow
            title={artist.name}
            cover={artist.pic}
            isArtist
            line={lineOf?.(artist)}
            trailing={end && <span class="small">{end}</span>}
            chevron
            onClick={() => onPick(artist)}
          />
        )}
      />
    </div>
  );
}
