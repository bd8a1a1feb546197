/*
 * Lists the player's albums with their plays, and opens an album's analytics on a tap. Both the
 * rows and the total in the header come from one call of albumList.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { visit } from '../way';
import { BarRow, ListHead } from './pieces';
import { isHidden } from './shown';
import { type AlbumFigures, albumList } from './work-figures';

export function AlbumsTab() {
  // Hidden albums stay in the list but are left out of shownPlays. With a single album of 4,000
  // plays that is hidden, the header says 1 Album, 1 hidden and a total of 0, while its row still
  // shows 4,000.
  const { albums, shownPlays } = albumList();
  return (
    <>
      <ListHead
        title={`${albums.length} ${albums.length === 1 ? 'Album' : 'Albums'}`}
        line={`${state.soundifyRemovedAlbums.length} hidden · tap for details`}
        total={shownPlays}
      />
      {albums.length === 0 && <p class="px-edge py-6 text-ink-2">No albums released yet.</p>}
      <ul aria-label="Your Albums">
        {albums.map(({ album, figures }) => (
          <li key={album.id}>
            <BarRow
              cover={album.coverArt}
              title={album.title}
              line={<AlbumLine figures={figures} />}
              value={figures.plays}
              unit="streams"
              isHidden={isHidden('soundifyRemovedAlbums', album.id)}
              onClick={() => visit('albumAnalytics', { id: album.id })}
            />
          </li>
        ))}
      </ul>
    </>
  );
}

/**
 * An album that has no peak loses that part of the line, separator included.
 */
const AlbumLine = ({
  figures: { tracks, genre, year, weekly, earnings, peak },
}: {
  figures: AlbumFigures;
}) => (
  <>
    {tracks} {tracks === 1 ? 'track' : 'tracks'} · {genre} · {year}
    <br />
    {formatCompact(weekly)}/wk · {formatMoney(earnings)} earned
    {peak !== null && <span>{` · Peak #${peak}`}</span>}
  </>
);
