import type { Song } from '../../../core/record/song';
import { Cover } from '../../../ui/cover';

/** The song or album that something new is made from, at the top of a sheet. */
export const Original = ({ caption, work }: { caption: string; work: Pick<Song, 'title' | 'coverArt'> }) => (
  <div class="text-center">
    <Cover src={work.coverArt} size={148} class="mx-auto" />
    <p class="label mt-4">{caption}</p>
    <p dir="auto" class="title mt-1 text-balance">
      {work.title || 'Untitled'}
    </p>
  </div>
);
