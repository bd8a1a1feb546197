import type { ComponentChildren } from 'preact';
import { Figure } from './figure';
import { TileLabel } from './tile-label';

interface FactTileProps {
  label: string;
  figure: string;
  /** Explains the figure. Up to two lines. */
  note?: ComponentChildren;
  tone?: 'up' | 'down';
}

/** A figure of a song or album with a sentence about it. Two stand side by side. */
export function FactTile({ label, figure, note, tone }: FactTileProps) {
  const colour = tone && (tone === 'up' ? 'text-up' : 'text-down');
  return (
    <div class="label-tile">
      <TileLabel>{label}</TileLabel>
      <div class="min-w-0">
        <Figure size={23} class={`mb-1.5 ${colour ?? ''}`}>
          {figure}
        </Figure>
        {note && <span class="small block">{note}</span>}
      </div>
    </div>
  );
}
