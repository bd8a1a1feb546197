import { useState } from 'preact/hooks';
import { formatCompact } from '../../core/format';
import type { NewsItem } from '../../core/record/press';
import { state } from '../../core/state';
import { DEFAULT_AVATAR, Sleeve } from '../../ui/sleeve';
import css from './news.module.css';
import { imageFor } from './picture';

interface StoryPictureProps {
  story: NewsItem;
  /** The size of the stamp in pixels. Without it, there is none. */
  stampSize?: number;
  class: string;
}

/** The picture of a story, with its most important figure as a stamp. Without a stamp, a broken picture is left out. */
export function StoryPicture({ story, stampSize, class: classes }: StoryPictureProps) {
  const [broken, setBroken] = useState('');
  const image = imageFor(story);
  const isBroken = image.source === broken;
  if (isBroken && !stampSize) return null;
  const { rank, tier } = story.facts ?? {};
  const stamp = rank ? `#${rank}` : tier && formatCompact(tier);
  return (
    <span aria-hidden="true" class={`block shrink-0 ${css.frame} ${classes}`}>
      <Picture {...image} isBroken={isBroken} onError={() => setBroken(image.source)} />
      {stamp && stampSize && (
        <b class={css.stamp} style={{ fontSize: `${stampSize}px` }}>
          {stamp}
        </b>
      )}
    </span>
  );
}

interface PictureProps extends ReturnType<typeof imageFor> {
  isBroken: boolean;
  onError: () => void;
}

function Picture({ source, isCover, isBroken, onError }: PictureProps) {
  if (source === DEFAULT_AVATAR) {
    // A square picture, so that a wide frame cuts off the lower part and not the head.
    return <Sleeve artist={{ ...state, avatar: source }} class="aspect-square w-full rounded-none!" />;
  }
  if (!source || isBroken) return <span class={`${css.picture} ${css.noPicture}`}>♫</span>;
  return (
    <>
      {isCover && <img src={source} alt="" class={`fills-frame picture-glow ${css.glow}`} loading="lazy" />}
      <img
        key={source}
        src={source}
        alt=""
        class={`${css.picture} ${isCover ? css.whole : ''}`}
        loading="lazy"
        decoding="async"
        draggable={false}
        onError={onError}
      />
    </>
  );
}
