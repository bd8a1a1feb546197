/*
 * Builds the New tab from the catalogue: the latest songs as rows, then shelves of releases,
 * popular songs, playlists and charts. Playlists and charts are drawn by the same pieces as on the
 * Home tab.
 */
import { formatCompact } from '../../../core/format';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Below } from '../../../ui/growing';
import { byWeek, catalog, newSongs } from '../catalogue';
import { editorialCards, SongCard } from '../pieces/cards';
import { PageHead } from '../pieces/page-head';
import css from '../pieces/pieces.module.css';
import { Row } from '../pieces/row';
import { Shelf } from '../pieces/shelf';
import { TopCharts } from './home-page';

export function NewPage() {
  // Read once for both lists of releases. With 8 songs, the first 5 are rows and all 8 are also
  // cards; the cards stop at 12. The popular songs below are sorted in a copy, because `sort`
  // would reorder the shared catalogue.
  const songs = newSongs();
  return (
    <>
      <PageHead title={inSense('New', 'releases')} />
      <Shelf title="Featured Playlists">{editorialCards(3, true)}</Shelf>
      <section class={css.shelf}>
        <div class={css.shelfHead}>
          <h2>Latest Songs</h2>
        </div>
        {songs.length === 0 && <p class={css.empty}>No releases yet.</p>}
        {songs.slice(0, 5).map((track) => (
          <Row key={track.id} track={track} />
        ))}
      </section>
      <Below>
        <Shelf title="New Releases">
          {songs.slice(0, 12).map((track) => (
            <SongCard key={track.id} track={track} />
          ))}
        </Shelf>
        <Shelf title="Everyone’s Listening To">
          {[...catalog()]
            .sort(byWeek)
            .slice(0, 8)
            .map((track) => (
              <SongCard
                key={track.id}
                track={track}
                line={sentence`${track.artist} · ${formatCompact(track.weekly)} this week`}
              />
            ))}
        </Shelf>
        <Shelf title="Updated Playlists">{editorialCards()}</Shelf>
        <TopCharts />
      </Below>
    </>
  );
}
