/*
 * Warns about a plan whose takings won't cover its prepaid price, names the likeliest reason and
 * offers ways out. `LossNotice` decides whether there is anything to say. `Notice` is drawn only
 * after that, so the costly search through other venues is spared for plans that do well.
 */
import { useMemo } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { Pill } from '../../../ui/pill';
import { changePlan, type TourDraft } from '../draft/draft';
import { outlookNow } from '../draft/outlook';
import { bestHouses, isLoss, onOwnTop, resultOf } from '../draft/propose';
import { quote } from '../draft/quote';
import { contractCost } from '../route/route';
import { inPercent, partOfGate } from '../shared-bill';
import { suggestRoute } from './begin';

/** With more fans than this, small gigs have no effect. */
const FEW_FANS = 10_000;

/** Explains why a tour would lose money, and suggests something better. */
export function LossNotice({ plan }: { plan: TourDraft }) {
  const { sold, seats, net } = outlookNow(plan);
  const { total } = quote(plan);
  // Takings of 8,000 against a prepaid price of 10,000 give -2,000. A plan without stops gets no
  // notice, whatever its result.
  const result = net - total;
  return plan.stops.length > 0 && isLoss(result, total) ? (
    <Notice plan={plan} sold={sold} seats={seats} result={result} />
  ) : null;
}

interface NoticeProps {
  plan: TourDraft;
  sold: number;
  seats: number;
  result: number;
}

function Notice({ plan, sold, seats, result }: NoticeProps) {
  const { week, fans, cash } = state;
  const { format, lineup, staff } = plan;
  const suggested = useMemo(
    () => resultOf({ ...plan, ...bestHouses(plan) }),
    [week, fans, cash, format, lineup, staff],
  );
  const alone = useMemo(() => onOwnTop(plan), [plan]);
  // If there is no plan as sole headliner to compare with, the current result stands in for it.
  const asHeadliner = alone ? resultOf(alone) : result;
  const others = contractCost(lineup, plan.stops);
  // The first reason that fits wins, so the order matters. The shared gate is blamed if the player
  // would gain alone. The other acts are blamed if they cost more than the loss: 3,000 against a
  // loss of 2,000. Then come houses less than 60 percent sold, and after that the costs in
  // general.
  const why =
    asHeadliner > 0
      ? `You get ${inPercent(partOfGate(plan))} of the gate.`
      : others > -result
        ? `The other artists cost ${formatMoney(others)}.`
        : sold < seats * 0.6
          ? `Only ${formatCompact(sold)} of ${formatCompact(seats)} seats are likely to sell.`
          : 'Ticket sales won’t cover venues, production and travel.';
  return (
    <section class="card mb-4 border-down/40!">
      <p class="font-[680]">
        <Icon name="triangle-exclamation" class="mr-1.5 text-down" />
        This tour is likely to lose {formatMoney(-result)}
      </p>
      <p class="small pt-1">{why}</p>
      <div class="flex flex-wrap gap-2 pt-3">
        {alone && asHeadliner > 0 && (
          <Pill icon="star" onClick={() => changePlan(alone)}>
            As headliner: +{formatMoney(asHeadliner)}
          </Pill>
        )}
        {suggested > result + 1 && (
          <Pill icon="wand-magic-sparkles" onClick={suggestRoute}>
            Pick venues that fit
          </Pill>
        )}
        {fans < FEW_FANS && (
          <Pill icon="guitar" onClick={() => open('showLocalGigs')}>
            Play Local Gigs first
          </Pill>
        )}
      </div>
    </section>
  );
}
