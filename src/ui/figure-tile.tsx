import { Change } from './change';
import { Figure } from './figure';
import { TileLabel } from './tile-label';

interface FigureTileProps {
  label: string;
  figure: string | number;
  /** The change since last week. */
  change?: number;
  /** Explains the figure if there is no change to show. */
  note?: string;
  /** The colour as a class. */
  tone?: string;
  /** The same for a zero, if that is good news. */
  toneOfZero?: string;
  /** The id of the element with the figure. */
  id?: string;
  onClick?: () => void;
}

/** A zero is quieter than something that the player has. */
const isNothing = (figure: string | number): boolean => /^\W*0(\.0+)?%?$/.test(String(figure));

/** A figure with its name and a note. Three stand side by side. */
export function FigureTile(props: FigureTileProps) {
  const { label, figure, change, note, id, onClick } = props;
  const tone = isNothing(figure) ? (props.toneOfZero ?? 'text-ink-3') : (props.tone ?? '');
  const Tile = onClick ? 'button' : 'div';
  return (
    <Tile type={onClick && 'button'} onClick={onClick} class="figure-tile">
      <TileLabel>{label}</TileLabel>
      <Figure size={21} id={id} class={`self-end pt-[7px] pb-[5px] ${tone}`}>
        {figure}
      </Figure>
      {(change !== undefined || note) && (
        <span class="small min-w-0 leading-tight">
          {change !== undefined && <Change by={change} class="block truncate" />}
          {note}
        </span>
      )}
    </Tile>
  );
}
