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

/** The picture of a story, with its most important figure as a stamp. */
export function StoryPicture({ story, stampSize, class: classes }: StoryPictureProps) {
  const { rank, tier } = story.facts ?? {};
  const stamp = rank ? `#${rank}` : tier && formatCompact(tier);
  return (
    <span aria-hidden="true" class={`block shrink-0 ${css.frame} ${classes}`}>
      <Picture {...imageFor(story)} />
      {stamp && stampSize && (
        <b class={css.stamp} style={{ fontSize: `${stampSize}px` }}>
          {stamp}
        </b>
      )}
    </span>
  );
}

function Picture({ source, isCover }: ReturnType<typeof imageFor>) {
  const [broken, setBroken] = useState('');
  if (source === DEFAULT_AVATAR) {
    // A square picture, so that a wide frame cuts off the lower part and not the head.
    return <Sleeve artist={{ ...state, avatar: source }} class="aspect-square w-full rounded-none!" />;
  }
  if (!source || source === broken) return <span class={`${css.picture} ${css.noPicture}`}>♫</span>;
  return (
    <>
      {isCover && <img src={source} alt="" class={`picture-glow ${css.glow}`} loading="lazy" />}
      <img
        key={source}
        src={source}
        alt=""
        class={`${css.picture} ${isCover ? css.whole : ''}`}
        loading="lazy"
        decoding="async"
        draggable={false}
        onError={() => setBroken(source)}
      />
    </>
  );
}
