import { persistence } from '../../platform/store/store';
import { clearingSlot } from '../saving/slot-clearing';
import { avatarRecord, imageRecords } from './buckets';
import { forgetSlotPictures } from './slot-pictures';

/** Removes all pictures of a slot. Nobody has to wait for it: all writes into the slot do. */
export function removeImageStore(slot: number): Promise<void> {
  forgetSlotPictures(slot);
  const removal = removeRecords([...imageRecords(slot), avatarRecord(slot)]);
  clearingSlot(slot, removal);
  return removal;
}

async function removeRecords(keys: string[]): Promise<void> {
  for (const key of keys) await persistence.remove(key);
}
