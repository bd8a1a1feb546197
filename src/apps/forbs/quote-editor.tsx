/*
 * Lets the player rewrite the quote on their profile. The field starts with the quote now in use,
 * and the state changes only when Save hands the text to forbsSaveQuote.
 */
import { useEffect } from 'preact/hooks';
import { state } from '../../core/state';
import { later } from '../../core/this-career';
import { sentence } from '../../i18n/sentence';
import { closeBottomSheet } from '../../shell/overlays/sheet';
import { MainButton } from '../../ui/main-button';
import { TextField } from '../../ui/text-field';
import { useTyped } from '../../ui/use-typed';
import css from './forbs.module.css';
import { forbsSaveQuote, LONGEST_QUOTE, quote } from './quote';

const FIELD = 'forbs-quote-input';

export function QuoteEditor() {
  const { text, change } = useTyped({ text: quote() });
  // Runs once after the sheet is mounted. What later returns becomes the cleanup of the effect,
  // and the question mark covers a field that is gone by then.
  useEffect(() => later(100, () => document.getElementById(FIELD)?.focus()), []);
  const save = () => {
    forbsSaveQuote(text);
    closeBottomSheet();
  };
  return (
    <div class={css.sheet}>
      <TextField
        id={FIELD}
        label={sentence`What does ${state.name} say about their journey?`}
        placeholder={'"Your quote here..."'}
        rows={3}
        longest={LONGEST_QUOTE}
        value={text}
        onChange={(text) => change({ text })}
      />
      <p class="small mt-1 mb-3 text-right">
        {text.length}/{LONGEST_QUOTE}
      </p>
      <MainButton onClick={save}>Save Quote</MainButton>
    </div>
  );
}
