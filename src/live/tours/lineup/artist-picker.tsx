/*
 * Leads the player from choosing an artist to a signed contract for the tour draft. A tap on an
 * artist makes an offer, which is kept in the shared `offer` and not passed to the next sheet.
 * `Contract` follows that offer, sends counteroffers, and accepts it or moves on to `Declined`,
 * from where the way leads back to the list. Both the list and the contract stay empty without a
 * draft.
 */
import { useState } from 'preact/hooks';
import { formatCompact, formatNumber } from '../../../core/format';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { MainButton } from '../../../ui/main-button';
import { NumberField } from '../../../ui/number-field';
import { PlainButton } from '../../../ui/plain-button';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { useLive } from '../../../ui/use-live';
import type { LineupRole } from '../artist-fee';
import { contractCost } from '../route/route';
import { openTourSheet } from '../tour-sheet';
import { countryName } from '../venues/venue-catalogue';
import { ArtistList } from './artist-list';
import { acceptOffer, counteroffer, makeOffer, offer } from './offers';
import { ROLES, roleName } from './roles';

export const openArtistPicker = (): void => openTourSheet('Tour lineup', ArtistPicker);

/** Lets the player choose an artist for the lineup, with their fee for a show. */
function ArtistPicker() {
  const plan = state.tourDraft;
  // The role applies to the next artist tapped. An offer already made keeps the role it was made
  // with.
  const [role, setRole] = useState<LineupRole>('headline');
  if (!plan) return null;
  return (
    <ArtistList
      lineOf={({ totalFans, buzz }) => `${formatCompact(totalFans)} fans · ${formatCompact(buzz)} buzz`}
      end="View terms"
      onPick={(artist) => {
        // The offer must exist before the sheet opens, because `Contract` draws nothing without
        // one and takes its first fee from it.
        makeOffer(artist, role);
        openTourSheet('ARTIST CONTRACT', Contract);
      }}
    >
      <SegmentedTabs
        label="Their role"
        tabs={ROLES.map(([id]) => [id, roleName(id)] as const)}
        current={role}
        onChange={setRole}
      />
    </ArtistList>
  );
}

/** The offer to an artist. The player can name another fee. */
function Contract() {
  const act = useLive(offer);
  const plan = state.tourDraft;
  // The fee is read only at the first drawing. Later changes of the offer do not reach the field
  // by themselves, so `submit` sets it again.
  const [typed, setTyped] = useState<number | null>(act?.fee ?? null);
  // This check stands below the hooks, which have to run in the same order at each drawing.
  if (!act || !plan) return null;
  const { name, role, fee, countryId, unavailableWeeks } = act;
  const submit = () => {
    // An emptied field counts as a bid of 0.
    const answer = counteroffer(typed ?? 0);
    // Reads `offer.value` and not `act`, which still holds the offer from before the answer. The
    // field then shows the fee that now stands, which may differ from what was typed.
    setTyped(offer.value?.fee ?? null);
    // With any other answer the sheet stays open for another bid or for accepting.
    if (answer === 'declined') openTourSheet('ARTIST DECLINED', Declined, { name });
  };
  const accept = () => {
    acceptOffer();
    closeBottomSheet();
  };
  return (
    <>
      <p dir="auto" class="title break-words">
        {name}
      </p>
      <p>
        {roleName(role)} · ${formatNumber(fee)} per covered night.{' '}
        {countryId ? `${countryName(countryId)} dates only.` : 'Whole tour.'}
      </p>
      <p class="small">
        {unavailableWeeks.length > 0
          ? `Unavailable game weeks: ${unavailableWeeks.join(', ')}`
          : 'No saved booking conflicts for this artist.'}
      </p>
      <p class="small">${formatNumber(contractCost([act], plan.stops))} for covered booked dates.</p>
      <NumberField id="tc-counter" label="Your counteroffer per night" value={typed} onChange={setTyped} />
      <PlainButton onClick={submit}>Submit counteroffer</PlainButton>
      <MainButton icon="check" onClick={accept}>
        Accept contract
      </MainButton>
    </>
  );
}

/**
 * The name comes in as a prop, so this sheet does not need the offer to last after the refusal.
 */
const Declined = ({ name }: { name: string }) => (
  <>
    <p class="pb-4">
      {sentence`${name} declined after two offers below their minimum guarantee. No money was charged.`}
    </p>
    <MainButton onClick={openArtistPicker}>Choose another artist</MainButton>
  </>
);
