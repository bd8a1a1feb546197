/*
 * Opens a bottom sheet for changing an album's title and cover. What is typed or picked stays in
 * the sheet's own state until the button hands it to editAlbum, so closing the sheet before that
 * leaves the album as it was.
 */
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { MainButton } from '../../ui/main-button';
import { useTyped } from '../../ui/use-typed';
import { CoverAndTitle } from '../catalog/cover-and-title';
import { projectWith } from '../catalog/find';
import { editAlbum } from './edit-album';

export function openEditProjectUI(id: number): void {
  if (projectWith(id)) openSheet('Edit Project', EditProject, { id });
}

function EditProject({ id }: { id: number }) {
  const album = projectWith(id);
  const { text: title, picture: cover, change } = useTyped({ text: album?.title });
  return (
    <>
      <CoverAndTitle
        cover={cover ?? album?.coverArt}
        title={title}
        onCover={(picture) => change({ picture })}
        onTitle={(text) => change({ text })}
        coverId="edit-proj-cover-preview"
        titleId="edit-proj-title"
      />
      <div class="mt-3">
        <MainButton
          onClick={() => {
            // A blank title makes editAlbum throw, so closeBottomSheet isn't reached and the sheet
            // stays open with the typed values.
            editAlbum(id, { title, cover });
            closeBottomSheet();
          }}
        >
          SAVE CHANGES
        </MainButton>
      </div>
    </>
  );
}
