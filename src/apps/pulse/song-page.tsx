/*
 * Draws the page of one song as if it were playing. The id that arrives through `way` is looked up
 * in the catalogue, and the track found gives the cover, texts, stream count and playlist buttons.
 * Whether it plays is known to this component alone. Skipping goes back through `way` with another
 * id, so the song on show is decided by the route and not by local state.
 */
import { useState } from 'preact/hooks';
import { formatNumber } from '../../core/format';
import { textOrName } from '../../i18n/in-language';
import { useLeaveIfGone } from '../../shell/phone/app-pages';
import { PlayerControls } from '../../shell/phone/player-controls';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { SignButton } from '../../ui/sign-button';
import { songOnPulse, songsAround } from './catalogue';
import { loudSize } from './pieces/loud-size';
import { TopBar } from './pieces/top-bar';
import css from './playing.module.css';
import { PULSE_PLAYLISTS } from './playlists.data';
import look from './pulse.module.css';
import { type Pages, visit, way } from './way';

export function SongPage({ id }: Pages['song']) {
  const track = songOnPulse(id);
  // Starts as paused. The sleeve takes its playing class from it, and PlayerControls both shows it
  // and changes it.
  const [isPlaying, setPlaying] = useState(false);
  // Stands before the early return because hooks must run in the same order on every draw, so it
  // is also given a missing track.
  useLeaveIfGone(track);
  // Everything below reads the track without a check.
  if (!track) return null;
  const { title, artist, cover, label, plays, song } = track;
  // A track without a `song` yields undefined for each playlist, so the list ends up empty and its
  // block isn't drawn. The order is that of PULSE_PLAYLISTS, not that of the song's own ids.
  const lists = PULSE_PLAYLISTS.filter((playlist) => song?.pulsePlaylists.includes(playlist.id));
  return (
    <>
      <TopBar icon="chevron-down" kind="Now Playing" title="" />
      <div class={css.page}>
        {cover && <img src={cover} alt="" draggable={false} class={`${css.light} picture-glow`} />}
        <div class={`${css.sleeve} ${isPlaying ? css.playing : ''}`}>
          <Cover src={cover} size="100%" radius={0} />
        </div>
        <div class="flex items-start gap-2">
          <h1
            dir="auto"
            class={`line-clamp-3 min-w-0 flex-1 ${look.loud} ${css.title}`}
            style={{ fontSize: loudSize(title, 40, 280) }}
          >
            {title}
          </h1>
          <SignButton icon={<Icon name="far fa-heart" class="text-[22px]" />} label="Like" />
        </div>
        <p dir="auto" class="mt-1 font-[700] text-[17px]">
          {artist}
        </p>
        <p dir="auto" class="mt-0.5 text-ink-2 text-small">
          {textOrName(label)}
        </p>
        {lists.length > 0 && (
          <div class={css.lists}>
            {lists.map((playlist) => (
              <button
                key={playlist.id}
                type="button"
                class={`finger ${look.sticker}`}
                onClick={() => visit('playlist', { id: playlist.id })}
              >
                {playlist.name}
              </button>
            ))}
          </div>
        )}
        <dl class={css.streams}>
          <dt>Pulse Streams</dt>
          <dd>{formatNumber(plays)}</dd>
        </dl>
        <div class={css.progress}>
          <span />
        </div>
        <p class="mt-1.5 flex justify-between text-small">
          <span>1:05</span>
          <span>3:20</span>
        </p>
        <PlayerControls
          isPlaying={isPlaying}
          onPlay={setPlaying}
          song={id}
          songs={songsAround(track)}
          onSkip={(to) => way.turnTo('song', { id: to })}
          look={css.playSquare}
          class={css.controls}
        />
      </div>
    </>
  );
}
