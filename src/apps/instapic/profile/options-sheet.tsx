/*
 * Offers the player's actions for one post in a bottom sheet, and holds the caption editor and the
 * question before a deletion. The changes themselves are made in `post-options`; the code here
 * picks labels, closes what is open and decides where the player goes next. Ids are passed along
 * and not posts, so each part looks the post up again when it is drawn.
 */
import { captionOf } from '../../../common/posts';
import type { InstapicPost } from '../../../core/record/social';
import { state } from '../../../core/state';
import { closeModal } from '../../../shell/overlays/modal';
import { confirmSheet } from '../../../shell/overlays/question';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { MainButton } from '../../../ui/main-button';
import { SheetRow } from '../../../ui/sheet-row';
import { TextField } from '../../../ui/text-field';
import { useTyped } from '../../../ui/use-typed';
import { InCard, showCard } from '../pieces/look';
import { LONGEST_CAPTION, postWith } from '../post-facts';
import { way } from '../way';
import { changeCaption, chooseMark, deletePost, type Mark } from './post-options';

type Id = InstapicPost['id'];

/** Opens the actions for a post of the player. */
export const openPostOptions = (id: Id): void => openSheet('Post options', Options, { id });

/** The actions that switch something on and off, with the label for each case. */
const MARKS: Record<Mark, readonly [off: string, on: string, icon: string]> = {
  igSaved: ['Save post', 'Remove from saved', 'bookmark'],
  igPinned: ['Pin to profile', 'Unpin from profile', 'thumbtack'],
  igArchived: ['Archive post', 'Restore to profile', 'box-archive'],
  igHideLikes: ['Hide like count', 'Show like count', 'heart'],
};

/**
 * Draws nothing when the post is gone. The rows are in three cards, with the deletion alone in the
 * last.
 */
function Options({ id }: { id: Id }) {
  const post = postWith(id);
  if (!post) return null;
  // Wraps an action for a row. The sheet closes first, because some actions open a card or a
  // question of their own, and a close that came afterwards could hit that one instead.
  const choose = (act: () => void) => () => {
    closeBottomSheet();
    act();
  };
  // The label names what a click will do and not how things are: a pinned post offers "Unpin from
  // profile". A mark that was never set is undefined and counts as off.
  const mark = (of: Mark) => {
    const [off, on, icon] = MARKS[of];
    return <SheetRow icon={icon} value={post[of] ? on : off} onClick={choose(() => chooseMark(id, of))} />;
  };
  return (
    <>
      <div class="card py-1">
        {mark('igSaved')}
        <SheetRow
          icon="chart-simple"
          value="Insights"
          onClick={choose(() => way.visit('insights', { id }))}
        />
      </div>
      <div class="card py-1">
        {mark('igPinned')}
        {mark('igArchived')}
        {mark('igHideLikes')}
        <SheetRow
          icon="pen"
          value="Edit caption"
          onClick={choose(() => showCard('Edit caption', CaptionEditor, { id }))}
        />
      </div>
      <div class="card py-1">
        <SheetRow icon="trash" value="Delete post" tone="danger" onClick={choose(() => askToDelete(id))} />
      </div>
    </>
  );
}

/**
 * Edits a copy of the caption, so the post stays as it is until the player saves.
 */
function CaptionEditor({ id }: { id: Id }) {
  const post = postWith(id);
  const { text: caption, change } = useTyped({ text: post ? captionOf(post) : '' });
  // Saving an unchanged caption leaves the post alone, since `changeCaption` returns early, but
  // the card still closes and the post's page opens.
  const save = () => {
    changeCaption(id, caption);
    closeModal();
    way.visit('post', { id });
  };
  return (
    <InCard>
      <TextField
        id="ig-caption-edit"
        label="Caption"
        placeholder="Add a caption…"
        rows={4}
        longest={LONGEST_CAPTION}
        value={caption}
        onChange={(text) => change({ text })}
      />
      <div class="mt-4">
        <MainButton onClick={save}>Save caption</MainButton>
      </div>
    </InCard>
  );
}

/**
 * The post is deleted only in the callback, after the player has agreed.
 */
const askToDelete = (id: Id): void =>
  confirmSheet(
    'This removes the post from your save and cannot be undone.',
    () => {
      // The page of the post has nothing left to draw after this, so the next step leads to the
      // profile.
      deletePost(id);
      way.goToTab('profile');
    },
    { title: 'Delete post?', yesLabel: 'Delete post', isLight: state.instapicWhiteMode },
  );
