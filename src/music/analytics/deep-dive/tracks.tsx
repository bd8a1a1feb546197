import { formatCompact } from '../../../core/format';
import type { Song } from '../../../core/record/song';
import { sentence } from '../../../i18n/sentence';
import { Icon } from '../../../ui/icon';
import { goneLabel } from '../../catalog/gone';
import { OwnSong } from '../../catalog/own-song';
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
          <OwnSong
            key={song.id}
            song={song}
            rank={place + 1}
            line={sentence`${formatCompact(song.streams)} total · ${formatCompact(song.weeklyStreams)}/wk`}
            trailing={<Standing song={song} />}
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
