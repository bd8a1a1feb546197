/*
 * Shows one of two pages under the same frame, depending on whether the player is signed: the
 * dashboard of the label, or the view for independent artists with the offers. In the second case
 * incomingOffers supplies the labels, and a tap on a card opens the negotiation with that label's
 * id. The hub itself changes no terms.
 */
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { type RecordLabel, TIER_NAMES } from '../../../data/labels.data';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { Page } from '../../../ui/page';
import { SectionTitle } from '../../../ui/section-title';
import { formerOwners } from '../masters';
import { incomingOffers } from '../offer';
import { Dashboard } from './dashboard';
import css from './hub.module.css';
import { OwnLabelCard } from './own-label-card';

/** The page about labels: the player's own one, or those that want to sign them. */
export function LabelHub() {
  // Decides both the title and the content, so the two switch together once a contract begins or
  // ends.
  const { signed } = state.label;
  return (
    <Page
      title={
        signed ? (
          inSense('Your Label', 'signed to')
        ) : (
          <>
            <span class="label block">Record Label</span> <span>Label HQ</span>
          </>
        )
      }
      id="label-content"
    >
      {signed ? <Dashboard /> : <Independent />}
    </Page>
  );
}

/**
 * The page without a contract, from the player's own label down to the offers. The text about
 * going independent is left out for a player who owns a label, and former labels are named only if
 * formerOwners lists them, one line each with its number of recordings.
 */
function Independent() {
  // Read once per render, so the empty state and the list of cards are based on the same offers.
  const offers = incomingOffers();
  return (
    <>
      <OwnLabelCard />
      {!state.ownedLabel && (
        <section class={css.free}>
          <h2 class="label text-up">Going independent</h2>
          <p class="mt-1.5 text-[14px]">
            You keep 100% of royalties and own all masters. No advance cash, no label support. All costs come
            from your own pocket.
          </p>
        </section>
      )}
      {formerOwners().map(([name, recordings]) => (
        <p key={name} class="small mt-2 text-down">
          {recordings === 1
            ? sentence`${name} still owns one recording of yours.`
            : sentence`${name} still owns ${recordings} recordings of yours.`}
        </p>
      ))}
      <SectionTitle title="Incoming Label Offers" />
      <div class="grid grid-cols-1 gap-2">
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

/**
 * The whole card is one button. It passes on just the id, not the label, so whatever handles
 * negotiateDeal has to find the label by that id.
 */
function OfferCard({ label }: { label: RecordLabel }) {
  // The predatory flag changes the look in two places, the class of the card and the tint of the
  // icon. There is no text about it on this card, and the card opens the talks in the same way.
  const { id, name, tier, baseRoyaltyOffer, icon, predatory } = label;
  return (
    <button
      type="button"
      class={`${css.offer} ${predatory ? css.risky : ''}`}
      onClick={() => open('negotiateDeal', { labelId: id })}
    >
      <span
        class="icon-tile icon-tile-tinted"
        style={{ '--tint': predatory ? 'var(--color-down)' : '#60a5fa' }}
      >
        <Icon name={icon} />
      </span>
      <span class="min-w-0 flex-1">
        <b class="block truncate font-[680] large-text:whitespace-normal">{name}</b>
        <span class="label mt-0.5 block">
          {TIER_NAMES[tier]} · {baseRoyaltyOffer}% Royalty
        </span>
      </span>
      <Icon name="chevron-right" class="text-ink-3 text-small" />
    </button>
  );
}
