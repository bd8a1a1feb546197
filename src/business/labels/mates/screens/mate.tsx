/*
 * Draws one row for a label mate, used both by the roster and by the answers to a compilation. The
 * caller supplies the line of text and whatever stands at the end, while the row works out the
 * relationship itself and takes its colour from the band. That colour reaches the stylesheet
 * through `--band`.
 */
import type { ComponentChildren } from 'preact';
import type { LabelMate } from '../../../../core/record/business';
import { Avatar } from '../../../../ui/avatar';
import { ProgressBar } from '../../../../ui/progress-bar';
import { RowText } from '../../../../ui/row-text';
import { pictureOf } from '../../mate-pictures';
import { bandOf, relationWith } from '../../standing';
import css from './mates.module.css';

interface MateRowProps {
  mate: LabelMate;
  /** Their place on the roster. */
  place: number;
  line: ComponentChildren;
  trailing?: ComponentChildren;
  /** The picture is a square instead of a circle. */
  square?: boolean;
  /** Shows the relationship as a bar. */
  hasBar?: boolean;
  /**
   * Handed to the text part alone; the picture and `trailing` get no handler from it.
   */
  onClick?: () => void;
}

/** A label mate in a list, with their relationship to the player. */
export function MateRow({ mate, place, line, trailing, square, hasBar, onClick }: MateRowProps) {
  // One rounded value feeds the band, the bar and the percentage, so they agree: 70 fills 0.7 of
  // the bar.
  const relation = Math.round(relationWith(mate));
  const { name: band, colour } = bandOf('mate', relation);
  return (
    <div class={css.row}>
      <span class={css.face} style={{ '--band': colour }}>
        <Avatar name={mate.name} picture={pictureOf(mate, place)} size={52} square={square} />
      </span>
      <RowText onClick={onClick}>
        <b dir="auto" class="block break-words font-[680] text-ink leading-tight">
          {mate.name}
        </b>
        <span class="small mt-0.5 block">{line}</span>
        {hasBar && (
          <span class="mt-2 block">
            <ProgressBar value={relation / 100} colour={colour} />
            <span class="mt-1 flex justify-between gap-2 font-[620] text-small" style={{ color: colour }}>
              <span>{band}</span>
              <span>{relation}%</span>
            </span>
          </span>
        )}
      </RowText>
      {trailing}
    </div>
  );
}
