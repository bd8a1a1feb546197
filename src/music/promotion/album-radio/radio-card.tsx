/*
 * Sums up the radio campaign of an album in one card: the current focus track, the streams gained
 * so far, and a row that opens the screen for managing both. It only reads the album and changes
 * nothing.
 */
import { formatCompact } from '../../../core/format';
import { orZero } from '../../../core/numbers';
import { open } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import { Section } from '../../../ui/section';
import { SheetRow } from '../../../ui/sheet-row';
import { focusOf } from './focus';

/** A card on the page of a released album. */
export function RadioCampaign({ album }: { album: Project }) {
  const focus = focusOf(album);
  // This total runs across all focus tracks the album has had, because choosing another one
  // doesn't reset it. At zero, the aside gets false instead of a text.
  const gained = orZero(album.focusCampaignStreams);
  return (
    <Section
      label="Radio campaign"
      title={focus ? `Focus: ${focus.title}` : 'Choose a focus track'}
      aside={gained > 0 && `+${formatCompact(gained)} streams`}
    >
      <div class="card py-1">
        <SheetRow
          icon="tower-broadcast"
          value="Radio & Focus Tracks"
          line="Pitch any released album track and manage one coordinated focus track"
          chevron
          onClick={() => open('cvtOpenAlbumRadio', { id: album.id })}
        />
      </div>
    </Section>
  );
}
