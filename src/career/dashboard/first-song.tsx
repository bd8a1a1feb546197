import { open } from '../../core/page';
import { missingSessionMoney } from '../../music/studio/session-money';
import { openGuideHub } from '../../shell/guide/guide-hub';
import { switchView } from '../../shell/router/switch-view';
import { Icon } from '../../ui/icon';
import { PlainButton } from '../../ui/plain-button';

/** Where a career begins: as long as nothing is out, this matters more than any figure. */
export function FirstSong() {
  const missing = missingSessionMoney();
  return (
    <section class="card mb-2">
      <div class="flex items-center gap-3.5">
        <span class="grid size-16 shrink-0 place-items-center rounded-[12px] border border-violet/60 border-dashed bg-violet-soft text-title text-violet-light">
          <Icon name="music" />
        </span>
        <div class="min-w-0 flex-1">
          <h2 class="title text-[17px]">Nothing out yet</h2>
          <p class="mt-1 text-[13px] leading-snug text-ink-2">
            Record a song, release it, and the world gets to answer.{' '}
            <button type="button" class="finger font-semibold text-violet-light" onClick={openGuideHub}>
              How to play
            </button>
          </p>
        </div>
      </div>
      {missing && <p class="mt-3 text-[13px] leading-snug text-ink-2">{missing.line}</p>}
      <div class="mt-3.5 flex flex-col gap-2">
        {missing?.needsJob && (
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
