/*
 * Draws the receipt with costs as negative amounts. The total at the bottom covers cash; energy
 * appears on its own lines.
 */
import { formatMoney } from '../../core/format';
import { type ReceiptLine, totalOf } from './receipt';

/** The costs of a session with their total. */
export function ReceiptLines({ lines }: { lines: readonly ReceiptLine[] }) {
  // Lines are keyed by position because names can repeat: a touch costing both money and energy
  // yields two lines with one name.
  return (
    <>
      <ul>
        {lines.map(({ name, cost, type }, place) => (
          <li key={place} class="flex justify-between gap-3 border-line border-b py-2.5 text-[14px]">
            <span class="min-w-0 break-words text-ink-2">{name}</span>
            <b class="whitespace-nowrap font-[640]">
              {type === 'cash' ? formatMoney(-cost) : `-${cost} NRG`}
            </b>
          </li>
        ))}
      </ul>
      <p class="flex items-baseline justify-between pt-3 font-bold">
        Total Cost <span class="figure text-[19px]">{formatMoney(-totalOf(lines).cash)}</span>
      </p>
    </>
  );
}
