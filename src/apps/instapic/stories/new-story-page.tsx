import { effort, inOneLine, whyNotPay } from '../../../common/price';
import { open, pickImage } from '../../../core/page';
import { goBack } from '../../../shell/router/path';
import { Icon } from '../../../ui/icon';
import { PlainButton } from '../../../ui/plain-button';
import { useLive } from '../../../ui/use-live';
import { Dark } from '../pieces/look';
import { way } from '../way';
import { hasStoryThisWeek, newStory, postStoryNow, STORY } from './post-story';
import css from './stories.module.css';

async function takePhoto(): Promise<void> {
  const img = await newStory.forThisOne(pickImage({ shape: '9:16' }));
  if (img) newStory.change({ img });
}

function shoot(): void {
  // The first half of a double tap has posted the story. The second half would post another one, without a photo.
  if (!newStory.value) return;
  postStoryNow();
  way.goToTab('home');
}

/** Where the player makes a story. */
export function NewStoryPage() {
  const story = useLive(newStory);
  const img = story?.img;
  // The menu with the pictures may answer after this story was shared. The next one must not get its picture.
  const use = (picture: string) => newStory.value?.id === story?.id && newStory.change({ img: picture });
  const brings = inOneLine(effort(STORY.energy ?? 0), hasStoryThisWeek() ? '' : '+2 Buzz');
  return (
    <Dark>
      <div class={css.stage}>
        <header class={css.head}>
          <h1 class={css.title}>New story</h1>
          <button type="button" aria-label="Close" class={css.close} onClick={goBack}>
            <Icon name="xmark" />
          </button>
        </header>
        <button type="button" class={css.finder} onClick={takePhoto}>
          {img ? (
            <img src={img} alt="Your story" />
          ) : (
            <span class={css.invite}>
              <Icon name="camera" />
              Tap to add photo
            </span>
          )}
        </button>
        <div class="px-edge py-3">
          <PlainButton onClick={() => open('coverArtMenu', { use })}>Use a cover</PlainButton>
        </div>
        <div class={css.shutter}>
          <button type="button" aria-label="Share story" onClick={shoot} />
          <span>{whyNotPay(STORY) ?? inOneLine('Story', brings)}</span>
        </div>
      </div>
    </Dark>
  );
}
