/*
 * Draws a search field and the entries of the career that match its text. The entries are
 * collected when the page opens and filtered at each drawing, so a change of the career shows up
 * only after the page is opened again. A tap on a row runs the `go` of its entry, which knows
 * where to lead.
 */
import { useEffect, useMemo, useState } from 'preact/hooks';
import { later } from '../../core/this-career';
import { textOrName } from '../../i18n/in-language';
import { RowText } from '../../ui/row-text';
import { SearchField } from '../../ui/search-field';
import { WikiPage } from './page';
import { everything, found } from './search';
import css from './webpedia.module.css';

/**
 * Limits the rows, and with them the number above the list: 250 matches read as 100 results.
 */
const MOST = 100;
const FIELD = 'wiki-search-input';

export function SearchPage() {
  const [query, search] = useState('');
  // A long career has thousands of entries. They are collected once, not for every letter.
  const items = useMemo(everything, []);
  const matches = found(items, query).slice(0, MOST);
  // The field is looked up by its id once the page has been drawn. The call is delayed, and `?.`
  // covers a field that is gone by then.
  useEffect(() => later(0, () => document.getElementById(FIELD)?.focus()), []);
  return (
    <WikiPage title="Search Webpedia">
      <SearchField
        id={FIELD}
        class="font-sans"
        label="Songs, projects, awards, years…"
        value={query}
        onInput={search}
      />
      <div id="wiki-search-results" class="mt-4">
        <p class={css.kind}>{matches.length === 1 ? '1 result' : `${matches.length} results`}</p>
        {matches.length === 0 && <p class="mt-3">No released career record matches that search.</p>}
        <ul>
          {matches.map(({ kind, title, line, go }, place) => (
            <li key={`${place} ${title}`} class={`py-2.5 ${css.row}`}>
              <RowText onClick={() => void go()}>
                <span class={`block ${css.kind}`}>{kind}</span>
                <span dir="auto" class={`block truncate font-[700] ${css.link}`}>
                  {textOrName(title)}
                </span>
                <span class="small block font-sans">{line}</span>
              </RowText>
            </li>
          ))}
        </ul>
      </div>
    </WikiPage>
  );
}
