import type { MusicVideo } from '../../../core/record/catalogue';
import { Icon } from '../../../ui/icon';
import css from './video-thumb.module.css';

/** What lies over the cover. The format decides, or else the concept. */
const BY_KIND: Partial<Record<string, string>> = { bts: 'finder', vlog: 'finder' };
const BY_CONCEPT: Partial<Record<string, string>> = {
  Performance: 'stage',
  Narrative: 'cinema',
  'One Take': 'finder',
};

/** A tint for each shooting location. */
const LIGHTS: Partial<Record<string, string>> = {
  Soundstage: '#6d4bff',
  Street: '#ff9a3d',
  Rooftop: '#3f7bff',
  Arena: '#ff2fa0',
  Destination: '#ffc53d',
};

type Shown = Partial<Pick<MusicVideo, 'cover' | 'duration' | 'concept' | 'location' | 'videoType'>>;

interface VideoThumbProps {
  video: Shown;
  /** Leaves out the running time. */
  hasNoTime?: boolean;
  class?: string;
}

/** The picture of a video, 16:9 and as wide as its container. Its cover fills it. */
export function VideoThumb({ video, hasNoTime, class: classes = '' }: VideoThumbProps) {
  const { cover, duration, concept = '', location = '', videoType = '' } = video;
  const shot = BY_KIND[videoType] ?? BY_CONCEPT[concept];
  const light = LIGHTS[location];
  return (
    <span
      class={`${css.thumb} ${cover && shot ? css[shot] : ''} ${classes}`}
      style={light && { '--light': light }}
    >
      {cover ? (
        <>
          <img class="fills-frame" src={cover} alt="" loading="lazy" decoding="async" draggable={false} />
          <i class={css.light} />
        </>
      ) : (
        <span class={css.nothing}>
          <Icon name="image" />
        </span>
      )}
      {!hasNoTime && <span class={css.time}>{duration || '3:42'}</span>}
    </span>
  );
}
