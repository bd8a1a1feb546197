import type { MusicVideo } from '../../../core/record/catalogue';
import { Icon } from '../../../ui/icon';
import { hasTitle } from './has-title';
import css from './video-thumb.module.css';

/** The picture of a video is its cover, drawn in one of several styles. The format decides which, or else the concept. */
const BY_KIND: Partial<Record<string, string>> = {
  lyric: 'words',
  visualizer: 'disc',
  teaser: 'upright',
  dance: 'trio',
  bts: 'print',
  vlog: 'finder',
  documentary: 'print',
  docu: 'print',
};
const BY_CONCEPT: Partial<Record<string, string>> = {
  Performance: 'stage',
  Narrative: 'cinema',
  Choreography: 'trio',
  'One Take': 'finder',
  'Visual Effects': 'split',
  Documentary: 'print',
};

/** These styles show a small cover in front of a large one. */
const SHOWS_WHOLE = ['disc', 'print', 'upright'];

/** A tint for each shooting location. */
const LIGHTS: Partial<Record<string, string>> = {
  Soundstage: '#6d4bff',
  Street: '#ff9a3d',
  Rooftop: '#3f7bff',
  Arena: '#ff2fa0',
  Destination: '#ffc53d',
};

type Shown = Partial<
  Pick<MusicVideo, 'cover' | 'duration' | 'concept' | 'location' | 'videoType' | 'songTitle'>
>;

interface VideoThumbProps {
  video: Shown;
  /** Leaves out the running time. */
  hasNoTime?: boolean;
  class?: string;
}

/** The picture of a video, 16:9 and as wide as its container. */
export function VideoThumb({ video, hasNoTime, class: classes = '' }: VideoThumbProps) {
  const { cover, duration, concept = '', location = '', videoType = '', songTitle } = video;
  const shot = BY_KIND[videoType] ?? BY_CONCEPT[concept] ?? 'stage';
  const light = LIGHTS[location];
  const isLettered = hasTitle(cover ?? '');
  const hasWords = shot === 'words' && !isLettered;
  // A cover is square. Cut to the shape of a video, it would lose half of its letters.
  const isWhole = isLettered && !SHOWS_WHOLE.includes(shot);
  return (
    <span
      class={`${css.thumb} ${shot !== 'words' || hasWords ? css[shot] : ''} ${isWhole ? css.whole : ''} ${classes}`}
      style={light && { '--light': light }}
    >
      {cover ? (
        <>
          <Picture src={cover} class={css.ground} />
          {shot === 'trio' && <Picture src={cover} class={css.left} />}
          {shot === 'trio' && <Picture src={cover} class={css.right} />}
          {(isWhole || shot === 'split' || SHOWS_WHOLE.includes(shot)) && (
            <Picture src={cover} class={css.front} />
          )}
          <i class={css.light} />
          {hasWords && (
            <span dir="auto" class={css.title}>
              {songTitle}
            </span>
          )}
        </>
      ) : (
        <Icon name="image" class={css.nothing} />
      )}
      {!hasNoTime && <span class={css.time}>{duration || '3:42'}</span>}
    </span>
  );
}

const Picture = ({ src, class: classes }: { src: string; class?: string }) => (
  <img src={src} alt="" class={classes} loading="lazy" decoding="async" draggable={false} />
);
