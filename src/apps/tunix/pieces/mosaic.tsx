import { WholeWords } from '../../../ui/whole-words';
import type { Region } from '../regions';
import css from './mosaic.module.css';

const CELLS = Array.from({ length: 20 }, (_, place) => ({ column: place % 5, row: Math.floor(place / 5) }));

interface MosaicProps {
  colour: string;
  /** Cells also fade from row to row. */
  fadesDown?: boolean;
}

/** The pattern of a chart: cells of one colour that fade to the right. */
export const Mosaic = ({ colour, fadesDown }: MosaicProps) => (
  <span aria-hidden="true" class={css.mosaic}>
    {CELLS.map(({ column, row }) => (
      <span
        key={`${column} ${row}`}
        style={{
          background: colour,
          opacity: fadesDown ? 0.95 - 0.13 * column - 0.045 * row : 0.95 - 0.16 * column,
        }}
      />
    ))}
  </span>
);

/** The name of a region above its pattern. */
export const ChartTile = ({ region: { name, colour }, isLarge }: { region: Region; isLarge?: boolean }) => (
  <span class={`bar-text ${css.tile} ${isLarge ? css.largeTile : ''}`}>
    <span class={css.tileHead}>
      Top 100 <span>★ Tunix</span>
    </span>
    <WholeWords class={css.region}>{name}</WholeWords>
    <Mosaic colour={colour} fadesDown />
  </span>
);
