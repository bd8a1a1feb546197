/*
 * Lists the released albums and songs of the player under one search field and opens the report of
 * the one tapped. HubView fetches the songs and shows an empty state if there are none. Releases
 * adds the albums and hands both to Searchable as a single list; Found receives the hits,
 * separated again, and draws a section for each kind that has any. Albums and songs are told apart
 * by whether they have a `songs` field.
 */
import { Fragment } from 'preact';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { EmptyState } from '../../../ui/empty-state';
import { Below } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { Page } from '../../../ui/page';
import { SectionTitle } from '../../../ui/section-title';
import { RowFigure, SONG_ROWS, SongRow } from '../../../ui/song-row';
import { Searchable } from '../../catalog/searchable';
import { WayToRelease } from '../../catalog/way-on';

/** All releases of the player. A tap opens the report of one. */
export function HubView() {
  // With no songs the page ends in the empty state, so Releases is drawn with at least one.
  const songs = releasedSongs();
  return (
    <Page title="Analytics" id="analysis-hub-content">
      {songs.length === 0 ? (
        <EmptyState icon="chart-pie" title="No released data available.">
          Release music to unlock analytics.
          <WayToRelease />
        </EmptyState>
      ) : (
        <Releases songs={songs} />
      )}
    </Page>
  );
}

/**
 * Albums and songs are searched together, so one query narrows both sections. Each filter keeps
 * the order in which the hits arrive.
 */
function Releases({ songs }: { songs: readonly Song[] }) {
  // Songs come already chosen from releasedSongs, but state.projects also holds albums that aren't
  // out, which have to be left out here.
  const albums = state.projects.filter(isReleased);
  return (
    <>
      <div class="card flex items-center gap-4 bg-violet-soft">
        <Icon name="database" class="text-[26px] text-violet-light" />
        <p>
          <b class="title block">Global Database</b>
          <span class="small">Real-time streaming intelligence</span>
        </p>
      </div>
      <p class="label mt-6">Select Release</p>
      <Searchable<Project | Song> works={[...albums, ...songs]} label="Search your releases">
        {(found) => <Found albums={found.filter((work) => 'songs' in work)} songs={found.filter(isSong)} />}
      </Searchable>
    </>
  );
}

/**
 * The field counts even when it is empty. This has to stay the exact opposite of the album filter
 * in Releases, or a work would show up in both sections or in neither. As a type guard it also
 * lets filter return songs instead of the mixed type.
 */
const isSong = (work: Project | Song): work is Song => !('songs' in work);

/** With this many albums, no songs are visible at first, so they can be drawn later. */
const ONE_PHONE = 12;

/**
 * An empty section disappears together with its title, so a search that finds only songs shows no
 * heading for albums.
 */
function Found({ albums, songs }: { albums: readonly Project[]; songs: readonly Song[] }) {
  // 12 albums still give a Fragment, which draws the songs at once; 13 give Below. If a search
  // takes the number across that limit, the component type changes and Preact builds the song
  // section anew. The name needs its capital letter, since JSX would take `songs` for an HTML
  // element.
  const Songs = albums.length > ONE_PHONE ? Below : Fragment;
  return (
    <>
      {albums.length > 0 && (
        <>
          <SectionTitle title="Albums & EPs" />
          <LongList
            items={albums}
            {...SONG_ROWS}
            above={120}
            keyOf={({ id }) => id}
            label="Albums & EPs"
            row={({ id, title, type, coverArt }) => (
              <SongRow
                cover={coverArt}
                title={title}
                line={type}
                trailing={<Icon name="chart-simple" class="text-ink-3" />}
                onClick={() => open('openAnalysisDetail', { id, kind: 'project' })}
              />
            )}
          />
        </>
      )}
      {songs.length > 0 && (
        <Songs>
          <SectionTitle title="Singles & Tracks" />
          <LongList
            items={songs}
            {...SONG_ROWS}
            keyOf={({ id }) => id}
            label="Singles & Tracks"
            row={({ id, title, genre, streams, coverArt }) => (
              <SongRow
                cover={coverArt}
                title={title}
                line={genre}
                trailing={<RowFigure figure={streams} unit="Streams" />}
                onClick={() => open('openAnalysisDetail', { id, kind: 'song' })}
              />
            )}
          />
        </Songs>
      )}
    </>
  );
}
