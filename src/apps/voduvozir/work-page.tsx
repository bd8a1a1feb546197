/*
 * Draws the page of one reviewed work: its cover, average, shares of good and bad reviews, and the
 * messages. The id from the way is looked up in the reviewed works, and everything shown comes
 * from the entry found there. Only the cover button goes back to the catalog, to open the details
 * of the song or project itself. Share turns a count of reviews into a percentage.
 */
import { formatNumber } from '../../core/format';
import { sameId } from '../../core/ids';
import { open } from '../../core/page';
import { asNamed } from '../../i18n/in-language';
import { projectWith, songWith } from '../../music/catalog/find';
import { useLeaveIfGone } from '../../shell/phone/app-pages';
import { Cover } from '../../ui/cover';
import { CoverGlow } from '../../ui/cover-glow';
import { Growing } from '../../ui/growing';
import { PictureBar } from '../../ui/picture-bar';
import { moodOf } from './mood';
import { Histogram, Message, Stars } from './pieces';
import { reviewedWorks, roughly } from './reviewed';
import css from './voduvozir.module.css';
import type { Pages } from './way';

/** Everything that fans wrote about one work. */
export function WorkPage({ id }: Pages['work']) {
  // The id may be a number or a string, so sameId compares the two instead of ===.
  const work = reviewedWorks().find((each) => sameId(each.id, id));
  // This hook stands before the early return, so it runs in each render, also when no work was
  // found.
  useLeaveIfGone(work);
  if (!work) return null;
  // The header reads the artist's name from reviews[0], so a work needs at least one review to be
  // drawn.
  const { title, isAlbum, reviews, stars: counts, total, average, cover, streams } = work;
  const { word, colour } = moodOf(average, 'page');
  // Only one of the two lookups runs. For an album, song is simply false, and the other way round.
  const [album, song] = [isAlbum && projectWith(id), !isAlbum && songWith(id)];
  // If the catalog has neither a project nor a song for the id, the button does nothing.
  const openWork = () => {
    if (album) open('showProjectDetails', { id: album.id });
    else if (song) open('showSongDetails', { id: song.id });
  };
  // The list can hold fewer reviews than the total: with 40 of 1,200 the heading says LATEST, not
  // ALL. Sorting by likes works on a copy, because sort would reorder the work's own array.
  return (
    <div class={css.page}>
      <CoverGlow src={cover} />
      <PictureBar title={asNamed(title)} class={css.plain} />
      <header class={css.about}>
        <button type="button" aria-label={`Open ${title}`} onClick={openWork}>
          <Cover src={cover} size={148} />
        </button>
        <p class={css.kind}>{isAlbum ? '💿 PROJECT' : '🎵 SONG'}</p>
        <h1 dir="auto">{title}</h1>
        <p>
          <bdi>{reviews[0].artistName}</bdi> · {roughly(streams)} streams
        </p>
      </header>
      <div class={css.average}>
        <div class={css.total}>
          <b class={css.mean}>{average.toFixed(1)}</b>
          <span class={css.mood} style={{ background: colour }}>
            {word}
          </span>
          <Stars rating={average} colour={colour} />
        </div>
        <Histogram counts={counts} height={36} />
      </div>
      <div class={css.shares}>
        <Share name="Positive" count={counts[5] + counts[4]} total={total} colour="var(--loved)" />
        <Share name="Mixed" count={counts[3]} total={total} colour="var(--so-so)" />
        <Share name="Negative" count={counts[2] + counts[1]} total={total} colour="var(--disliked)" />
      </div>
      <h2 class={css.all}>
        {reviews.length === total ? 'ALL REVIEWS' : 'LATEST REVIEWS'} <span>{formatNumber(total)} total</span>
      </h2>
      <div class={css.messages}>
        <Growing onePhone={6}>
          {[...reviews]
            .sort((one, other) => (other.likes || 0) - (one.likes || 0))
            .map((review, place) => (
              <Message key={review.id} review={review} place={place} cover={cover} />
            ))}
        </Growing>
      </div>
    </div>
  );
}

interface ShareProps {
  name: string;
  count: number;
  total: number;
  colour: string;
}

/**
 * Each share is rounded by itself, so the three need not add up to 100: one review of each kind
 * gives 33% three times. The total must be above zero, since 0 / 0 is NaN.
 */
const Share = ({ name, count, total, colour }: ShareProps) => (
  <p>
    <b style={{ color: colour }}>{Math.round((100 * count) / total)}%</b>
    {name}
    <span>{count === 1 ? '1 review' : `${count} reviews`}</span>
  </p>
);
