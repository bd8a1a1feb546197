/*
 * Shows one review as a full page: headline and score, facts, text, and buttons to save, share or
 * open the work. The page gets only an id and finds the review in the state, so it draws what is
 * stored there now. Facts about the work come through workOf, which finds nothing for reviews of
 * other artists. Those pages fall back to "Not listed" and have no button to open the work.
 */
import { isAlbumReview } from '../../common/critics';
import { sameId } from '../../core/ids';
import { open } from '../../core/page';
import type { Review } from '../../core/record/press';
import { state } from '../../core/state';
import { textOrName } from '../../i18n/in-language';
import { useLeaveIfGone } from '../../shell/phone/app-pages';
import { Icon } from '../../ui/icon';
import { BestNewMark } from './marks';
import { Masthead } from './masthead';
import { labelOf, releaseYearOf, reviewDay, workOf } from './reviews/facts';
import { bestNew, scoreText, shareReview } from './reviews/share';
import { isSaved, toggleSaved } from './reviews/stories';
import { Artwork, artistOf, sizeOf, titled } from './reviews-page';
import type { Pages } from './way';
import css from './zezeziz.module.css';

export function ReviewPage({ id }: Pages['review']) {
  // Ids come in two kinds, numbers or texts such as "fork-song-7", so sameId compares them instead
  // of ===.
  const review = state.reviews.find((each) => sameId(each.id, id));
  // This hook must stay above the early return, so that the hooks run in the same order on every
  // draw.
  useLeaveIfGone(review);
  if (!review) return null;
  const isAlbum = isAlbumReview(review);
  return (
    <article class={`on-paper ${css.page}`}>
      <Masthead />
      <Head review={review} />
      <dl class={css.facts}>
        <dt>Genre</dt>
        <dd>{review.genre || 'Music'}</dd>
        <dt>Label</dt>
        <dd dir="auto">{textOrName(labelOf(review) ?? 'Not listed')}</dd>
        <dt>Release year</dt>
        <dd>{releaseYearOf(review) ?? 'Not listed'}</dd>
      </dl>
      <div class={css.text}>
        <p class={css.by}>
          By Zez Eziz Staff
          <br />
          Reviewed {reviewDay(review)}
        </p>
        <p class={css.deck}>{review.blurb || `Zez Eziz’s critic review of ${review.title}.`}</p>
      </div>
      <Actions review={review} />
      {workOf(review) && (
        <button type="button" class={css.more} onClick={() => openWork(review)}>
          {isAlbum ? 'Open the album' : 'Open the song'}
          <Icon name="arrow-right" />
        </button>
      )}
    </article>
  );
}

/**
 * A "Best New" song shows the emblem and the words in place of its score. A "Best New" album keeps
 * its score and gets the words on a line below. The artwork receives a copy with isBNM off, so
 * that the mark isn't drawn on the cover as well.
 */
function Head({ review }: { review: Review }) {
  const isAlbum = isAlbumReview(review);
  // Undefined if no date can be read, and then the year is left out.
  const year = releaseYearOf(review);
  return (
    <header class={`${css.head} ${isAlbum ? '' : css.night}`}>
      <p class={css.kind}>{isAlbum ? 'Albums' : 'Tracks'}</p>
      <h1 dir="auto" class={`${css.headline} ${sizeOf(review)}`}>
        {titled(review)}
      </h1>
      <p dir="auto" class={css.who}>
        {artistOf(review)}
        {year && <span>{year}</span>}
      </p>
      <div class={css.verdict}>
        <Artwork review={{ ...review, isBNM: false }} />
        <div class={`${css.score} ${review.isBNM ? css.best : ''}`}>
          {review.isBNM && !isAlbum ? (
            <>
              <BestNewMark class={css.emblem} />
              <span>{bestNew(review)}</span>
            </>
          ) : (
            <b>{scoreText(review)}</b>
          )}
        </div>
      </div>
      {review.isBNM && isAlbum && <p class={css.honour}>{bestNew(review)}</p>}
    </header>
  );
}

function Actions({ review }: { review: Review }) {
  // Read anew on each draw. toggleSaved ends with updateUI, which brings the new label and icon.
  const isKept = isSaved(review);
  return (
    <div class={css.actions}>
      <button type="button" aria-pressed={isKept} onClick={() => toggleSaved(review)}>
        <Icon name={isKept ? 'fas fa-bookmark' : 'far fa-bookmark'} class={isKept ? css.red : ''} />
        {isKept ? 'STORY SAVED' : 'SAVE THIS STORY'}
      </button>
      <button type="button" onClick={() => shareReview(review)}>
        <Icon name="arrow-up-from-bracket" />
        SHARE TO CHIRP
      </button>
    </div>
  );
}

function openWork(review: Review): void {
  // Looked up again at the tap. The check also narrows the type for the lines below.
  const work = workOf(review);
  if (!work) return;
  // Only projects have a "songs" field, so it decides which details open.
  if ('songs' in work) open('showProjectDetails', { id: work.id });
  else open('showSongDetails', { id: work.id });
}
