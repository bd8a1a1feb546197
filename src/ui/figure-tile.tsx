import { Change } from './change';
import { Figure } from './figure';
import { TileLabel } from './tile-label';

interface FigureTileProps {
  label: string;
  figure: string | number;
  /** Since last week. */
  change?: number;
  formatChange?: (amount: number) => string;
  /** What the figure means, where a change does not say it. */
  note?: string;
  /** A colour of its own, as a class. */
  tone?: string;
  /** Of the element that holds the figure. */
  id?: string;
  onClick?: () => void;
}

/** A figure with its name and its meaning. Three stand side by side. */
export function FigureTile(props: FigureTileProps) {
  const { label, figure, change, formatChange, note, tone = '', id, onClick } = props;
  const Tile = onClick ? 'button' : 'div';
  return (
    <Tile data-lit-whole type={onClick && 'button'} onClick={onClick} class="figure-tile">
      <TileLabel>{label}</TileLabel>
      <Figure size={21} id={id} class={`self-end pt-[7px] pb-[5px] ${tone}`}>
        {figure}
      </Figure>
      <span class="small min-w-0 leading-tight">
        {change !== undefined && <Change by={change} format={formatChange} class="block truncate" />}
        {note}
      </span>
    </Tile>
  );
}
