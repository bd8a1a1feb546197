import { open } from '../../../core/page';
import { getPlayerPlatformAvatar } from '../../../core/player-profile';
import { state } from '../../../core/state';
import { partyPhotos } from '../../../life/events/party';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import css from './own-pictures.module.css';

const MOST = 10;

/** The player's profile picture, their last parties, their latest film and their newest covers. */
function ownPictures(): string[] {
  const covers = [...state.projects, ...state.songs].map(({ coverArt }) => coverArt);
  const latest = [...partyPhotos(), state.movies[0]?.poster];
  const pictures = [getPlayerPlatformAvatar(), ...latest, ...covers].filter(Boolean) as string[];
  return [...new Set(pictures)].slice(0, MOST);
}

interface OwnPicturesProps {
  /** Lets the player choose a photo from their phone. */
  onCamera: () => unknown;
  use: (picture: string) => void;
}

/** Pictures to choose from: photos on the phone, the player's covers, and pictures that come with the game. */
export const OwnPictures = ({ onCamera, use }: OwnPicturesProps) => (
  <div class={`side-scroll ${css.shelf}`}>
    <button type="button" class={css.from} onClick={onCamera}>
      <Icon name="camera" />
      Your phone
    </button>
    {ownPictures().map((picture) => (
      <button
        key={picture}
        type="button"
        aria-label="Add this picture"
        class={css.own}
        onClick={() => use(picture)}
      >
        <Cover src={picture} size="76px" radius={4} />
      </button>
    ))}
    <button type="button" class={css.from} onClick={() => open('coverArtMenu', { use })}>
      <Icon name="images" />
      More pictures
    </button>
  </div>
);
