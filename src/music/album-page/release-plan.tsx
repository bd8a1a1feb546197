import { Section } from '../../ui/section';
import { whatHolds } from '../release/held';
import { cvtScheduledReleaseLabel } from '../release/release-date';
import { isPlanned } from './album-actions';
import type { SectionProps } from './section-props';

/** The release date. The buttons for changing it are at the bottom of the page. */
export function ReleasePlan({ album }: SectionProps) {
  const planned = isPlanned(album);
  const held = planned && whatHolds(album);
  return (
    <Section label="Release plan" title={planned ? cvtScheduledReleaseLabel(album) : 'Release when ready'}>
      <p class="text-[14px] text-ink-2">
        {held
          ? `Held back: ${held}.`
          : planned
            ? 'This album will release automatically on the scheduled date.'
            : 'Your track quality, promotion, distributor and current buzz affect the debut.'}
      </p>
    </Section>
  );
}
