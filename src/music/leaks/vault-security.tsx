/*
 * Lists the levels of protection, marks the current one and lets the player buy another. Each row
 * reads the state while drawing and leaves the purchase to upgradeSecurity, which also closes the
 * modal.
 */
import { inDollars, whyNotPay } from '../../common/price';
import { state } from '../../core/state';
import { Icon } from '../../ui/icon';
import css from './leaks.module.css';
import { SECURITY_LEVELS, type SecurityLevel, upgradeSecurity } from './security';

export function VaultSecurity() {
  return (
    <div class="text-ink">
      <p class="text-ink-2">
        Upgrade your digital security to prevent song leaks. Hackers target high-buzz artists.
      </p>
      {state.leakBlockEnabled && (
        <p class="mt-2 text-up">Your leak protection is on. Nothing leaks, whatever the level.</p>
      )}
      <ul class="mt-4 grid gap-2">
        {SECURITY_LEVELS.map((level) => (
          <li key={level.level}>
            <Level {...level} />
          </li>
        ))}
      </ul>
    </div>
  );
}

function Level(offer: SecurityLevel) {
  const { level, icon, label, detail, price } = offer;
  // Compares for equality, so a level below the current one isn't marked as active.
  const isActive = state.securityLevel === level;
  // The active level needs no payment, so it never shows a reason why it can't be bought.
  const lacking = isActive ? null : whyNotPay(price);
  // The active level and the free one are plain boxes without a click. A level the player can't
  // afford stays a button and shows the reason under its text. The capital letter makes JSX treat
  // Row as a variable instead of a tag name.
  const Row = price.cash > 0 && !isActive ? 'button' : 'div';
  return (
    <Row
      type={Row === 'button' ? 'button' : undefined}
      class={`${css.level} ${isActive ? css.active : ''}`}
      onClick={Row === 'button' ? () => upgradeSecurity(offer) : undefined}
    >
      <span class={`sign ${css.lock}`}>
        <Icon name={icon} />
      </span>
      <span class="min-w-0 flex-1 basis-36">
        <b class="block font-[680] leading-tight">{label}</b>
        <span class="small mt-1 block">{detail}</span>
        {lacking && <span class="small mt-1 block text-down">{lacking}</span>}
      </span>
      {isActive ? (
        <b class={`bar-text ${css.tag}`}>ACTIVE</b>
      ) : (
        price.cash > 0 && <b class="figure bar-text ml-auto text-[16px]">{inDollars(price)}</b>
      )}
    </Row>
  );
}
