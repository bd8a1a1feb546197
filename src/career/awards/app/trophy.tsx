import { useState } from 'preact/hooks';
import { AWARD_SHOWS } from '../award-shows.data';
import { _aw } from '../palette';
import css from './trophy.module.css';

interface TrophyProps {
  showId: string;
  /** In pixels. Large ones have a halo. */
  size?: number;
  /** It hovers in the light of its stage. */
  floats?: boolean;
}

/** What a show gives to its winners. One that can't be shown leaves its place free. */
export function Trophy({ showId, size = 96, floats }: TrophyProps) {
  const [isMissing, setMissing] = useState(false);
  const picture = AWARD_SHOWS.find(({ id }) => id === showId)?.img;
  const look = size <= 30 ? css.small : size <= 72 ? css.medium : css.large;
  return (
    <span
      class={`${css.trophy} ${look} ${floats ? css.floats : ''} ${isMissing ? 'opacity-0' : ''}`}
      style={{ '--accent': _aw(showId).accent, '--size': `${size}px` }}
    >
      <img src={picture} alt="" decoding="async" draggable={false} onError={() => setMissing(true)} />
    </span>
  );
}
