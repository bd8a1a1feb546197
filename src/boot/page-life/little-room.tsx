import { lookForRoom } from '../../core/saving/room';
import { session } from '../../core/saving/session';
import { isNearlyFull } from '../../core/saving/timeline';
import { saveTrouble } from '../../core/saving/trouble';
import { careerMemory, forThisCareer } from '../../core/this-career';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { exportSaveBackup } from '../backup/backups';

const isTold = careerMemory(() => false);

/** Tells the player that the device is nearly full while everything can still be saved, once each time they play. */
export async function warnOfLittleRoom(): Promise<void> {
  const reason = saveTrouble.value?.reason;
  // Whoever has read that something found no room knows it.
  if (reason === 'full' || reason === 'unknown') isTold.set(true);
  if (!session.isReady || reason || isTold.value) return;
  await forThisCareer(lookForRoom());
  if (!isNearlyFull() || isTold.value) return;
  isTold.set(true);
  showModal('Almost Full', LittleRoom);
}

const LittleRoom = () => (
  <div class="flex flex-col gap-4">
    <p>
      This device is running out of space. Your career is safe for now, but one day a save may not fit. Free
      up some space, or export a backup.
    </p>
    <div class="rests-first flex flex-col gap-2">
      <MainButton onClick={closeModal}>Got it</MainButton>
      <PlainButton onClick={() => void exportSaveBackup()}>Export a backup</PlainButton>
    </div>
  </div>
);
