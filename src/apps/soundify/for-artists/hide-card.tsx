/*
 * Lets the player take a song or an album off the Soundify page and put it back, and says in which
 * of the two states it is. The kind of work picks an entry of TEXTS, which names the list in the
 * state along with the wording, so the card and the Presence label always look in the same list.
 */
import { inSense } from '../../../i18n/in-language';
import css from './for-artists.module.css';
import { Card } from './pieces';
import { isHidden, toggleHidden } from './shown';

interface HideCardProps {
  id: number;
  work: 'song' | 'album';
}

/**
 * Each hide and show is a pair of title and text, in that order. The const keeps the list names as
 * exact types and the pairs at a fixed length, which the calls and the unpacking in HideCard need.
 */
const TEXTS = {
  song: {
    list: 'soundifyRemovedSongs',
    hide: [
      'Remove from Soundify',
      'Remove this song from Soundify. It will not appear on your profile and its streams will be excluded.',
    ],
    show: [
      'Restore on Soundify',
      'Add this song back. It will appear on your profile and count toward stream totals.',
    ],
  },
  album: {
    list: 'soundifyRemovedAlbums',
    hide: [
      'Remove Album from Soundify',
      'Remove this album from your Soundify profile. Its tracks stay until you remove them one by one.',
    ],
    show: ['Restore Album on Soundify', 'Show this album on your Soundify profile again.'],
  },
} as const;

/** Hides a song or an album on the player's page, or shows it again. */
export function HideCard({ id, work }: HideCardProps) {
  const { list, hide, show } = TEXTS[work];
  const isGone = isHidden(list, id);
  // The card offers the opposite of the present state, so a hidden work gets the show texts.
  const [title, text] = isGone ? show : hide;
  return (
    <Card title={title} line={text}>
      <button
        type="button"
        class={`${css.wide} ${isGone ? css.green : css.danger}`}
        onClick={() => toggleHidden(list, id)}
      >
        {isGone ? 'Restore on Soundify' : 'Remove from Soundify'}
      </button>
    </Card>
  );
}

/** Says whether the work is visible on Soundify. */
export const Presence = ({ id, work }: HideCardProps) =>
  isHidden(TEXTS[work].list, id) ? <b class="text-down">{inSense('Removed', 'a work')}</b> : <>On Soundify</>;
