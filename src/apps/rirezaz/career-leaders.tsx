/*
 * Shows one career ranking at a time as a numbered list with bars. The chosen key picks the board
 * from `careerBoard`, and tapping a chip swaps the key, which renders the list anew. Names on the
 * board are looked up among `artists`, so that rows can lead to an artist's page.
 */
import { useState } from 'preact/hooks';
import { inSense } from '../../i18n/in-language';
import { Chip } from '../../ui/chip';
import { RowText } from '../../ui/row-text';
import { CAREER_BOARDS, type CareerKey, careerBoard } from './careers';
import type { Entry } from './catalogue';
import { Footnote } from './pieces';
import css from './rirezaz.module.css';
import { openEntry } from './way';

/** The artists with the highest lifetime figures. `artists` are those with a page of their own. */
export function CareerLeaders({ artists }: { artists: readonly Entry[] }) {
  const [key, choose] = useState<CareerKey>('catalogStreams');
  const pages = new Map(artists.map((artist) => [artist.name, artist]));
  const board = careerBoard(key);
  // The first row sets the full bar width. The smaller of score and best is divided by the larger,
  // so the bar shrinks down the list whichever direction is better: 50 against a best of 200 gives
  // 25%, and 20 weeks against a best of 10 gives 50%.
  const best = board[0]?.score ?? 0;
  return (
    <>
      <fieldset aria-label="Ranked by" class="side-scroll bar-text mt-3">
        {CAREER_BOARDS.map(([each, name]) => (
          <Chip key={each} isOn={each === key} onClick={() => choose(each)}>
            {inSense(name, 'won')}
          </Chip>
        ))}
      </fieldset>
      <ol class="mt-2">
        {board.map(({ name, score, label }, place) => {
          // Undefined for an artist outside `artists`, and the row then gets no click handler.
          const page = pages.get(name);
          return (
            <li key={name} class={css.row}>
              <b class="text-center text-[17px]">{place + 1}</b>
              <RowText onClick={page && (() => openEntry('artists', page))}>
                <span dir="auto" class="block truncate font-[700]">
                  {name}
                </span>
                <span
                  class={css.share}
                  style={{ width: `${(100 * Math.min(score, best)) / Math.max(score, best)}%` }}
                />
              </RowText>
              <b class="text-[14px]">{label}</b>
            </li>
          );
        })}
      </ol>
      <Footnote>
        The careers of all the artists in your industry, including the years before yours began.
      </Footnote>
    </>
  );
}
