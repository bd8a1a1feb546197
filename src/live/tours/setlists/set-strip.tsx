import type { Song } from '../../../core/record/song';
import { Cover } from '../../../ui/cover';

interface SetStripProps {
  /** In playing order. */
  songs: readonly Song[];
  label: string;
}

/** The songs of a setlist as a row of covers. */
export const SetStrip = ({ songs, label }: SetStripProps) => (
  // biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it takes the focus, and keys have to scroll it.
  <ol aria-label={label} tabIndex={0} class="side-scroll pt-3">
    {songs.map(({ id, title, coverArt }) => (
      <li key={id} class="w-[68px] shrink-0">
        <Cover src={coverArt} size={68} radius={10} />
        <span dir="auto" class="small mt-1 block truncate">
          {title}
        </span>
      </li>
    ))}
  </ol>
);
