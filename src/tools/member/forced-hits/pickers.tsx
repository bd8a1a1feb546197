import { useState } from 'preact/hooks';
import { formatCompact } from '../../../core/format';
import { sentence } from '../../../i18n/sentence';
import { albumTypeOf } from '../../../music/catalog/album-facts';
import { OneSong } from '../../../music/catalog/pick-song';
import { projectTrackTotal } from '../../../music/catalog/tracks';
import { closeModal } from '../../../shell/overlays/modal';
import { MainButton } from '../../../ui/main-button';
import { SongRow } from '../../../ui/song-row';
import { Tick } from '../../../ui/tick';
import { albumsToForce, executeForceHitAlbum } from './force-album';
import { executeForceHit, songsToForce } from './force-song';
import { getForceHitLevelRange, hitsLeft } from './range';

export function SongPicker() {
  const { min, max } = getForceHitLevelRange();
  const left = hitsLeft();
  return (
    <div>
      <p class="font-bold text-gold">🔥 Warning: Algorithmic Manipulation</p>
      <p class="small mt-1">
        Select a song to inject with massive artificial hype. It will drop immediately and is guaranteed to go
        insanely viral.
      </p>
      <OneSong songs={songsToForce()} line={({ quality }) => `Current Q: ${Math.round(quality)}%`}>
        {(song) => (
          <>
            <p class="mb-3 text-center text-ink">
              {sentence`Opens with ${inMillions(min)} to ${inMillions(max)} streams. ${left} left this year.`}
            </p>
            <MainButton
              icon="wand-magic-sparkles"
              onClick={() => {
                closeModal();
                if (song) executeForceHit(song.id);
              }}
            >
              Force hit
            </MainButton>
          </>
        )}
      </OneSong>
    </div>
  );
}

/** "25M" instead of "25.0M". */
const inMillions = (streams: number): string => formatCompact(streams).replace('.0', '');

export function AlbumPicker() {
  const albums = albumsToForce();
  const [id, choose] = useState(albums[0]?.id);
  const chosen = albums.find((album) => album.id === id) ?? albums[0];
  return (
    <div class="text-ink">
      <p class="small">
        Forces an entire unreleased album to drop instantly as a platinum-certified blockbuster. All tracks go
        viral.
      </p>
      <div class="mt-2">
        {albums.map((album) => {
          const tracks = projectTrackTotal(album);
          return (
            <SongRow
              key={album.id}
              title={album.title}
              cover={album.coverArt}
              line={`${albumTypeOf(album)} · ${tracks === 1 ? '1 track' : `${tracks} tracks`}`}
              isPressed={album === chosen}
              trailing={<Tick isOn={album === chosen} />}
              onClick={() => choose(album.id)}
            />
          );
        })}
      </div>
      <div class="sheet-dock">
        <p class="small mb-3 text-center">You'll also get $5M and a million fans.</p>
        <MainButton
          icon="compact-disc"
          onClick={() => {
            closeModal();
            if (chosen) executeForceHitAlbum(chosen.id);
          }}
        >
          Release it as a hit
        </MainButton>
      </div>
    </div>
  );
}
