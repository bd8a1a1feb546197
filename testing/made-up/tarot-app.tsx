/*
 * Draws the tarot app on the phone: two tabs, and a page for one card. Tabs, pages and the list of
 * past cards share the same `way`, so a tap in the list leads to the card's page. What they show
 * is read from `state`.
 */
import { formatMoney } from '../../src/core/format';
import { open } from '../../src/core/page';
import { state } from '../../src/core/state';
import { sentence } from '../../src/i18n/sentence';
import { AppPages, useLeaveIfGone } from '../../src/shell/phone/app-pages';
import { AppTabs } from '../../src/shell/phone/app-tabs';
import { PlainButton } from '../../src/ui/plain-button';
import { ScreenHeader } from '../../src/ui/screen-header';
import { type Pages, way } from './way';

export const TarotApp = () => (
  <AppPages
    way={way}
    pages={{ deck: { draw: Deck }, past: { draw: Past }, card: { draw: Card, full: true } }}
  >
    <AppTabs
      way={way}
      label="Tarot"
      tabs={[
        ['deck', 'Deck', 'layer-group'],
        ['past', 'Past', 'clock'],
      ]}
    />
  </AppPages>
);

const Deck = () => (
  <>
    <ScreenHeader title="Tarot" />
    <div class="px-edge">
      <p class="mb-4">{sentence`Cash: ${formatMoney(state.cash)}`}</p>
      <PlainButton onClick={() => open('tarot-hall')}>Enter the hall</PlainButton>
    </div>
  </>
);

/**
 * Rows are keyed by place, since the same card can be drawn in several weeks.
 */
const Past = () => (
  <>
    <ScreenHeader title="Your cards" />
    <div class="px-edge">
      {state.tarotCards.map(({ name, week }, place) => (
        <button key={place} type="button" onClick={() => way.visit('card', { name })}>
          {sentence`Week ${week}: ${name}`}
        </button>
      ))}
    </div>
  </>
);

function Card({ name }: Pages['card']) {
  // Draws are grouped by name: a card drawn in weeks 3 and 9 has two rows in the list, and both
  // open a page that says 2.
  const drawn = state.tarotCards.filter((card) => card.name === name);
  // Undefined as soon as no draw of this name is left in `state`.
  useLeaveIfGone(drawn[0]);
  return (
    <>
      <ScreenHeader title={name} />
      <p class="px-edge">{sentence`Drawn so often: ${drawn.length}`}</p>
    </>
  );
}
