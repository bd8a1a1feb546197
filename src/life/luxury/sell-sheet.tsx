/*
 * Asks the player to confirm the sale of one luxury asset, setting the price paid against what the
 * sale brings. The asset is looked up by its id at each drawing. Cancel just closes the sheet,
 * while confirming sells first and closes after.
 */
import { formatMoney } from '../../core/format';
import { closeBottomSheet } from '../../shell/overlays/sheet';
import { Icon } from '../../ui/icon';
import { PlainButton } from '../../ui/plain-button';
import { luxuryResale, owned, sellLuxuryAsset } from './luxury';
import { Shot } from './portfolio';

export function SellSheet({ id }: { id: string }) {
  const asset = owned(id);
  // Without an owned asset of this id there is nothing to price, so the sheet stays blank.
  if (!asset) return null;
  const value = luxuryResale(asset);
  const sell = () => {
    sellLuxuryAsset(id);
    closeBottomSheet();
  };
  // The 60% is plain text and has to be changed together with `luxuryResale`. The loss is the
  // price paid minus that value.
  return (
    <div class="pb-2">
      <div class="flex items-center gap-3">
        <Shot img={asset.img} />
        <p class="min-w-0">
          <b class="block text-[17px] leading-tight">{asset.name}</b>
          <span class="small">Paid: {formatMoney(asset.price)}</span>
        </p>
      </div>
      <dl class="card my-4 grid grid-cols-[1fr_auto] items-baseline gap-y-3">
        <dt>Sale Price (60%)</dt>
        <dd class="figure text-[24px] text-up">{formatMoney(value)}</dd>
        <dt class="small">Depreciation loss</dt>
        <dd class="text-right font-bold text-down">−{formatMoney(asset.price - value)}</dd>
      </dl>
      <p class="small mb-4 text-center">
        <Icon name="triangle-exclamation" class="text-gold" /> This cannot be undone.
      </p>
      <div class="grid grid-cols-[2fr_3fr] gap-2">
        <PlainButton onClick={closeBottomSheet}>Cancel</PlainButton>
        <PlainButton danger onClick={sell}>
          Confirm Sale
        </PlainButton>
      </div>
    </div>
  );
}
