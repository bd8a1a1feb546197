import { pickImage } from '../../core/page';
import { changeDraft } from './draft';

/** Gives the artist a face. */
export async function chooseArtistPhoto(): Promise<void> {
  const avatar = await pickImage();
  if (avatar) changeDraft({ avatar });
}
