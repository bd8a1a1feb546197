import { shrinkPhoto } from '../../core/images/intake';
import { updateUI } from '../../core/page';
import { NO_CAREER } from '../../core/record/identity';
import { currentSlot } from '../../core/saving/app-state';
import { state } from '../../core/state';
import { changeDraft } from './draft';

/** Gives the artist a face. A large photo takes its time: they may be on stage by then, or another career open. */
export async function updateCreateAvatar(file: File): Promise<void> {
  const slot = currentSlot();
  const picture = await shrinkPhoto(file);
  if (!picture) return;
  changeDraft({ avatar: picture });
  if (currentSlot() !== slot) return;
  state.avatar = picture;
  if (state.name !== NO_CAREER) updateUI();
}
