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
    <div class="flex min-w-0 flex-col rounded-tile border border-line bg-stage p-3">
      <TileLabel>{label}</TileLabel>
      <Figure size={23} class={`mt-2 mb-1.5 ${colour ?? ''}`}>
        {figure}
      </Figure>
      {note && <span class="small">{note}</span>}
    </div>
  );
}
