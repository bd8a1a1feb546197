/*
 * Shows the master genres as buttons that switch a genre of the session on or off. The limits are
 * enforced by toggleGenre, so the buttons stay clickable at the maximum.
 */
import { isSameGenre, MASTER_GENRES } from '../../../data/genres';
import { showModal } from '../../../shell/overlays/modal';
import { Icon } from '../../../ui/icon';
import { useLive } from '../../../ui/use-live';
import { session } from '../session';
import css from '../studio.module.css';
import { MOST, toggleGenre } from './choices';

export const openStudioGenreSelector = (): void => showModal('Select Genres', Genres);

function Genres() {
  const genres = useLive(session)?.genres ?? [];
  return (
    <>
      <p class="small">
        Select up to {MOST} genres — {genres.length}/{MOST} selected
      </p>
      <div class="mt-3 grid grid-cols-2 gap-2 text-ink">
        {MASTER_GENRES.map((genre) => {
          // Holds the spelling stored in the session, which isSameGenre may match although it
          // differs from the button's. toggleGenre compares exact strings, so it must get the
          // stored one to remove it.
          const chosen = genres.find((each) => isSameGenre(each, genre));
          return (
            <button
              key={genre}
              type="button"
              aria-pressed={chosen !== undefined}
              class={css.genre}
              onClick={() => toggleGenre(chosen ?? genre)}
            >
              {genre}
              {chosen && <Icon name="check" class="text-[12px]" />}
            </button>
          );
        })}
      </div>
    </>
  );
}
