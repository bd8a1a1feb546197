import { pickImage } from '../../core/page';
import { changeDraft } from './draft';

/** Lets the player choose a picture of the artist. */
export async function chooseArtistPhoto(): Promise<void> {
  const avatar = await pickImage();
  if (avatar) changeDraft({ avatar });
}
