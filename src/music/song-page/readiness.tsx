/*
 * Shows how far an unreleased song is prepared: its quality, hype, status and label in tiles, with
 * a meter for the hype below. It only reads the song and the state and changes neither.
 */
import { formatCompact } from '../../core/format';
import { count } from '../../core/numbers';
import { isScheduled } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { FactTile } from '../../ui/fact-tile';
import { ProgressBar } from '../../ui/progress-bar';
import { Section } from '../../ui/section';
import { ownLabelName } from '../catalog/release-label';
import { statusLabel } from '../catalog/song-facts';
import { approvalOf } from '../release/clearance';

/** With this much hype, the meter is full. */
const FULL_HYPE = 10_000;

/**
 * An approval that isn't listed here gives undefined, and the tile then says that the song needs a
 * pitch.
 */
const APPROVALS: Partial<Record<string, string>> = {
  approved: 'Approved',
  pending: 'In review',
  rejected: 'Rejected',
};

/** A checklist for the release of a song. */
export function Readiness({ song }: { song: Song }) {
  // The tile shows the number itself, the meter its share of FULL_HYPE: 2,500 fills a quarter.
  const hype = count(song.promotionBudget);
  // Used for the figure only while no label has signed the player. An empty name then reads as
  // independent.
  const ownLabel = ownLabelName();
  const quality = `${song.quality}/100`;
  return (
    <Section label="Pre-release" title="Song readiness" aside={quality}>
      <div class="grid grid-cols-2 gap-2">
        <FactTile label="Quality" figure={quality} note="Final recorded quality" />
        <FactTile label="Hype" figure={formatCompact(hype)} note="Promotion budget" />
        <FactTile label="Status" figure={statusLabel(song)} note={statusNote(song)} />
        <FactTile
          label="Label"
          figure={
            state.label.signed ? (APPROVALS[approvalOf(song)] ?? 'Needs pitch') : ownLabel || 'Independent'
          }
          note={ownLabel ? 'Owned imprint' : 'Release clearance'}
        />
      </div>
      <ProgressBar value={hype / FULL_HYPE} label="Hype" class="mt-4" />
      <p class="small mt-2.5">
        The meter uses the promotion stored on this song. Quality, hype, distribution and current career
        momentum affect the eventual debut.
      </p>
    </Section>
  );
}

/**
 * The physical pressing is checked first, so such a song gets that note even if it has a date.
 */
function statusNote(song: Song): string {
  if (song.physicalOnly) return 'Available only on its physical pressing';
  return isScheduled(song) ? 'Release date selected' : 'Not released';
}
