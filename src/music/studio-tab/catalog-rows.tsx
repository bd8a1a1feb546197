/*
 * Draws one row for a song and one for a project. Both first ask whether the work is released, and
 * that answer decides the mark, the text and what stands at the end of the row. Songs go through
 * OwnSong, while a project fills a plain SongRow itself and opens its details by id when tapped.
 */
import { counted } from '../../common/counted';
import { open } from '../../core/page';
import { isGone, isReleased, isScheduled } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { SongVerdict } from '../../sim/model/song-verdict';
import { RowFigure, SongRow } from '../../ui/song-row';
import { goneLabel } from '../catalog/gone';
import { kindOfSong, Locked, OwnSong } from '../catalog/own-song';
import { streamsOf } from '../catalog/song-totals';
import { projectAllTracks, tracksStillOn } from '../catalog/tracks';

const IN_THE_WORKS = { sign: 'wrench', ground: 'bg-violet-light' };
const LOCKED = { sign: 'lock', ground: 'bg-violet-light' };

/** The height of a `SongLine`, which has one line more than other rows. */
export const SONG_LINES = { rowHeight: 82, grows: 1.3 };

/**
 * The wrench shows only for a song that is neither released nor scheduled. A missing genre or
 * label is filtered out before the dots are added, so no separator is left dangling.
 */
export function SongLine({ song, rank }: { song: Song; rank?: number }) {
  const isOut = isReleased(song);
  return (
    <OwnSong
      song={song}
      rank={rank}
      hasMedals
      mark={isOut || isScheduled(song) ? undefined : IN_THE_WORKS}
      line={
        <>
          <span class="uppercase">{kindOfSong(song)}</span>
          {[song.genre, goneLabel(song)].filter(Boolean).map((fact) => ` · ${fact}`)}
          {isOut && (
            <span class="mt-1 block truncate">
              <SongVerdict song={song} isWhole />
            </span>
          )}
        </>
      }
      {...(isGone(song) && { trailing: <Locked /> })}
    />
  );
}

/**
 * A released project counts all its tracks and sums their streams. Any other counts what
 * tracksStillOn returns and shows its gone label, or "Unreleased" if that is null or undefined.
 */
export function ProjectLine({ album }: { album: Project }) {
  const { id, title, coverArt, type } = album;
  const isOut = isReleased(album);
  const tracks = isOut ? projectAllTracks(album) : tracksStillOn(album);
  return (
    <SongRow
      title={title}
      cover={coverArt}
      isDim={!isOut}
      mark={isOut ? undefined : LOCKED}
      line={
        <>
          <span class="uppercase">{type}</span> · {counted(tracks.length, 'track')}
        </>
      }
      trailing={
        isOut ? (
          <RowFigure figure={streamsOf(tracks)} unit="streams" />
        ) : (
          <RowFigure figure={goneLabel(album) ?? 'Unreleased'} />
        )
      }
      onClick={() => open('showProjectDetails', { id })}
    />
  );
}
