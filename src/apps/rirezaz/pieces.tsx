import type { ComponentChildren } from 'preact';
import { inLanguage } from '../../i18n/in-language';
import { Growing } from '../../ui/growing';
import css from './rirezaz.module.css';

interface TableRow {
  key: string;
  cells: readonly ComponentChildren[];
  isMine?: boolean;
}

interface TableProps {
  label: string;
  heads: readonly string[];
  rows: readonly TableRow[];
}

const ROWS_IN_VIEW = 12;

/** A table of the website. What is wider than the phone is reached by swiping, or with the arrow keys. */
export const Table = ({ label, heads, rows }: TableProps) => (
  // biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach
  <div tabIndex={0} class={`-outline-offset-2 ${css.scroller}`}>
    <table aria-label={label} class={css.table}>
      <thead>
        <tr>
          {heads.map((head) => (
            <th key={head} scope="col">
              {head}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        <Growing onePhone={ROWS_IN_VIEW}>
          {rows.map(({ key, cells, isMine }) => (
            <tr key={key} class={isMine ? css.mine : ''}>
              {cells.map((cell, place) => (
                <td key={heads[place]}>{cell}</td>
              ))}
            </tr>
          ))}
        </Growing>
      </tbody>
    </table>
  </div>
);

export function Headline({ title, children }: { title: string; children: ComponentChildren }) {
  return (
    <>
      <h1 class="mt-5 break-words font-[800] text-[26px] leading-[1.1]" dir="auto">
        {inLanguage(title)}
      </h1>
      <p class="small mt-1 mb-4">{children}</p>
    </>
  );
}

/** A note about the source of the figures. */
export const Footnote = ({ children }: { children: ComponentChildren }) => (
  <p class="small mt-6 text-ink-3">{children}</p>
);
