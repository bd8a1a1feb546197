import { inDollars } from '../../src/common/price';
import { open } from '../../src/core/page';
import { state } from '../../src/core/state';
import { ScreenHeader } from '../../src/ui/screen-header';
import { READING } from './drawn-cards';

export const Hall = () => (
  <>
    <ScreenHeader title="The hall" />
    <p>Cards drawn: {state.tarotCards.length}</p>
    <button type="button" onClick={() => open('drawTarotCard')}>
      Draw a card for {inDollars(READING)}
    </button>
  </>
);
