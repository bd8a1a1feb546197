import { pickImage } from '../../core/page';
import { fetched } from '../../core/this-career';
import { askModal, closeModal } from '../../shell/overlays/modal';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { PlainButton } from '../../ui/plain-button';
import { SheetRow } from '../../ui/sheet-row';
import { ArtworkPicker } from './artwork-picker';
import type { CoverArtRequest } from './cover-art-request';
import { visit } from './designer/visit';

export const openCoverArtMenu = (request: CoverArtRequest): void =>
  askModal('Cover Art', CoverArtMenu, request);

/** Lets the player choose between a photo, a stock picture and the cover designer. */
function CoverArtMenu(request: CoverArtRequest) {
  const { use, shape, longestEdge } = request;
  const upload = async () => {
    const cover = await pickImage({ shape, longestEdge });
    if (cover) use(cover);
  };
  const take = (path: string) => {
    closeBottomSheet();
    use(path);
  };
  const choose = (way: () => unknown) => () => {
    closeModal();
    return way();
  };
  return (
    <div class="text-ink">
      <SheetRow
        icon="wand-magic-sparkles"
        colour="var(--color-violet)"
        value="Design Cover Art"
        line="Canvas editor with text and backgrounds"
        chevron
        onClick={choose(() => design(request))}
      />
      <SheetRow
        icon="image"
        colour="var(--color-app-instapic)"
        value="Upload from Device"
        line="Use a photo or image from your library"
        chevron
        onClick={choose(upload)}
      />
      <SheetRow
        icon="layer-group"
        colour="var(--color-app-cliptok)"
        value="Use Game Asset"
        line="Pick from built-in artwork and images"
        chevron
        onClick={choose(() => openSheet('Game Assets', ArtworkPicker, { use: take }))}
      />
      <div class="mt-4">
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
      </div>
    </div>
  );
}

async function design(request: CoverArtRequest): Promise<void> {
  const asked = { ...request };
  visit.set(asked);
  try {
    const { beginDesign } = await fetched(import('./designer/begin'));
    if (visit.value === asked) await beginDesign(asked);
  } catch (fault) {
    if (visit.value === asked) visit.set(null);
    throw fault;
  }
}
