import type { ComponentChildren } from 'preact';
import { textOrName } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { RowText } from '../../../ui/row-text';
import css from './pieces.module.css';

interface StoreRowProps {
  title: string;
  line?: ComponentChildren;
  /** A third line with figures. */
  figures?: string;
  cover?: string | null;
  rank?: number;
  isExplicit?: boolean;
  /** A song of the player among those of others. Its price is a button. Nobody buys their own song, so it does nothing. */
  isMine?: boolean;
  /** A dot on the cover. */
  isHit?: boolean;
  price?: string;
  onClick?: () => void;
}

/** In pixels, for long lists. */
export const ROW_HEIGHT = 84;

/** A song of the store. */
export function StoreRow(props: StoreRowProps) {
  const { title, line, figures, cover, rank, isExplicit, isMine, isHit, price, onClick } = props;
  const Price = isMine ? 'button' : 'span';
  return (
    <div class={`${css.row} ${isMine ? css.mine : ''}`}>
      {rank !== undefined && <b class={`${css.rank} ${rank <= 3 ? css.top : ''}`}>{rank}</b>}
      <span class={isHit ? css.hit : ''}>
        <Cover src={cover} size={60} radius={4} />
      </span>
      <RowText onClick={onClick}>
        <span class={css.rowTitle}>
          <span dir="auto" class={css.oneLine}>
            {title}
          </span>
          {isExplicit && <Explicit />}
          {isMine && <b class={css.you}>YOU</b>}
        </span>
        {line && (
          <span dir="auto" class={css.rowLine}>
            {textOrName(line)}
          </span>
        )}
        {figures && <span class={`line-clamp-3 ${css.rowFigures}`}>{figures}</span>}
      </RowText>
      {price && (
        <Price type={isMine ? 'button' : undefined} class={css.price}>
          {price}
        </Price>
      )}
    </div>
  );
}

export const Explicit = () => (
  <span role="img" aria-label="Explicit" class={css.explicit}>
    E
  </span>
);
