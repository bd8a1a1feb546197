import { inLanguage, textOrName } from '../../../i18n/in-language';
import '@fontsource/dm-serif-display/latin.css';
import '@fontsource/dm-serif-display/latin-ext.css';
import { state } from '../../../core/state';
import { chartCover } from '../../../data/pictures';
import css from './poster.module.css';

interface PosterProps {
  film: {
    title: string;
    genre: string;
    poster: string;
    studio?: string;
    director?: string;
  };
  /** The player's name stands above the title. */
  isStar?: boolean;
  /** Any CSS width. The height follows. */
  width?: string;
  class?: string;
}

/** The share of the width that letters may take, and the width of one letter by genre, in ems. */
const ROOM = 86;
const LETTER: Readonly<Record<string, number>> = {
  Action: 1.04,
  Thriller: 0.47,
  'Science Fiction': 1,
  Comedy: 0.82,
  Animation: 0.82,
  Drama: 0.62,
  Romance: 0.55,
  Musical: 0.66,
};
const USUAL_LETTER = 0.7;
/** Lines are never quite full, so the title may take one more. */
const LINES = 3.2;

/** A film poster: a picture, the title in letters that fit the genre, and the credits in thin type. */
export function FilmPoster({ film, isStar, width, class: classes = '' }: PosterProps) {
  const { title, genre, poster, studio, director } = film;
  const [name = '', more] = title.split(/(?:: | · )(.*)/s);
  const letter = LETTER[genre] ?? USUAL_LETTER;
  const longest = Math.max(5, ...name.split(/\s+/).map(({ length }) => length));
  // No word may be broken, and long titles have to fit on a few lines.
  const size = Math.max(6, Math.min(17, ROOM / (longest * letter), (LINES * ROOM) / (name.length * letter)));
  return (
    <span aria-hidden="true" data-genre={genre} class={`${css.poster} ${classes}`} style={{ width }}>
      <img
        class="fills-frame"
        src={poster || chartCover(1)}
        alt=""
        loading="lazy"
        decoding="async"
        draggable={false}
      />
      <span class={css.print} style={{ '--size': size }}>
        {isStar && (
          <span dir="auto" class={`line-clamp-2 ${css.star}`}>
            {state.name}
          </span>
        )}
        <b dir="auto" class={`line-clamp-4 ${css.title}`}>
          {name || inLanguage('Untitled')}
        </b>
        {more && (
          <span dir="auto" class={css.more}>
            {more}
          </span>
        )}
        {(studio || director) && (
          <span dir="auto" class={css.credits}>
            {[textOrName(studio), director && inLanguage(`Directed by ${director}`)]
              .filter(Boolean)
              .join(' · ')}
          </span>
        )}
      </span>
    </span>
  );
}
