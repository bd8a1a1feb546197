/*
 * Renders the given tracks in their order, numbered from 1, with the artist's name coloured by who
 * made the track.
 */
import { qualityText } from '../../../common/quality-text';
import { SectionTitle } from '../../../ui/section-title';
import { SongRow } from '../../../ui/song-row';
import type { LabelTrack } from './tracklist';

/**
 * Typed as a Record over every kind, so a new kind doesn't compile until it has a colour.
 */
const COLOURS: Record<LabelTrack['kind'], string> = {
  mine: 'text-violet-light',
  joint: 'text-violet-pale',
  theirs: 'text-ink-2',
};

/** The track list so far, with artist and quality. */
export function RunningTracklist({ tracks }: { tracks: readonly LabelTrack[] }) {
  // Leaves out the heading as well, not just the rows.
  if (tracks.length === 0) return null;
  return (
    <section>
      <SectionTitle title="RUNNING TRACKLIST" aside="Quality" />
      <ol>
        {tracks.map(({ kind, title, artist, quality, img }, place) => (
          <li key={place}>
            <SongRow
              rank={place + 1}
              title={title}
              cover={img}
              line={<span class={COLOURS[kind]}>{artist}</span>}
              trailing={qualityText(quality)}
            />
          </li>
        ))}
      </ol>
    </section>
  );
}
