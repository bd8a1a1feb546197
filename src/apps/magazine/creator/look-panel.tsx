/*
 * Lets the player change the picture, layout, colour, magazine name and mood of the cover. Nothing
 * is stored here: each control sends its one change to `changeDraft`, and the new draft comes back
 * as `cover`. The choices that make no sense on a bare photo are left out while `isPlain` is set.
 */
import { pickImage } from '../../../core/page';
import { LAYOUT_NAMES } from '../../../imaging/magazine/layouts.data';
import { Chip } from '../../../ui/chip';
import { Icon } from '../../../ui/icon';
import { accentOf, type CoverDraft, changeDraft, MASTHEADS, MOODS } from '../draft';
import css from '../magazine.module.css';
import { PUBLICATIONS } from '../publications.data';
import { Choices } from './choices';

export function LookPanel({ cover }: { cover: CoverDraft }) {
  // A `photo` of null means the artist's own picture, so "Use my picture" is disabled then. "Photo
  // only" sets `isPlain` and leaves `layout` in the draft, though no layout is lit. Choosing a
  // layout has to switch `isPlain` off again, or the choice would have no effect.
  const { photo, layout, isPlain, masthead, mood } = cover;
  return (
    <>
      <div class="mb-4 grid grid-cols-2 gap-2">
        <PhotoButton icon="image" name="Choose a photo" onClick={choosePhoto} />
        <PhotoButton
          icon="user"
          name="Use my picture"
          disabled={photo === null}
          onClick={() => changeDraft({ photo: null })}
        />
      </div>
      <Choices
        label="Layout"
        names={LAYOUT_NAMES}
        chosen={isPlain ? null : layout}
        onChoose={(name) => changeDraft({ layout: name, isPlain: false })}
      >
        <Chip isOn={isPlain} onClick={() => changeDraft({ isPlain: true })}>
          Photo only
        </Chip>
      </Choices>
      {!isPlain && (
        <>
          <Colours accent={accentOf(cover)} />
          <Choices
            label="Magazine name"
            names={MASTHEADS}
            chosen={masthead}
            onChoose={(place) => changeDraft({ masthead: place })}
          />
          <Choices
            label="Mood"
            names={MOODS}
            chosen={mood}
            onChoose={(word) => changeDraft({ mood: word })}
          />
        </>
      )}
    </>
  );
}

/** Keeps the photo at the size in which the cover is printed. */
async function choosePhoto(): Promise<void> {
  const photo = await pickImage();
  // Without a picture the draft is left alone. Storing the empty result would throw away the photo
  // chosen before.
  if (photo) changeDraft({ photo });
}

interface PhotoButtonProps {
  icon: string;
  name: string;
  /**
   * Returns `unknown` so that the asynchronous `choosePhoto` fits as well as a plain change.
   * Nobody waits for the result.
   */
  onClick: () => unknown;
  disabled?: boolean;
}

/**
 * `onClick` and `disabled` travel in the rest and go straight to the button.
 */
const PhotoButton = ({ icon, name, ...button }: PhotoButtonProps) => (
  <button
    type="button"
    class="bar-text flex min-h-12 items-center justify-center gap-2 rounded-tile border border-line bg-stage px-3 text-[14px] font-[660] leading-tight active:bg-riser disabled:text-ink-3"
    {...button}
  >
    <Icon name={icon} />
    {name}
  </button>
);

/**
 * The first swatch wraps a colour input, and the others are the paper colours of the magazines.
 * The input reports while the player is still dragging, so many changes can follow each other
 * quickly, which the preview gathers into few drawings.
 */
function Colours({ accent }: { accent: string }) {
  // A colour counts as the player's own if no magazine has it. The first swatch then shows that
  // colour and is marked, otherwise it shows the rainbow. A draft without an accent arrives here
  // with its magazine's paper colour, so that magazine's swatch is pressed. The colours are
  // compared as text.
  const isOwn = PUBLICATIONS.every(({ paper }) => paper !== accent);
  return (
    <fieldset class="mb-4 min-w-0">
      <legend class="label mb-1.5">Color</legend>
      <div class="side-scroll">
        <label
          class={`${css.colour} ${isOwn ? css.chosen : ''}`}
          style={{ '--tint': isOwn ? accent : 'conic-gradient(red, yellow, lime, cyan, blue, magenta, red)' }}
        >
          <input
            type="color"
            aria-label="Any color"
            value={accent}
            onInput={({ currentTarget }) => changeDraft({ accent: currentTarget.value })}
          />
        </label>
        {PUBLICATIONS.map(({ id, name, paper }) => (
          <button
            key={id}
            type="button"
            aria-label={`The color of ${name}`}
            aria-pressed={paper === accent}
            class={css.colour}
            style={{ '--tint': paper }}
            onClick={() => changeDraft({ accent: paper })}
          />
        ))}
      </div>
    </fieldset>
  );
}
