/*
 * Draws the side-scrolling row of scheduled videos on the channel, or nothing when none are
 * planned. ComingUp takes the list, lets the shelf decide how many items to draw as the player
 * scrolls, and hands each one to Planned. Planned turns the scheduled video into the fields the
 * thumbnail reads and counts the weeks left from the current game week.
 */
import type { MusicVideo, ScheduledVideo } from '../../../core/record/catalogue';
import { state } from '../../../core/state';
import { formatVideoDuration } from '../../../data/video-formats';
import { dateInWeeks } from '../../../music/release/release-date';
import { useShelf } from '../../../ui/use-shelf';
import { VideoThumb } from '../pieces/video-thumb';
import css from './channel.module.css';
import { videosToCome } from './uploads';

/** The scheduled videos. They are paid for, so the player wants to see that they are still coming. */
export function ComingUp() {
  const videos = videosToCome();
  // Has to stay above the early return: Preact matches hooks by call order, so a hook skipped for
  // an empty list would upset the next render.
  const { shown, onScroll } = useShelf(videos.length, 2);
  if (videos.length === 0) return null;
  return (
    <section aria-label="Coming up" class="pb-3">
      <ul class={`side-scroll mx-0! ${css.coming}`} onScroll={onScroll}>
        {videos.slice(0, shown).map((video) => (
          <li key={video.id}>
            <Planned video={video} />
          </li>
        ))}
      </ul>
    </section>
  );
}

function Planned({ video }: { video: ScheduledVideo }) {
  const { title, cover, concept, location, type, durationSeconds, scheduledWeek } = video;
  // A video without a running time is shown with 222 seconds, the figure the details step labels
  // as the standard song video.
  const duration = formatVideoDuration(durationSeconds ?? 222);
  const picture: Partial<MusicVideo> = {
    cover,
    concept,
    location,
    duration,
    songTitle: title,
    videoType: type,
  };
  // Scheduled for week 12 and seen in week 10, this gives 2. A week already past gives 0 rather
  // than a negative count, so it reads 'Out this week'.
  const weeks = Math.max(0, scheduledWeek - state.week);
  return (
    <>
      <span class="w-[104px] shrink-0">
        <VideoThumb video={picture} />
      </span>
      <span class="min-w-0 flex-1">
        <span class={css.when}>{whenIn(weeks)}</span>
        <span dir="auto" class="line-clamp-2 break-words font-[640] text-[14px] leading-[1.2]">
          {title}
        </span>
        <span class="small mt-0.5 block">{dateInWeeks(weeks)}</span>
      </span>
    </>
  );
}

/** A video that is due this week comes out when the player taps Next Week. */
function whenIn(weeks: number): string {
  if (weeks === 0) return 'Out this week';
  return weeks === 1 ? 'In 1 week' : `In ${weeks} weeks`;
}
