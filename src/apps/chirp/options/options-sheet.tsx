/*
 * Lists the actions that `optionsOf` allows for a post and runs the chosen one. Without a post it
 * draws nothing.
 */
import type { ChirpPost } from '../../../core/record/chirp';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { getChirpPostById } from '../find-post';
import { ChirpIcon } from '../pieces/chirp-icon';
import css from './options.module.css';
import { chooseOption, optionsOf, type PostOption } from './post-options';

/** The menu with further actions for a post. */
export function OptionsSheet({ id }: { id: ChirpPost['id'] }) {
  const post = getChirpPostById(id);
  if (!post) return null;
  const choose = (option: PostOption) => {
    // The sheet closes before the action runs, so that closing can't hit something the action
    // opens itself.
    closeBottomSheet();
    chooseOption(option, id);
  };
  // Labels are worked out from the post, so one option can read "Mute account" or "Unmute account"
  // as things stand.
  return (
    <div class={css.options}>
      {optionsOf(post).map((option) => (
        <button
          key={option.icon + option.label(post)}
          type="button"
          class={option.isDanger ? css.danger : ''}
          onClick={() => choose(option)}
        >
          <ChirpIcon name={option.icon} />
          {option.label(post)}
        </button>
      ))}
    </div>
  );
}
