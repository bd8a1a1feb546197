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
  /** A song of the player among those of others. */
  isMine?: boolean;
  price?: string;
  onClick?: () => void;
}

/** In pixels, for long lists. */
export const ROW_HEIGHT = 84;

/** A song of the store. The price is only shown: nobody buys their own song. */
export function StoreRow(props: StoreRowProps) {
  const { title, line, figures, cover, rank, isExplicit, isMine, price, onClick } = props;
  return (
    <div class={`${css.row} ${isMine ? css.mine : ''}`}>
      {rank !== undefined && <b class={`${css.rank} ${rank <= 3 ? css.top : ''}`}>{rank}</b>}
      <Cover src={cover} size={60} radius={4} />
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
        {figures && <span class={css.rowFigures}>{figures}</span>}
      </RowText>
      {price && <span class={css.price}>{price}</span>}
    </div>
  );
}

export const Explicit = () => (
  <span role="img" aria-label="Explicit" class={css.explicit}>
    E
  </span>
);
