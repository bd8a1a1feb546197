/*
 * Lists three rows that lead from the album's page to its detailed reports. Each row calls open
 * with a screen's name and the album's id, so no figures are worked out here, and the names must
 * match registered screens.
 */
import { open } from '../../core/page';
import { Section } from '../../ui/section';
import { SheetRow } from '../../ui/sheet-row';
import type { SectionProps } from './section-props';

/** Buttons that open the detailed reports. */
export function Reports({ album: { id } }: SectionProps) {
  // The tracks in the props aren't used, so the rows are the same for an album without any.
  return (
    <Section label="Album analytics" title="Reports">
      <div class="card py-1">
        <SheetRow
          icon="star-half-stroke"
          value="Album Report Card"
          line="Review score, highlights and era impact"
          chevron
          onClick={() => open('openAlbumReportCard', { id })}
        />
        <SheetRow
          icon="chart-line"
          value="Full Deep Dive"
          line="Personalized overview, tracks and platforms"
          chevron
          onClick={() => open('openAlbumPerformance', { id })}
        />
        <SheetRow
          icon="table"
          value="Album Analytics"
          line="Daily streams, change, percentage and lifetime totals"
          chevron
          onClick={() => open('openAlbumSnapshot', { id })}
        />
      </div>
    </Section>
  );
}
