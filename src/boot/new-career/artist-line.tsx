import type { ArtistDraft } from './draft';
import { nameType } from './name-type';
import { Record } from './sleeve';

/** The artist so far, above whatever is decided next. */
export function ArtistLine({ artist }: { artist: ArtistDraft }) {
  const { stretch } = nameType(artist.name);
  return (
    <div class="create-line">
      <Record artist={artist} />
      <div class="min-w-0 flex-1">
        <p dir="auto" class="create-line-name text-left" style={{ fontStretch: `${stretch}%` }}>
          {artist.name || '—'}
        </p>
        <p dir="auto" class="small mt-1 truncate text-left">
          {artist.fanbaseName}
        </p>
      </div>
    </div>
  );
}
