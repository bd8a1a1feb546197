import { formatMoney } from '../../../core/format';
import type { AwardShow } from '../award-shows.data';
import { _awardFeeWasPaid } from '../entries';

/** The fee for the next entry. */
export const FeeLine = ({ show }: { show: AwardShow }) =>
  _awardFeeWasPaid(show) ? (
    <>Entry fee paid for this season</>
  ) : (
    <>Entry fee {formatMoney(show.cost)}, once for all categories</>
  );
