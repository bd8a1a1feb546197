/*
 * Builds the product page of one album from its id. The tracks are put in playing order once, and
 * the same rows feed the header's figures and the tabs. A row may lack a song of the career, so
 * factsOf gives both kinds the same shape, which the helpers for length, price, hits and ratings
 * can take. The tabs receive functions instead of finished content, so a part is built when its
 * tab is shown.
 */
import { titleWithGuests } from '../../../common/credits';
import { formatCompact, formatNumber } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { cameOutAsHit } from '../../../core/record/song';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { projectWith } from '../../../music/catalog/find';
import { ownSongsOf, playingOrder, type TrackRow } from '../../../music/catalog/tracks';
import { averageQuality, priceOfOwnSongs, priceOfTrackList } from '../../../music/downloads/price';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { FactList } from '../../../ui/fact-list';
import { Growing } from '../../../ui/growing';
import { awardsWon } from '../awards-won';
import { Heading } from '../pieces/heading';
import { Popularity } from '../pieces/popularity';
import { Rating } from '../pieces/stars';
import { StoreRow } from '../pieces/store-row';
import { iMusicRatingCount, starRating } from '../ratings';
import { albumEditorial } from '../reviews/reviews';
import {
  counted,
  iMusicGenreLabel,
  iMusicSongPrice,
  isStoreHit,
  priceLabel,
  releaseDateLabel,
} from '../song-facts';
import { albumLength, songLength } from '../song-length';
import { type Pages, way } from '../way';
import css from './product.module.css';
import { Awards, DigitalMaster, ProductHeader, Rights, WriteReview } from './product-header';
import { ProductTabs } from './product-tabs';

/** An album of the player as a product. */
export function AlbumPage({ id }: Pages['album']) {
  const album = projectWith(id);
  // Stands before the early return because hooks must run in the same order on each render. It
  // gets a falsy value both when no project has this id and when the project isn't out.
  useLeaveIfGone(album && isReleased(album));
  if (!album) return null;
  // The number of rows also picks the kind through kindOf: 3 tracks make a "Single Collection", 4
  // to 6 an "EP" and 7 or more an "Album".
  const tracks = playingOrder(album);
  // One entry for each row, in the same order. A row without a song gets no buyers and a peakRank
  // of 0, so hits and length can be taken over the whole list.
  const facts = tracks.map(factsOf);
  const hits = facts.filter(isStoreHit).length;
  // Worked out once for the header and the "Album Price" fact, so both show the same text.
  const price = priceLabel(priceOfTrackList(album));
  // The dot is part of this text, so an album without tracks shows its count with no separator
  // left hanging.
  const length = tracks.length > 0 ? ` · ${albumLength(facts)}` : '';
  return (
    <div class={css.page}>
      <ProductHeader
        title={album.title}
        cover={album.coverArt}
        artist={state.name}
        onArtist={() => way.returnTo('profile')}
        lines={[
          `${iMusicGenreLabel(album)} · ${kindOf(tracks.length)}`,
          `${counted(tracks.length, 'Track')}${length}`,
          `Released ${releaseDateLabel(album)}`,
          ...(hits > 0 ? [counted(hits, 'Chart Hit')] : []),
        ]}
        price={price}
        sold={formatNumber(album.itunesBuys)}
      />
      <ProductTabs
        songs={() => <Tracks album={album} tracks={tracks} price={price} />}
        reviews={() => <Reviews album={album} tracks={tracks} />}
        related={() => <Related album={album} />}
      />
    </div>
  );
}

/** The store only counts the tracks, whatever the player calls the album. */
const kindOf = (tracks: number): string => (tracks >= 7 ? 'Album' : tracks >= 4 ? 'EP' : 'Single Collection');

/** Tracks of the label's artists aren't songs of the career. They have no price of their own, nor any buyers. */
const factsOf = (track: TrackRow) =>
  track.song ?? { ...track, id: 0, itunesBuys: 0, peakRank: 0, releaseEvent: undefined };

/**
 * Expects rows that are already in playing order and draws them as they come. The track number is
 * the key of a row, so it must be unique within the album. With no tracks the facts below are
 * still drawn, so averageQuality is also called with an empty list.
 */
function Tracks({ album, tracks, price }: { album: Project; tracks: readonly TrackRow[]; price: string }) {
  return (
    <>
      <p class={css.editorial}>
        <span dir="auto">{albumEditorial(album, tracks)}</span> <b class={css.more}>more</b>
      </p>
      <DigitalMaster />
      <p class={css.heads}>
        <span>Name</span>
        <span>{inSense('Pop', 'popularity')}</span>
        <span>Price</span>
      </p>
      {tracks.length === 0 && <p class="px-edge text-ink-2">No released tracks yet.</p>}
      <Growing onePhone={12}>
        {tracks.map((track) => (
          <Track key={track.trackNumber} track={track} />
        ))}
      </Growing>
      <Heading>Album Info</Heading>
      <div class="px-edge">
        <FactList
          class=""
          facts={[
            ['Genre', iMusicGenreLabel(album)],
            ['Tracks', tracks.length],
            ['Avg Quality', `${Math.round(averageQuality(tracks))}/100`],
            ['Album Price', price],
          ]}
        />
        <Awards lines={awardsWon(album, 'project')} />
      </div>
      <Rights artist={state.name} />
    </>
  );
}

/**
 * A row with a song shows its title with guests. A row without one shows the plain title and adds
 * the artist underneath, as that isn't the artist named in the page's header.
 */
function Track({ track }: { track: TrackRow }) {
  const { song, title, artist, streams, trackNumber } = track;
  // Hit, length and price are read from these facts and not from song, which may be undefined
  // here.
  const facts = factsOf(track);
  return (
    <div class={css.track}>
      <span class={css.number}>{trackNumber}</span>
      <div class="min-w-0 flex-1">
        <b dir="auto" class="block truncate">
          {song ? titleWithGuests(song) : title}
        </b>
        {!song && (
          <span dir="auto" class="small block truncate">
            {artist}
          </span>
        )}
        <span class="small">{cameOutAsHit(facts) ? 'Chart Hit' : `${formatCompact(streams)} streams`}</span>
      </div>
      <span class={css.meter}>
        <Popularity streams={streams} bars={9} />
        <span class="small">{songLength(facts)}</span>
      </span>
      <span class={css.price}>{iMusicSongPrice(facts)}</span>
    </div>
  );
}

function Reviews({ album, tracks }: { album: Project; tracks: readonly TrackRow[] }) {
  // Rounded before it is used, so the stars and the quality given to Rating come from the same
  // whole number.
  const quality = Math.round(averageQuality(tracks));
  // Adds up the ratings of the single tracks, starting at 0 for an album without any. Rows without
  // a song go in with 0 purchases.
  const ratings = tracks.reduce((sum, track) => sum + iMusicRatingCount(factsOf(track)), 0);
  return (
    <>
      <Heading>Ratings & Reviews</Heading>
      <Rating rating={starRating({ quality }).toFixed(1)} quality={quality} ratings={formatNumber(ratings)} />
      <Heading>iMusic Editorial</Heading>
      <p class={css.editorial}>{albumEditorial(album, tracks)}</p>
      <WriteReview />
    </>
  );
}

function Related({ album }: { album: Project }) {
  // The album itself is taken out before the cut to four, so it never uses up a place. Projects
  // keep the order that they have in the state.
  const others = state.projects.filter((each) => isReleased(each) && !sameId(each.id, album.id)).slice(0, 4);
  return (
    <>
      <Heading>{`More by ${state.name}`}</Heading>
      {others.length === 0 && <p class="px-edge text-ink-2">No other albums yet.</p>}
      {others.map((each) => {
        // Songs that aren't out yet are dropped first, so the number of tracks and the price of
        // the row are based on the same list.
        const songs = ownSongsOf(each).filter(isReleased);
        return (
          <StoreRow
            key={each.id}
            title={each.title}
            line={`${counted(songs.length, 'track')} · ${iMusicGenreLabel(each)}`}
            cover={each.coverArt}
            price={priceLabel(priceOfOwnSongs(songs))}
            onClick={() => way.visit('album', { id: each.id })}
          />
        );
      })}
    </>
  );
}
