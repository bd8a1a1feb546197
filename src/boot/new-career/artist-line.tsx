import type { ArtistDraft } from './draft';
import { nameType } from './name-type';
import { PeekingRecord } from './sleeve';

/** The artist so far, above whatever is decided next. */
export function ArtistLine({ artist }: { artist: ArtistDraft }) {
  const { stretch, wordEms } = nameType(artist.name);
  return (
    <div class="create-line">
      <PeekingRecord artist={artist} />
      <div class="create-line-text">
        <p
          dir="auto"
          class="create-line-name text-left"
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
