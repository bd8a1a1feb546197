/*
 * Draws the records that `chartRecords` works out anew at each drawing. A row leads to its work if
 * the record has one; counts and records without a holder have no `leadsTo`, so they get neither a
 * click handler nor the look of a link.
 */
import { open } from '../../core/page';
import { textOrName } from '../../i18n/in-language';
import { RowText } from '../../ui/row-text';
import { Source, WikiPage } from './page';
import { chartRecords, NONE } from './records';
import { way } from './way';
import css from './webpedia.module.css';

/**
 * A missing figure is recognised by comparing with `NONE` itself, so other wording for it would be
 * drawn in large type. The names are the keys of the list and must differ from each other.
 */
export const RecordsPage = () => (
  <WikiPage title="Chart records" subtitle="Player career archive">
    <p>Every record below is calculated from the same saved release and chart fields used by the game.</p>
    <ul class="mt-3">
      {chartRecords().map(({ name, figure, holder, leadsTo }) => (
        <li key={name} class={`py-3 ${css.row}`}>
          <RowText onClick={leadsTo && (() => way.visit('work', leadsTo))}>
            <span class={`block ${css.kind}`}>{name}</span>
            {figure === NONE ? (
              <span class="block text-ink-2">{figure}</span>
            ) : (
              <span class={`block text-[24px] leading-tight ${leadsTo ? css.link : ''}`}>{figure}</span>
            )}
            <span dir="auto" class="small block truncate font-sans">
              {textOrName(holder)}
            </span>
          </RowText>
        </li>
      ))}
    </ul>
    <Source name="Source: Chart history" go={() => open('billboard')} />
  </WikiPage>
);
