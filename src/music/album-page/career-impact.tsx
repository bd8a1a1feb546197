import { formatCompact, formatMoney } from '../../core/format';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { computeAlbumPerformance } from '../../sim/model/album-performance';
import { FactTile } from '../../ui/fact-tile';
import { FigureTile } from '../../ui/figure-tile';
import { Pill } from '../../ui/pill';
import { Section } from '../../ui/section';
import type { TrackRow } from '../catalog/tracks';
import type { SectionProps } from './section-props';

/** The effects of the album on the career. */
export function CareerImpact({ album, tracks }: SectionProps) {
  const counted = tracks.map((track) => ({ ...track, _roster: !track.song }));
  const { icon, label, streams, secondary } = computeAlbumPerformance(album, counted);
  const sum = (figure: (track: TrackRow) => number) => tracks.reduce((all, track) => all + figure(track), 0);
  const quality = Math.round(sum((track) => track.quality) / Math.max(1, tracks.length));
  const hits = tracks.filter(({ song }) => song?.releaseEvent === 'hit').length;
  return (
    <Section
      label={inSense('Performance', 'results')}
      title="Career impact"
      aside={<Pill dot="var(--color-up)">Released</Pill>}
    >
      <div class="card mb-2">
        <p class="label">Stream milestone</p>
        <p class="figure mt-2.5 mb-2 text-[24px]">
          {icon} {label}
        </p>
        <p class="small">{sentence`Based on ${formatCompact(streams)} combined track streams`}</p>
        {secondary.length > 0 && (
          <p class="mt-3 flex flex-wrap gap-1.5">
            {secondary.map((badge) => (
              <Pill key={badge}>{badge}</Pill>
            ))}
          </p>
        )}
      </div>
      <div class="grid grid-cols-2 gap-2">
        <FactTile
          label="Total streams"
          figure={formatCompact(sum((track) => track.streams))}
          note="All platforms"
        />
        <FactTile
          label="Revenue"
          figure={formatMoney(sum((track) => track.earnings))}
          note="Lifetime earnings"
        />
      </div>
      <div class="mt-2 grid grid-cols-3 gap-2">
        <FigureTile label="This week" figure={formatCompact(sum((track) => track.weeklyStreams))} />
        <FigureTile label="Average quality" figure={quality} />
        <FigureTile label="Hits" figure={hits} />
      </div>
    </Section>
  );
}
