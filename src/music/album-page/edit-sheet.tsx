import { useState } from 'preact/hooks';
import { pickImage } from '../../core/page';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { Cover } from '../../ui/cover';
import { closeKeyboard } from '../../ui/growing-field';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { projectWith } from '../catalog/find';
import { editAlbum } from './edit-album';

export function openEditProjectUI(id: number): void {
  if (projectWith(id)) openSheet('Edit Project', EditProject, { id });
}

function EditProject({ id }: { id: number }) {
  const album = projectWith(id);
  const [title, setTitle] = useState(album?.title ?? '');
  const [cover, setCover] = useState<string | null>(null);
  const chooseCover = async () => {
    const picked = await pickImage();
    if (picked) setCover(picked);
  };
  return (
    <>
      <button
        type="button"
        aria-label="Change cover"
        class="relative mx-auto mt-1 active:opacity-70"
        onClick={chooseCover}
      >
        <Cover id="edit-proj-cover-preview" src={cover ?? album?.coverArt} size={148} radius={16} />
        <span class="absolute right-2 bottom-2 grid size-9 place-items-center rounded-full bg-black/65 text-white">
          <Icon name="camera" />
        </span>
      </button>
      <label class="mt-3 block">
        <span class="label">Title</span>
        <input
          id="edit-proj-title"
          type="text"
          dir="auto"
          autocomplete="off"
          enterkeyhint="done"
          class="mt-2 h-[52px] w-full rounded-tile border border-line bg-riser px-4 text-[16px] text-ink outline-none focus:border-violet"
          value={title}
          onInput={({ currentTarget }) => setTitle(currentTarget.value)}
          onKeyDown={closeKeyboard}
        />
      </label>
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
