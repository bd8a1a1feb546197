import { notBuiltScreen } from '../../core/not-built';
import { pickImage } from '../../core/page';
import { closeModal, showChoices } from '../../shell/overlays/modal';
import { openSheet } from '../../shell/overlays/sheet';
import { PlainButton } from '../../ui/plain-button';
import { SheetRow } from '../../ui/sheet-row';
import { ArtworkPicker } from './artwork-picker';

export interface CoverArtRequest {
  /** The title of the release, for covers made in the designer. */
  title?: string;
  /** Called with a data URL, or with the path of a stock picture. It must save the cover and tell the player. */
  use: (cover: string) => unknown;
}

const designCover = notBuiltScreen('Cover Designer');

export const openCoverArtMenu = (request: CoverArtRequest): void =>
  showChoices('Cover Art', CoverArtMenu, request);

/** Lets the player choose between a photo, a stock picture and the cover designer. */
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
