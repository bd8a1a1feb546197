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
}

/** The trophy of a show: its picture on a tile. If the picture fails to load, the place stays empty. */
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
