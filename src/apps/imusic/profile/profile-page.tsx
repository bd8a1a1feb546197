import { albumCredit, titleWithGuests } from '../../../common/credits';
import { formatCompact, formatMoney } from '../../../core/format';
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
import { ownSongs } from '../../../music/catalog/ownership';
import { priceOfAlbum } from '../../../music/downloads/album-on-sale';
import { isOnSale } from '../../../music/downloads/on-sale';
import { songsByAlbum } from '../../../sim/model/album-songs';
import { isHit } from '../../../sim/model/hits';
import { FigureTile } from '../../../ui/figure-tile';
import { Below } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { textSize } from '../../../ui/text-size';
import { TileLabel } from '../../../ui/tile-label';
import { useShelf } from '../../../ui/use-shelf';
import { StoreHeader } from '../frame/store-header';
import type { Item } from '../item';
import { Card, Shelf, SongShelf } from '../pieces/shelf';
import { counted, iMusicSongPrice, isChartHit, priceLabel } from '../song-facts';
import { visit } from '../way';
import css from './profile.module.css';

/** The most streamed songs on the shelf. The others have a page of their own. */
const ON_SHELF = 40;

/** The player as an artist of the store, with everything that they sell there. */
export function ProfilePage() {
  const songs = bestFirst();
  return (
    <>
      <StoreHeader />
      <Hero hits={songs.filter(isChartHit).length} />
      <Totals songs={songs} />
      <Albums />
      <SongShelf
        title="Songs"
        note={counted(songs.length, 'Track')}
        onSeeAll={songs.length > ON_SHELF ? () => visit('songs') : undefined}
        items={songs.slice(0, ON_SHELF).map(itemOf)}
      />
      {songs.length === 0 && <p class="px-edge text-ink-2">No songs released yet.</p>}
      <Below>
        <Merch />
        <Videos />
      </Below>
    </>
  );
}

export const bestFirst = (): Song[] =>
  ownSongs()
    .filter(isOnSale)
    .sort((one, other) => other.streams - one.streams);

const itemOf = (song: Song): Item & { line: string } => ({
  key: String(song.id),
  title: titleWithGuests(song),
  artist: state.name,
  line: `${isHit(song) ? 'Hit · ' : ''}${formatCompact(song.streams)} streams`,
  cover: song.coverArt,
  price: iMusicSongPrice(song),
  isExplicit: song.explicit,
  to: { song: song.id },
});

function Hero({ hits }: { hits: number }) {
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
        {hits > 0 && <li>{counted(hits, 'Chart Hit')}</li>}
        <li>
          <Icon name="circle-check" /> Verified Artist
        </li>
      </ul>
    </section>
  );
}

/** Long names of bands must leave something of the picture. */
function nameSize(name: string): number {
  const { length } = [...name];
  if (length <= 16) return 40;
  return length <= 30 ? 30 : 24;
}

function Totals({ songs }: { songs: readonly Song[] }) {
  const streams = songs.reduce((sum, song) => sum + song.streams, 0);
  return (
    <section class="px-edge pt-2">
      <div class="grid grid-cols-2 gap-2">
        <FigureTile label="Total sales" figure={formatCompact(state.itunesSales)} />
        <FigureTile label="Fans spent" figure={formatMoney(state.itunesRevenue)} />
        <FigureTile label="Total streams" figure={formatCompact(streams)} />
        <div class={`figure-tile ${css.top}`}>
          <TileLabel>Top song</TileLabel>
          <b dir="auto">{songs[0]?.title ?? <span class="text-ink-3">–</span>}</b>
        </div>
      </div>
      <p class="small pt-2">Your share of the downloads is part of your weekly streaming income.</p>
    </section>
  );
}

/** Only cards near the visible ones exist, so that a shelf with hundreds of them opens at once. */
const CARDS = 3;

function Albums() {
  const albums = state.projects.filter(isOnSale);
  const { shown, onScroll } = useShelf(albums.length, CARDS);
  if (albums.length === 0) return null;
  const tracks = songsByAlbum();
  return (
    <Shelf title="Albums" note={counted(albums.length, 'Release')} onScroll={onScroll}>
      {albums.slice(0, shown).map((album) => (
        <Album key={album.id} album={album} songs={(tracks.get(String(album.id)) ?? []).filter(isReleased)} />
      ))}
    </Shelf>
  );
}

const Album = ({ album, songs }: { album: Project; songs: readonly Song[] }) => (
  <Card
    title={album.title}
    line={albumCredit(album)}
    cover={album.coverArt}
    badge={songs.some(isHit) ? 'HIT' : undefined}
    price={priceLabel(priceOfAlbum(album))}
    onClick={() => visit('album', { id: album.id })}
  />
);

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

const Video = ({ video: { id, title, songTitle, cover, duration, views } }: { video: MusicVideo }) => (
  <Card
    isWide
    title={title || songTitle || 'Music video'}
    line={`${formatCompact(count(views))} views`}
    cover={cover}
    badge={duration || '3:42'}
    onClick={() => open('openVideoDetail', { id })}
  />
);
