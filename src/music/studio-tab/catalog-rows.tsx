import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import { isGone, isReleased, isScheduled } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { songPerformanceLabel } from '../../sim/model/song-performance';
import { Icon } from '../../ui/icon';
import { streamsOf } from '../catalog/by-album';
import { counted } from '../catalog/counted';
import { goneLabel } from '../catalog/gone';
import { RowFigure, WorkRow } from '../catalog/lists/work-row';

const IN_THE_WORKS = { icon: 'wrench', colour: 'var(--color-violet-light)' };
const LOCKED = { icon: 'lock', colour: 'var(--color-violet-light)' };
const GONE = { icon: 'ban', colour: 'var(--color-down)' };

export function SongLine({ song, rank }: { song: Song; rank?: number }) {
  const { id, title, coverArt, explicit, type, genre } = song;
  const isOut = isReleased(song);
  return (
    <WorkRow
      rank={rank}
      title={title}
      cover={coverArt}
      isUnheard={!isOut}
      mark={isOut || isScheduled(song) ? undefined : isGone(song) ? GONE : IN_THE_WORKS}
      isExplicit={explicit}
      trailing={<Standing song={song} />}
      onClick={() => open('showSongDetails', { id })}
    >
      <Kind>{[type || 'Single', genre]}</Kind>
      {isOut && (
        <span class="block truncate text-ink-3 tracking-[-0.01em] [font-stretch:78%]">
          {songPerformanceLabel(song)}
        </span>
      )}
    </WorkRow>
  );
}

function Standing({ song }: { song: Song }) {
  const { streams, releaseDate } = song;
  const gone = goneLabel(song);
  if (gone) return <RowFigure figure={gone} unit={streams > 0 ? `${formatCompact(streams)} streams` : ''} />;
  if (isReleased(song)) return <RowFigure figure={streams} unit="streams" />;
  return isScheduled(song) ? <RowFigure figure="Scheduled" unit={releaseDate ?? ''} /> : <Locked />;
}

export function ProjectLine({ album, tracks }: { album: Project; tracks: readonly Song[] }) {
  const { id, title, coverArt, type } = album;
  const isOut = isReleased(album);
  return (
    <WorkRow
      title={title}
      cover={coverArt}
      isUnheard={!isOut}
      mark={isOut ? undefined : isGone(album) ? GONE : LOCKED}
      trailing={
        isOut ? (
          <RowFigure figure={streamsOf(tracks)} unit="streams" />
        ) : (
          <span class="small font-[640]">{goneLabel(album) ?? 'Unreleased'}</span>
        )
      }
      onClick={() => open('showProjectDetails', { id })}
    >
      <Kind>{[type, counted(tracks.length, 'track')]}</Kind>
    </WorkRow>
  );
}

/** What it is, in capitals, and a word more. */
const Kind = ({ children: [kind, more] }: { children: [kind: string, more: string] }) => (
  <>
    <span class="text-[11px] uppercase tracking-[0.04em]">{kind}</span>
    {more && ` · ${more}`}
  </>
);

const Locked = () => (
  <span class="grid size-8 place-items-center rounded-full bg-riser text-[12px] text-ink-3">
    <Icon name="lock" />
  </span>
);
