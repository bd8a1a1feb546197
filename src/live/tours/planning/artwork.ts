import { pickImage } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { changePlan } from '../draft/draft';

const LARGEST = 4 * 1024 * 1024;

export function checkArtwork({ size }: { size: number }): void {
  if (size > LARGEST) throw new Refusal('Artwork too large', 'Choose an image under 4 MB.');
}

/** Lets the player choose a picture for the tour. It is dropped if another plan is open by then. */
export async function chooseArtwork(): Promise<void> {
  const plan = state.tourDraft?.id;
  const cover = await pickImage({ checkFile: checkArtwork });
  if (cover && state.tourDraft?.id === plan) changePlan({ cover });
}
