import { open } from '../../../core/page';
import { ownLabelName } from '../../../music/catalog/release-label';
import { SheetRow } from '../../../ui/sheet-row';

/** A button that opens the player's own label. */
export function OwnLabelCard() {
  const own = ownLabelName();
  return (
    <section class="card py-1">
      <SheetRow
        icon="crown"
        colour="var(--color-violet-light)"
        label={own ? 'Player-Owned Label' : 'Found Your Own'}
        value={own || 'Start a Record Label'}
        chevron
        onClick={() => open('openMyLabel')}
      />
    </section>
  );
}
