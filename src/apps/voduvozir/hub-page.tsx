/*
 * Draws the first page of the app: the rating of the whole career, some figures, the newest
 * reviews and a card for each reviewed work. `HubPage` has the reviews grouped into works and
 * hands these down, so the parts agree on titles, covers and averages. The chosen tab lives in
 * `vodUvozirFilter` and narrows the cards, their count and the figures about works, but not the
 * header or the recent reviews. Cards, winners and recent lines lead to the 'work' page with the
 * id of their work.
 */
import { averageOf, careerStars, totalOf } from '../../common/fan-rating';
import { quoted } from '../../common/quoted';
import { firstLetters, formatNumber } from '../../core/format';
import { sameId } from '../../core/ids';
import { sumOf } from '../../core/numbers';
import { getPlayerPlatformAvatar } from '../../core/player-profile';
import { state } from '../../core/state';
import { WayToRelease } from '../../music/catalog/way-on';
import { Avatar } from '../../ui/avatar';
import { Cover } from '../../ui/cover';
import { EmptyState } from '../../ui/empty-state';
import { Below, Unrolling } from '../../ui/growing';
import { PictureBar } from '../../ui/picture-bar';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { moodOf, opinionOf } from './mood';
import { Backdrop, Histogram, Message, Stars } from './pieces';
import {
  fanReviews,
  latestReviews,
  type Reviewed,
  reviewedWorks,
  roughly,
  shown,
  TABS,
  topBy,
  vodUvozirFilter,
} from './reviewed';
import css from './voduvozir.module.css';
import { way } from './way';

/** With fewer reviews, what stands below them is in the first view. */
const FEW = 3;

/** What fans think of the artist, and of each work. */
export function HubPage() {
  const tab = useLive(vodUvozirFilter);
  const all = reviewedWorks();
  // Grouping goes through all reviews, so the first result is used again when no tab narrows it.
  // `all` is needed on the other tabs as well: the header counts both songs and projects, and a
  // recent review may be about either.
  const works = tab === 'all' ? all : reviewedWorks(tab);
  return (
    <div class={css.page}>
      <PictureBar title={state.name} class={css.plain} />
      <Hero works={all} />
      <Figures works={works} />
      <Recent works={all} />
      <div class={css.tabs}>
        <SegmentedTabs
          tabs={TABS}
          current={tab}
          onChange={(next) => vodUvozirFilter.set(next)}
          label="Kinds of works"
        />
      </div>
      <p class={css.count}>{works.length === 1 ? '1 item' : `${works.length} items`}</p>
      <Below isNear={fanReviews().length < FEW}>
        <Works works={works} />
      </Below>
    </div>
  );
}

function Works({ works }: { works: readonly Reviewed[] }) {
  if (works.length > 0)
    return (
      <div class={css.cards}>
        <Unrolling items={works} onePhone={2}>
          {(work) => <Card key={work.id} work={work} />}
        </Unrolling>
      </div>
    );
  // This also appears when only the chosen tab is empty, as for an artist whose songs have reviews
  // but who has no reviewed project. The way to a release is offered only if there are no reviews
  // of any kind.
  return (
    <EmptyState icon="microphone" title="No reviews yet">
      Release music and fans will start leaving reviews each week.
      {fanReviews().length === 0 && <WayToRelease />}
    </EmptyState>
  );
}

function Hero({ works }: { works: readonly Reviewed[] }) {
  // These are the stars of the career as a whole, not a sum over `works`, so the total can be
  // higher than the number of reviews still listed.
  const counts = careerStars();
  const total = totalOf(counts);
  const average = averageOf(counts);
  // Rounded before the word is chosen, so that word, trophy and number agree: 4.46 is printed as
  // 4.5 and is therefore ACCLAIMED, where the raw average would give FAVORABLE. Without reviews it
  // stays undefined, which leads to a dash and NO REVIEWS. The histogram is then left out, since
  // its bars are divided by the total.
  const printed = average === undefined ? undefined : shown(average);
  const { word, colour } = moodOf(printed, 'hub');
  const albums = works.filter(({ isAlbum }) => isAlbum).length;
  // Whatever isn't an album is a song: 7 works with 2 albums leave 5 songs.
  const songs = works.length - albums;
  return (
    <header class={css.hero}>
      <Backdrop src={getPlayerPlatformAvatar()} />
      <div class={`bar-text ${css.bar}`}>
        <p>
          <b>VODUVOZIR</b>
          Fan Reviews & Ratings
        </p>
      </div>
      <div class={css.identity}>
        <span class={css.face}>
          <Avatar name={state.name} picture={getPlayerPlatformAvatar()} size={68} />
          {printed !== undefined && printed >= 4 && (
            <span style={{ background: colour }}>{printed >= 4.5 ? '🏆' : '⭐'}</span>
          )}
        </span>
        <div>
          <h1 dir="auto">{state.name}</h1>
          <p>
            {formatNumber(total)} total {total === 1 ? 'review' : 'reviews'} · {songs}{' '}
            {songs === 1 ? 'song' : 'songs'} · {albums} {albums === 1 ? 'project' : 'projects'}
          </p>
        </div>
      </div>
      <div class={total > 0 ? css.average : css.silent}>
        <div class={css.total}>
          <span class={css.mood} style={{ background: colour }}>
            {word}
          </span>
          <b class={css.mean}>{printed?.toFixed(1) ?? '—'}</b>
          {printed !== undefined && <Stars rating={printed} colour={colour} />}
        </div>
        {total > 0 && <Histogram counts={counts} height={40} />}
      </div>
    </header>
  );
}

function Figures({ works }: { works: readonly Reviewed[] }) {
  // Likes and viral reviews are counted over all the player's reviews and stay the same on each
  // tab. The number of works and the two winners follow the tab.
  const reviews = fanReviews();
  if (reviews.length === 0) return null;
  const likes = sumOf(reviews, (review) => review.likes || 0);
  const viral = reviews.filter(({ isViral }) => isViral).length;
  // On a tie the first work wins, and as works are sorted by streams, that is the more played one.
  // A tab without works gives undefined, and both winners are left out.
  const best = topBy(works, ({ average }) => average);
  // Shown only from two reviews on, as with one review each no work would stand out.
  const most = topBy(works, ({ total }) => total);
  return (
    <div class={css.figures}>
      <Figure figure={roughly(likes)} name="Total Likes" />
      <Figure figure={String(works.length)} name="Reviewed" />
      {viral > 0 && <Figure figure={String(viral)} name="🔥 Viral" />}
      {best && <Winner work={best} name="Best Rated" figure={`${best.average.toFixed(1)}★`} />}
      {most && most.total > 1 && (
        <Winner work={most} name="Most Reviewed" figure={`${formatNumber(most.total)} reviews`} />
      )}
    </div>
  );
}

const Figure = ({ figure, name }: { figure: string; name: string }) => (
  <p class={css.figure}>
    <b>{figure}</b>
    {name}
  </p>
);

const Winner = ({ work, name, figure }: { work: Reviewed; name: string; figure: string }) => (
  <button type="button" class={css.winner} onClick={() => way.visit('work', { id: work.id })}>
    <Cover src={work.cover} size={44} />
    <span>
      {name}
      <b dir="auto" class="truncate">
        {work.title}
      </b>
      {figure}
    </span>
  </button>
);

function Recent({ works }: { works: readonly Reviewed[] }) {
  // A review has no cover of its own, so it is borrowed from the work with the same id. `sameId`
  // is used for this because an id may be a number or text.
  const latest = latestReviews();
  if (latest.length === 0) return null;
  return (
    <section class={css.recent}>
      <h2>RECENT ACTIVITY</h2>
      {latest.map(({ id, songId, songTitle, rating, reviewer, week, text }) => (
        <button key={id} type="button" class={css.line} onClick={() => way.visit('work', { id: songId })}>
          <span class={css.small}>
            <Cover src={works.find((work) => sameId(work.id, songId))?.cover} size={48} />
            <b style={{ background: opinionOf(rating).colour }}>{rating}</b>
          </span>
          <span class={css.workText}>
            <b dir="auto" class={css.workTitle}>
              {songTitle}
            </b>
            @{reviewer} · Wk {week}
            <span dir="auto" class={css.begun}>
              {quoted(`${firstLetters(text, 40)}…`)}
            </span>
          </span>
        </button>
      ))}
    </section>
  );
}

function Card({ work }: { work: Reviewed }) {
  // `average` already has one decimal, so the word fits the printed number here too. The bar takes
  // 20% for each star: 4.2 fills 84%.
  const { id, title, isAlbum, reviews, stars, total, average, cover } = work;
  const { word, colour } = moodOf(average, 'card');
  // One review is printed on the card, so the rest is one less than the total. The total counts
  // all stars ever given, while `reviews` has only those still listed: with 12 stars and 3 listed
  // reviews the card says "+ 11 more reviews", but doesn't promise to show them all.
  const others = total - 1;
  // The whole card is one button, and a button may hold only inline content, which is why its
  // parts are spans.
  return (
    <button type="button" class={css.card} onClick={() => way.visit('work', { id })}>
      <span class={css.top}>
        <Backdrop src={cover} />
      </span>
      <span class={css.work}>
        <span class={css.small}>
          <Cover src={cover} size={64} />
          {isAlbum && <b>EP</b>}
        </span>
        <span class={css.workText}>
          <b dir="auto" class={css.workTitle}>
            {title}
          </b>
          {isAlbum ? 'Project' : 'Song'} · {others === 0 ? '1 review' : `${formatNumber(total)} reviews`}
          {stars[5] > 0 && <em>⭐ PERFECT</em>}
        </span>
        <span class={css.result} style={{ color: colour }}>
          <b>{average.toFixed(1)}</b>
          {word}
          <Stars rating={average} colour={colour} />
        </span>
      </span>
      <span class={css.track}>
        <i style={{ width: `${Math.round(average * 20)}%`, background: colour }} />
      </span>
      <Message review={topBy(reviews, ({ likes }) => likes || 0)!} />
      {others > 0 && (
        <span class={css.rest}>
          + {formatNumber(others)} more {others === 1 ? 'review' : 'reviews'}
          {reviews.length === total && ' · Tap to see all'}
        </span>
      )}
    </button>
  );
}
