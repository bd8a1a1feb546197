/*
 * Lists the contraband that the inmate can get at the current phone tier, with the artist's cash
 * above it. Each row asks whyNotPay about the same price that buyContraband charges later.
 */
import { whyNotPay } from '../../common/price';
import { formatMoney } from '../../core/format';
import type { Jail } from '../../core/record/life';
import { state } from '../../core/state';
import { Icon } from '../../ui/icon';
import css from './jail.module.css';
import { buyContraband, CONTRABAND, isOffered, priceOf } from './shop';

export function ShopTab({ jail }: { jail: Jail }) {
  return (
    <>
      <div class="flex items-baseline justify-between gap-x-3 large-text:flex-wrap">
        <h2 class="title text-[18px]">Contraband Market</h2>
        <b class={state.cash < 0 ? 'text-down' : 'text-up'}>{formatMoney(state.cash)}</b>
      </div>
      {CONTRABAND.filter((item) => isOffered(item, jail)).map((item) => {
        // Worked out anew at each drawing, so a purchase that lowers the cash can put other rows
        // out of reach.
        const obstacle = whyNotPay(priceOf(item));
        // The row stays a working button even when it looks out of reach; the tap goes to
        // buyContraband.
        return (
          <button
            key={item.id}
            type="button"
            class={`${css.row} ${obstacle ? 'out-of-reach' : ''}`}
            onClick={() => buyContraband(item)}
          >
            <Icon name={item.icon} class={css.rowIcon} />
            <span class="min-w-0 flex-1">
              <b class="block text-[16px]">{item.name}</b>
              <span class="small">{item.line}</span>
              {obstacle && <span class="small block text-down">{obstacle}</span>}
            </span>
            <b class="shrink-0">{item.price}</b>
          </button>
        );
      })}
      {jail.phoneTier === 3 && (
        <p class={css.note}>
          <Icon name="check" /> Studio Gear Maxed Out!
        </p>
      )}
      <p class="small text-center">Guards take a massive cut, prices are inflated.</p>
    </>
  );
}
