import { useState } from 'preact/hooks';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { MainButton } from '../../ui/main-button';
import { CoverAndTitle } from '../catalog/cover-and-title';
import { projectWith } from '../catalog/find';
import { editAlbum } from './edit-album';

export function openEditProjectUI(id: number): void {
  if (projectWith(id)) openSheet('Edit Project', EditProject, { id });
}

function EditProject({ id }: { id: number }) {
  const album = projectWith(id);
  const [title, setTitle] = useState(album?.title ?? '');
  const [cover, setCover] = useState<string | null>(null);
  return (
    <>
      <CoverAndTitle
        cover={cover ?? album?.coverArt}
        title={title}
        onCover={setCover}
        onTitle={setTitle}
        coverId="edit-proj-cover-preview"
        titleId="edit-proj-title"
      />
      <div class="mt-3">
        <MainButton
          onClick={() => {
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
