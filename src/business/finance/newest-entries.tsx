/*
 * Draws the first transactions of the ledger as rows, or a placeholder if there are none. The
 * caller decides how many rows there are and how a sum is written. A row works out its change once
 * and takes both its colours and its sum from it.
 */
import type { Transaction } from '../../core/record/business';
import { state } from '../../core/state';
import { textOrName } from '../../i18n/in-language';
import { EmptyState } from '../../ui/empty-state';
import { Icon } from '../../ui/icon';
import { changeOf, glyphOf } from './figures';
import { toneOf } from './gain';

interface NewestEntriesProps {
  most: number;
  /** Writes the change of the cash with its sign. */
  write: (change: number) => string;
  /** What is said if there are no entries. */
  empty: string;
}

/** The latest entries of the ledger. */
export function NewestEntries({ most, write, empty }: NewestEntriesProps) {
  const { transactions } = state;
  if (transactions.length === 0) return <EmptyState icon="receipt" title={empty} />;
  // The rows come from the front of the list, so the ledger has to be kept newest first. With
  // fewer entries than asked for, the list is just shorter.
  return (
    <ul class="divide-y divide-line">
      {transactions.slice(0, most).map((entry) => (
        <LedgerRow key={entry.id} entry={entry} write={write} />
      ))}
    </ul>
  );
}

/**
 * A change of exactly 0 counts as a gain in both places: the tint asks for less than 0, and toneOf
 * gives green from 0 on.
 */
function LedgerRow({ entry, write }: { entry: Transaction; write: NewestEntriesProps['write'] }) {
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
        <span class="small">{entry.date}</span>
      </div>
      <b class={toneOf(change)}>{write(change)}</b>
    </li>
  );
}
