/*
 * Edits the prices of a pending show and starts its promotions, with the purchase history
 * underneath. Typed prices stay in local state until saved, while the flash sale and promotion act
 * at once and don't save them.
 */
import { useState } from 'preact/hooks';
import { formatMoney, formatNumber } from '../../../../core/format';
import { MainButton } from '../../../../ui/main-button';
import { NumberField } from '../../../../ui/number-field';
import { PlainButton } from '../../../../ui/plain-button';
import { SectionTitle } from '../../../../ui/section-title';
import { SheetRow } from '../../../../ui/sheet-row';
import { pendingDate } from '../change-dates';
import { beginFlashSale, changePrices, promoteShow } from '../ticket-controls';

/** Lets the player change prices and promotion, of tickets that aren't sold yet. */
export function SalesSheet({ id }: { id: string }) {
  const stop = pendingDate(id)?.stop;
  // Holds only the lines that were edited, by line id.
  const [typed, type] = useState<Record<string, number | null>>({});
  const lines = stop?.inventory?.lines;
  if (!stop || !lines) return null;
  // `in` tells a cleared field from an untouched one. A cleared field is stored as null and stays
  // empty, whereas an untouched one shows the override, or the line's price if that is missing or
  // 0.
  const priceOf = (line: (typeof lines)[number]): number | null =>
    line.id in typed ? typed[line.id]! : stop.priceOverrides?.[line.id] || line.price;
  // Sends a price for each line, including untouched ones. A cleared field goes out as 0.
  const save = () => changePrices(id, Object.fromEntries(lines.map((line) => [line.id, priceOf(line) ?? 0])));
  // Flattens the batches line by line and adds the line's name to each, so the history is grouped
  // by ticket type and not sorted by week.
  const history = lines.flatMap(({ name, batches }) => batches.map((batch) => ({ ...batch, name })));
  return (
    <>
      <p class="small">
        Sold batches keep their original price. Change prices only for unsold seats. Weekly sales continue
        until this show is performed or cancelled.
      </p>
      {lines.map((line, place) => (
        <NumberField
          key={line.id}
          id={`te-price-${place}`}
          label={`${line.name} · ${formatNumber(line.capacity - line.sold)} unsold`}
          value={priceOf(line)}
          onChange={(price) => type({ ...typed, [line.id]: price })}
        />
      ))}
      <MainButton onClick={save}>Save unsold-seat prices</MainButton>
      <PlainButton onClick={() => beginFlashSale(id)}>15% flash sale (one week)</PlainButton>
      <PlainButton onClick={() => promoteShow(id)}>Promote show ($5,000)</PlainButton>
      <SectionTitle title="Purchase history" />
      {history.map(({ name, week, phase, sold, price, gross }, place) => (
        <SheetRow
          key={place}
          value={name}
          line={`Week ${week} · ${phase} · ${formatNumber(sold)} at $${formatNumber(price)}`}
          trailing={formatMoney(gross)}
        />
      ))}
    </>
  );
}
