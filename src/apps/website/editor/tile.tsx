/*
 * Draws one small box with an optional icon, a figure in the accent style and a label, as used by
 * the home and publish pages.
 */
import { Figure } from '../../../ui/figure';
import { TileLabel } from '../../../ui/tile-label';
import css from '../website.module.css';

interface TileProps {
  icon?: string;
  /**
   * Large counts arrive as finished text; a plain number, such as that of the songs, is shown as
   * it is.
   */
  figure: string | number;
  label: string;
}

/** A figure of the site, with its name below it. */
export const Tile = ({ icon, figure, label }: TileProps) => (
  <div class="grid min-w-0 content-center gap-1.5 rounded-tile border border-line bg-stage p-3 text-center">
    {icon && <span aria-hidden="true">{icon}</span>}
    <Figure size={21} class={css.accent}>
      {figure}
    </Figure>
    <TileLabel>{label}</TileLabel>
  </div>
);
