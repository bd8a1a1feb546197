/*
 * Builds the product page of one song from its id, once the song is found and released. The page
 * works out the star rating and shares it between the header and the reviews, while the tabs get
 * functions that close over the song and run when their part is shown. Links from here lead back
 * to the profile, to the artist's page elsewhere or to another song of the store.
 */
import { counted } from '../../../common/counted';
import { songArtists, titleWithGuests } from '../../../common/credits';
import { formatCompact, formatNumber } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { open } from '../../../core/page';
import { bestPlaceOf } from '../../../core/record/chart-run';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { songWith } from '../../../music/catalog/find';
import { isLedByPlayer } from '../../../music/catalog/ownership';
import { artistOf } from '../../../music/catalog/song-facts';
import { heard } from '../../../music/downloads/price';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { FactList } from '../../../ui/fact-list';
import { awardsWon } from '../awards-won';
import { Heading } from '../pieces/heading';
import { Popularity } from '../pieces/popularity';
import { Rating, Stars } from '../pieces/stars';
import { StoreRow } from '../pieces/store-row';
import { iMusicRatingCount, starRating } from '../ratings';
import { listenerReviews, songEditorial } from '../reviews/reviews';
import { bestFirst, iMusicGenreLabel, iMusicSongPrice, releaseDateLabel } from '../song-facts';
import { songLength } from '../song-length';
import { type Pages, way } from '../way';
import css from './product.module.css';
import { Awards, DigitalMaster, ProductHeader, Rights, WriteReview } from './product-header';
import { ProductTabs } from './product-tabs';

/** A song of the player as a product: its price, its sales and what buyers say. */
export function SongPage({ id }: Pages['song']) {
  const song = songWith(id);
  // TypeScript carries this check through the constant, so after the early return the song is
  // known to exist. That works only while both are const.
  const isThere = song && isReleased(song);
  // Must stay above the return, as hooks have to run in the same order on each render, also when
  // the song is gone.
  useLeaveIfGone(isThere);
  if (!isThere) return null;
  // Computed once, so the header and the Reviews tab start from the same number.
  const rating = starRating(song);
  return (
    <div class={css.page}>
      <ProductHeader
        title={titleWithGuests(song)}
        cover={song.coverArt}
        artist={songArtists(song)}
        onArtist={() => toArtist(song)}
        lines={[
          iMusicGenreLabel(song),
          `Single · ${songLength(song)}`,
          `Released ${releaseDateLabel(song)}`,
          figuresOf(song),
        ]}
        rating={[rating, formatNumber(iMusicRatingCount(song))]}
        price={iMusicSongPrice(song)}
        sold={formatNumber(song.itunesBuys)}
      />
      <ProductTabs
        songs={() => <TrackInfo song={song} />}
        reviews={() => <Reviews song={song} rating={rating} />}
        related={() => <Related song={song} />}
      />
    </div>
  );
}

/**
 * Joins only the figures that exist, so no dot is left without a neighbour. A song with a peak of
 * 3 and no purchases gives its streams and "Peak #3", and one without either gives the streams
 * alone.
 */
function figuresOf(song: Song): string {
  const { streams, itunesBuys } = song;
  const peak = bestPlaceOf(song);
  return [
    `${formatCompact(streams)} streams`,
    ...(peak ? [`Peak #${peak}`] : []),
    ...(itunesBuys > 0 ? [counted(itunesBuys, 'purchase')] : []),
  ].join(' · ');
}

/**
 * A song led by the player goes back to the profile within the store. For others, where the player
 * is a guest, the leading artist's page is opened by name, as the store's profile only shows the
 * player.
 */
function toArtist(song: Song): void {
  if (isLedByPlayer(song)) way.returnTo('profile');
  else open('openSoundifyArtistProfile', { name: artistOf(song) });
}

/**
 * The table has the bare title, while the header of the page adds the guests. Peak and purchases
 * are spread into the facts as lists of one or none, so a song without them has no empty rows.
 */
function TrackInfo({ song }: { song: Song }) {
  const { title, streams, itunesBuys, quality } = song;
  // A falsy place means that there is no peak to show, and the "Chart Peak" fact is left out.
  const peak = bestPlaceOf(song);
  const awards = awardsWon(song, 'song');
  return (
    <>
      <DigitalMaster />
      <table class={css.table}>
        <thead>
          <tr>
            <th>Name</th>
            <th>Duration</th>
            <th>Popularity</th>
            <th>Price</th>
          </tr>
        </thead>
        <tbody>
          <tr>
            <td>
              <b dir="auto">{title}</b>
            </td>
            <td>{songLength(song)}</td>
            <td>
              <Popularity streams={streams} bars={12} />
            </td>
            <td>
              <span class={css.price}>{iMusicSongPrice(song)}</span>
            </td>
          </tr>
        </tbody>
      </table>
      <Heading>Track Info</Heading>
      <div class="px-edge">
        <FactList
          class=""
          facts={[
            ['Genre', iMusicGenreLabel(song)],
            [inSense('Released', 'on a date'), releaseDateLabel(song)],
            ['Streams', formatCompact(streams)],
            ...(peak ? [['Chart Peak', `#${peak}`] as const] : []),
            ...(itunesBuys > 0 ? [['Purchases', formatNumber(itunesBuys)] as const] : []),
            ['Quality', `${heard(quality)}/100`],
          ]}
        />
        <Awards lines={awards} />
      </div>
      <Rights artist={state.name} />
    </>
  );
}

/**
 * Takes the rating from the page instead of computing it again. The reviews are keyed by user, so
 * a name must not appear twice in the list for one song.
 */
function Reviews({ song, rating }: { song: Song; rating: number }) {
  return (
    <>
      <Heading>Ratings & Reviews</Heading>
      <Rating
        rating={rating}
        quality={song.quality}
        ratings={`${formatNumber(iMusicRatingCount(song))} ratings`}
      />
      <Heading>iMusic Editorial</Heading>
      <p dir="auto" class={css.editorial}>
        {songEditorial(song)}
      </p>
      <ul class={css.reviews} aria-label="What listeners say">
        {listenerReviews(song).map(({ user, stars, text }) => (
          <li key={user}>
            <p class="flex items-center justify-between gap-3">
              <b>{user}</b>
              <Stars filled={stars} />
            </p>
            <p dir="auto" class="mt-1 break-words">
              {text}
            </p>
          </li>
        ))}
      </ul>
      <WriteReview />
    </>
  );
}

function Related({ song }: { song: Song }) {
  // The song is removed before the cut. If it is among the first six, the seventh moves up, and
  // the row still has six when there are enough others. The order of bestFirst is kept.
  const others = bestFirst()
    .filter((each) => !sameId(each.id, song.id))
    .slice(0, 6);
  return (
    <>
      <Heading>{`More by ${state.name}`}</Heading>
      {others.length === 0 && <p class="px-edge text-ink-2">No other releases yet.</p>}
      {others.map((each) => (
        <StoreRow
          key={each.id}
          title={titleWithGuests(each)}
          line={`${iMusicGenreLabel(each)} · ${formatCompact(each.streams)} streams`}
          cover={each.coverArt}
          price={iMusicSongPrice(each)}
          onClick={() => way.visit('song', { id: each.id })}
        />
      ))}
    </>
  );
}
