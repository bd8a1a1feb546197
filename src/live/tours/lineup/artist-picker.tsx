import { useState } from 'preact/hooks';
import { formatCompact, formatMoney, formatNumber } from '../../../core/format';
import type { ChartArtist } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Avatar } from '../../../ui/avatar';
import { MainButton } from '../../../ui/main-button';
import { NumberField } from '../../../ui/number-field';
import { PlainButton } from '../../../ui/plain-button';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { useLive } from '../../../ui/use-live';
import { artistPortrait } from '../../../world/artists/account-picture';
import type { LineupRole } from '../artist-fee';
import { needsPartner } from '../draft/checks';
import { PlanSums } from '../draft/plan-sums';
import { contractCost } from '../route/route';
import { inPercent, partOfGate } from '../shared-bill';
import { countryName } from '../venues/venue-catalogue';
import { ArtistList } from './artist-list';
import { artistId } from './bookable';
import { acceptOffer, askedBy, counteroffer, makeOffer, offer, partWith } from './offers';
import { ROLE_LINES, ROLES, roleName } from './roles';

export const openArtistPicker = (): void => openSheet('Who else is playing?', ArtistPicker);

/** Lets the player choose an artist for the lineup, with their fee for a show. */
function ArtistPicker() {
  const plan = state.tourDraft;
  const [role, setRole] = useState<LineupRole>(plan && needsPartner(plan) ? 'headline' : 'opening');
  if (!plan) return null;
  const onBill = new Set(plan.lineup.map((act) => String(act.artistId)));
  const isOnBill = (artist: ChartArtist) => onBill.has(String(artistId(artist)));
  return (
    <ArtistList
      listKey={role}
      isDim={isOnBill}
      lineOf={(artist) =>
        isOnBill(artist)
          ? 'Already on the bill'
          : `${formatCompact(artist.totalFans)} fans · ${formatCompact(artist.buzz)} buzz`
      }
      feeOf={(artist) =>
        role === 'headline' ? `${partWith(plan, artist)} yours` : formatMoney(askedBy(artist, role, plan))
      }
      onPick={(artist) => {
        makeOffer(artist, role);
        openSheet('Artist contract', Contract);
      }}
    >
      <SegmentedTabs label="Their role" tabs={ROLES} current={role} onChange={setRole} />
      <p class="small">{ROLE_LINES[role]}</p>
    </ArtistList>
  );
}

/** The offer to an artist. The player can name a lower fee. */
function Contract() {
  const act = useLive(offer);
  const plan = state.tourDraft;
  const [typed, setTyped] = useState<number | null>(null);
  if (!act || !plan) return null;
  const withAct = { ...plan, lineup: [...plan.lineup, act] };
  const isHeadliner = act.role === 'headline';
  const submit = () => {
    const answer = counteroffer(typed ?? act.fee);
    setTyped(null);
    if (answer !== 'declined') return;
    closeBottomSheet();
    showModal('Artist declined', Declined, { name: act.name });
  };
  const accept = () => {
    acceptOffer();
    closeBottomSheet();
  };
  return (
    <>
      <div class="flex items-center gap-3.5 pb-1 large-text:flex-wrap">
        <Avatar name={act.name} picture={artistPortrait(act.name, act.name)} size={64} />
        <div class="min-w-0 flex-1 large-text:min-w-[60%]">
          <p dir="auto" class="title break-words">
            {act.name}
          </p>
          <p class="small">
            {roleName(act.role)} · {formatCompact(act.fans)} fans
          </p>
        </div>
        <p class="text-right">
          <span class="figure block text-[24px]">
            {isHeadliner ? inPercent(partOfGate(withAct)) : `$${formatNumber(act.fee)}`}
          </span>
          <span class="small">{isHeadliner ? 'of the gate is yours' : 'per covered night'}</span>
        </p>
      </div>
      <p class="small">
        {act.countryId ? `${countryName(act.countryId)} dates only.` : 'Whole tour.'}{' '}
        {isHeadliner
          ? "Headliners don't ask for a guarantee. You pay the same share of the venue costs as you get of the gate."
          : 'They ask for more in larger venues, and less in smaller ones.'}{' '}
        {act.unavailableWeeks.length > 0
          ? `Unavailable game weeks: ${act.unavailableWeeks.join(', ')}.`
          : 'No saved booking conflicts for this artist.'}{' '}
        {!isHeadliner && `$${formatNumber(contractCost([act], plan.stops))} for covered booked dates.`}
      </p>
      {!isHeadliner && (
        <>
          <NumberField
            id="tc-counter"
            label="Your counteroffer per night ($)"
            value={typed}
            usual={act.fee}
            onChange={setTyped}
          />
          <PlainButton onClick={submit}>Submit counteroffer</PlainButton>
        </>
      )}
      <div class="bar-text flex items-end gap-3 pt-2">
        <PlanSums plan={withAct} />
      </div>
      <MainButton icon="check" onClick={accept}>
        Accept contract
      </MainButton>
    </>
  );
}

const chooseAnother = () => {
  closeModal();
  openArtistPicker();
};

const Declined = ({ name }: { name: string }) => (
  <>
    <p class="pb-4">
      {sentence`${name} declined after two offers below their minimum guarantee. No money was charged.`}
    </p>
    <MainButton onClick={chooseAnother}>Choose another artist</MainButton>
  </>
);
