/*
 * Draws the artist of a draft as a record with the name and the fans' name beside it, and a dash
 * while the name is empty.
 */
import { PeekingRecord } from '../../ui/sleeve';
import css from './create.module.css';
import type { ArtistDraft } from './draft';
import { nameType } from './name-type';

/** The artist so far, above whatever is decided next. */
export function ArtistLine({ artist }: { artist: ArtistDraft }) {
  // Both values depend on the name, so they are worked out again at each render.
  const { stretch, wordEms } = nameType(artist.name);
  return (
    <div class={css.line}>
      <PeekingRecord artist={artist} />
      <div class={css.lineText}>
        <p
          dir="auto"
          class={`${css.lineName} text-left`}
          style={{ fontStretch: `${stretch}%`, '--ems': wordEms }}
        >
          {artist.name || '—'}
        </p>
        <p dir="auto" class="small mt-1 truncate text-left">
          {artist.fanbaseName}
        </p>
      </div>
    </div>
  );
}
