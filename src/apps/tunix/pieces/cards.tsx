import { formatCompact } from '../../../core/format';
import type { Project } from '../../../core/record/project';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { streamsOfAlbum } from '../album-tracks';
import { aboutAlbum, type Track } from '../catalogue';
import { editorialCover } from '../editorials';
import { EDITORIALS } from '../editorials.data';
import { playSong } from '../queue';
import type { Region } from '../regions';
import { visit } from '../way';
import { Card } from './card';
import { Mosaic } from './mosaic';
import css from './mosaic.module.css';

export const editorialCards = (howMany = EDITORIALS.length, isLarge = false) =>
  EDITORIALS.slice(0, howMany).map((playlist) => (
    <Card
      key={playlist.id}
      title={playlist.title}
      line={playlist.description}
      picture={editorialCover(playlist)}
      overlay={isLarge ? playlist.title : `★\n${playlist.title}`}
      isLarge={isLarge}
      onClick={() => visit('collection', { of: `playlist:${playlist.id}` })}
    />
  ));

/** A song of any artist. A tap plays it. */
export const SongCard = ({ track, line = track.artist }: { track: Track; line?: string }) => (
  <Card title={track.title} line={line} picture={track.cover} onClick={() => playSong(track)} />
);

export const AlbumCard = ({ album, isLarge }: { album: Project; isLarge?: boolean }) => (
  <Card
    title={album.title}
    line={aboutAlbum(album) || streamsOf(album)}
    picture={album.coverArt}
    isLarge={isLarge}
    onClick={() => visit('collection', { of: `album:${album.id}` })}
  />
);

const streamsOf = (album: Project): string =>
  sentence`${album.type || 'Album'} · ${formatCompact(streamsOfAlbum(album))} Tunix streams`;

/** A chart, as a tile with the name of its region. */
export const ChartCard = ({ region }: { region: Region }) => (
  <Card
    title={inLanguage(sentence`Top 100: ${region.name}`)}
    line="Tunix · Updated weekly"
    art={<ChartTile region={region} />}
    onClick={() => visit('collection', { of: `chart:${region.key}` })}
  />
);

export const ChartTile = ({ region: { name, colour }, isLarge }: { region: Region; isLarge?: boolean }) => (
  <span class={`bar-text ${css.tile} ${isLarge ? css.largeTile : ''}`}>
    <span class={css.tileHead}>
      Top 100 <span>★ Tunix</span>
    </span>
    <span class={css.region}>{name}</span>
    <Mosaic colour={colour} fadesDown />
  </span>
);
