/*
 * Builds the overview page from the current career state. A saved song draft comes first as a card
 * with a Resume button, then an invitation if the career has no songs and no projects, then the
 * career figures. Each of the first two parts vanishes when its condition fails, so the page needs
 * no layout of its own for a new or a running career.
 */
import { typedOr } from '../../core/blank';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';
import { drawn } from '../../i18n/sentence';
import { Cover } from '../../ui/cover';
import { EmptyState } from '../../ui/empty-state';
import { Pill } from '../../ui/pill';
import { STUDIO_TIME } from '../studio/session';
import { CareerSoFar } from './career-so-far';

/** The first page of the Studio tab: an unfinished song, and the career so far. */
export const Overview = () => (
  <>
    <Unfinished />
    {state.songs.length + state.projects.length === 0 && <FirstSong />}
    <CareerSoFar />
  </>
);

/**
 * The hint about a job appears only if the player has less cash than STUDIO_TIME and no job. With
 * either one, the title stands alone.
 */
const FirstSong = () => (
  <EmptyState icon="microphone-lines" title="Your first song starts here">
    {state.cash < STUDIO_TIME && !state.job && (
      <>
        Recording a song costs at least $5,000. A job will pay for it.
        <Pill icon="briefcase" onClick={() => open('renderJobCenter', { tab: 'avail' })}>
          Find a job
        </Pill>
      </>
    )}
  </EmptyState>
);

/** The unfinished song. */
function Unfinished() {
  // Without a draft the card is left out entirely. A draft may lack a title, so typedOr also gets
  // a translated fallback, and its result serves both the card and the spoken label of the button.
  const draft = state.songCreationDraft;
  if (!draft) return null;
  const title = typedOr(draft.title ?? '', inLanguage('Your next track'));
  return (
    <section class="card mt-1 flex items-center gap-3 p-3">
      <Cover src={draft.cover} size={52} />
      <div class="min-w-0 flex-1">
        <p class="label">Unfinished</p>
        <p dir="auto" class="line-clamp-2 break-words font-[640] leading-tight">
          {title}
        </p>
      </div>
      <button
        type="button"
        aria-label={drawn`Resume ${title}`}
        class="finger bar-text h-8 shrink-0 rounded-full bg-violet-soft px-3.5 text-[13px] font-[680] text-violet-pale active:opacity-60"
        onClick={() => open('openSongCreator', { resume: true })}
      >
        Resume
      </button>
    </section>
  );
}
