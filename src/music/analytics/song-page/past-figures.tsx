import { formatCompact, formatMoney } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import { FactTile } from '../../../ui/fact-tile';
import type { ChartRunFacts } from '../figures/song-chart';

/** The figures of a song when it was taken down. */
export const PastFigures = ({ song, chart: { run, peak } }: { song: Song; chart: ChartRunFacts }) => (
  <div class="mt-2 grid grid-cols-2 gap-2">
    <FactTile label="Lifetime" figure={formatCompact(count(song.streams))} note="All platform streams" />
    <FactTile label="Revenue" figure={formatMoney(count(song.earnings))} note="Saved career earnings" />
    <FactTile
      label="Hot 100 peak"
      figure={peak === null ? 'Not charted' : `#${peak}`}
      note={`${run.length} ${run.length === 1 ? 'week' : 'weeks'} charted`}
    />
    <FactTile label="Quality" figure={`${song.quality}/100`} note="Final recorded quality" />
  </div>
);
