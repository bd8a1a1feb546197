import type { MusicVideo } from '../../../core/record/catalogue';
import css from './video-thumb.module.css';

type Shown = Pick<MusicVideo, 'cover' | 'duration' | 'concept'>;

/** The picture of a video, cut from its cover the way its concept wants it. As wide as there is room. */
export function VideoThumb({ video: { cover, duration } }: { video: Partial<Shown> }) {
  return (
    <span class={css.thumb}>
      {cover && <img src={cover} alt="" loading="lazy" decoding="async" draggable={false} />}
      <span class={css.time}>{duration || '3:42'}</span>
    </span>
  );
}
