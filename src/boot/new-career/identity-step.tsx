/*
 * Shows the record sleeve and the fields for names, picture and presentation. The fields hold no
 * text of their own: each change goes into the shared draft, and the draft's new value is drawn
 * again. The stage name goes through nameArtist instead of changeDraft, because the fanbase name
 * may have to follow it.
 */
import { pickImage } from '../../core/page';
import { Chip } from '../../ui/chip';
import { closeKeyboard } from '../../ui/growing-field';
import { Icon } from '../../ui/icon';
import { Sleeve } from '../../ui/sleeve';
import { useLive } from '../../ui/use-live';
import css from './create.module.css';
import { changeDraft, draft, nameArtist } from './draft';
import { StageName } from './stage-name';

/** The step for the artist's name and picture, which are edited directly on a record sleeve. */
export function IdentityStep() {
  // The subscription draws the step again after each change of the draft, also when the dice or
  // another step made it.
  const artist = useLive(draft);
  // The name counts as replaceable while it still equals the rolled idea. With the idea "Nova X",
  // deleting the " X" makes isReplaced false. The limit of 80 on the birth name matches the cut at
  // the launch.
  return (
    <>
      <Sleeve artist={artist} id="create-avatar-preview" class={css.sleeve}>
        <button
          type="button"
          aria-label="Choose a picture"
          class={css.photo}
          onClick={() => chooseArtistPhoto()}
        >
          <span class={css.camera}>
            <Icon name="camera" />
          </span>
        </button>
        <div class={css.names}>
          <span class="label text-white/70">Artist Identity</span>
          <StageName name={artist.name} isReplaced={artist.name === artist.idea} onChange={nameArtist} />
          <input
            id="input-birth-name"
            type="text"
            dir="auto"
            maxLength={80}
            placeholder="Birth / government name (optional)"
            aria-label="Birth / government name (optional)"
            autocomplete="off"
            enterkeyhint="done"
            class={css.birthName}
            value={artist.birthName}
            onInput={({ currentTarget }) => changeDraft({ birthName: currentTarget.value })}
            onKeyDown={closeKeyboard}
          />
        </div>
      </Sleeve>
      <div class="card mt-3 py-0">
        <label class="block py-3">
          <span class="small block">Fanbase Name</span>
          <input
            id="input-fanbase"
            type="text"
            dir="auto"
            maxLength={120}
            placeholder="Moonrakers, Velvet Army, The Afterglow"
            autocomplete="off"
            enterkeyhint="done"
            class="title w-full outline-none placeholder:text-[15px] placeholder:font-normal placeholder:text-ink-3"
            value={artist.fanbaseName}
            onInput={({ currentTarget }) => changeDraft({ fanbaseName: currentTarget.value })}
            onKeyDown={closeKeyboard}
          />
        </label>
        <div class="flex min-h-[60px] items-center gap-2 border-line border-t py-2 large-text:flex-wrap">
          <span class="small flex-1 large-text:basis-full">Presentation</span>
          {(['Male', 'Female'] as const).map((sex) => (
            <Chip key={sex} isOn={artist.sex === sex} onClick={() => changeDraft({ sex })}>
              {sex}
            </Chip>
          ))}
        </div>
      </div>
    </>
  );
}

/** Lets the player choose a picture of the artist. */
export async function chooseArtistPhoto(): Promise<void> {
  // The player may take a while here. Only the avatar is written afterwards, and changeDraft
  // merges it into the draft as it is by then, so changes made in the meantime stay.
  const avatar = await pickImage();
  // Without a picture the avatar from before stays.
  if (avatar) changeDraft({ avatar });
}
