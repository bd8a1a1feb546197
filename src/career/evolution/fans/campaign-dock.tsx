import type { ComponentChildren } from 'preact';
import { inDollars } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import css from './map.module.css';
import { offerIn } from './offers';
import type { CampaignTarget } from './settle-fans';

interface CampaignDockProps {
  target: CampaignTarget;
  /** Set this if the campaign isn't what the player should do now. */
  isQuiet?: boolean;
  /** More about the new fans. */
  children?: ComponentChildren;
}

/** Offers a campaign in the chosen place. */
export function CampaignDock({ target, isQuiet, children }: CampaignDockProps) {
  const { price, wins, obstacle, run } = offerIn(target);
  const Button = isQuiet ? PlainButton : MainButton;
  const expected = [...new Set(wins.map((fans) => formatCompact(fans)))].join(' to ');
  return (
    // The second half of a double tap must not pay again.
    <footer key={state.fans} class={`rests-first ${css.dock}`}>
      <p class="small text-center">
        <b class="text-ink">{target.name}</b> · {expected} new fans{children}
      </p>
      <Button icon="bullhorn" obstacle={obstacle} onClick={run}>
        Run campaign · {inDollars(price)}
      </Button>
    </footer>
  );
}
