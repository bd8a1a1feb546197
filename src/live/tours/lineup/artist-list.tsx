import type { ComponentChildren } from 'preact';
import { useMemo, useState } from 'preact/hooks';
import { plainText } from '../../../core/plain-text';
import type { ChartArtist } from '../../../core/record/chart';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { SearchField } from '../../../ui/search-field';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { artistId, bookableArtists } from './bookable';

interface Props {
  /** Shown above the search field. */
  children?: ComponentChildren;
  /** Change this if `feeOf` gives other results, to draw the list again. */
  listKey?: string;
  lineOf: (artist: ChartArtist) => string;
  /** The artist's fee as text. */
  feeOf: (artist: ChartArtist) => string;
  isDim?: (artist: ChartArtist) => boolean;
  onPick: (artist: ChartArtist) => void;
}

/** A searchable list of artists who could share the stage. */
export function ArtistList({ children, listKey = '', lineOf, feeOf, isDim, onPick }: Props) {
  const [search, setSearch] = useState('');
  const artists = useMemo(bookableArtists, []);
  const wanted = plainText(search);
  const found = artists.filter(({ name }) => plainText(name).includes(wanted));
  return (
    <div class="min-h-[70vh]">
      <div class="sticky top-0 z-10 flex flex-col gap-2 bg-stage pb-2">
        {children}
        <SearchField label="Search artists" value={search} onInput={setSearch} />
      </div>
      {found.length === 0 && (
        <EmptyState icon="magnifying-glass" title="No matching artists in this career." />
      )}
      <LongList
        key={`${listKey} ${wanted}`}
        items={found}
        {...SONG_ROWS}
        keyOf={(artist) => artistId(artist)}
        label="Artists"
        row={(artist) => (
          <SongRow
            title={artist.name}
            cover={artist.pic}
            isArtist
            isDim={isDim?.(artist)}
            line={lineOf(artist)}
            trailing={feeOf(artist)}
            onClick={() => onPick(artist)}
          />
        )}
      />
    </div>
  );
}
