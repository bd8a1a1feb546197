/*
 * Ties the album page and its dialogs to the app, so that other code reaches them by name through
 * open. The page, the song picker and the edit sheet are imported when they are needed, while
 * showing the details and confirming a deletion are handled right here. Opening the page first
 * repairs the stored data, then switches the view.
 */
import { open } from '../../core/page';
import type { Project } from '../../core/record/project';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { confirmSheet } from '../../shell/overlays/question';
import { currentView } from '../../shell/router/path';
import { switchView } from '../../shell/router/switch-view';
import { whenFetched } from '../../shell/when-fetched';
import { onlyLists } from '../../sim/model/album-songs';
import { projectWith } from '../catalog/find';
import { repairCompilationSongOwnership } from '../catalog/ownership';
import { mogulRepairProjectTracks } from '../catalog/track-order';
import { deleteAlbum } from './edit-album';

/**
 * Merging into these interfaces lets the type checker match names and parameters, so a new view or
 * screen needs an entry here as well as in albumPages.
 */
declare module '../../core/page' {
  interface Views {
    'project-detail': { id: number };
  }
  interface Screens {
    showProjectDetails: { id: number };
    addSongToProject: { id: number };
    openEditProjectUI: { id: number };
    confirmDeleteProject: { id: number };
  }
}

/** The page of an album, and its dialogs. */
export const albumPages: Feature = {
  views: {
    'project-detail': {
      draw: onDemand(async () => (await import('./album-page')).AlbumPage),
      full: true,
      back() {
        open('openFullList', { type: 'projects' });
        return true;
      },
    },
  },
  screens: {
    showProjectDetails: ({ id }) => showProjectDetails(id),
    addSongToProject: whenFetched(
      () => import('./song-picker'),
      ({ addSongToProject }, { id }) => addSongToProject(id),
    ),
    openEditProjectUI: whenFetched(
      () => import('./edit-sheet'),
      ({ openEditProjectUI }, { id }) => openEditProjectUI(id),
    ),
    confirmDeleteProject: ({ id }) => confirmDeleteProject(id),
  },
};

/**
 * The ownership repair comes before the lookup and the track repair after it, so both are done,
 * and albumMeta is filled in, by the time switchView brings up the page.
 */
function showProjectDetails(id: number): void {
  repairCompilationSongOwnership();
  const album = projectWith(id);
  if (!album) throw new Refusal('Error', 'Project not found.');
  mogulRepairProjectTracks(album);
  describe(album);
  switchView('project-detail', { id: album.id });
}

/** Editions and older albums begin without a description. */
function describe(album: Project): void {
  // A single key is enough to count as described, so a partly filled albumMeta is left as it is.
  if (Object.keys(album.albumMeta).length > 0) return;
  const { genre, type, budget } = album;
  const { signed, name } = state.label;
  // An empty genre or type falls through to the next choice, but a budget of 0 is kept. A signed
  // label with an empty name still gives "Independent".
  album.albumMeta = {
    genre: genre || state.genre || 'Pop',
    albumType: type || 'Album',
    budget: budget ?? 0,
    label: (signed && name) || 'Independent',
  };
}

function confirmDeleteProject(id: number): void {
  const album = projectWith(id);
  if (!album) return;
  const tracks = onlyLists(album) ? "You'll keep its tracks." : 'Tracks will become singles.';
  confirmSheet(
    `Delete "${album.title}"? ${tracks}`,
    () => {
      // The view is checked at the moment of the answer. If the album's own page is showing, the
      // player is moved to the songs, as that page has lost its album.
      deleteAlbum(id);
      if (currentView.value === 'project-detail') open('songs');
    },
    { title: 'Delete Project?', yesLabel: 'Delete' },
  );
}
