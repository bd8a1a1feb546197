import { state } from '../../../core/state';
import { DEFAULT_AVATAR, Sleeve } from '../../../ui/sleeve';
import { getSoundifyProfilePic } from '../profile-picture';
import css from './artist.module.css';

/**
 * The player's photo, as large as its place. Without one, a dark figure stands in lights in the colours of their genre.
 */
export function MyPhoto() {
  const photo = getSoundifyProfilePic();
  return (
    <div class={css.photo}>
      {photo && photo !== DEFAULT_AVATAR ? (
        <img src={photo} alt="" draggable={false} />
      ) : (
        <Sleeve artist={{ genre: state.genre, sex: state.sex, avatar: DEFAULT_AVATAR }} />
      )}
    </div>
  );
}
