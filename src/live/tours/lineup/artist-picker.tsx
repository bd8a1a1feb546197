import { useMemo, useState } from 'preact/hooks';
import { formatCompact, formatMoney, formatNumber } from '../../../core/format';
import { state } from '../../../core/state';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Avatar } from '../../../ui/avatar';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { SearchField } from '../../../ui/search-field';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { FIELD } from '../../../ui/text-field';
import { useLive } from '../../../ui/use-live';
import { artistPortrait } from '../../../world/artists/account-picture';
import { PlanSums } from '../planning/plan-sums';
import { contractCost } from '../route/route';
import { countryName } from '../venues/venue-catalogue';
import type { LineupRole } from './artist-fee';
import { artistId, bookableArtists } from './bookable';
import { acceptOffer, counteroffer, feeFor, makeOffer, offer } from './offers';
import { ROLES, roleName } from './roles';

export const openArtistPicker = (): void => openSheet('Who else plays?', ArtistPicker);

/** Everybody who could share the stage, with what they ask for a night. */
function ArtistPicker() {
  const [role, setRole] = useState<LineupRole>('opening');
  const [search, setSearch] = useState('');
  const artists = useMemo(bookableArtists, []);
  const plan = state.tourDraft;
  if (!plan) return null;
  const wanted = search.trim().toLowerCase();
  const found = artists.filter(({ name }) => name.toLowerCase().includes(wanted));
  const onBill = new Set(plan.lineup.map((act) => String(act.artistId)));
  return (
    <div class="min-h-[70vh]">
      <div class="sticky top-0 z-10 flex flex-col gap-2 bg-stage pb-2">
        <SegmentedTabs label="Their role" tabs={ROLES} current={role} onChange={setRole} />
        <SearchField label="Search artists" value={search} onInput={setSearch} />
      </div>
      {found.length === 0 && (
        <EmptyState icon="magnifying-glass" title="No matching artists in this career." />
      )}
      <LongList
        key={`${role} ${wanted}`}
        items={found}
        {...SONG_ROWS}
        keyOf={(artist) => artistId(artist)}
        label="Artists"
        row={(artist) => (
          <SongRow
            title={artist.name}
            cover={artist.pic}
            isArtist
            isDim={onBill.has(String(artistId(artist)))}
            line={
              onBill.has(String(artistId(artist)))
                ? 'Already on the bill'
                : `${formatCompact(artist.totalFans)} fans · ${formatCompact(artist.buzz)} buzz`
            }
            trailing={formatMoney(feeFor(artist, role, plan))}
            onClick={() => {
              makeOffer(artist, role);
              openSheet('Artist contract', Contract);
            }}
          />
        )}
      />
    </div>
  );
}

/** What an artist asks, and what they say to less. */
function Contract() {
  const act = useLive(offer);
  const plan = state.tourDraft;
  const [typed, setTyped] = useState<string | null>(null);
  if (!act || !plan) return null;
  const submit = () => {
    const answer = counteroffer(Number(typed ?? act.fee));
    setTyped(null);
    if (answer === 'declined') openSheet('Artist declined', Declined, { name: act.name });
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
          <span class="figure block text-[24px]">${formatNumber(act.fee)}</span>
          <span class="small">per covered night</span>
        </p>
      </div>
      <p class="small">
        {act.countryId ? `${countryName(act.countryId)} dates only.` : 'Whole tour.'} Halls of up to{' '}
        {formatNumber(act.largestHall ?? 0)} open seats; larger ones cost more.{' '}
        {act.unavailableWeeks.length > 0
          ? `Unavailable game weeks: ${act.unavailableWeeks.join(', ')}.`
          : 'No saved booking conflicts for this artist.'}{' '}
        ${formatNumber(contractCost([act], plan.stops))} for covered booked dates.
        {act.role === 'headline' && ' Headliners share the gate with you equally.'}
      </p>
      <label class="block">
        <span class="small">Your counteroffer per night ($)</span>
        <input
          id="tc-counter"
          inputMode="numeric"
          autocomplete="off"
          class={FIELD}
          value={typed ?? act.fee}
          onInput={({ currentTarget }) => setTyped(currentTarget.value.replace(/\D/g, ''))}
        />
      </label>
      <PlainButton onClick={submit}>Submit counteroffer</PlainButton>
      <div class="bar-text flex items-end gap-3 pt-2">
        <PlanSums plan={{ ...plan, lineup: [...plan.lineup, act] }} />
      </div>
      <MainButton icon="check" onClick={accept}>
        Accept contract
      </MainButton>
    </>
  );
}

const Declined = ({ name }: { name: string }) => (
  <>
    <p class="pb-2">{name} declined after two offers below their minimum guarantee. No money was charged.</p>
    <MainButton onClick={openArtistPicker}>Choose another artist</MainButton>
  </>
);
