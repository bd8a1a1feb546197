import { sameId } from '../../core/ids';
import { state } from '../../core/state';
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { Cover } from '../../ui/cover';
import { coverOf, labelOf, releaseYearOf } from './reviews/facts';
import { bestNew, scoreText, shareReview } from './reviews/share';
import { isSaved, toggleSaved } from './reviews/stories';
import { type Pages, way } from './way';

const PAGES: PageEntries<Pages> = { reviews: { draw: ReviewsPage }, review: { draw: ReviewPage } };

export const ZezEzizApp = () => <AppPages way={way} pages={PAGES} />;

function ReviewsPage() {
  return (
    <div class="p-4">
      {state.reviews.map(({ id, title, artist }) => (
        <button key={id} type="button" class="block py-3" onClick={() => way.visit('review', { id })}>
          {title} · {artist}
        </button>
      ))}
    </div>
  );
}

function ReviewPage({ id }: Pages['review']) {
  const review = state.reviews.find((each) => sameId(each.id, id));
  if (!review) return null;
  return (
    <div class="p-4">
      <Cover src={coverOf(review)} class="size-40" />
      <h1>{review.title}</h1>
      <p>
        {scoreText(review)} {review.isBNM && bestNew(review)}
      </p>
      <p>{review.blurb}</p>
      <p>
        {labelOf(review)} {releaseYearOf(review)}
      </p>
      <button type="button" onClick={() => toggleSaved(review)}>
        {isSaved(review) ? 'STORY SAVED' : 'SAVE THIS STORY'}
      </button>
      <button type="button" disabled={review.isOnChirp} onClick={() => shareReview(review)}>
        {review.isOnChirp ? 'ON CHIRP' : 'SHARE TO CHIRP'}
      </button>
    </div>
  );
}
