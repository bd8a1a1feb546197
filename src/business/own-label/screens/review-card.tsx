/*
 * Shows a finished record with its quality and lets the player release or shelve it. The record is
 * looked up by id in the owned label on each render, not passed in. Both buttons go through
 * decide, which runs the chosen rule on the label, closes the sheet and goes to the office tab.
 */
import { counted } from '../../../common/counted';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeModal } from '../../../shell/overlays/modal';
import { Cover } from '../../../ui/cover';
import { PlainButton } from '../../../ui/plain-button';
import { showTab } from '../desk';
import { lblReleaseProject, lblShelveProject, projectWith, verdictOn } from '../projects';
import { GoButton, InLabelColours, qualityTone } from './room';

/** A finished record, to be released or thrown away. */
export function ReviewCard({ id }: { id: string }) {
  const label = state.ownedLabel;
  const project = label && projectWith(label, id);
  // No owned label and an id that finds nothing both end here, so label is set in the code below.
  if (!project) return <p class="text-ink-2">That's off your desk.</p>;
  // A record without a quality counts as 50, which qualityTone shows as text-down.
  const { cover, artistName, formatName, tracks, quality = 50 } = project;
  // Called while rendering, so it returns the click handler instead of running the rule at once.
  const decide = (rule: typeof lblReleaseProject) => () => {
    rule(label, id);
    closeModal();
    showTab('office');
  };
  return (
    <InLabelColours label={label}>
      <div class="flex items-center gap-4">
        <Cover src={cover} size={112} />
        <div class="min-w-0">
          <b class="block break-words text-ink">{artistName}</b>
          <span class="small block">{`${formatName} • ${counted(tracks, 'track')}`}</span>
          <span class="label mt-3 block">Quality</span>
          <b class={`figure text-[40px] ${qualityTone(quality)}`}>{quality}</b>
        </div>
      </div>
      <p class="my-4 text-ink-2">
        {sentence`A&R calls it ${<b class={qualityTone(quality)}>{verdictOn(quality)}</b>}. Releasing weak work costs reputation. Shelving it costs morale.`}
      </p>
      <div class="grid gap-2">
        <GoButton onClick={decide(lblReleaseProject)}>Release It</GoButton>
        <PlainButton onClick={decide(lblShelveProject)}>Shelve It</PlainButton>
      </div>
    </InLabelColours>
  );
}
