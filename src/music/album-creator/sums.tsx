/*
 * Shows the strength and the cost of an album draft side by side. Nothing is stored here: both
 * figures are worked out from the draft on each render, so they follow a changed draft as soon as
 * it is rendered again. The same price also decides whether the cost and the player's money get
 * the warning colour.
 */
import { canPay } from '../../common/price';
import { formatBeside } from '../../core/format';
import { state } from '../../core/state';
import { ProgressBar } from '../../ui/progress-bar';
import { productionPrice } from './costs';
import type { ProjectDraft } from './draft';
import { calculateAlbumStrength } from './strength';

/** The strength and cost of the album, worked out with the same rules as when it is created. */
export function AlbumSums({ album }: { album: ProjectDraft }) {
  const { strength } = calculateAlbumStrength(album);
  const price = productionPrice(album);
  // A price without a cash part shows as a cost of 0.
  const { cash = 0 } = price;
  // An empty album gets a hint in place of a figure, though its strength is still calculated
  // above.
  const hasTracks = album.songs.length > 0;
  const isTooDear = !canPay(price);
  return (
    <>
      <span class="min-w-0 flex-1">
        <span class="small block">Album Strength</span>
        {hasTracks ? (
          <span class="mt-1.5 flex items-center gap-2.5">
            <span class="figure text-[24px] whitespace-nowrap">
              {strength}
              <span class="text-[13px] text-ink-3">/100</span>
            </span>
            <ProgressBar value={strength / 100} class="max-w-24" />
          </span>
        ) : (
          <span class="mt-1.5 block text-[15px] leading-6 font-[620] text-ink-3">Depends on its songs</span>
        )}
      </span>
      <span class="text-right">
        <span id="project-total-cost" class={`figure block text-[19px] ${isTooDear ? 'text-down' : ''}`}>
          {formatBeside(cash, state.cash)}
        </span>
        <span class="small mt-1.5 block whitespace-nowrap">
          You have <span class={isTooDear ? 'text-down' : ''}>{formatBeside(state.cash, cash)}</span>
        </span>
      </span>
    </>
  );
}
