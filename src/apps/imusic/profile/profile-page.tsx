/*
 * Draws the player's own page in the store: a hero with name and figures, then shelves for albums,
 * songs, merch and videos, and totals at the end. The list from bestFirst is fetched once and
 * shared by the hero, the song shelf and the totals, while the other sections read the state
 * themselves. The album, merch and video shelves ask useShelf how many cards to draw and pass its
 * scroll handler on to Shelf.
 */
import { useMemo } from 'preact/hooks';
import { songArtists, titleWithGuests } from '../../../common/credits';
import { formatCompact, formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import { open } from '../../../core/page';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import type { MusicVideo } from '../../../core/record/catalogue';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { typeOf } from '../../../data/merch-types';
import { SmallPicture } from '../../../imaging/products/product-picture';
import { priceOfOwnSongs } from '../../../music/downloads/price';
import { countSongsSold } from '../../../music/downloads/weekly-sales';
import { openApp } from '../../../shell/phone/open-app';
import { ownSongsByAlbum } from '../../../sim/model/album-songs';
import { FigureTile } from '../../../ui/figure-tile';
import { Below } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { textSize } from '../../../ui/text-size';
import { TileLabel } from '../../../ui/tile-label';
import { useShelf } from '../../../ui/use-shelf';
import type { Item } from '../item';
import { Card, Shelf, SongShelf } from '../pieces/shelf';
import { StoreHeader } from '../pieces/store-header';
import { bestFirst, counted, iMusicSongPrice, isChartHit, isStoreHit, priceLabel } from '../song-facts';
import { way } from '../way';
import css from './profile.module.css';

/** So many songs are easier to read on a page of their own. */
const MANY = 40;

/** The player as an artist of the store, with everything that they sell there. */
export function ProfilePage() {
  // The order matters below, because Totals takes the first entry as the top song. With 40 songs
  // the shelf has no link to the full list, and with 41 it does.
  const songs = bestFirst();
  // Once for each visit, and before anything is drawn.
  useMemo(countSongsSold, []);
  // The sections are rendered after this body has run, so the sales that Hero and Totals read from
  // the state are read after countSongsSold was called.
  return (
    <>
      <StoreHeader />
      <Hero hits={songs.filter(isChartHit).length} />
      <Albums />
      <SongShelf
        title="Songs"
        note={counted(songs.length, 'Track')}
        seesAll={songs.length > MANY ? () => way.visit('songs') : undefined}
        items={songs.map(itemOf)}
      />
      {songs.length === 0 && <p class="px-edge text-ink-2">No songs released yet.</p>}
      <Below>
        <Merch />
        <Videos />
        <Totals songs={songs} />
      </Below>
    </>
  );
}

/** The artists without the player's own name, if there are others: "ft. Ida Marlow". */
function othersOn(song: Song): string {
  // For the player "Vera Lune", the credit "Vera Lune ft. Ida Marlow" is cut after 9 letters and a
  // space, which leaves "ft. Ida Marlow".
  const artists = songArtists(song);
  const others = artists.slice(state.name.length + 1);
  // Checking the name alone isn't enough. For a player called "Vera", the credit "Vera Lune" also
  // starts with the name, but the rest is "Lune", so the whole credit is kept. A song without
  // others leaves an empty rest and shows the full name too.
  return artists.startsWith(state.name) && /^(ft\.|&) /.test(others) ? others : artists;
}

/**
 * The artist is always the player, also on songs led by somebody else, and the line names the
 * others. The badge asks isStoreHit, while the hero's count of hits asks isChartHit, so the two
 * needn't agree.
 */
const itemOf = (song: Song): Item & { line: string } => ({
  key: String(song.id),
  title: titleWithGuests(song),
  artist: state.name,
  line: `${othersOn(song)} · ${formatCompact(song.streams)} streams`,
  isHit: isStoreHit(song),
  cover: song.coverArt,
  price: iMusicSongPrice(song),
  isExplicit: song.explicit,
  to: { song: song.id },
});

function Hero({ hits }: { hits: number }) {
  // Without a picture, the section gets the bare class and no image is drawn.
  const picture = getPlayerPlatformAvatar();
  return (
    <section class={`${css.hero} ${picture ? '' : css.bare}`}>
      {picture && <img src={picture} alt="" draggable={false} />}
      <h2 dir="auto" class={css.name} style={{ fontSize: textSize(nameSize(getPlayerPlatformName())) }}>
        {getPlayerPlatformName()}
      </h2>
      <p class="small">
        {state.genre || 'Pop'} · {formatCompact(state.fans)} Fans
      </p>
      <ul class={css.chips}>
        <li>{formatNumber(state.itunesSales)} Sales</li>
        {hits > 0 && <li>{counted(hits, 'Chart Hit')}</li>}
        <li>{state.genre || 'Pop'}</li>
        <li>
          <Icon name="circle-check" /> Verified Artist
        </li>
      </ul>
    </section>
  );
}

/** Long names of bands must leave something of the picture. */
function nameSize(name: string): number {
  // Spreading the name counts code points, so an emoji such as 🎤 counts as one and not as two.
  const { length } = [...name];
  // Both limits are inclusive: 16 characters still get 40, 17 to 30 get 30, and 31 or more get 24.
  if (length <= 16) return 40;
  return length <= 30 ? 30 : 24;
}

/**
 * Relies on the songs being sorted best first, since the top song is simply the first one. An
 * empty list gives 0 streams and a dash.
 */
function Totals({ songs }: { songs: readonly Song[] }) {
  const streams = songs.reduce((sum, song) => sum + song.streams, 0);
  return (
    <section class="px-edge pt-8">
      <div class="grid grid-cols-2 gap-2">
        <FigureTile label="Total Sales" figure={formatNumber(state.itunesSales)} />
        <FigureTile label="Revenue" figure={`$${formatNumber(Math.floor(state.itunesRevenue))}`} />
        <FigureTile label="Total Streams" figure={formatCompact(streams)} />
        <div class={`figure-tile ${css.top}`}>
          <TileLabel>Top Song</TileLabel>
          <b dir="auto" class="line-clamp-2">
            {songs[0]?.title ?? <span class="text-ink-3">—</span>}
          </b>
        </div>
      </div>
    </section>
  );
}

/** Only cards near the visible ones exist, so that a shelf with hundreds of them opens at once. */
const CARDS = 3;

function Albums() {
  const albums = state.projects.filter(isReleased);
  // Called before the return for an empty list, because hooks must run on each render. It counts
  // released albums only, the same list that is cut below.
  const { shown, onScroll } = useShelf(albums.length, CARDS);
  if (albums.length === 0) return null;
  // Fetched once for all the cards. The keys are strings, so the album's id is turned into one for
  // the lookup, and an album without an entry gets an empty list.
  const tracks = ownSongsByAlbum();
  return (
    <Shelf title="Albums" note={counted(albums.length, 'Release')} onScroll={onScroll}>
      {albums.slice(0, shown).map((album) => (
        <Album key={album.id} album={album} songs={(tracks.get(String(album.id)) ?? []).filter(isReleased)} />
      ))}
    </Shelf>
  );
}

/**
 * One song that came out as a mega hit is enough for the badge. Only the songs passed in count for
 * badge and price, and Albums has already removed the unreleased ones.
 */
const Album = ({ album, songs }: { album: Project; songs: readonly Song[] }) => (
  <Card
    title={album.title}
    line={album.artistCredit || state.name}
    cover={album.coverArt}
    badges={songs.some(({ releaseEvent }) => releaseEvent === 'mega_hit') ? ['HIT'] : []}
    price={priceLabel(priceOfOwnSongs(songs))}
    onClick={() => way.visit('album', { id: album.id })}
  />
);

/**
 * Unlike the shelves of albums and videos, this one stays when it is empty and says so.
 */
function Merch() {
  const { merch } = state;
  const { shown, onScroll } = useShelf(merch.length, CARDS);
  return (
    <Shelf title="Merch" note={counted(merch.length, 'Item')} onScroll={onScroll}>
      {merch.length === 0 && <p class="text-ink-2">No merch created yet.</p>}
      {merch.slice(0, shown).map((item) => (
        <Card
          key={item.id}
          title={item.name}
          line={typeOf(item.type)?.name ?? item.type ?? 'Merch'}
          picture={<SmallPicture look={item} />}
          price={priceLabel(count(item.price))}
          onClick={() => open('openMerchDetail', { id: item.id })}
        />
      ))}
    </Shelf>
  );
}

function Videos() {
  // Videos that name no song, by id or by title, are dropped here, so they are missing from the
  // count in the note as well.
  const videos = state.videos.filter(({ songId, songTitle }) => songId || songTitle);
  const { shown, onScroll } = useShelf(videos.length, CARDS);
  if (videos.length === 0) return null;
  return (
    <Shelf title="Music Videos" note={counted(videos.length, 'Video')} onScroll={onScroll}>
      {videos.slice(0, shown).map((video) => (
        <Video key={video.id} video={video} />
      ))}
    </Shelf>
  );
}

/**
 * An empty title falls back to the song's title and then to a general one. The click opens the app
 * as a whole and passes on no video.
 */
const Video = ({ video: { title, songTitle, cover, duration, views } }: { video: MusicVideo }) => (
  <Card
    isWide
    title={title || songTitle || 'Music video'}
    line={`${state.name} · ${formatCompact(count(views))} views`}
    cover={cover}
    badges={[duration || '3:42']}
    onClick={() => void openApp('VidTube')}
  />
);
