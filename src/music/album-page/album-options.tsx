import { open } from '../../core/page';
import { closeModal, showChoices } from '../../shell/overlays/modal';
import { SheetRow } from '../../ui/sheet-row';

export const openAlbumOptions = (id: number): void => showChoices('Album Options', AlbumOptions, { id });

function AlbumOptions({ id }: { id: number }) {
  return (
    <div class="text-ink">
      <SheetRow
        icon="pen"
        value="Edit album info"
        line="Title and cover"
        chevron
        onClick={() => {
          closeModal();
          open('openEditProjectUI', { id });
        }}
      />
      <SheetRow
        icon="trash"
        value="Delete project"
        line="Its tracks will become singles"
        tone="danger"
        onClick={() => open('confirmDeleteProject', { id })}
      />
    </div>
  );
}
