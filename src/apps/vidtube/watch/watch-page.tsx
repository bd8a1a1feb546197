import { timeAgo } from '../../../common/time-ago';
import { subscribersShown } from '../../../common/video-channel';
import { formatCompact, formatMoney } from '../../../core/format';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import type { MusicVideo } from '../../../core/record/catalogue';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { useLeaveIfGone, useTopOf } from '../../../shell/phone/app-pages';
import { Avatar } from '../../../ui/avatar';
import { Below } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { Badge } from '../pieces/badge';
import { PageBar } from '../pieces/page-bar';
import { UploadRow } from '../pieces/upload-row';
import { VideoThumb } from '../pieces/video-thumb';
import { Comments } from './comments';
import css from './watch.module.css';
import { findVideo, likesOf, moreVideos, openVidTubeCoverMenu, watchNext } from './watching';

export function WatchPage({ id }: { id: number }) {
  const video = findVideo(id);
  useLeaveIfGone(video);
  useTopOf(id);
  if (!video) return null;
  const { title, views, monetized, revenue, releasedWeek } = video;
  return (
    <>
      <PageBar title="VidTube" />
      <Player video={video} />
      <div class="px-edge pt-3.5">
        <h1 dir="auto" class={css.title}>
          {title || 'Untitled'}
        </h1>
        <p class="small mt-1.5">
          {formatCompact(views)} views · {timeAgo(releasedWeek)}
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
        <Comments video={video} />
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
  </div>
);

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
    </div>
  );
}

const Actions = ({ video }: { video: MusicVideo }) => (
  <div class={`side-scroll mx-0! ${css.actions}`}>
    <span>
      <Icon name="far fa-thumbs-up" />
      <span class="sr-only">Likes: </span>
      {formatCompact(likesOf(video))}
    </span>
    <button type="button" onClick={() => openVidTubeCoverMenu(video.id)}>
      <Icon name="image" />
      Change cover
    </button>
  </div>
);

function Description({ video }: { video: MusicVideo }) {
  const { desc, views, releasedWeek } = video;
  const name = getPlayerPlatformName();
  const joined = (text: string) => `#${text.replace(/\s/g, '')}`;
  const own = [joined(name), joined(state.genre || 'Music')];
  const tags = isMusicVideo(video) ? ['#MusicVideo', ...own, '#OfficialVideo', '#NewMusic'] : own;
  return (
    <section class={css.description}>
      <b class="text-[13px]">
        {formatCompact(views)} views · {timeAgo(releasedWeek)}
      </b>
      <p dir="auto" class="mt-1.5 whitespace-pre-line break-words">
        {desc || usualDescription(video, name)}
      </p>
      <p class={css.tags}>
        {tags.map((tag) => (
          <bdi key={tag}>{tag}</bdi>
        ))}
      </p>
    </section>
  );
}

const isMusicVideo = ({ videoType, type }: MusicVideo): boolean => (videoType || type) === 'music_video';

/** A teaser or vlog is no music video, and its song may not be out yet. */
const usualDescription = (video: MusicVideo, name: string): string =>
  isMusicVideo(video)
    ? sentence`Official music video for "${video.songTitle || video.title}" by ${name}. Stream and download everywhere.`
    : sentence`"${video.title}" by ${name}`;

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
        <UploadRow key={other.id} video={other} by={name} onClick={() => watchNext(other.id)} />
      ))}
    </section>
  );
}
