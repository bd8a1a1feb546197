import { useState } from 'preact/hooks';
import { AWARD_SHOWS } from '../award-shows.data';
import { _aw } from '../palette';
import css from './trophy.module.css';

interface TrophyProps {
  showId: string;
  /** In pixels. Large trophies have a halo. */
  size?: number;
  /** Lets the trophy hover. */
  floats?: boolean;
  /** For dark backgrounds, without a frame. */
  isFree?: boolean;
}

/** The trophy of a show. If its picture fails to load, the place stays empty. */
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
