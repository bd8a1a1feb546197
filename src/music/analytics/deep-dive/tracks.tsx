/*
 * Draws the tracks it is given as a numbered list, each with its total and weekly streams. A track
 * with a song record becomes an OwnSong row, where Standing adds the trend; one without gets a
 * plain SongRow.
 */
import { formatCompact } from '../../../core/format';
import type { Song } from '../../../core/record/song';
import { sentence } from '../../../i18n/sentence';
import { Icon } from '../../../ui/icon';
import { SongRow } from '../../../ui/song-row';
import { OwnSong } from '../../catalog/own-song';
import type { TrackRow } from '../../catalog/tracks';
import { type Trend, trendOf } from './figures';
import { Panel } from './panel';

/**
 * Keyed by the very words that trendOf returns, which Standing also prints as text.
 */
const TRENDS: Record<Trend, { icon: string; colour: string }> = {
  Rising: { icon: 'arrow-trend-up', colour: '#4ade80' },
  Stable: { icon: 'minus', colour: '#fbbf24' },
  Cooling: { icon: 'arrow-trend-down', colour: '#fb7185' },
};

export const Tracks = ({ tracks }: { tracks: readonly TrackRow[] }) => (
  <Panel title="Track performance">
    {tracks.length === 0 && <p class="small">No tracks found.</p>}
    {tracks.map((track, place) => {
      const { song, title, coverArt, streams, weeklyStreams } = track;
      // The rank is the place in the list as it came in, so the caller decides the order.
      const row = {
        rank: place + 1,
        line: sentence`${formatCompact(streams)} total · ${formatCompact(weeklyStreams)}/wk`,
      };
      // trendOf needs a song record, so a row without one has no trend.
      return song ? (
        <OwnSong key={track.trackNumber} song={song} trailing={<Standing song={song} />} {...row} />
      ) : (
        <SongRow key={track.trackNumber} title={title} cover={coverArt} {...row} />
      );
    })}
  </Panel>
);

function Standing({ song }: { song: Song }) {
  const trend = trendOf(song);
  const { icon, colour } = TRENDS[trend];
  return (
    <span class="text-small" style={{ color: colour }}>
      <Icon name={icon} /> {trend}
    </span>
  );
}
