/*
 * Shows a cover and a title field and reports each change to its parent, which holds the values. A
 * new cover comes either from an image the player picks or from the cover designer, and both end
 * in the same callback. The component itself remembers just the title it started with, to tell
 * when a reminder about the cover is due.
 */
import { useState } from 'preact/hooks';
import { isDataImage } from '../../core/images/picture';
import { open, pickImage } from '../../core/page';
import { Cover } from '../../ui/cover';
import { closeKeyboard } from '../../ui/growing-field';
import { Icon } from '../../ui/icon';
import { Pill } from '../../ui/pill';

interface CoverAndTitleProps {
  cover?: string | null;
  title: string;
  onCover: (cover: string) => void;
  onTitle: (title: string) => void;
  /**
   * The parent chooses the ids of the cover and the input, so they have to be unique on its page.
   */
  coverId: string;
  titleId: string;
}

/** Lets the player change the cover and title of a finished song or album. */
export function CoverAndTitle(props: CoverAndTitleProps) {
  const { cover, title, onCover, onTitle, coverId, titleId } = props;
  // Preact uses the initial value on the first render alone, so this stays the old title while the
  // player types. If the title then differs and the cover is an embedded image, the reminder
  // appears. Typing the old title again hides it.
  const [before] = useState(title);
  const upload = async () => {
    // If no picture comes back, the present cover is kept.
    const picture = await pickImage();
    if (picture) onCover(picture);
  };
  return (
    <>
      <button
        type="button"
        aria-label="Change cover"
        class="relative mx-auto mt-1 active:opacity-70"
        onClick={upload}
      >
        <Cover id={coverId} src={cover} size={148} radius={16} />
        <span class="absolute right-2 bottom-2 grid size-9 place-items-center rounded-full bg-black/65 text-white">
          <Icon name="camera" />
        </span>
      </button>
      <p class="mt-2.5 text-center">
        <Pill icon="palette" onClick={() => open('coverArtMenu', { title, use: onCover })}>
          Design a cover
        </Pill>
      </p>
      <label class="mt-3 block">
        <span class="label">Title</span>
        <input
          id={titleId}
          type="text"
          dir="auto"
          autocomplete="off"
          enterkeyhint="done"
          class="mt-2 h-[52px] w-full rounded-tile border border-line bg-riser px-4 text-[16px] text-ink outline-none focus:border-violet"
          value={title}
          onInput={({ currentTarget }) => onTitle(currentTarget.value)}
          onKeyDown={closeKeyboard}
        />
      </label>
      {title !== before && isDataImage(cover) && (
        <p class="small mt-2">Your cover stays as it is. If the old title is on it, change that too.</p>
      )}
    </>
  );
}
