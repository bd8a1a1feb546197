import type { ComponentChildren } from 'preact';
import { open } from '../../core/page';
import { isScheduled, wasReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { cvtScheduledReleaseLabel } from '../../music/release/release-date';
import { missingSessionMoney } from '../../music/studio/session-money';
import { openGuideHub } from '../../shell/guide/guide-hub';
import { switchView } from '../../shell/router/switch-view';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { PlainButton } from '../../ui/plain-button';
import { ProgressBar } from '../../ui/progress-bar';
import { readySong } from './next-step';

/** Where a career begins, or begins again: as long as nothing is out, this matters more than any figure. */
export function FirstSong() {
  const which = state.songs.some(wasReleased) ? 'next' : 'first';
  const planned = state.songs.find(isScheduled);
  const song = planned ?? readySong();
  if (!song) return <NothingYet />;
  const { id, title, coverArt } = song;
  const picture = <Cover src={coverArt} size={64} radius={12} />;
  if (planned) {
    return (
      <section class="card mb-2">
        <Beginning picture={picture} title={`Your ${which} song is on its way`}>
          “{title}” comes out in {cvtScheduledReleaseLabel(planned)}.
        </Beginning>
        <div class="mt-3.5 grid gap-2">
          {missingSessionMoney()?.needsJob && <FindJob />}
          <PlainButton icon="microphone" onClick={() => open('startSongPromoInterview', { id })}>
            Talk about it
          </PlainButton>
        </div>
      </section>
    );
  }
  return (
    <section class="card mb-2">
      <Beginning picture={picture} title={`Your ${which} song is ready`}>
        Release “{title}”, and the world gets to answer.
      </Beginning>
      <div class="mt-3.5 grid">
        <PlainButton icon="music" onClick={() => open('showSongDetails', { id })}>
          Bring it out
        </PlainButton>
      </div>
    </section>
  );
}

function NothingYet() {
  const missing = missingSessionMoney();
  return (
    <section class="card mb-2">
      <Beginning
        picture={
          <span class="grid size-16 shrink-0 place-items-center rounded-[12px] border border-violet/60 border-dashed bg-violet-soft text-title text-violet-light">
            <Icon name="music" />
          </span>
        }
        title={state.songs.some(wasReleased) ? 'Nothing out right now' : 'Nothing out yet'}
      >
        Record a song, release it, and the world gets to answer.
      </Beginning>
      {missing && (
        <>
          <p class="mt-3 mb-2.5 text-[13px] leading-snug text-ink-2">{missing.line}</p>
          {missing.saved > 0 && <ProgressBar value={missing.saved} />}
        </>
      )}
      <div class="mt-3.5 flex flex-col gap-2">
        {missing?.needsJob && <FindJob />}
        <PlainButton icon="microphone-lines" onClick={() => switchView('songs')}>
          Go to the studio
        </PlainButton>
      </div>
    </section>
  );
}

const FindJob = () => (
  <PlainButton icon="briefcase" onClick={() => open('renderJobCenter', { tab: 'avail' })}>
    Find a job
  </PlainButton>
);

interface BeginningProps {
  picture: ComponentChildren;
  title: string;
  children: ComponentChildren;
}

const Beginning = ({ picture, title, children }: BeginningProps) => (
  <div class="flex items-center gap-3.5">
    {picture}
    <div class="min-w-0 flex-1">
      <h2 class="title text-[17px]">{title}</h2>
      <p class="mt-1 break-words text-[13px] leading-snug text-ink-2">
        {children}{' '}
        <button type="button" class="finger font-semibold text-violet-light" onClick={openGuideHub}>
          How to play
        </button>
      </p>
    </div>
  </div>
);
