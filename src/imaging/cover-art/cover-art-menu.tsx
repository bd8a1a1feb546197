/*
 * Opens a modal with three ways to a cover and passes the result to the `use` of the request. A
 * photo and a stock picture arrive there directly, while the designer receives a copy of the whole
 * request and calls `use` when its cover is finished.
 */
import { pickImage } from '../../core/page';
import { askModal, closeModal } from '../../shell/overlays/modal';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { PlainButton } from '../../ui/plain-button';
import { SheetRow } from '../../ui/sheet-row';
import { ArtworkPicker } from './artwork-picker';
import type { CoverArtRequest } from './cover-art-request';
import { beginDesign } from './designer/begin';

export const openCoverArtMenu = (request: CoverArtRequest): void =>
  askModal('Cover Art', CoverArtMenu, request);

/** Lets the player choose between a photo, a stock picture and the cover designer. */
function CoverArtMenu(request: CoverArtRequest) {
  const { use, shape, longestEdge } = request;
  const upload = async () => {
    // Without a picture, `use` isn't called and the old cover stays.
    const cover = await pickImage({ shape, longestEdge });
    if (cover) use(cover);
  };
  // Closes the sheet before the path is handed over, so whatever `use` shows doesn't compete with
  // it.
  const take = (path: string) => {
    closeBottomSheet();
    use(path);
  };
  // Returns a click handler, so nothing runs while the menu is drawn. The modal closes first, then
  // the chosen way opens.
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
        onClick={choose(() => beginDesign({ ...request }))}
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
