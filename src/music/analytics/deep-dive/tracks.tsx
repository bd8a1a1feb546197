import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { Icon } from '../../../ui/icon';
import { SongRow } from '../../../ui/song-row';
import { goneLabel } from '../../catalog/gone';
import { type Trend, trendOf } from '../figures/trend';
import { Panel } from './panel';

const TRENDS: Record<Trend, { icon: string; colour: string }> = {
  Rising: { icon: 'arrow-trend-up', colour: '#4ade80' },
  Stable: { icon: 'minus', colour: '#fbbf24' },
  Cooling: { icon: 'arrow-trend-down', colour: '#fb7185' },
};

export function Tracks({ songs }: { songs: readonly Song[] }) {
  return (
    <Panel title="Track performance">
      {songs.length === 0 && <p class="small">No tracks found.</p>}
      {songs.map((song, place) => {
        return (
          <SongRow
            key={song.id}
            rank={place + 1}
            cover={song.coverArt}
            title={song.title}
            line={`${formatCompact(song.streams)} total · ${formatCompact(song.weeklyStreams)}/wk`}
            trailing={<Standing song={song} />}
            onClick={() => open('showSongDetails', { id: song.id })}
          />
        );
      })}
    </Panel>
  );
}

function Standing({ song }: { song: Song }) {
  const gone = goneLabel(song);
  if (gone) return <span class="text-ink-3 text-small">{gone}</span>;
  const trend = trendOf(song);
  const { icon, colour } = TRENDS[trend];
  return (
    <span class="text-small" style={{ color: colour }}>
      <Icon name={icon} /> {trend}
    </span>
  );
}
