/*
 * Shows who will release the album and, if that is a distributor, opens a sheet to change it.
 * `releasePartner` decides which case applies, and the sheet writes the chosen id to the draft.
 */
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { useLive } from '../../ui/use-live';
import { DISTRIBUTORS, type Distributor } from './distributors';
import { changeDraft, draft, type ProjectDraft } from './draft';
import { releasePartner } from './release-partner';

/** Shows the label that will release the album, or lets the player choose a distributor. */
export function PartnerChoice({ album }: { album: ProjectDraft }) {
  // The id in the draft is only a wish: a signed deal or the player's own label takes precedence
  // over it, and an unknown id gives the first distributor. If the resulting id isn't in the list,
  // the row shows a label and can't be tapped. A royalty rate of 20 is shown there as an 80% cut.
  const { distributor, distributorName: name } = releasePartner(album.distributor);
  const chosen = DISTRIBUTORS.find(({ id }) => id === distributor);
  return (
    <>
      <SectionTitle title={chosen ? 'Distributor' : 'Label'} />
      <div id="pc-distributor" class="card py-1">
        {chosen ? (
          <SheetRow
            icon="truck-fast"
            value={termsOf(chosen)}
            chevron
            onClick={() => openSheet('Distributor', Distributors)}
          />
        ) : (
          <SheetRow
            icon="record-vinyl"
            value={
              state.label.signed ? sentence`${name} (${100 - state.label.royaltyRate}% Revenue Cut)` : name
            }
            line={state.label.signed ? undefined : 'Your own label handles distribution itself.'}
          />
        )}
      </div>
      {chosen && <p class="small mt-2">High influence boosts the algorithm automatically.</p>}
    </>
  );
}

/**
 * A cut of 15, a fee of 20 and an influence of 4 give "(15% Cut, $20 upfront) - Inf: 4/10" after
 * the name. Without a fee, the upfront part is left out.
 */
const termsOf = ({ name, cut, fee, influence }: Distributor): string =>
  `${name} (${cut}% Cut${fee > 0 ? `, $${fee} upfront` : ''}) - Inf: ${influence}/10`;

function Distributors() {
  const current = useLive(draft)?.distributor;
  return (
    <div>
      {DISTRIBUTORS.map((distributor) => {
        const { id } = distributor;
        return (
          <SheetRow
            key={id}
            value={termsOf(distributor)}
            isChosen={id === current}
            onClick={() => {
              // Stores the id alone. `releasePartner` looks up the name, fee and influence from
              // it.
              changeDraft({ distributor: id });
              closeBottomSheet();
            }}
          />
        );
      })}
    </div>
  );
}
