import { inDollars } from '../../src/common/price';
import { open } from '../../src/core/page';
import { state } from '../../src/core/state';
import { Page } from '../../src/ui/page';
import { TextField } from '../../src/ui/text-field';
import { useLive } from '../../src/ui/use-live';
import { READING } from './drawn-cards';
import { question, writeQuestion } from './question';

export function Hall() {
  const asked = useLive(question);
  return (
    <Page title="The hall">
      <p>Cards drawn: {state.tarotCards.length}</p>
      <TextField
        id="tarot-question"
        label="Your question"
        placeholder="Will they dance?"
        value={asked?.text ?? ''}
        onChange={writeQuestion}
      />
      <button type="button" onClick={() => open('drawTarotCard')}>
        Draw a card for {inDollars(READING)}
      </button>
    </Page>
  );
}
