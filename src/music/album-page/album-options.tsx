/*
 * Opens a sheet with what can be done to an album: edit it, save its stream table or delete it.
 * Only the id is passed in, and the rows lead to other pages by name, so nothing is changed here.
 */
import { open } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { onlyLists } from '../../sim/model/album-songs';
import { SheetRow } from '../../ui/sheet-row';
import { projectWith } from '../catalog/find';

export const openAlbumOptions = (id: number): void => showModal('Album Options', AlbumOptions, { id });

function AlbumOptions({ id }: { id: number }) {
  // Looked up by id on each render. If no album is found, the sheet still works but leaves out the
  // stream table.
  const album = projectWith(id);
  const isOut = album && isReleased(album);
  return (
    <div class="text-ink">
      <SheetRow
        icon="pen"
        value="Edit album info"
        line="Title and cover"
        chevron
        onClick={() => {
          // Comes before `open`, so that it can't close what is opened next.
          closeModal();
          open('openEditProjectUI', { id });
        }}
      />
      {isOut && (
        <SheetRow
          icon="table"
          value="Save stream table"
          line="The daily streams of every track, as a picture"
          onClick={() => {
            closeModal();
            open('captureAlbumSnapshot', { id });
          }}
        />
      )}
      <SheetRow
        icon="trash"
        value="Delete project"
        line={album && onlyLists(album) ? "You'll keep its tracks" : 'Its tracks will become singles'}
        tone="danger"
        onClick={() => open('confirmDeleteProject', { id })}
      />
    </div>
  );
}
