/*
 * Shows a grid of shortcuts that lead to other pages through open. The tools are collected in an
 * array and drawn by one loop, so a new tool needs only a new entry, and the order of the array is
 * the order on the page.
 */
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { Icon } from '../../../ui/icon';
import { albumOf } from '../figures/song-facts';
import { Section } from './section';

/**
 * The name is also the key of the button, so it has to be unique in the list.
 */
interface Tool {
  icon: string;
  name: string;
  line: string;
  run: () => void;
}

/** One tap deeper, and what to do next. */
export function TrackActions({ song }: { song: Song }) {
  const { id } = song;
  const album = albumOf(song);
  const tools: Tool[] = [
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
      // Opens the hub as a whole, so this tool passes no id.
      run: () => open('openRadioHub'),
    },
  ];
  // A standalone single has five tools. A song on an album has six, which fills three rows of two.
  if (album) {
    tools.push({
      icon: 'record-vinyl',
      name: 'Open Album',
      line: 'Return to the parent project',
      // Takes the id of the album, not of the song.
      run: () => open('showProjectDetails', { id: album.id }),
    });
  }
  return (
    <Section label="Tools" title="Track actions">
      <div class="grid grid-cols-2 gap-2">
        {tools.map(({ icon, name, line, run }) => (
          <button
            key={name}
            type="button"
            class="flex min-w-0 flex-col items-start rounded-tile border border-line bg-stage p-3 text-left active:bg-riser"
            onClick={run}
          >
            <Icon name={icon} class="mb-2.5 text-[17px] text-violet-light" />
            <b class="font-[680] text-[14px] leading-tight">{name}</b>
            <span class="small mt-0.5">{line}</span>
          </button>
        ))}
      </div>
    </Section>
  );
}
