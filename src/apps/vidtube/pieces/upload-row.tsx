import { timeAgo } from '../../../common/time-ago';
import { formatCompact } from '../../../core/format';
import type { MusicVideo } from '../../../core/record/catalogue';
import { VideoThumb } from './video-thumb';

interface UploadRowProps {
  video: MusicVideo;
  /** In front of the views. */
  by?: string;
  onClick: () => void;
}

/** A video in a list: its picture, its title, who has seen it. */
export function UploadRow({ video, by, onClick }: UploadRowProps) {
  const { title, views, releasedWeek } = video;
  const line = [by, `${formatCompact(views)} views`, timeAgo(releasedWeek)].filter(Boolean).join(' • ');
  return (
    <button type="button" class="flex w-full gap-3 py-2 text-left active:opacity-70" onClick={onClick}>
      <span class="w-[42%] shrink-0">
        <VideoThumb video={video} />
      </span>
      <span class="min-w-0 flex-1">
        <span dir="auto" class="line-clamp-2 break-words font-[640] leading-[1.2]">
          {title || 'Untitled'}
        </span>
        <span class="small mt-1 block">{line}</span>
      </span>
    </button>
  );
}
