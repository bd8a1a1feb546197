import { readDateText } from '../../common/date-text';
import { dayText } from '../../core/calendar';
import { formatMoney } from '../../core/format';
import type { Transaction } from '../../core/record/business';
import { state } from '../../core/state';
import { Change } from '../../ui/change';
import { EmptyState } from '../../ui/empty-state';
import { Figure } from '../../ui/figure';
import { Icon } from '../../ui/icon';
import { ScreenHeader } from '../../ui/screen-header';
import { SectionTitle } from '../../ui/section-title';

/** What the player has, and the ledger of how it came and went. */
export function FinanceView() {
  const { cash, netWorth, transactions } = state;
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Finance" />
      <div class="min-h-0 flex-1 overflow-y-auto px-edge pb-[max(env(safe-area-inset-bottom),24px)]">
        <h2 class="label mt-3">Cash on hand</h2>
        <Figure size={52} class="mt-2.5">
          {formatMoney(cash)}
        </Figure>
        <p class="small mt-2">
          <b class="text-ink">{formatMoney(netWorth || cash)}</b> net worth
        </p>
        <SectionTitle title="Recent transactions" />
        <InAndOut transactions={transactions} />
        {transactions.length === 0 ? (
          <EmptyState icon="receipt" title="No transactions yet.">
            What you earn and spend from now on stands here.
          </EmptyState>
        ) : (
          <ul class="divide-y divide-line">
            {transactions.map((entry) => (
              <Row key={entry.id} entry={entry} />
            ))}
          </ul>
        )}
      </div>
    </div>
  );
}

/** Of what the ledger still holds. */
function InAndOut({ transactions }: { transactions: readonly Transaction[] }) {
  const sum = (sign: 1 | -1) =>
    transactions.reduce((total, { amount }) => total + Math.max(0, sign * amount), 0);
  const [earned, spent] = [sum(1), sum(-1)];
  if (!earned && !spent) return null;
  return (
    <div class="card mb-2">
      <div class="flex h-2 gap-[3px] overflow-hidden rounded-full">
        <i class="bg-up" style={{ flexGrow: earned }} />
        <i class="bg-down" style={{ flexGrow: spent }} />
      </div>
      <p class="mt-3 flex justify-between text-[17px] font-bold">
        <Change by={earned} format={formatMoney} />
        <Change by={-spent} format={formatMoney} />
      </p>
      <p class="small flex justify-between">
        <span>came in</span>
        <span>went out</span>
      </p>
      {/* The ledger never learns of them, and whoever compares it with their cash would miss the money. */}
      <p class="small mt-2 text-ink-3">Studio sessions, salaries and small expenses are not listed.</p>
    </div>
  );
}

function Row({ entry: { category, date, amount, icon } }: { entry: Transaction }) {
  return (
    <li class="flex min-h-16 items-center gap-3 py-2.5">
      <span
        class="icon-tile icon-tile-tinted"
        style={{ '--tint': `var(--color-${amount < 0 ? 'down' : 'up'})` }}
      >
        <Icon name={glyphOf(icon)} />
      </span>
      <div class="min-w-0 flex-1">
        <b dir="auto" class="line-clamp-2 leading-tight font-[640] break-words large-text:line-clamp-none">
          {category || 'Transaction'}
        </b>
        <span class="small">{dayOf(date)}</span>
      </div>
      <Change by={amount} format={formatMoney} class="font-bold" />
    </li>
  );
}

/** Whoever books writes the day in their own way. */
function dayOf(text: string): string {
  const day = readDateText(text);
  return day ? dayText(day) : text;
}

/** The ledger keeps whole classes, colour included; one of them is the mark of a real company. */
function glyphOf(icon: string): string {
  const glyph = /fa-[a-z-]+/.exec(icon)?.[0] ?? 'fa-dollar-sign';
  return glyph === 'fa-spotify' ? 'music' : glyph;
}
