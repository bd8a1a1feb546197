import { formatMoney } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { STUDIO_TIME } from '../../music/studio/receipt';
import { switchView } from '../../shell/router/switch-view';
import { Icon } from '../../ui/icon';
import { PlainButton } from '../../ui/plain-button';

/** Where a career begins: as long as nothing is out, this matters more than any figure. */
export function FirstSong() {
  return (
    <section class="card mb-2">
      <div class="flex items-center gap-3.5">
        <span class="grid size-16 shrink-0 place-items-center rounded-[12px] border border-violet/60 border-dashed bg-violet-soft text-title text-violet-light">
          <Icon name="music" />
        </span>
        <div class="min-w-0 flex-1">
          <h2 class="title text-[17px]">Nothing out yet</h2>
          <p class="mt-1 text-[13px] leading-snug text-ink-2">
            Record a song, release it, and the world gets to answer.
          </p>
        </div>
      </div>
      {state.cash < STUDIO_TIME && !state.job && (
        <p class="mt-3 text-[13px] leading-snug text-ink-2">
          A session costs {formatMoney(STUDIO_TIME)}. A job pays for it.
        </p>
      )}
      <div class="mt-3.5 flex flex-col gap-2">
        {state.cash < STUDIO_TIME && !state.job && (
          <PlainButton icon="briefcase" onClick={() => open('renderJobCenter', { tab: 'avail' })}>
            Find a job
          </PlainButton>
        )}
        <PlainButton icon="microphone-lines" onClick={() => switchView('songs')}>
          Go to the studio
        </PlainButton>
      </div>
    </section>
  );
}
