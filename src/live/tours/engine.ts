import { isPlayed } from '../../core/record/tour-stop';
import { addShow, reschedule } from './schedule';
import {
  createInventory,
  inventoryLedger,
  refundInventory,
  resizeInventory,
  sellInventory,
} from './tickets/inventory';
import { ticketLedger } from './tickets/ledger';
import { settlement } from './tickets/settlement';

/**
 * The money of touring. It knows only what it is given, and refuses with a message that the player reads: show it under
 * a title of your own, with `titled`.
 */
export const CVTTourEngine = {
  ticketLedger,
  settlement,
  completed: isPlayed,
  addShow,
  reschedule,
  createInventory,
  sellInventory,
  inventoryLedger,
  resizeInventory,
  refundInventory,
};
