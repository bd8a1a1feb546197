/*
 * Builds the tiles that lead from a song to its other screens. Each tile calls `open` with the
 * name of a screen, and most pass on the id of the song.
 */
import { open } from '../../core/page';
import type { Song } from '../../core/record/song';
import { ActionTiles, type TileAction } from '../../ui/action-tiles';
import { Section } from '../../ui/section';
import { albumOf } from '../catalog/song-facts';

/** Buttons for more details and for the next steps. */
export function TrackActions({ song }: { song: Song }) {
  const { id } = song;
  const album = albumOf(song);
  // The written type lets the album tile be pushed later.
  const tools: TileAction[] = [
    {
      icon: 'chart-line',
      name: 'Full Deep Dive',
      line: 'Overview, momentum and audience',
      run: () => open('openSongDeepDive', { id }),
    },
    {
      icon: 'layer-group',
      name: 'Platforms',
      line: 'Complete platform breakdown',
      run: () => open('openSongPlatformBreakdown', { id }),
    },
    {
      icon: 'camera',
      name: 'Snapshot',
      line: 'Daily change and totals',
      // The share button in the page header opens this same screen.
      run: () => open('openSingleSnapshot', { id }),
    },
    {
      icon: 'shuffle',
      name: 'Create Remix',
      line: 'Acoustic and alternate versions',
      run: () => open('openRemixCreator', { id }),
    },
    {
      icon: 'tower-broadcast',
      name: 'Submit to Radio',
      line: 'Airplay and rotation',
      // No id is passed, so the hub isn't told which song the player came from.
      run: () => open('openRadioHub'),
    },
  ];
  // A song without an album keeps the five tiles above.
  if (album) {
    tools.push({
      icon: 'record-vinyl',
      name: 'Open Album',
      line: 'Return to the parent project',
      // This id belongs to the album, not to the song.
      run: () => open('showProjectDetails', { id: album.id }),
    });
  }
  return (
    <Section label="Tools" title="Track actions">
      <ActionTiles actions={tools} />
    </Section>
  );
}
