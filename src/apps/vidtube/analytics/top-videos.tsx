/*
 * Lists the most viewed videos with their earnings and their share of the channel's views; a tap
 * on the text of one opens its watch page.
 */
import { formatCompact } from '../../../core/format';
import { ProgressBar } from '../../../ui/progress-bar';
import { RowText } from '../../../ui/row-text';
import { SectionTitle } from '../../../ui/section-title';
import { VideoThumb } from '../pieces/video-thumb';
import { way } from '../way';
import css from './analytics.module.css';
import { topVideos } from './figures';

/**
 * The shares are measured against all videos of the channel, not just those listed, and each is
 * rounded by itself, so they needn't add up to 100. A share of 40 fills the bar to 0.4.
 */
export function TopVideos() {
  // Already sorted and cut to five, so the index plus one is the rank. Videos with equal views get
  // different ranks, in the order in which the career holds them.
  const videos = topVideos();
  return (
    <>
      <SectionTitle title="Top Performing Videos" />
      {videos.length === 0 && <p class="py-8 text-center text-ink-2">No videos uploaded yet.</p>}
      <ol>
        {videos.map(({ video, share }, place) => (
          <li key={video.id} class={css.top}>
            <b class={css.place}>{place + 1}</b>
            <span class="w-[112px] shrink-0">
              <VideoThumb video={video} />
            </span>
            <RowText onClick={() => way.visit('watch', { id: video.id })}>
              <span dir="auto" class="block truncate font-[640] text-[14px]">
                {video.title}
              </span>
              <span class="small block">
                {formatCompact(video.views)} views • ${formatCompact(video.revenue)} earned
              </span>
              <ProgressBar value={share / 100} class="mt-2 mb-1 h-1!" />
              <span class="flex flex-wrap justify-between gap-x-2 text-[11px] text-ink-3">
                <span>{share}% of channel views</span>
                {video.monetized ? <span class="text-up">Monetized</span> : <span>Not monetized</span>}
              </span>
            </RowText>
          </li>
        ))}
      </ol>
    </>
  );
}
