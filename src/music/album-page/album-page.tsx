/*
 * Puts together the page of a single album from its hero, its sections and the buttons of the
 * label. The album is found by id and its tracks are worked out once, then both are handed down,
 * so that all parts show the same list. The status decides much of the rest: the line under the
 * title, the actions and how many sections are shown at first.
 */
import { canComeOut, isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { EmptyState } from '../../ui/empty-state';
import { Growing } from '../../ui/growing';
import { HeaderButton } from '../../ui/header-button';
import { WorkPage } from '../../ui/work-page';
import { albumAccent, albumCoverOf, albumGenreOf, inkOf } from '../catalog/album-facts';
import { projectWith } from '../catalog/find';
import { projectAllTracks } from '../catalog/tracks';
import { labelActions } from '../release/label-actions';
import { AlbumHero } from './album-hero';
import { openAlbumOptions } from './album-options';
import { sectionsOf } from './sections';

/**
 * A status that isn't listed here falls back to 'Work in progress'.
 */
const LINES: Partial<Record<Project['status'], string>> = {
  released: 'Released project',
  delisted: 'Taken down',
};

/**
 * The page of one of the player's albums. Before the release it shows what is missing, afterwards how the album is
 * doing.
 */
export function AlbumPage({ id }: { id: number }) {
  const album = projectWith(id);
  // The id may point to an album that no longer exists, for example after it was deleted.
  if (!album) {
    return (
      <WorkPage title="Album">
        <EmptyState icon="compact-disc" title="Project not found." />
      </WorkPage>
    );
  }
  const tracks = projectAllTracks(album);
  // The genre gives the accent and the accent gives the ink. The wrapper below has no box of its
  // own and only passes this colour down as CSS variables.
  const ink = inkOf(albumAccent(albumGenreOf(album)));
  return (
    <div class="contents" style={{ '--section-ink': ink, '--color-violet-light': ink, '--tint': ink }}>
      {/* After its release, an album gets a different page, which starts at the top. */}
      <WorkPage
        key={album.status}
        title="Album"
        line={LINES[album.status] ?? 'Work in progress'}
        cover={albumCoverOf(album, tracks)}
        trailing={<HeaderButton icon="ellipsis" label="Album options" onClick={() => openAlbumOptions(id)} />}
        actions={canComeOut(album) ? labelActions(album) : []}
      >
        <AlbumHero album={album} tracks={tracks} />
        <Growing onePhone={isReleased(album) ? 3 : 4}>
          {sectionsOf(album).map((Section, place) => (
            <Section key={place} album={album} tracks={tracks} />
          ))}
        </Growing>
      </WorkPage>
    </div>
  );
}
