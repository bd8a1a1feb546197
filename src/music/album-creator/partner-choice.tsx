import { formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { DISTRIBUTORS, type Distributor } from '../../data/distributors';
import { sentence } from '../../i18n/sentence';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { Icon } from '../../ui/icon';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { useLive } from '../../ui/use-live';
import { changeDraft, draft, type ProjectDraft } from './draft';
import { releasePartner } from './release-partner';

/** Shows the label that will release the album, or lets the player choose a distributor. */
export function PartnerChoice({ album }: { album: ProjectDraft }) {
  const { distributor, distributorName: name } = releasePartner(album.distributor);
  const chosen = DISTRIBUTORS.find(({ id }) => id === distributor);
  return (
    <>
      <SectionTitle title={chosen ? 'Distributor' : 'Label'} />
      <div id="pc-distributor" class="card py-1">
        {chosen ? (
          <SheetRow
            icon="truck-fast"
            value={name}
            line={termsOf(chosen)}
            chevron
            onClick={() => openSheet('Distributor', Distributors)}
          />
        ) : (
          <SheetRow
            icon="record-vinyl"
            value={name}
            line={
              state.label.signed
                ? sentence`${100 - state.label.royaltyRate}% Revenue Cut`
                : 'Your own label handles distribution itself.'
            }
          />
        )}
      </div>
      {chosen && <p class="small mt-2">High influence boosts the algorithm automatically.</p>}
    </>
  );
}

/** The cut is taken from all income of the album, but the influence only counts in its first week. */
function termsOf({ id, cut, fee, influence }: Distributor): string {
  const terms = [`${cut}% Cut`, fee > 0 && `${formatMoney(fee)} upfront`].filter(Boolean).join(', ');
  const gain = Math.round(100 * releasePartner(id).distributorBoost);
  return `${terms} - Inf: ${influence}/10 · +${gain}% first-week streams`;
}

function Distributors() {
  const current = useLive(draft)?.distributor;
  return (
    <div>
      {DISTRIBUTORS.map((distributor) => {
        const { id, name } = distributor;
        return (
          <SheetRow
            key={id}
            value={name}
            line={termsOf(distributor)}
            trailing={id === current ? <Icon name="check" class="text-violet-light" /> : ''}
            onClick={() => {
              changeDraft({ distributor: id });
              closeBottomSheet();
            }}
          />
        );
      })}
    </div>
  );
}
