/*
 * Two plain screens for the tarot game, the first of which opens the second. Both go back through
 * the router.
 */
import { open } from '../../src/core/page';
import { state } from '../../src/core/state';
import { goBack } from '../../src/shell/router/path';
import { ScreenHeader } from '../../src/ui/screen-header';
import { readings } from './reading';

export const TarotApp = () => (
  <div>
    <ScreenHeader title="Tarot" onBack={goBack} />
    <p>Cash: {state.cash}</p>
    <button type="button" onClick={() => open('tarot-hall')}>
      Enter the hall
    </button>
  </div>
);

/**
 * The hall takes no cash itself: it passes the price of 40 on with the request to draw.
 */
export const TarotHall = () => (
  <div>
    <ScreenHeader title="The hall" onBack={goBack} />
    <p>Cards drawn: {readings.value}</p>
    <button type="button" onClick={() => open('drawTarotCard', { price: 40 })}>
      Draw a card
    </button>
  </div>
);
