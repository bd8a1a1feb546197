import { formatMoney } from '../../../core/format';
import type { AwardShow } from '../award-shows.data';
import { _awardFeeWasPaid } from '../entries';

/** What the next entry costs. */
export const FeeLine = ({ show }: { show: AwardShow }) =>
  _awardFeeWasPaid(show) ? (
    <>Entry fee paid for this season</>
  ) : (
    <>Entry fee {formatMoney(show.cost)}, once for all categories</>
  );
