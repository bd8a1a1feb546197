/*
 * Offers the record formats that an artist can be commissioned to make, each with its cost and an
 * estimate of the pace. The card finds the artist by name in the current label and draws one
 * button per format. Pressing one starts the project and, if it exists afterwards, shows the
 * office tab.
 */
import type { OwnedLabel, RosterArtist } from '../../../core/record/own-label';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeModal } from '../../../shell/overlays/modal';
import { PlainButton } from '../../../ui/plain-button';
import { showTab } from '../desk';
import { artistNamed } from '../inbox';
import { lblMoney } from '../money-text';
import { lblPaceEstimate, lblStartProject, projectOf } from '../projects';
import { type LabelFormat, LBL_FORMATS } from '../tables.data';
import css from './label.module.css';
import { InLabelColours, LabelIcon } from './room';

/** Which record an artist should make. */
export function CommissionCard({ artist: name }: { artist: string }) {
  const label = state.ownedLabel;
  // Looked up at render time, because the card is given just a name and the artist may have left
  // since it was opened.
  const artist = label && artistNamed(label, name);
  if (!artist) return <p class="text-ink-2">That artist is no longer on the roster.</p>;
  // Formats appear in the order of the table, so a new entry there shows up here without further
  // work.
  return (
    <InLabelColours label={label}>
      <p class="small mb-3">
        Pick a format. Bigger projects cost more and take more work, but move reputation and label XP further.
        There is no fixed schedule — how fast it lands depends on the artist and your studio.
      </p>
      {LBL_FORMATS.map((format) => (
        <Format key={format.id} label={label} artist={artist} format={format} />
      ))}
      <div class="mt-3">
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
      </div>
    </InLabelColours>
  );
}

interface FormatProps {
  label: OwnedLabel;
  artist: RosterArtist;
  format: LabelFormat;
}

/**
 * Draws one choice. The pace estimate takes the artist and the label as well as the format, so the
 * same format can read differently for two artists.
 */
function Format({ label, artist, format }: FormatProps) {
  const { id, name, min, max, cost, icon } = format;
  // A format with equal bounds, such as 1 to 1, reads "1 track". Others show their range, so equal
  // bounds are expected to mean a single.
  const tracks = min === max ? '1 track' : sentence`${min}–${max} tracks`;
  const start = () => {
    // The card closes before the start is tried, so it is gone even when the start is refused.
    closeModal();
    lblStartProject(label, artist.name, id);
    // Checks the result and not the attempt: the tab changes only if the artist now has a project.
    if (projectOf(label, artist.name)) showTab('office');
  };
  return (
    <button
      type="button"
      class="mt-2 flex w-full gap-3 rounded-tile border border-line bg-stage p-3 text-start"
      onClick={start}
    >
      <LabelIcon icon={icon} color="var(--accent-ink)" />
      <span class="min-w-0 flex-1">
        <span class="flex flex-wrap justify-between gap-x-3">
          <b class="text-ink">{name}</b>
          <b class={css.accent}>{lblMoney(cost)}</b>
        </span>
        <span class="small block">{`${tracks} • ${lblPaceEstimate(label, artist, format)}`}</span>
      </span>
    </button>
  );
}
