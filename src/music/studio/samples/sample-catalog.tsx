/*
 * Lists the songs of one artist, or of the player when the artist is null, under a header with
 * picture and track count. The songs are fixed when the page mounts, so the count, the rows and
 * the fees in them stay in step across renders. Tapping a row chooses the sample.
 */
import { useState } from 'preact/hooks';
import { CHART_DATA } from '../../../core/chart-world';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { Avatar } from '../../../ui/avatar';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { Page } from '../../../ui/page';
import { SAMPLE_ROW_HEIGHT, SampleRow } from './sample-row';
import { catalogueOf, ownSources } from './samples';

/** All songs of an artist that can be sampled. */
export function SampleCatalog({ artist }: { artist: string | null }) {
  // Some figures are random estimates, so work them out only once.
  const [songs] = useState(() => (artist === null ? ownSources() : catalogueOf(artist)));
  // Null is the only value that falls back to the player's name here, matching the checks for null
  // that pick the songs, the picture and the ring.
  const name = artist ?? getPlayerPlatformName();
  // Artists are looked up in the chart data by exact name. One who isn't listed there gets an
  // undefined picture, and the avatar then has just the name to go by.
  const picture =
    artist === null
      ? getPlayerPlatformAvatar()
      : CHART_DATA.artists.find((listed) => listed.name === artist)?.pic;
  return (
    <Page title="Catalog">
      <header class="flex items-center gap-4 pt-1 pb-4">
        <Avatar name={name} picture={picture} size={72} ring={artist === null} />
        <div class="min-w-0">
          <h2 dir="auto" class="title line-clamp-2 break-words">
            {name}
          </h2>
          <p class="small mt-0.5">
            {songs.length} track{songs.length === 1 ? '' : 's'} available — tap to sample
          </p>
        </div>
      </header>
      {songs.length === 0 ? (
        <EmptyState icon="music" title="No tracks in catalog yet." />
      ) : (
        <LongList
          items={songs}
          rowHeight={SAMPLE_ROW_HEIGHT}
          grows={1.1}
          label={name}
          row={(song) => <SampleRow song={song} inCatalogue />}
        />
      )}
    </Page>
  );
}
