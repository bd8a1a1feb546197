/*
 * Draws the tracks in the order in which they are given, numbered from 1 and with their quality at
 * the end of the row, or nothing at all when there are none. The kind of a track decides the
 * colour of its artist line and whether a cover or an avatar stands in front.
 */
import { Avatar } from '../../../ui/avatar';
import { Cover } from '../../../ui/cover';
import { SectionTitle } from '../../../ui/section-title';
import type { LabelTrack } from './tracklist';

/**
 * Keyed by every kind of `LabelTrack`, so a new kind does not compile until it has a colour. A
 * `joint` track has its own colour but shares the avatar with `theirs`.
 */
const COLOURS: Record<LabelTrack['kind'], string> = {
  mine: 'text-violet-light',
  joint: 'text-violet-pale',
  theirs: 'text-ink-2',
};

/** The album as it stands, by whom, and how good each track is. */
export function RunningTracklist({ tracks }: { tracks: readonly LabelTrack[] }) {
  if (tracks.length === 0) return null;
  return (
    <section>
      <SectionTitle title="Running tracklist" aside="Quality" />
      <ol>
        {tracks.map(({ kind, title, artist, quality, img }, place) => (
          <li key={place} class="flex min-h-[54px] items-center gap-3">
            <span class="w-5 shrink-0 text-center font-bold text-ink-3">{place + 1}</span>
            {kind === 'mine' ? (
              <Cover src={img} size={38} />
            ) : (
              <Avatar name={artist} picture={img} size={38} square />
            )}
            <span class="min-w-0 flex-1">
              <span dir="auto" class="block truncate leading-[1.2] font-[640]">
                {title}
              </span>
              <span dir="auto" class={`small block truncate ${COLOURS[kind]}`}>
                {artist}
              </span>
            </span>
            <span class="figure text-[15px]">{quality}</span>
          </li>
        ))}
      </ol>
    </section>
  );
}
