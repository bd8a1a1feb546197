import { typedOr } from '../../core/blank';
import { keepInCareer } from '../../core/keep-in-career';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';

interface QuoteFields {
  /** What the player says about their career on their profile. Missing until they write something. */
  forbsQuote?: string;
}

declare module '../../core/record/career' {
  interface Career extends QuoteFields {}
}

keepInCareer<QuoteFields>({});

export const LONGEST_QUOTE = 200;
const DEFAULT_QUOTE = '"Music is the only thing that makes sense to me."';

export function quote(): string {
  const { forbsQuote } = state;
  return forbsQuote && forbsQuote !== DEFAULT_QUOTE ? forbsQuote : inLanguage(DEFAULT_QUOTE);
}

export function forbsSaveQuote(text: string): void {
  // What the player leaves as it is follows their language.
  if (text !== quote()) state.forbsQuote = typedOr(text, DEFAULT_QUOTE).slice(0, LONGEST_QUOTE);
  updateUI();
  showToast('Saved!', 'Your quote has been updated ✨', 'success');
}
