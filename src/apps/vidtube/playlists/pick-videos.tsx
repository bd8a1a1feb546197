/*
 * Draws a scrolling list of videos with a tick on each row and keeps no selection of its own. The
 * ticked ids come in through `picked`, and a tap hands a whole new array back through `onPick`.
 * The caller has to store that array and draw again before the tick changes.
 */
import { formatCompact } from '../../../core/format';
import type { MusicVideo } from '../../../core/record/catalogue';
import { LongList } from '../../../ui/long-list';
import { RowText } from '../../../ui/row-text';
import { Tick } from '../../../ui/tick';
import { VideoThumb } from '../pieces/video-thumb';

interface PickVideosProps {
  videos: readonly MusicVideo[];
  picked: readonly number[];
  onPick: (picked: readonly number[]) => void;
}

export const PickVideos = ({ videos, picked, onPick }: PickVideosProps) => (
  <LongList
    items={videos}
    rowHeight={64}
    grows={1}
    label="Videos"
    keyOf={({ id }) => id}
    row={({ id, title, views, ...video }) => {
      const isPicked = picked.includes(id);
      // The array passed in is left unchanged. With [1, 3] ticked, a tap on 3 hands back [1] and a
      // tap on 5 hands back [1, 3, 5].
      const toggle = () => onPick(isPicked ? picked.filter((each) => each !== id) : [...picked, id]);
      return (
        <div class="relative flex h-full items-center gap-3 text-ink">
          <span class="w-[76px] shrink-0">
            <VideoThumb video={video} />
          </span>
          <RowText onClick={toggle} isPressed={isPicked}>
            <span dir="auto" class="line-clamp-2 break-words font-[620] text-[14px] leading-[1.2]">
              {title || 'Untitled'}
            </span>
            <span class="small block">{formatCompact(views)} views</span>
          </RowText>
          <Tick isOn={isPicked} />
        </div>
      );
    }}
  />
);
