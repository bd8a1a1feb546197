/*
 * Shows the draft as a form and offers to share it. Each field takes its value from the draft and
 * writes changes straight back, so the page keeps no copy of its own, and the cards and the audio
 * page can change the same post. Photos arrive from the phone or from the cover menu, and both
 * ways end in `addPhotos`. Sharing publishes the draft, empties it and moves to the profile.
 */
import { handleOf } from '../../../common/accounts';
import { open } from '../../../core/page';
import { whyNot } from '../../../core/refusal';
import { inSense } from '../../../i18n/in-language';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { Page } from '../../../ui/page';
import { PlainButton } from '../../../ui/plain-button';
import { SelectField } from '../../../ui/select-field';
import { SheetRow } from '../../../ui/sheet-row';
import { SignButton } from '../../../ui/sign-button';
import { Switch } from '../../../ui/switch';
import { TextField } from '../../../ui/text-field';
import { useLive } from '../../../ui/use-live';
import { showCard } from '../pieces/look';
import { Photos } from '../pieces/photos';
import print from '../pieces/print.module.css';
import { LONGEST_CAPTION } from '../post-facts';
import { PlaceChoice, Sound, TagChoice } from './choices';
import css from './composer.module.css';
import { addPhotos, choosePhotos, draft, removePhoto } from './draft';
import { checkPost, MOST_PHOTOS } from './publish';
import { share } from './visit';

/**
 * Each pair is the stored value and its label. The form casts the selected value without checking
 * it, so the first entries must match the audiences in `PostOrder`. The choice has an effect on
 * the numbers: 500 likes become 350 for 'followers'.
 */
const AUDIENCES = [
  ['everyone', 'Everyone'],
  ['followers', 'Followers'],
] as const;

/** The page on which the player makes a post. */
export function ComposerPage() {
  const post = useLive(draft);
  // Must stay above the early return, because hooks have to run in the same order on every render,
  // also when there is no draft.
  useLeaveIfGone(post);
  // The draft becomes null as soon as a post is shared, which can happen while this page is still
  // up. Everything below relies on a post.
  if (!post) return null;
  // `songId` is not taken out here, because `Sound` gets the whole post.
  const { images, caption, tag, place, audience, hidesLikes } = post;
  // The menu with the pictures may answer after the player has begun another post, which must not get this picture.
  const addPicture = (picture: string) => draft.value?.id === post.id && addPhotos([picture]);
  // `checkPost` runs again on each render, so the obstacle follows the draft. It reports the first
  // problem in this order: a career break, no photo, too little energy. Caption, song, tag and
  // place are optional. The same check runs once more when the post is published. Both ways to add
  // pictures disappear at ten photos. With nine, choosing three more is still possible, and
  // `addPhotos` keeps the first ten of the twelve.
  return (
    <Page
      title="New post"
      dock={
        <MainButton obstacle={whyNot(() => checkPost(post))} onClick={share}>
          Share
        </MainButton>
      }
    >
      {images.length > 0 ? (
        <div class={`${print.print} ${css.print}`}>
          <Photos photos={images} onRemove={removePhoto} />
          {images.length < MOST_PHOTOS && (
            <SignButton icon="plus" label="Add photos" class={css.more} onClick={choosePhotos} />
          )}
        </div>
      ) : (
        <button type="button" class={css.empty} onClick={choosePhotos}>
          <span>
            <Icon name="images" />
            <b class="text-[17px]">Select photos</b>
            <span class="mt-1 text-[13px]">Choose up to 10 photos</span>
          </span>
        </button>
      )}
      {images.length < MOST_PHOTOS && (
        <div class="my-4">
          <PlainButton onClick={() => open('coverArtMenu', { use: addPicture })}>Add a cover</PlainButton>
        </div>
      )}
      <div class="mt-2">
        <TextField
          id="insta-caption"
          label="Caption"
          placeholder="Add a caption…"
          rows={2}
          longest={LONGEST_CAPTION}
          value={caption}
          onChange={(written) => draft.change({ caption: written })}
        />
      </div>
      <Sound post={post} />
      <div class="card mt-6 py-1">
        <SheetRow
          icon="user-tag"
          value="Tag people"
          trailing={tag && <bdi class="text-ink-2">@{handleOf(tag).toLowerCase()}</bdi>}
          chevron
          onClick={() => showCard('Tag People', TagChoice)}
        />
        <SheetRow
          icon="location-dot"
          value="Add location"
          trailing={place && <span class="text-ink-2">{place}</span>}
          chevron
          onClick={() => showCard('Add Location', PlaceChoice)}
        />
      </div>
      <div class="mt-4">
        <SelectField
          id="ig-post-audience"
          label={inSense('Audience', 'who can see it')}
          options={AUDIENCES}
          value={audience}
          onChange={(value) => draft.change({ audience: value as typeof audience })}
        />
      </div>
      <div class="mt-4 flex min-h-11 items-center justify-between gap-2">
        <span class="font-[620]">Hide like count</span>
        <Switch
          label="Hide like count"
          isOn={hidesLikes}
          onChange={(isOn) => draft.change({ hidesLikes: isOn })}
        />
      </div>
      <p class="small mt-3">Choose who sees this post and how its reactions appear.</p>
    </Page>
  );
}
