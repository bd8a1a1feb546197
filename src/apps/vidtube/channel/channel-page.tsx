import { subscribersShown } from '../../../common/video-channel';
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { state } from '../../../core/state';
import { Avatar } from '../../../ui/avatar';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { UploadRow } from '../pieces/upload-row';
import { way } from '../way';

/** The player's channel, with all that was uploaded. */
export function ChannelPage() {
  const name = getPlayerPlatformName();
  const { videos } = state;
  return (
    <>
      <ScreenHeader title={<bdi>{name}</bdi>} />
      <div class="px-edge pt-4">
        <div class="flex flex-col items-center gap-2 pb-5 text-center">
          <Avatar name={name} picture={getPlayerPlatformAvatar()} size={76} />
          <h2 dir="auto" class="title">
            {name}
          </h2>
          <p class="small">
            {formatCompact(subscribersShown())} subscribers • {videos.length}{' '}
            {videos.length === 1 ? 'video' : 'videos'}
          </p>
          <MainButton onClick={() => open('openFullVideoCreator')}>Create</MainButton>
        </div>
        {videos.length === 0 ? (
          <EmptyState icon="video-slash" title="No content uploaded.">
            Tap Create to upload your first video.
          </EmptyState>
        ) : (
          <LongList
            items={videos}
            rowHeight={104}
            keyOf={({ id }) => id}
            row={(video) => <UploadRow video={video} onClick={() => way.visit('watch', { id: video.id })} />}
          />
        )}
      </div>
    </>
  );
}
