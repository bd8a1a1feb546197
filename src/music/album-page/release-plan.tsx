/*
 * Shows when an album comes out and offers the fitting button: cancelling for a planned release,
 * opening the setup for one that can still come out. The text puts a reason for holding the album
 * back before the plain promise of an automatic release. The number of tracks is checked on the
 * tap, before the setup opens.
 */
import { open } from '../../core/page';
import { canComeOut, isScheduled } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { Refusal } from '../../core/refusal';
import { sentence } from '../../i18n/sentence';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { Section } from '../../ui/section';
import { trackRangeOf } from '../catalog/track-range';
import { projectTrackTotal } from '../catalog/tracks';
import { whatHolds } from '../release/held';
import { cvtScheduledReleaseLabel } from '../release/release-date';
import type { SectionProps } from './section-props';

/**
 * Both the status and a week are needed. A scheduled album without a week, or with week 0, is
 * shown as unplanned.
 */
const isPlanned = (album: Project): boolean => isScheduled(album) && Boolean(album.scheduledReleaseWeek);

/** When the album comes out, and the way to its release. */
export function ReleasePlan({ album }: SectionProps) {
  const planned = isPlanned(album);
  // The reason is looked up just for a planned album; otherwise this is false and the general
  // advice is shown.
  const held = planned && whatHolds(album);
  return (
    <Section label="Release plan" title={planned ? cvtScheduledReleaseLabel(album) : 'Release when ready'}>
      <p class="mb-3 text-[14px] text-ink-2">
        {held
          ? `Held back: ${held}.`
          : planned
            ? 'This album will release automatically on the scheduled date.'
            : 'Your track quality, promotion, distributor and current buzz affect the debut.'}
      </p>
      {planned ? (
        <PlainButton danger onClick={() => open('cancelAlbumTimer', { id: album.id })}>
          Cancel scheduled release
        </PlainButton>
      ) : (
        canComeOut(album) && <MainButton onClick={() => openSetup(album)}>Open release setup</MainButton>
      )}
    </Section>
  );
}

function openSetup(album: Project): void {
  const { min } = trackRangeOf(album);
  const tracks = projectTrackTotal(album);
  // Throwing here keeps the setup closed. With five tracks and a minimum of eight, the player
  // reads "5/8 tracks. Add 3 more."
  if (tracks < min)
    throw new Refusal('Not Ready', sentence`${tracks}/${min} tracks. Add ${min - tracks} more.`);
  open('openAlbumReleaseSetup', { id: album.id });
}
