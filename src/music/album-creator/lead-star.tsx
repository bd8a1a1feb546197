import type { Song } from '../../core/record/song';
import { Icon } from '../../ui/icon';
import { selectAlbumLeadSingle } from './picks';

/** Marks the lead single of the album. A tap on the star of another track makes that one the lead. */
export const LeadStar = ({ song: { id, title }, isLead }: { song: Song; isLead: boolean }) => (
  <button
    type="button"
    aria-label={`Lead single: ${title}`}
    aria-pressed={isLead}
    class={`-my-2 grid size-11 place-items-center ${isLead ? 'text-violet-light' : 'text-ink-3'}`}
    onClick={() => selectAlbumLeadSingle(id)}
  >
    <Icon name={isLead ? 'star' : 'far fa-star'} />
  </button>
);
