import { showToast } from '../../core/page';
import { saveGlobalAppState } from '../../core/slots/app-state';
import { forThisCareer } from '../../core/this-career';
import { mourned } from '../../life/death/death';
import { confirmDeleteArtist } from './delete-career';

/** The career is only deleted once its grave is stored, because the grave is all that is left of it. */
export async function startNewLife(): Promise<void> {
  if (!mourned.value) return;
  const isStored = async () => (await forThisCareer(saveGlobalAppState())) === true;
  if ((await isStored()) || (await isStored())) await confirmDeleteArtist();
  else showToast('Not Saved', 'Nothing was deleted. Free some space first.', 'error');
}
