/*
 * Lists the genres of MASTER_GENRES as buttons in a bottom sheet. A tap writes the genre into the
 * shared draft and closes the sheet.
 */
import { MASTER_GENRES } from '../../data/genres';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { hueOf } from '../../ui/initials';
import css from './create.module.css';
import { changeDraft, draft } from './draft';

export function openGenreSelector(): void {
  openSheet('Select Genre', Genres);
}

function selectGenre(genre: string): void {
  changeDraft({ genre });
  closeBottomSheet();
}

/**
 * Reads the draft without subscribing to it, which is enough because a choice closes the sheet at
 * once.
 */
function Genres() {
  return (
    <div class="grid grid-cols-2 gap-2">
      {MASTER_GENRES.map((genre) => (
        <button
          key={genre}
          type="button"
          aria-pressed={genre === draft.value.genre}
          class={`${css.option} justify-start gap-2.5 px-3.5`}
          onClick={() => selectGenre(genre)}
        >
          <i class={css.genreDot} style={{ '--hue': hueOf(genre) }} />
          {genre}
        </button>
      ))}
    </div>
  );
}
