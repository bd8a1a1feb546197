import { formatMoney } from '../../core/format';
import { sentence } from '../../i18n/sentence';

/** Says what a new product adds to the weekly income of the whole store. */
export const OneBudget = ({ before, after }: { before: number; after: number }) =>
  sentence`Your fans have one budget for all your merch. With this, your store makes about ${<b>{formatMoney(after)}</b>} a week. Without it, ${formatMoney(before)}.`;
