import type { ComponentChildren } from 'preact';
import { inDollars } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import css from './map.module.css';
import { type Offer, offerIn, smallerOfferIn } from './offers';
import type { CampaignTarget } from './settle-fans';

interface CampaignDockProps {
  target: CampaignTarget;
  /** Set this if the campaign isn't what the player should do now. */
  isQuiet?: boolean;
  /** More about the new fans. */
  children?: ComponentChildren;
}

const expected = (wins: Offer['wins']): string =>
  [...new Set(wins.map((fans) => formatCompact(fans)))].join(' to ');

/** Offers a campaign in the chosen place. */
export function CampaignDock({ target, isQuiet, children }: CampaignDockProps) {
  const { price, wins, obstacle, run } = offerIn(target);
  const smaller = smallerOfferIn(target);
  const Button = isQuiet ? PlainButton : MainButton;
  return (
    // The second half of a double tap must not pay again.
    <footer key={state.fans} class={`rests-first ${css.dock}`}>
      <p class="small text-center">
        <b class="text-ink">{target.name}</b> · {expected(wins)} new fans{children}
      </p>
      <Button icon="bullhorn" obstacle={obstacle} onClick={run}>
        Run campaign · {inDollars(price)}
      </Button>
      {smaller && (
        <PlainButton onClick={smaller.run}>
          {sentence`${expected(smaller.wins)} fans for ${inDollars(smaller.price)}`}
        </PlainButton>
      )}
    </footer>
  );
}
