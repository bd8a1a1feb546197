/*
 * Draws the page of one video, which it looks up in the career by the id that the page was opened
 * with. The video found is passed down to the parts that show its picture, figures and text, while
 * the owner's row reads the player's profile. Changing the cover passes on only the id, and the
 * menu looks the video up again before it writes to it. A row at the bottom visits this same page
 * with the id of another video.
 */
import { timeAgo } from '../../../common/time-ago';
import { subscribersShown } from '../../../common/video-channel';
import { formatCompact, formatMoney } from '../../../core/format';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import type { MusicVideo } from '../../../core/record/catalogue';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { Avatar } from '../../../ui/avatar';
import { Below } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { Badge, Marks } from '../pieces/marks';
import { PageBar } from '../pieces/page-bar';
import { UploadRow } from '../pieces/upload-row';
import { VideoThumb } from '../pieces/video-thumb';
import { way } from '../way';
import css from './watch.module.css';
import { findVideo, likesOf, moreVideos, openVidTubeCoverMenu } from './watching';

/**
 * The video is looked up on each drawing and not kept, so a deleted one turns up as undefined.
 * `useLeaveIfGone` gets that result and has to stay above the early return, because hooks must run
 * in the same order on each drawing. Everything below the return can rely on a video being there.
 */
export function WatchPage({ id }: { id: number }) {
  const video = findVideo(id);
  useLeaveIfGone(video);
  if (!video) return null;
  // The page tests `revenue > 0` and not just `revenue`: with 0 the bare number would be printed,
  // while the comparison gives false, which draws nothing.
  const { title, views, monetized, revenue, releasedWeek } = video;
  return (
    <>
      <PageBar title="VidTube">
        <Marks icons={['tv', 'ellipsis-vertical']} />
      </PageBar>
      <Player video={video} />
      <div class="px-edge pt-3.5">
        <h1 dir="auto" class={css.title}>
          {title || 'Untitled'}
        </h1>
        <p class="small mt-1.5">
          {formatCompact(views)} views · {timeAgo(releasedWeek)} <b class="text-ink">...more</b>
        </p>
      </div>
      <Owner />
      <Actions video={video} />
      <div class="px-edge">
        {monetized && revenue > 0 && (
          <p class={css.money}>
            <span>
              <span class="label block">Ad Revenue Earned</span>
              <b>{formatMoney(revenue)}</b>
            </span>
            <Icon name="coins" />
          </p>
        )}
        <Description video={video} />
      </div>
      <Below>
        <More video={video} />
      </Below>
    </>
  );
}

/** A still picture. The game has no films to play. */
const Player = ({ video }: { video: MusicVideo }) => (
  <div class={css.player}>
    <VideoThumb video={video} />
    <span class={css.start} aria-hidden="true">
      <Icon name="play" />
    </span>
    <span class={css.track} />
  </div>
);

/**
 * Takes no video, because name, picture and subscribers belong to the player and are the same
 * under each one.
 */
function Owner() {
  const name = getPlayerPlatformName();
  return (
    <div class={css.owner}>
      <Avatar name={name} picture={getPlayerPlatformAvatar()} size={40} />
      <span class="min-w-0 flex-1">
        <span class="flex items-center gap-1">
          <b dir="auto" class="truncate">
            {name}
          </b>
          <Badge size={15} />
        </span>
        <span class="small block">{formatCompact(subscribersShown())} subscribers</span>
      </span>
      <span class={css.subscribe}>Subscribe</span>
    </div>
  );
}

/**
 * `as const` keeps each name and icon as a literal type, so that the icon isn't widened to any
 * string. The name is also the key of its row, so no two may be equal.
 */
const STILL = [
  ['Share', 'share'],
  ['Download', 'download'],
  ['Clip', 'scissors'],
  ['Save', 'bookmark'],
] as const;

/** Only the cover can be changed. The others belong to the look of the page. */
const Actions = ({ video }: { video: MusicVideo }) => (
  <div class={`side-scroll mx-0! ${css.actions}`}>
    <span>
      <Icon name="far fa-thumbs-up" />
      <span class="sr-only">Likes: </span>
      {formatCompact(likesOf(video))}
      <i class={css.rule} />
      <Icon name="far fa-thumbs-down" />
    </span>
    <button type="button" onClick={() => openVidTubeCoverMenu(video.id)}>
      <Icon name="image" />
      {inSense('Change cover', 'of a video')}
    </button>
    {STILL.map(([name, icon]) => (
      <span key={name}>
        <Icon name={icon} />
        {name}
      </span>
    ))}
  </div>
);

/**
 * An empty `desc` counts as none and gives way to the usual sentence. Line breaks within a
 * description are kept by `whitespace-pre-line`.
 */
function Description({ video }: { video: MusicVideo }) {
  const { title, desc, views, releasedWeek } = video;
  const name = getPlayerPlatformName();
  // A tag ends at the first space, so all white space is taken out: "Hip Hop" becomes "#HipHop".
  // Other characters stay as they are.
  const joined = (text: string) => `#${text.replace(/\s/g, '')}`;
  const tags = ['#MusicVideo', joined(name), joined(state.genre || 'Music'), '#OfficialVideo', '#NewMusic'];
  const usual = sentence`Official music video for "${title}" by ${name}. Stream and download everywhere.`;
  return (
    <section class={css.description}>
      <b class="text-[13px]">
        {formatCompact(views)} views · {timeAgo(releasedWeek)}
      </b>
      <p dir="auto" class="mt-1.5 whitespace-pre-line break-words">
        {desc || usual}
      </p>
      <p class={css.tags}>
        {tags.map((tag) => (
          <bdi key={tag}>{tag}</bdi>
        ))}
      </p>
    </section>
  );
}

/**
 * `moreVideos` has already left out the video on the page, sorted the rest by views and cut them
 * to eight. A channel with a single video gets an empty list, and then the heading is left out
 * too.
 */
function More({ video }: { video: MusicVideo }) {
  const others = moreVideos(video);
  const name = getPlayerPlatformName();
  if (others.length === 0) return null;
  return (
    <section>
      <h2 class="title mt-6 mb-1 px-edge text-[17px]">
        More videos from <bdi>{name}</bdi>
      </h2>
      {others.map((other) => (
        <UploadRow
          key={other.id}
          video={other}
          line={
            <>
              <span dir="auto" class="block truncate">
                {name}
              </span>
              {formatCompact(other.views)} views · {timeAgo(other.releasedWeek)}
            </>
          }
          onClick={() => way.visit('watch', { id: other.id })}
        />
      ))}
    </section>
  );
}
