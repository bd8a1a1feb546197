/*
 * Shows the list of reviews with its sections and search, and holds the helpers for title, artist
 * and artwork that the page of a single review uses too. The chosen section and the search text
 * live in the shared search state: the buttons and the form change it, and the page redraws from
 * it. A tap on a card visits the review by its id. If nothing is found, a hint takes the place of
 * the grid.
 */
import { isAlbumReview } from '../../common/critics';
import type { Review } from '../../core/record/press';
import { state } from '../../core/state';
import { asNamed } from '../../i18n/in-language';
import { drawn } from '../../i18n/sentence';
import { WayToRelease } from '../../music/catalog/way-on';
import { EmptyState } from '../../ui/empty-state';
import { Unrolling } from '../../ui/growing';
import { SearchForm } from '../../ui/search-field';
import { useLive } from '../../ui/use-live';
import { WholeWords } from '../../ui/whole-words';
import { BestNewMark } from './marks';
import { Masthead, SEARCH } from './masthead';
import { coverOf, reviewDay } from './reviews/facts';
import { bestNew } from './reviews/share';
import { choose, found, SECTIONS, search, searchFor } from './sections';
import { way } from './way';
import css from './zezeziz.module.css';

/** All reviews, the newest first. */
export function ReviewsPage() {
  // Following the search state here also redraws Nothing, which reads search.value without
  // following it itself.
  const { section, text } = useLive(search);
  const reviews = found(state.reviews);
  return (
    <div class={`on-paper ${css.page}`}>
      <Masthead />
      <h1 class={css.section}>{section.name}</h1>
      <nav aria-label="Review categories" class={css.sections}>
        {SECTIONS.map((each) => (
          <button
            key={each.id}
            type="button"
            aria-current={each === section ? 'page' : undefined}
            onClick={() => choose(each)}
          >
            {each.name}
          </button>
        ))}
      </nav>
      <SearchForm
        id={SEARCH}
        label="Search by title, artist or genre"
        placeholder="Search reviews, artists or genres"
        value={text}
        onInput={searchFor}
        class={css.search}
      />
      <p class={css.note}>
        <span class={css.ten}>10</span>
        <span>
          <b>Music, on the record.</b>
          Quality-based critic reviews. Save your favourite stories.
        </span>
      </p>
      {reviews.length > 0 ? (
        <div class={css.grid}>
          <Unrolling items={reviews} onePhone={6}>
            {(review) => <Card key={review.id} review={review} />}
          </Unrolling>
        </div>
      ) : (
        <Nothing />
      )}
    </div>
  );
}

/** Titles of songs stand in quotation marks, those of albums don't. */
export const titled = (review: Review): string =>
  isAlbumReview(review) ? review.title : `“${review.title}”`;

/** Long titles are set smaller. */
export const sizeOf = ({ title }: Review): string => (title.length > 32 ? css.long! : '');

/**
 * An empty artist counts as the player, whose current name is used.
 */
export const artistOf = ({ artist }: Review): string => artist || state.name;

/**
 * Hands over the id, not the review. The page looks it up in state.reviews again, so the id has to
 * be unique there.
 */
const read = (review: Review) => way.visit('review', { id: review.id });

/**
 * The whole card is one button, so it must not contain other buttons or links. The genre falls
 * back to "Music" if it is empty.
 */
function Card({ review }: { review: Review }) {
  return (
    <button type="button" class={css.card} onClick={() => read(review)}>
      <Artwork review={review} />
      <span class={css.kicker}>{review.genre || 'Music'}</span>
      <WholeWords class={css.title!}>{asNamed(titled(review))}</WholeWords>
      <span dir="auto" class={css.artist}>
        {artistOf(review)}
      </span>
      {review.isBNM && <b class={css.honour}>{bestNew(review)}</b>}
      <Byline review={review} />
    </button>
  );
}

const Byline = ({ review }: { review: Review }) => (
  <span class={css.byline}>
    By Zez Eziz Staff
    <br />
    {reviewDay(review)}
  </span>
);

/** The cover. Works without one get their title on a grey square. */
export function Artwork({ review }: { review: Review }) {
  // The review's own cover comes first, then that of the player's work. An empty text counts as no
  // cover, and then the title is drawn instead.
  const cover = coverOf(review);
  return (
    <span class={css.artwork}>
      {cover ? (
        <img src={cover} alt={drawn`${review.title} artwork`} loading="lazy" decoding="async" />
      ) : (
        <span dir="auto">{review.title}</span>
      )}
      {review.isBNM && <BestNewMark class={css.corner} />}
    </span>
  );
}

/**
 * Picks the hint by what emptied the list. A search text goes first, even in the saved section:
 * "abc" there gives "Try another title", not the advice to save a review. Text of blanks only
 * counts as no search. The way to a release appears only without a search, outside the saved
 * section, and while the player has no review at all.
 */
function Nothing() {
  const { section, text } = search.value;
  // Tied to the id of that section in SECTIONS. If the id changes there, it must change here.
  const isSaved = section.id === 'saved';
  return (
    <EmptyState icon="newspaper" title="No reviews here yet">
      {text.trim()
        ? 'Try another title, artist or genre.'
        : isSaved
          ? 'Save a review to find it here.'
          : 'Release music to receive reviews. Best New selections appear only when earned.'}
      {!text.trim() && !isSaved && !state.reviews.some(({ isPlayer }) => isPlayer) && <WayToRelease />}
    </EmptyState>
  );
}
