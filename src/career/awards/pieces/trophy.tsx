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
  /** It stands in a dark place, where nothing frames it but its own light. */
  isFree?: boolean;
}

/** What a show gives to its winners. One that can't be shown leaves its place free. */
export function Trophy({ showId, size = 96, floats, isFree }: TrophyProps) {
  const [isMissing, setMissing] = useState(false);
  const picture = AWARD_SHOWS.find(({ id }) => id === showId)?.img;
  const look = isFree ? css.free : size <= 30 ? css.small : size <= 72 ? css.medium : css.large;
  return (
    <span
      class={`${css.trophy} ${look} ${floats ? css.floats : ''} ${isMissing ? 'opacity-0' : ''}`}
      style={{ '--accent': _aw(showId).accent, '--size': `${size}px` }}
    >
      <img src={picture} alt="" decoding="async" draggable={false} onError={() => setMissing(true)} />
    </span>
  );
}
