import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import { isReleased, isScheduled } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { inSense } from '../../i18n/in-language';
import { Icon } from '../../ui/icon';
import { RowFigure, SongRow, type SongRowProps } from '../../ui/song-row';
import { goneLabel } from './gone';

/** One of the player's songs in a list. A tap opens its page. */
export function OwnSong({ song, ...row }: { song: Song } & Omit<SongRowProps, 'title' | 'cover'>) {
  const { id, title, coverArt, explicit } = song;
  return (
    <SongRow
      title={title}
      cover={coverArt}
      isExplicit={explicit}
      isDim={!isReleased(song)}
      trailing={<Standing song={song} />}
      onClick={() => open('showSongDetails', { id })}
      {...row}
    />
  );
}

/** "Album Track". Songs from a cell are "original" in the career. */
export function kindOfSong({ project, type }: Song): string {
  if (project !== null) return 'Album Track';
  return type && type !== 'original' ? type : 'Single';
}

/** "Album Track · Pop" */
export const kindAndGenre = (song: Song): string =>
  [kindOfSong(song), song.genre].filter(Boolean).join(' · ');

/** Streams, or the state of an unreleased song. */
export function Standing({ song }: { song: Song }) {
  const { streams, releaseDate } = song;
  const gone = goneLabel(song);
  if (gone) return <RowFigure figure={gone} unit={streams > 0 && `${formatCompact(streams)} streams`} />;
  if (isReleased(song)) return <RowFigure figure={streams} unit="streams" />;
  return isScheduled(song) ? (
    <RowFigure figure={inSense('Scheduled', 'one song')} unit={releaseDate} />
  ) : (
    <Locked />
  );
}

/** Marks a song that isn't out. */
export const Locked = () => (
  <span class="grid size-8 place-items-center rounded-full bg-riser text-[12px] text-ink-3">
    <Icon name="lock" />
  </span>
);
