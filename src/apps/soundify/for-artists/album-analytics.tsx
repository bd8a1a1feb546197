/*
 * Draws the detail page of one released album for artists. The id is looked up anew at each
 * drawing, albumInDetail turns the album into figures, and the shared pieces lay them out as a
 * banner, statistics, facts and a list of tracks. The card at the end hides the album or brings it
 * back.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import { projectWith } from '../../../music/catalog/find';
import { releaseLabelOf } from '../../../music/catalog/release-label';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { HideCard, Presence } from './hide-card';
import { Banner, BarRow, Card, Facts, ForArtistsFrame, Stats } from './pieces';
import { albumInDetail } from './work-figures';

export function AlbumAnalytics({ id }: { id: number }) {
  const found = projectWith(id);
  // An unreleased album counts as not found. Whether the album is hidden plays no part, so a
  // removed one still opens here and can be restored.
  const album = found && isReleased(found) ? found : undefined;
  // This hook has to stay above the early return, because hooks must run in the same order at each
  // drawing.
  useLeaveIfGone(album);
  if (!album) return null;
  const figures = albumInDetail(album);
  // Average and peak are null when there is nothing to measure, as for an album without tracks,
  // and are then shown as a dash instead of a zero.
  const { tracks, plays, weekly, earnings, genre, year, peak, average, topTrack, trackList } = figures;
  // Tracks are keyed by their position in the list and not by an id. Places start at 0 in the code
  // and at 1 on the page.
  return (
    <ForArtistsFrame title="Album Analytics" line="Soundify for Artists">
      <Banner cover={album.coverArt} title={album.title}>
        {tracks} {tracks === 1 ? 'track' : 'tracks'} · {genre} · {year} · <Presence id={id} work="album" />
      </Banner>
      <Stats
        stats={[
          { label: 'Album Streams', value: formatCompact(plays), line: 'all time on Soundify', isMain: true },
          { label: 'Weekly', value: formatCompact(weekly), line: 'this week' },
          { label: 'Tracks', value: tracks, line: 'songs' },
          {
            label: 'Avg Per Track',
            value: average === null ? '—' : formatCompact(average),
            line: 'streams',
          },
          { label: 'Revenue', value: formatMoney(earnings), line: 'earned' },
          { label: 'Peak Chart', value: peak === null ? '—' : `#${peak}`, line: 'best position' },
        ]}
      />
      <Card title="Album Info">
        <Facts
          facts={[
            ['Genre', genre],
            ['Release Year', year],
            ['Label', releaseLabelOf(album)],
            ['Type', album.type || 'Album'],
            ['Top Track', topTrack],
            ['Total Earnings', formatMoney(earnings)],
          ]}
        />
      </Card>
      {trackList.length > 0 && (
        <Card title="Track Performance" line="Soundify streams per track">
          <ol class="mt-1">
            {trackList.map((track, place) => (
              <li key={place}>
                <BarRow
                  place={place + 1}
                  cover={track.cover}
                  title={track.title}
                  line={`${track.genre} · ${formatCompact(track.weekly)}/wk`}
                  value={track.plays}
                  share={track.share}
                />
              </li>
            ))}
          </ol>
        </Card>
      )}
      <HideCard id={id} work="album" />
    </ForArtistsFrame>
  );
}
