/*
 * Opens a bottom sheet with ways on from a song: its album, the artist's page and its details.
 */
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { projectWith } from '../../../music/catalog/find';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { SheetRow } from '../../../ui/sheet-row';
import look from '../tunix.module.css';
import { visit } from '../way';

/**
 * Hands over just the two fields that the sheet reads, not the whole song.
 */
export const openSongOptions = ({ id, project }: Song): void =>
  openSheet('Options', Options, { id, project });

function Options({ id, project }: Pick<Song, 'id' | 'project'>) {
  // A single has no project, and an album may not be out. In both cases the album row is left out.
  const album = project ? projectWith(project) : undefined;
  const row = (icon: string, label: string, go: () => void) => (
    <SheetRow
      icon={icon}
      value={label}
      chevron
      onClick={() => {
        // The sheet goes first, so it doesn't lie over the page that opens next.
        closeBottomSheet();
        go();
      }}
    />
  );
  return (
    <div class={look.look}>
      {album &&
        isReleased(album) &&
        row('compact-disc', 'Go to album', () => visit('collection', { of: `album:${album.id}` }))}
      {row('user', 'Go to artist', () => visit('profile'))}
      {row('chart-line', 'Song details', () => open('showSongDetails', { id }))}
    </div>
  );
}
