import type { ComponentChildren } from 'preact';
import { timeAgo } from '../../../common/time-ago';
import { formatCompact } from '../../../core/format';
import type { MusicVideo } from '../../../core/record/catalogue';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import { Marks } from './marks';
import css from './upload-row.module.css';
import { VideoThumb } from './video-thumb';

/** In pixels. `LongList` has to know it before it draws the rows. */
export const UPLOAD_HEIGHT = 104;

interface UploadRowProps {
  video: MusicVideo;
  /** What stands below the title, in place of the views and the age. */
  line?: ComponentChildren;
  onClick: () => void;
  /** Set while the player selects videos. */
  isChosen?: boolean;
  /** A button at the end of the row, instead of three dots. */
  trailing?: ComponentChildren;
}

export function UploadRow({
  video,
  line,
  onClick,
  isChosen,
  trailing = <Marks icons={['ellipsis-vertical']} />,
}: UploadRowProps) {
  const { title, views, releasedWeek } = video;
  return (
    <div class={`px-edge py-2 ${css.row}`}>
      <span class={css.picture}>
        <VideoThumb video={video} />
        {isChosen !== undefined && (
          <span class={`${css.mark} ${isChosen ? css.chosen : ''}`}>{isChosen && <Icon name="check" />}</span>
        )}
      </span>
      <RowText onClick={onClick} isPressed={isChosen}>
        <span dir="auto" class={`line-clamp-2 ${css.title}`}>
          {title || 'Untitled'}
        </span>
        <span class="small mt-1 block">
          {line ?? (
            <>
              {formatCompact(views)} views • {timeAgo(releasedWeek)}
            </>
          )}
        </span>
      </RowText>
      {trailing}
    </div>
  );
}
