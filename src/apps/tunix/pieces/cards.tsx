/*
 * Draws the picture cards that fill the shelves. `Card` does all the layout, and the other
 * components only turn a playlist, song, album or region into its props. A tap on a song plays it
 * through `playSong`, while the rest lead to the `collection` page with an `of` string whose
 * prefix names the kind, such as `album:12`.
 */
import type { ComponentChildren } from 'preact';
import { formatCompact } from '../../../core/format';
import type { Project } from '../../../core/record/project';
import { inLanguage, textOrName } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { streamsOfAlbum } from '../album-tracks';
import { aboutAlbum, type Track } from '../catalogue';
import { editorialCover } from '../editorials';
import { EDITORIALS } from '../editorials.data';
import { playSong } from '../queue';
import type { Region } from '../regions';
import { visit } from '../way';
import { ChartTile } from './mosaic';
import css from './pieces.module.css';

interface CardProps {
  title: string;
  /**
   * Left out or empty, it draws no second line at all.
   */
  line?: string;
  /**
   * Only used if `art` is null or undefined. Without a picture, `Cover` is given `NO_PICTURE` to
   * show instead.
   */
  picture?: string | null;
  /** Replaces the picture, for a pattern. */
  art?: ComponentChildren;
  /** Large letters on the picture. */
  overlay?: string;
  isLarge?: boolean;
  onClick: () => void;
}

/** Longer texts need smaller letters to fit on a picture. */
const LONG = 36;

/** A square picture with a title, for shelves. */
export const Card = ({ title, line, picture, art, overlay, isLarge, onClick }: CardProps) => (
  <button type="button" class={`${css.card} ${isLarge ? css.large : ''}`} onClick={onClick}>
    <span class={css.art}>
      {art ?? <Cover src={picture} size="100%" radius={3} instead={NO_PICTURE} />}
      {overlay && (
        <span
          dir="auto"
          aria-hidden="true"
          class={`bar-text ${css.overlay} ${overlay.length > LONG ? css.long : ''}`}
        >
          {overlay}
        </span>
      )}
    </span>
    <span dir="auto" class={`truncate ${css.cardTitle}`}>
      {title}
    </span>
    {line && (
      <span dir="auto" class={`line-clamp-2 ${css.cardLine}`}>
        {textOrName(line)}
      </span>
    )}
  </button>
);

/** Shown for music and artists without a picture. */
export const NO_PICTURE = 'assets/branding/corvanta-star.jpg';

/**
 * Without arguments this gives a small card for each editorial, and a `howMany` beyond the list
 * does no harm, as `slice` stops at its end. Small cards put a star and a line break before the
 * title, and these two characters count towards `LONG`: a title of 35 letters becomes 37 and gets
 * the smaller letters, while the same title on a large card keeps the normal ones.
 */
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

/**
 * The streams are only worked out if `aboutAlbum` gives an empty text.
 */
export const AlbumCard = ({ album, isLarge }: { album: Project; isLarge?: boolean }) => (
  <Card
    title={album.title}
    line={aboutAlbum(album) || streamsOf(album)}
    picture={album.coverArt}
    isLarge={isLarge}
    onClick={() => visit('collection', { of: `album:${album.id}` })}
  />
);

/**
 * An album with an empty or missing type is called "Album".
 */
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
