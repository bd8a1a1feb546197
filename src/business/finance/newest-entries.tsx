import type { ComponentChildren } from 'preact';
import { formatMoney } from '../../core/format';
import type { Transaction } from '../../core/record/business';
import { state } from '../../core/state';
import { textOrName } from '../../i18n/in-language';
import { Change } from '../../ui/change';
import { EmptyState } from '../../ui/empty-state';
import { Icon } from '../../ui/icon';
import { changeOf, dayOf, glyphOf } from './entry';

/** The latest entries of the ledger. `children` is the text if there are none. */
export function NewestEntries({ most, children }: { most: number; children: ComponentChildren }) {
  const { transactions } = state;
  if (transactions.length === 0) {
    return (
      <EmptyState icon="receipt" title="No transactions yet.">
        {children}
      </EmptyState>
    );
  }
  return (
    <ul class="divide-y divide-line">
      {transactions.slice(0, most).map((entry) => (
        <LedgerRow key={entry.id} entry={entry} />
      ))}
    </ul>
  );
}

function LedgerRow({ entry }: { entry: Transaction }) {
  const change = changeOf(entry);
  return (
    <li class="flex min-h-16 items-center gap-3 py-2.5">
      <span
        class="icon-tile icon-tile-tinted"
        style={{ '--tint': `var(--color-${change < 0 ? 'down' : 'up'})` }}
      >
        <Icon name={glyphOf(entry)} />
      </span>
      <div class="min-w-0 flex-1">
        <b dir="auto" class="line-clamp-2 leading-tight font-[640] break-words large-text:line-clamp-none">
          {textOrName(entry.category || 'Transaction')}
        </b>
        <span class="small">{dayOf(entry)}</span>
      </div>
      <Change by={change} format={formatMoney} class="font-bold" />
    </li>
  );
}
