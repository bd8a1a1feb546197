import { count, orZero, within } from '../../../core/numbers';
import type { ShowSettlement, TicketLedger } from '../../../core/record/tour-stop';
import { cents } from './cents';

/** How the money of a show is divided. */
interface Terms {
  /** The share of all artists in the ticket income. */
  artistShare: number;
  /** The player's share of that part. */
  playerShare?: number;
  /** The luck of the show and its technical quality. If their product is below 1, the show costs extra. */
  luck?: number;
  tech?: number;
  labelRate?: number;
  merchGross?: number;
  merchCost?: number;
}

/** What the label takes of the player's part of a show, whatever else the contract says. */
export const LABEL_SHARE_OF_SHOWS = 0.15;

/** Works out what the player earns from a show after all others have been paid. */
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
