import type { ComponentChildren } from 'preact';
import { timeAgo } from '../../../common/time-ago';
import { formatCompact } from '../../../core/format';
import type { MusicVideo } from '../../../core/record/catalogue';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import css from './upload-row.module.css';
import { VideoThumb } from './video-thumb';

/** In pixels, in a long list. */
export const UPLOAD_HEIGHT = 104;

interface UploadRowProps {
  video: MusicVideo;
  /** Above the views. */
  by?: string;
  onClick: () => void;
  /** Where some are chosen among others. */
  isChosen?: boolean;
  /** Without it there is the sign that every video app has there. */
  trailing?: ComponentChildren;
}

/** A video in a list: its picture, its title, who has seen it. */
export function UploadRow({ video, by, onClick, isChosen, trailing }: UploadRowProps) {
  const { title, views, releasedWeek } = video;
  return (
    <div class={css.row}>
      <span class={css.picture}>
        <VideoThumb video={video} />
        {isChosen !== undefined && (
          <span class={`${css.mark} ${isChosen ? css.chosen : ''}`}>{isChosen && <Icon name="check" />}</span>
        )}
      </span>
      <RowText onClick={onClick} isPressed={isChosen}>
        <span dir="auto" class={css.title}>
          {title || 'Untitled'}
        </span>
        {by && (
          <span dir="auto" class="small mt-1 block truncate">
            {by}
          </span>
        )}
        <span class={`small block ${by ? '' : 'mt-1'}`}>
          {formatCompact(views)} views • {timeAgo(releasedWeek)}
        </span>
      </RowText>
      {trailing ?? <Icon name="ellipsis-vertical" class={css.sign} />}
    </div>
  );
}
