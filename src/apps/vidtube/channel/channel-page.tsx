/*
 * Puts the channel's head above its tabs, and below them either the playlists or the uploads in
 * the chosen order. Two live values steer the page: the tab, and `managed`, which is null outside
 * a selection and otherwise holds the ids of the chosen videos. During a selection a tap on an
 * upload chooses it instead of opening it, and a bar for deleting appears.
 */
import { useLayoutEffect, useRef } from 'preact/hooks';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { state } from '../../../core/state';
import { asNamed, inSense } from '../../../i18n/in-language';
import { useTopOf } from '../../../shell/phone/app-pages';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { SignButton } from '../../../ui/sign-button';
import { useLive } from '../../../ui/use-live';
import { Marks } from '../pieces/marks';
import { PageBar } from '../pieces/page-bar';
import { Tabs } from '../pieces/tabs';
import { UPLOAD_HEIGHT, UploadRow } from '../pieces/upload-row';
import { PlaylistGrid } from '../playlists/playlist-grid';
import { type ChannelTab, channelTab, showTab, way } from '../way';
import css from './channel.module.css';
import { ChannelHead } from './channel-head';
import { chosenUploads, managed, toggleManageMode, toggleUpload } from './manage';
import { type Order, uploadsIn, vtDeleteSelectedVideos } from './uploads';

/**
 * The first three ids are also the orders handed to the list of uploads. A new tab needs either an
 * order there or a branch of its own, as the playlists have.
 */
const TABS: readonly (readonly [ChannelTab, string])[] = [
  ['latest', 'Latest'],
  ['popular', 'Popular'],
  ['oldest', 'Oldest'],
  ['playlists', 'Playlists'],
];

/** The first page of the app. */
export function ChannelPage() {
  const tab = useLive(channelTab);
  // Compared with null, not by size, because a selection begins with no video chosen and must
  // already show its bar.
  const isManaging = useLive(managed) !== null;
  useTopOf(tab);
  // The mark exists only during a selection; otherwise `current` is null and the effect does
  // nothing. It covers the first 112 pixels of the list, and its scroll margin leaves room for the
  // bar below. With "nearest" the page doesn't move if that space is already in view.
  const firstUpload = useRef<HTMLSpanElement>(null);
  // On a small phone the bar with the delete button would otherwise cover the list, and nothing to select would be seen.
  useLayoutEffect(() => firstUpload.current?.scrollIntoView({ block: 'nearest' }), [tab, isManaging]);
  // Tabs change through `showTab` rather than by setting the value, so that the playlists of
  // albums are brought up to date first. The `key` on the uploads makes Preact build a new list
  // for each order, so no state inside the old one carries over.
  return (
    <div class="flex min-h-full flex-col">
      <PageBar title={asNamed(getPlayerPlatformName())}>
        <Marks icons={['tv', 'magnifying-glass', 'ellipsis-vertical']} />
      </PageBar>
      <ChannelHead />
      <Tabs
        tabs={TABS.map(([id, name]) => [id, inSense(name, 'of videos')] as const)}
        current={tab}
        onChange={showTab}
        label="Channel"
      >
        <SignButton
          icon={isManaging ? 'xmark' : 'far fa-square-check'}
          label={isManaging ? 'Cancel selection' : 'Select videos'}
          class={css.manage}
          onClick={toggleManageMode}
        />
      </Tabs>
      {isManaging && (
        <div class="relative">
          <span ref={firstUpload} class="absolute h-[112px] w-px scroll-mb-28" />
        </div>
      )}
      {tab === 'playlists' ? <PlaylistGrid /> : <Uploads key={tab} order={tab} isManaging={isManaging} />}
      {isManaging && <DeleteBar />}
    </div>
  );
}

function Uploads({ order, isManaging }: { order: Order; isManaging: boolean }) {
  if (state.videos.length === 0)
    return (
      <EmptyState icon="video-slash" title="No content uploaded.">
        Tap Create to upload your first video.
      </EmptyState>
    );
  // `isChosen` is undefined outside a selection, which differs from false, a video that could be
  // chosen but isn't. The chosen ids are kept as strings, hence the conversion before the lookup.
  return (
    <div class="py-2">
      <LongList
        items={uploadsIn(order)}
        rowHeight={UPLOAD_HEIGHT}
        above={280}
        label="Uploads"
        keyOf={({ id }) => id}
        row={(video) => (
          <UploadRow
            video={video}
            isChosen={isManaging ? managed.value?.has(String(video.id)) : undefined}
            onClick={() => (isManaging ? toggleUpload(video) : way.visit('watch', { id: video.id }))}
          />
        )}
      />
    </div>
  );
}

/** Stays at the bottom of the screen while the page scrolls. */
function DeleteBar() {
  const { length } = chosenUploads();
  // With nothing chosen the button only looks idle. It isn't disabled, so a tap still reaches the
  // delete function, which answers that a video must be chosen first.
  return (
    <div class={css.foot}>
      <button
        type="button"
        class={`wide-button ${css.delete} ${length > 0 ? '' : css.idle}`}
        onClick={vtDeleteSelectedVideos}
      >
        <Icon name="trash" />
        Delete selected ({length})
      </button>
    </div>
  );
}
