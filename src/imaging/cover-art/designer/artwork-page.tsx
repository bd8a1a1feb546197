/*
 * Lays the artwork picker over the designer while `isArtworkOpen` is true, and passes the choice
 * on to the cover.
 */
import { Page } from '../../../ui/page';
import { useLive } from '../../../ui/use-live';
import { ArtworkPicker } from '../artwork-picker';
import { addArtwork } from './add-photos';
import { isArtworkOpen } from './edit';

/** The artwork of the game, to put on the cover. */
export function ArtworkPage() {
  const close = () => isArtworkOpen.set(false);
  if (!useLive(isArtworkOpen)) return null;
  // Closes at once and doesn't wait for the picture, since `addArtwork` reports its progress
  // itself.
  const take = (path: string) => {
    close();
    void addArtwork(path);
  };
  return (
    <div class="absolute inset-0 z-10 bg-night">
      <Page title="Game Assets" onBack={close}>
        <ArtworkPicker use={take} />
      </Page>
    </div>
  );
}
