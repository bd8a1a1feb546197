import { titleWithGuests } from '../../../common/credits';
import { formatCompact, formatNumber } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { songWith } from '../../../music/catalog/find';
import { isLedByPlayer, ownSongs } from '../../../music/catalog/ownership';
import { songLength } from '../../../music/catalog/song-length';
import { isOnSale } from '../../../music/downloads/on-sale';
import { heard } from '../../../music/downloads/price';
import { storeCredit } from '../../../music/downloads/store-chart';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { FactList } from '../../../ui/fact-list';
import { Icon } from '../../../ui/icon';
import { awardsWon } from '../awards-won';
import { Heading } from '../pieces/heading';
import { Popularity } from '../pieces/popularity';
import { Rating, Stars } from '../pieces/stars';
import { StoreRow } from '../pieces/store-row';
import { starRating } from '../ratings';
import { listenerReviews, songEditorial } from '../reviews/reviews';
import { iMusicGenreLabel, iMusicRatingCount, iMusicSongPrice, releaseDateLabel } from '../song-facts';
import { type Pages, visit } from '../way';
import css from './product.module.css';
import { DigitalMaster, ProductHeader, Rights } from './product-header';
import { ProductTabs } from './product-tabs';

/** A song of the player as a product: its price, its sales and what buyers say. */
export function SongPage({ id }: Pages['song']) {
  const song = songWith(id);
  const isThere = song && isReleased(song);
  useLeaveIfGone(isThere);
  if (!isThere) return null;
  const rating = starRating(song);
  return (
    <div class={css.page}>
      <ProductHeader
        title={titleWithGuests(song)}
        cover={song.coverArt}
        artist={storeCredit(song)}
        onArtist={() => toArtist(song)}
        lines={[iMusicGenreLabel(song), `Single · ${songLength(song)}`, `Released ${releaseDateLabel(song)}`]}
        figures={[
          [formatNumber(song.itunesBuys), 'Sold'],
          [iMusicSongPrice(song), 'Price'],
        ]}
      >
        <p class={css.stars}>
          <Stars filled={Math.floor(rating)} label={`${rating} of 5 stars`} />
          <span class="small">({formatNumber(iMusicRatingCount(song))})</span>
        </p>
      </ProductHeader>
      {!isOnSale(song) && (
        <p class="small px-edge pb-3">This song isn't for sale, so people can only stream it.</p>
      )}
      <ProductTabs
        songs={() => <TrackInfo song={song} />}
        reviews={() => <Reviews song={song} rating={rating} />}
        related={() => <Related song={song} />}
      />
    </div>
  );
}

function toArtist(song: Song): void {
  if (isLedByPlayer(song)) visit('profile');
  else open('openSoundifyArtistProfile', { name: storeCredit(song) });
}

function TrackInfo({ song }: { song: Song }) {
  const { title, streams, peakRank, itunesBuys, quality } = song;
  const awards = awardsWon(song, 'song');
  return (
    <>
      <DigitalMaster />
      <div class={css.track}>
        <div class="min-w-0 flex-1">
          <b dir="auto" class="block truncate">
            {title}
          </b>
          <span class="small">{songLength(song)}</span>
        </div>
        <Popularity streams={streams} bars={12} />
        <span class={css.price}>{iMusicSongPrice(song)}</span>
      </div>
      <Heading>Track Info</Heading>
      <div class="px-edge">
        <FactList
          class=""
          facts={[
            ['Genre', iMusicGenreLabel(song)],
            ['Released', releaseDateLabel(song)],
            ['Streams', formatCompact(streams)],
            ...(peakRank ? [['Chart Peak', `#${peakRank}`] as const] : []),
            ...(itunesBuys > 0 ? [['Sold', formatNumber(itunesBuys)] as const] : []),
            ['Quality', `${heard(quality)}/100`],
          ]}
        />
        <Awards lines={awards} />
      </div>
      <Rights artist={storeCredit(song)} />
    </>
  );
}

export const Awards = ({ lines }: { lines: readonly string[] }) => (
  <>
    {lines.map((line) => (
      <p key={line} class={css.award}>
        <Icon name="trophy" /> Award: <b>{line}</b>
      </p>
    ))}
  </>
);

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
      <p class={css.editorial}>{songEditorial(song)}</p>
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
    </>
  );
}

function Related({ song }: { song: Song }) {
  const others = ownSongs()
    .filter((each) => isOnSale(each) && !sameId(each.id, song.id))
    .sort((one, other) => other.streams - one.streams)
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
          onClick={() => visit('song', { id: each.id })}
        />
      ))}
    </>
  );
}
