import type { Song } from '../../core/record/song';
import { SignButton } from '../../ui/sign-button';
import { selectAlbumLeadSingle } from './picks';

/** Marks the lead single of the album. A tap on the star of another track makes that one the lead. */
export const LeadStar = ({ song: { id, title }, isLead }: { song: Song; isLead: boolean }) => (
  <SignButton
    icon={isLead ? 'star' : 'far fa-star'}
    label={`Lead single: ${title}`}
    isPressed={isLead}
    class={`-my-2 ${isLead ? 'text-violet-light' : 'text-ink-3'}`}
    onClick={() => selectAlbumLeadSingle(id)}
  />
);
