/*
 * Draws the section of an album's page that sums up what the album has earned and reached. The
 * milestone card gets its icon, label, badges and stream figure in one go from
 * computeAlbumPerformance, while the tiles below put the track rows through separate sums for
 * streams, money, weekly streams and quality. Nothing is stored or changed here, so the figures
 * follow from the album and tracks passed in.
 */
import { formatCompact, formatMoney } from '../../core/format';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { computeAlbumPerformance } from '../../sim/model/album-performance';
import { FactTile } from '../../ui/fact-tile';
import { FigureTile } from '../../ui/figure-tile';
import { Pill } from '../../ui/pill';
import { Section } from '../../ui/section';
import { isHit } from '../catalog/song-facts';
import { earningsOf, meanQuality, streamsOf, weeklyStreamsOf } from '../catalog/song-totals';
import type { SectionProps } from './section-props';

/** The effects of the album on the career. */
export function CareerImpact({ album, tracks }: SectionProps) {
  // These streams feed the milestone text, while the tile "Total streams" calls streamsOf, so a
  // change to one way of counting doesn't carry over to the other.
  const { icon, label, streams, secondary } = computeAlbumPerformance(album, tracks);
  // A row can come without a song, and it then can't count as a hit. With three rows, one of them
  // without a song and one of the others passing isHit, the tile shows 1.
  const hits = tracks.filter(({ song }) => song && isHit(song)).length;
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
        <FactTile label="Total streams" figure={formatCompact(streamsOf(tracks))} note="All platforms" />
        <FactTile label="Revenue" figure={formatMoney(earningsOf(tracks))} note="Lifetime earnings" />
      </div>
      <div class="mt-2 grid grid-cols-3 gap-2">
        <FigureTile label="This week" figure={formatCompact(weeklyStreamsOf(tracks))} />
        <FigureTile label="Average quality" figure={meanQuality(tracks)} />
        <FigureTile label="Hits" figure={hits} />
      </div>
    </Section>
  );
}
