/*
 * Lets the player put a picture on a story and post it. The story being made lives in `newStory`,
 * which has to be set before the page opens, as `openCamera` does. The photo picker and the cover
 * menu both write their picture into its `img`, and `useLive` redraws the page with it. Sharing
 * hands over to `postStoryNow`, which reads the picture from there, so nothing has to be passed
 * along.
 */
import { open, pickImage } from '../../../core/page';
import { inSense } from '../../../i18n/in-language';
import { goBack } from '../../../shell/router/path';
import { Icon } from '../../../ui/icon';
import { PlainButton } from '../../../ui/plain-button';
import { SignButton } from '../../../ui/sign-button';
import { useLive } from '../../../ui/use-live';
import { Face } from '../pieces/face';
import { Dark } from '../pieces/look';
import { way } from '../way';
import { newStory, postStoryNow } from './post-story';
import css from './stories.module.css';

async function takePhoto(): Promise<void> {
  // Both the big view and the Gallery button end up here, so a second photo simply takes the place
  // of the first.
  const img = await newStory.forThisOne(pickImage({ shape: '9:16' }));
  // Without a picture the story stays as it is, and a photo chosen earlier is kept.
  if (img) newStory.change({ img });
}

function shoot(): void {
  // The first half of a double tap has posted the story. The second half would post another one, without a photo.
  if (!newStory.value) return;
  // Posting sets `newStory` to null. That is what lets the check above stop a second tap, so the
  // check has to come before this call.
  postStoryNow();
  way.goToTab('home');
}

/**
 * Label and icon of each tool. They appear once there is a picture, in a list that is hidden from
 * screen readers because nothing in it can be pressed.
 */
const TOOLS = [
  ['Text', 'font'],
  ['Sticker', 'face-smile'],
  ['Filter', 'wand-magic-sparkles'],
] as const;

/** Where the player makes a story. Tools and modes only belong to its look. */
export function NewStoryPage() {
  // This is null once the story is posted, so everything below reads it with `?.`.
  const story = useLive(newStory);
  // Decides two things: whether the view shows the picture or the invitation to add one, and
  // whether the tools are there.
  const img = story?.img;
  // The menu with the pictures may answer after this story was shared. The next one must not get its picture.
  const use = (picture: string) => newStory.value?.id === story?.id && newStory.change({ img: picture });
  return (
    <Dark>
      <div class={css.stage}>
        <h1 class="sr-only">New story</h1>
        <header class={css.head}>
          <SignButton icon="xmark" label="Close" class="size-12 text-[20px]" onClick={goBack} />
          <span aria-hidden="true" class={css.music}>
            <Icon name="music" /> Add Music
          </span>
        </header>
        <div class={css.finder}>
          <button type="button" class={css.view} onClick={takePhoto}>
            {img ? (
              <img src={img} alt={inSense('Your story', 'on Instapic')} />
            ) : (
              <span class={css.invite}>
                <Icon name="camera" />
                Tap to add photo
              </span>
            )}
          </button>
          {img && (
            <ul aria-hidden="true" class={css.tools}>
              {TOOLS.map(([name, icon]) => (
                <li key={name}>
                  <Icon name={icon} />
                  {inSense(name, 'of a picture')}
                </li>
              ))}
            </ul>
          )}
        </div>
        <div class="px-edge py-3">
          <PlainButton onClick={() => open('coverArtMenu', { use })}>Use a cover</PlainButton>
        </div>
        <p aria-hidden="true" class={css.modes}>
          <span>Boomerang</span>
          <b>Story</b>
          <span>Reel</span>
        </p>
        <div class={css.shutter}>
          <button type="button" class={css.aside} onClick={takePhoto}>
            <Face size={34} />
            Gallery
          </button>
          <button type="button" aria-label="Share story" class={css.shoot} onClick={shoot} />
          <span aria-hidden="true" class={css.aside}>
            <Icon name="rotate" />
            Flip
          </span>
        </div>
      </div>
    </Dark>
  );
}
