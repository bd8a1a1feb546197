import { timeAgo } from '../../../common/time-ago';
import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { state } from '../../../core/state';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { ScreenHeader } from '../../../ui/screen-header';
import { VideoThumb } from '../pieces/video-thumb';

/** One video, as others watch it. */
export function WatchPage({ id }: { id: number }) {
  const video = state.videos.find((each) => sameId(each.id, id));
  useLeaveIfGone(video);
  if (!video) return null;
  return (
    <>
      <ScreenHeader title="VidTube" />
      <VideoThumb video={video} />
      <div class="px-edge pt-4">
        <h2 class="title">{video.title}</h2>
        <p class="small mt-1">
          {formatCompact(video.views)} views · {timeAgo(video.releasedWeek)}
        </p>
      </div>
    </>
  );
}
