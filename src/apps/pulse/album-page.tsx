/*
 * Draws one album on Pulse, the player's or another artist's, from what albumOnPulse finds for the
 * id. An album of the player that isn't out yet has no page: a message says so and the app goes to
 * For You. For an id that leads nowhere, useLeaveIfGone gets a false value and nothing is drawn.
 */
import { useLayoutEffect } from 'preact/hooks';
import { formatCompact } from '../../core/format';
import { showToast } from '../../core/page';
import { textOrName } from '../../i18n/in-language';
import { projectWith } from '../../music/catalog/find';
import { useLeaveIfGone } from '../../shell/phone/app-pages';
import { Cover } from '../../ui/cover';
import { LongList } from '../../ui/long-list';
import { WideButton } from '../../ui/wide-button';
import { albumOnPulse } from './catalogue';
import { loudSize } from './pieces/loud-size';
import { TopBar } from './pieces/top-bar';
import { TRACKS, TrackRow } from './pieces/track-row';
import css from './playing.module.css';
import look from './pulse.module.css';
import { type Pages, toForYou, visit } from './way';

export function AlbumPage({ id }: Pages['album']) {
  const album = albumOnPulse(id);
  // albumOnPulse returns undefined for an unknown id and also for an unreleased album of the
  // player. projectWith tells the two apart.
  const isAhead = !album && projectWith(id) !== undefined;
  // An album that is still ahead counts as present here, so that the effect below handles it with
  // its own message.
  useLeaveIfGone(album || isAhead);
  // Runs before the browser paints, so the empty page isn't seen first. As it depends on isAhead
  // alone, drawing the page again doesn't repeat the message.
  useLayoutEffect(() => {
    if (!isAhead) return;
    showToast('Not Released', 'This album will appear on Pulse after it is released.', 'error');
    toForYou();
  }, [isAhead]);
  // Has to stay below the hooks, which Preact expects in the same order at every drawing.
  if (!album) return null;
  const { title, artist, cover, type, label, plays, tracks } = album;
  // Undefined if the list is empty, as for other artists' albums, or if the first track has no id.
  // The play button then does nothing.
  const first = tracks[0]?.id;
  return (
    <>
      <TopBar back="Back" title={title} />
      <div class={`${css.page} min-h-0!`}>
        {cover && <img src={cover} alt="" draggable={false} class={`${css.light} picture-glow`} />}
        <div class={css.sleeve}>
          <Cover src={cover} size="100%" radius={0} />
        </div>
        <p>
          <span class={`${look.sticker} ${look.pink}`}>{type}</span>
        </p>
        <h1
          dir="auto"
          class={`mt-3 line-clamp-3 ${look.loud} ${css.title}`}
          style={{ fontSize: loudSize(title, 40) }}
        >
          {title}
        </h1>
        <p dir="auto" class="mt-1 font-[700] text-[17px]">
          {artist}
        </p>
        <p dir="auto" class="mt-0.5 mb-4 text-ink-2 text-small">
          {textOrName(label)}
        </p>
        <WideButton
          look={look.button!}
          icon="play"
          onClick={() => first !== undefined && visit('song', { id: first })}
        >
          PLAY
        </WideButton>
        <dl class={css.streams}>
          <dt>Pulse Streams</dt>
          <dd>{formatCompact(plays)}</dd>
        </dl>
      </div>
      {tracks.length > 0 ? (
        <LongList
          items={tracks}
          {...TRACKS}
          above={590}
          label="Tracks"
          row={(track, place) => <TrackRow track={track} place={place + 1} hidesCover />}
        />
      ) : (
        <p class="px-edge pb-6 text-ink-2">Tracklist not available for this release.</p>
      )}
    </>
  );
}
