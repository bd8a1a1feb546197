/*
 * Draws what the player sees while a week is worked out: a record with a cover on its label, the
 * week number and the one after it, a progress bar, two messages and a tip. The caller hands in
 * `week` and `tip`, the cover comes from `state`, and `progress` is the one value read live.
 */
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import css from './loader.module.css';
import { LOAD_MESSAGES } from './loader-texts.data';
import { progress } from './rolling';

/**
 * The loading screen shows a turning record. Working out a week blocks the page, so everything that moves here must run
 * as a CSS animation, without script.
 */
export function LoaderView({ week, tip }: { week: number; tip: string }) {
  // Takes the first released song in list order and compares no dates. Before any release it is
  // undefined, and the label stays empty.
  const latest = state.songs.find(isReleased);
  // Feeds both the bar and the text, so they agree: 40 scales the bar to 0.4 and prints 40%.
  const percent = useLive(progress);
  return (
    <div class={`${css.loader} cvt-week-rolling`}>
      <div class={css.player}>
        <div class={`vinyl ${css.disc}`}>
          <span class={css.label}>{latest && <Cover src={latest.coverArt} size="100%" round />}</span>
        </div>
        <span class={css.arm} />
      </div>
      <h1 class={`figure ${css.weeks}`}>
        <span id="loading-current-week" aria-hidden="true">
          Week {week}
        </span>
        <span id="loading-next-week">Week {week + 1}</span>
      </h1>
      <div class={css.progress}>
        <span id="loading-bar" style={{ transform: `scaleX(${percent / 100})` }} />
      </div>
      <p id="loading-progress-text" class="figure mt-2 text-small">
        {percent}%
      </p>
      <div id="loading-status" role="status" class={`small ${css.status}`}>
        {LOAD_MESSAGES.slice(0, 2).map((message) => (
          <span key={message}>{message}</span>
        ))}
      </div>
      <p class={`small ${css.tip}`}>
        <Icon name="lightbulb" class="text-gold" /> <span id="loading-tip">{tip}</span>
      </p>
    </div>
  );
}
