import { count, orZero, within } from '../../../core/numbers';
import type { ShowSettlement, TicketLedger } from '../../../core/record/tour-stop';
import { cents } from './cents';

/** Who takes which share of a night. */
interface Terms {
  /** Of the artists, in what the tickets brought. */
  artistShare: number;
  /** Of the player, in what the headliners share. */
  playerShare?: number;
  /** How well the night went, and how well it sounded. Together, 1 and more cost nothing. */
  luck?: number;
  tech?: number;
  labelRate?: number;
  merchGross?: number;
  merchCost?: number;
}

/** What is left of a night, after everybody else. */
export function settlement(ticket: TicketLedger, terms: Terms): ShowSettlement {
  const { artistShare, playerShare = 1, luck = 1, tech = 1, labelRate = 0 } = terms;
  const gross = ticket.ticketGross;
  const part = (share: number) => within(0, orZero(share), 1);
  const operatingCost = cents(gross * (1 - part(artistShare)));
  const available = Math.max(0, gross - operatingCost);
  const performanceCost = cents(available * (1 - part(luck * tech)));
  const headlinerCut = cents((available - performanceCost) * (1 - part(playerShare)));
  const labelCut = cents((available - performanceCost - headlinerCut) * part(labelRate));
  const ticketNet = cents(gross - operatingCost - performanceCost - headlinerCut - labelCut);
  const [merchGross, merchCost] = [count(terms.merchGross), count(terms.merchCost)];
  return {
    version: 1,
    ticket,
    operatingCost,
    performanceCost,
    headlinerCut,
    labelCut,
    ticketNet,
    merchGross,
    merchCost,
    gross: cents(gross + merchGross),
    expenses: cents(operatingCost + performanceCost + headlinerCut + labelCut + merchCost),
    net: cents(ticketNet + merchGross - merchCost),
  };
}
