import { isAlbumReview } from '../../common/critics';
import type { Review } from '../../core/record/press';
import { state } from '../../core/state';
import { WayToRelease } from '../../music/catalog/way-on';
import { useTopOf } from '../../shell/phone/app-pages';
import { EmptyState } from '../../ui/empty-state';
import { Below, Unrolling } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { SearchField } from '../../ui/search-field';
import { useLive } from '../../ui/use-live';
import { BestNewMark } from './marks';
import { Masthead } from './masthead';
import { coverOf, reviewDay } from './reviews/facts';
import { bestNew } from './reviews/share';
import { choose, found, SECTIONS, search, searchFor } from './sections';
import { way } from './way';
import css from './zezeziz.module.css';

/** The front page: the newest review large, all others below it. */
export function ReviewsPage() {
  const { section, text } = useLive(search);
  useTopOf(section);
  const [lead, ...others] = found(state.reviews);
  return (
    <div class={`on-paper ${css.page}`}>
      <Masthead>
        <button
          type="button"
          aria-label="Search reviews"
          class={css.tool}
          onClick={() => document.getElementById(SEARCH)?.focus()}
        >
          <Icon name="magnifying-glass" />
        </button>
      </Masthead>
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
      <SearchField
        id={SEARCH}
        label="Search reviews, artists or genres"
        value={text}
        onInput={searchFor}
        class={css.search}
      />
      {lead ? (
        <>
          <Lead review={lead} />
          <p class={css.note}>
            <span class={css.ten}>10</span>
            <span>
              <b>Music, on the record.</b>
              Quality-based critic reviews. Save your favourite stories.
            </span>
          </p>
          <Below>
            <div class={css.grid}>
              <Unrolling items={others} onePhone={6}>
                {(review) => <Card key={review.id} review={review} />}
              </Unrolling>
            </div>
          </Below>
        </>
      ) : (
        <Nothing />
      )}
    </div>
  );
}

const SEARCH = 'zezeziz-search';

/** Titles of songs stand in quotation marks, those of albums don't. */
export const titled = (review: Review): string =>
  isAlbumReview(review) ? review.title : `“${review.title}”`;

/** Long titles are set smaller. */
export const sizeOf = ({ title }: Review): string => (title.length > 32 ? css.long! : '');

export const artistOf = ({ artist }: Review): string => artist || state.name;

const read = (review: Review) => way.visit('review', { id: review.id });

function Lead({ review }: { review: Review }) {
  return (
    <button type="button" class={css.lead} onClick={() => read(review)}>
      <Artwork review={review} />
      <Genre review={review} />
      <span dir="auto" class={`${css.headline} ${sizeOf(review)}`}>
        {titled(review)}
      </span>
      <span dir="auto" class={css.artist}>
        {artistOf(review)}
      </span>
      <span class={css.teaser}>{review.blurb}</span>
      <Byline review={review} />
    </button>
  );
}

function Card({ review }: { review: Review }) {
  return (
    <button type="button" class={css.card} onClick={() => read(review)}>
      <Artwork review={review} />
      <Genre review={review} />
      <span dir="auto" class={css.title}>
        {titled(review)}
      </span>
      <span dir="auto" class={css.artist}>
        {artistOf(review)}
      </span>
      <Byline review={review} />
    </button>
  );
}

const Genre = ({ review }: { review: Review }) => (
  <span class={css.kicker}>
    {review.genre || 'Music'}
    {review.isBNM && <b>{bestNew(review)}</b>}
  </span>
);

const Byline = ({ review }: { review: Review }) => (
  <span class={css.byline}>
    By Zez Eziz Staff
    <br />
    {reviewDay(review)}
  </span>
);

/** The cover. Works without one get their title on a grey square. */
export function Artwork({ review }: { review: Review }) {
  const cover = coverOf(review);
  return (
    <span class={css.artwork}>
      {cover ? (
        <img src={cover} alt="" loading="lazy" decoding="async" />
      ) : (
        <span dir="auto">{review.title}</span>
      )}
      {review.isBNM && <BestNewMark class={css.corner} />}
    </span>
  );
}

function Nothing() {
  const { section, text } = search.value;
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
