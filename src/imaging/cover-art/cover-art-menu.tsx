import { notBuiltScreen } from '../../core/not-built';
import { pickImage } from '../../core/page';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { openSheet } from '../../shell/overlays/sheet';
import { PlainButton } from '../../ui/plain-button';
import { SheetRow } from '../../ui/sheet-row';
import { ArtworkPicker } from './artwork-picker';

export interface CoverArtRequest {
  /** Of the release: the designer writes it on the cover. */
  title?: string;
  /** Gets a data URL, or the path of a picture that comes with the game. What is saved and said stands there. */
  use: (cover: string) => unknown;
}

const designCover = notBuiltScreen('Cover Designer');

export const openCoverArtMenu = (request: CoverArtRequest): void =>
  showModal('Cover Art', CoverArtMenu, request);

/** Three ways to a cover. */
function CoverArtMenu({ title, use }: CoverArtRequest) {
  const upload = async () => {
    const cover = await pickImage();
    if (cover) use(cover);
  };
  const choose = (way: () => unknown) => () => {
    closeModal();
    way();
  };
  return (
    <div class="text-ink">
      <SheetRow
        icon="wand-magic-sparkles"
        colour="var(--color-violet)"
        value="Design Cover Art"
        line="Canvas editor with text and backgrounds"
        chevron
        onClick={choose(() => designCover({ title, use }))}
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
        onClick={choose(() => openSheet('Game Assets', ArtworkPicker, { use }))}
      />
      <div class="mt-4">
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
      </div>
    </div>
  );
}
