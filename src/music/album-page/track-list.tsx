/*
 * Lists an album's tracks and adapts to whether the album has been released. That is worked out
 * once and passed down as `isOut`, which sets the headings, the notes above the list and what a
 * row shows at its end. Tracks without a song come from the roster and get by with the data in
 * their row.
 */
import { counted } from '../../common/counted';
import { open } from '../../core/page';
import { canComeOut, isGone, isReleased, wasReleased } from '../../core/record/is-it-out';
import { inSense } from '../../i18n/in-language';
import { Growing } from '../../ui/growing';
import { Pill } from '../../ui/pill';
import { Section } from '../../ui/section';
import { RowFigure, SongRow } from '../../ui/song-row';
import { albumGenreOf } from '../catalog/album-facts';
import { goneLabel } from '../catalog/gone';
import { announcedTracks, projectTrackTotal, type TrackRow } from '../catalog/tracks';
import type { SectionProps } from './section-props';

/**
 * The Add button takes the place of the track count beside the heading while `canComeOut` holds.
 * Rows are keyed by the song's id; roster rows have none and rely on their track number being
 * unique among them.
 */
export function TrackList({ album, tracks }: SectionProps) {
  const isOut = wasReleased(album);
  const add = () => open('addSongToProject', { id: album.id });
  return (
    <Section
      label={isOut ? 'Track performance' : 'Tracklist'}
      title={isOut ? 'Tracklist' : counted(tracks.length, 'track')}
      aside={
        canComeOut(album) ? (
          <Pill icon="plus" onClick={add}>
            Add
          </Pill>
        ) : (
          isOut && counted(tracks.length, 'track')
        )
      }
    >
      {album.isLabelAlbum && !isOut && <Shares tracks={tracks} />}
      {album.isDeluxe && !isOut && <Extended album={album} />}
      {tracks.length === 0 && (
        <p class="card text-center text-[14px] text-ink-2">
          {isOut ? 'No tracks found.' : 'No tracks added yet.'}
        </p>
      )}
      <ol>
        <Growing onePhone={3}>
          {tracks.map((track) => (
            <li key={track.song?.id ?? `roster ${track.trackNumber}`}>
              <Track track={track} genre={albumGenreOf(album)} isOut={isOut} />
            </li>
          ))}
        </Growing>
      </ol>
    </Section>
  );
}

function Shares({ tracks }: Pick<SectionProps, 'tracks'>) {
  // A roster track has no `song`, so 10 tracks with 7 songs read as 7 yours and 3 from the roster.
  const own = tracks.filter(({ song }) => song).length;
  return (
    <p class="small mb-1">
      {own} yours · {tracks.length - own} from the roster
    </p>
  );
}

/** Until a deluxe edition is out, only its bonus tracks are listed below this line. */
function Extended({ album }: Pick<SectionProps, 'album'>) {
  // Taking away the edition's own tracks leaves the originals: 14 announced minus 4 in the project
  // gives 10.
  const originals = announcedTracks(album).length - projectTrackTotal(album);
  return (
    <p class="small mb-2">Bonus tracks come after the original album's {counted(originals, 'track')}.</p>
  );
}

interface TrackProps {
  track: TrackRow;
  /** The album's genre, for tracks without their own. */
  genre: string;
  /**
   * Whether the album has been released, not this track: a single can be out while this is false.
   */
  isOut: boolean;
}

/**
 * Before release `img` is preferred as the cover, with `coverArt` as the fallback. A roster row
 * shows streams even then and can't be tapped, since it has no song to open.
 */
function Track({ track, genre, isOut }: TrackProps) {
  const { song, title, coverArt, trackNumber, explicit, artist, quality, isJoint, img } = track;
  return (
    <SongRow
      rank={trackNumber}
      title={title}
      cover={(!isOut && img) || coverArt}
      isExplicit={explicit}
      line={
        <span class={isJoint ? 'text-[#fbbf24]' : ''}>
          {song ? song.genre || genre : artist} · {quality} quality
        </span>
      }
      chevron={song !== null}
      trailing={isOut || !song ? <Streams of={track} /> : <Standing of={track} />}
      onClick={song ? () => open('showSongDetails', { id: song.id }) : undefined}
    />
  );
}

const Streams = ({ of: track }: { of: TrackRow }) => (
  <RowFigure figure={track.streams} unit={goneLabel(track) ?? 'streams'} />
);

/** Shows whether the track has been released. */
const Standing = ({ of: track }: { of: TrackRow }) => (
  <RowFigure
    figure={goneLabel(track) ?? (isReleased(track) ? 'Single' : 'Vault')}
    unit={isGone(track) ? "won't be released" : inSense(track.status, 'a song')}
  />
);
