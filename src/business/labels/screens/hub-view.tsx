import { incomingOffers } from '../../../common/label-offers';
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { type RecordLabel, TIER_NAMES } from '../../../data/labels.data';
import { scoutOffice } from '../../../data/scouts';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { Representative } from '../../../ui/sitter';
import { formerOwners } from '../masters';
import { openingOffer } from '../worth';
import { Dashboard } from './dashboard';
import { executive } from './executive';
import css from './hub.module.css';
import { OwnLabelCard } from './own-label-card';
import { WrittenOff } from './pieces';

/** The page about labels: the player's own one, or those that want to sign them. */
export function LabelHub() {
  const { signed } = state.label;
  return (
    <div class="relative flex h-full flex-col bg-night">
      <ScreenHeader title={signed ? 'Your Label' : 'Label HQ'} />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach */}
      <div tabIndex={0} id="label-content" class="custom-scroll min-h-0 flex-1 px-edge -outline-offset-2">
        {signed ? <Dashboard /> : <Independent />}
      </div>
    </div>
  );
}

function Independent() {
  const offers = incomingOffers();
  const elsewhere = formerOwners();
  return (
    <>
      <OwnLabelCard />
      {!state.ownedLabel && (
        <section class={css.free}>
          <h2 class="label text-up">Going independent</h2>
          <p class="mt-1.5 text-[14px]">
            {elsewhere.length > 0
              ? 'You keep 100% of royalties and own all masters of everything new.'
              : 'You keep 100% of royalties and own all masters.'}{' '}
            No advance cash, no label support. All costs come from your own pocket.
          </p>
        </section>
      )}
      {elsewhere.map(([name, recordings]) => (
        <p key={name} class="small mt-2 text-down">
          {recordings === 1
            ? sentence`${name} still owns one recording of yours.`
            : sentence`${name} still owns ${recordings} recordings of yours.`}
        </p>
      ))}
      <SectionTitle
        title="Incoming Label Offers"
        aside={offers.length > 0 && `${formatCompact(state.buzz)} buzz`}
      />
      <div class="grid grid-cols-1 gap-2">
        {offers.length > 0 && <WrittenOff />}
        {offers.length === 0 && (
          <div class="card p-0">
            <EmptyState icon="lock" title="No labels interested yet.">
              Build your buzz to unlock deal offers.
            </EmptyState>
          </div>
        )}
        <Growing onePhone={8}>
          {offers.map((label) => (
            <OfferCard key={label.id} label={label} />
          ))}
        </Growing>
      </div>
    </>
  );
}

function OfferCard({ label }: { label: RecordLabel }) {
  const { id, name, tier, baseRoyaltyOffer, icon, predatory, execName } = label;
  const offer = openingOffer(label);
  return (
    <button
      type="button"
      class={`${css.offer} ${predatory ? css.risky : ''}`}
      onClick={() => open('negotiateDeal', { labelId: id })}
    >
      <Representative
        {...executive({ name: execName, posture: 0 })}
        room={scoutOffice(execName)}
        sign={icon}
      />
      <span class="min-w-0 flex-1">
        <b class="block truncate font-[680] large-text:whitespace-normal">{name}</b>
        <span class="small block">
          {TIER_NAMES[tier]} · {baseRoyaltyOffer}% Royalty
        </span>
        <span class="small mt-1 block">
          <b class="figure text-[16px] text-ink">{formatMoney(offer.advance)}</b> advance
        </span>
      </span>
      <Icon name="chevron-right" class="text-ink-3 text-small" />
    </button>
  );
}
