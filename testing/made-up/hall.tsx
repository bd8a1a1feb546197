/*
 * Draws the hall, where the player writes a question and pays for a card. The text lives in
 * `question`, shared with `drawCard`, and not in the component.
 */
import { toPay } from '../../src/common/price';
import { open } from '../../src/core/page';
import { state } from '../../src/core/state';
import { sentence } from '../../src/i18n/sentence';
import { MainButton } from '../../src/ui/main-button';
import { Page } from '../../src/ui/page';
import { TextField } from '../../src/ui/text-field';
import { useLive } from '../../src/ui/use-live';
import { READING } from './drawn-cards';
import { question, writeQuestion } from './question';

export function Hall() {
  // Follows the shared question, so the field empties when a drawn card sets it to null.
  const asked = useLive(question);
  return (
    <Page title="The hall">
      <p>{sentence`Cards drawn: ${state.tarotCards.length}`}</p>
      <TextField
        id="tarot-question"
        label="Your question"
        placeholder="Will they dance?"
        value={asked?.text ?? ''}
        onChange={writeQuestion}
      />
      <MainButton price={toPay(READING)} onClick={() => open('drawTarotCard')}>
        Draw a card
      </MainButton>
    </Page>
  );
}
