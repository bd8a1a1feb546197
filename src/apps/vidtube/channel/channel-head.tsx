/*
 * Draws the head of the channel from the career and the player's profile, and keeps no state of
 * its own. Its buttons lead three ways: one opens the video creator by the name of its feature,
 * one visits the analytics page of this app, and the one on the banner changes the career
 * directly.
 */
import { handleOf } from '../../../common/accounts';
import { subscribersShown } from '../../../common/video-channel';
import { formatCompact, formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { state } from '../../../core/state';
import { Avatar } from '../../../ui/avatar';
import { Icon } from '../../../ui/icon';
import { textSize } from '../../../ui/text-size';
import { Badge } from '../pieces/marks';
import { way } from '../way';
import { chooseBanner } from './banner';
import css from './channel.module.css';

/** The top of the channel page: banner, name, figures, and the two buttons that only its owner has. */
export function ChannelHead() {
  // A name of more than 24 characters is set in size 21 instead of 27. `bdi` keeps a name written
  // from right to left from reordering the badge or the figures beside it.
  const name = getPlayerPlatformName();
  // Derived from the name at each drawing and not stored here, so it changes when the name does.
  const handle = `@${handleOf(name).toLowerCase()}`;
  // Also chooses the word: 1 gives "video", 0 and all higher numbers give "videos".
  const videos = state.videos.length;
  return (
    <header class={css.head}>
      <Banner />
      <span class={css.avatar}>
        <Avatar name={name} picture={getPlayerPlatformAvatar()} size={76} />
      </span>
      <h1 class={css.name} style={{ fontSize: textSize(name.length > 24 ? 21 : 27) }}>
        <bdi>{name}</bdi>
        {state.ytVerified === true && (
          <span class={css.badge}>
            <Badge size={20} />
          </span>
        )}
      </h1>
      <p class={css.facts}>
        <bdi class={css.handle}>{handle}</bdi> • <b>{formatCompact(subscribersShown())} subscribers</b> •{' '}
        {formatNumber(videos)} {videos === 1 ? 'video' : 'videos'}
      </p>
      <p class={css.about}>
        Official Channel. Subscribe for new music. <Icon name="chevron-right" class="text-[9px]" />
      </p>
      <div class={css.buttons}>
        <button type="button" class={css.create} onClick={() => open('openFullVideoCreator')}>
          <Icon name="plus" />
          Create
        </button>
        <button type="button" onClick={() => way.visit('analytics')}>
          <Icon name="chart-simple" />
          Analytics
        </button>
      </div>
    </header>
  );
}

/**
 * If the banner is null, missing or empty, no image is drawn and the button shows words beside its
 * camera. A screen reader hears the same label in both cases, and skips the image because its
 * `alt` is empty.
 */
function Banner() {
  const { youtubeBanner } = state;
  return (
    <div class={css.banner}>
      {youtubeBanner && <img src={youtubeBanner} alt="" draggable={false} />}
      <button
        type="button"
        aria-label="Change the channel banner"
        class={`finger ${css.edit}`}
        onClick={chooseBanner}
      >
        <Icon name="camera" />
        {!youtubeBanner && 'Channel Banner'}
      </button>
    </div>
  );
}
