/*
 * Lets the player switch between choosing songs and ordering them, under a header that counts the
 * tracks. All parts read the same draft from their parent; only the page on show is kept here. The
 * header stays in place on both pages, so the count remains visible while the list below it
 * changes.
 */
import { useState } from 'preact/hooks';
import { sentence } from '../../i18n/sentence';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { getProjectConstraints } from '../catalog/track-range';
import type { ProjectDraft } from './draft';
import { JointArtists } from './joint-artists-page';
import { SongChoice } from './song-choice';
import { TrackOrder } from './track-order-page';

/**
 * The `as const` keeps the ids as literal types, from which the page state gets its type. A new
 * page also needs its own branch below, since any id but 'songs' shows the track order.
 */
const PAGES = [
  ['songs', 'Songs'],
  ['order', 'Track order'],
] as const;

/** The step for songs, their order and joint artists. */
export function TracksStep({ album }: { album: ProjectDraft }) {
  const [page, setPage] = useState<(typeof PAGES)[number][0]>('songs');
  return (
    <div class="flex min-h-full flex-col">
      <div class="list-top">
        <TrackCount album={album} />
        <SegmentedTabs label="Tracklist" tabs={PAGES} current={page} onChange={setPage} />
      </div>
      {page === 'songs' ? (
        <>
          <SongChoice album={album} />
          <JointArtists album={album} />
        </>
      ) : (
        <TrackOrder album={album} />
      )}
    </div>
  );
}

function TrackCount({ album: { albumType, songs, leadSingleId } }: { album: ProjectDraft }) {
  const { min, max } = getProjectConstraints(albumType);
  // With a minimum of 7, 6 songs still show the hint and 7 are enough. The reminder about the lead
  // single waits until then, so one request appears at a time.
  const isEnough = songs.length >= min;
  return (
    <header class="flex items-center justify-between gap-3 pb-3">
      <div class="min-w-0">
        <h2 class="title">Tracklist</h2>
        <p class="small">{isEnough ? 'Looking good!' : sentence`Need at least ${min} tracks`}</p>
        {isEnough && leadSingleId === null && <p class="small">Now choose the lead single with the star.</p>}
      </div>
      <p id="track-count-badge" class={`shrink-0 ${isEnough ? 'text-up' : 'text-down'}`}>
        <span class="figure text-[26px]">{songs.length}</span>{' '}
        <span class="font-[640]">
          / {min}-{max}
        </span>
      </p>
    </header>
  );
}
