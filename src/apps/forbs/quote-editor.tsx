import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { closeBottomSheet } from '../../shell/overlays/sheet';
import { MainButton } from '../../ui/main-button';
import { TextField } from '../../ui/text-field';
import { useTyped } from '../../ui/use-typed';
import css from './forbs.module.css';
import { forbsSaveQuote, LONGEST_QUOTE, quote } from './quote';

export function QuoteEditor() {
  const { text, change } = useTyped({ text: quote() });
  const save = () => {
    forbsSaveQuote(text);
    closeBottomSheet();
  };
  return (
    <div class={css.sheet}>
      <TextField
        id="forbs-quote-input"
        label={sentence`What does ${state.name} say about their journey?`}
        placeholder={'"Your quote here..."'}
        rows={3}
        longest={LONGEST_QUOTE}
        value={text}
        onChange={(text) => change({ text })}
      />
      <p class="small text-right">
        {text.length}/{LONGEST_QUOTE}
      </p>
      <MainButton onClick={save}>Save Quote</MainButton>
    </div>
  );
}
