/*
 * Draws the card for a player without music that can be heard: a message about where they stand
 * and, if there is a next step, a button for it. `Beginning` picks the message and takes the first
 * case that fits: a planned release, a song that is ready, one that is held up, or nothing
 * recorded. `Words` gives all of these the same layout. Whether the player has released anything
 * before changes the titles and the link to the guide.
 */
import type { ComponentChildren } from 'preact';
import { inOneLine } from '../../common/price';
import { wasReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { StepText } from '../../music/album-creator/next-release';
import { whatHolds } from '../../music/release/held';
import { untilRelease } from '../../music/release/release-date';
import { plannedWork, waitingSongs, workAtLabel } from '../../music/release/waiting';
import { missingSessionMoney } from '../../music/studio/session-money';
import { openGuideHub } from '../../shell/guide/guide-hub';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { ProgressBar } from '../../ui/progress-bar';
import type { NextStep } from './next-step';

/** Shown as long as nobody can hear any music of the player. It replaces the usual figures. */
export function FirstSong({ next }: { next: (StepText & Pick<NextStep, 'what'>) | null }) {
  // The reason is left out if the step is a release, and the message then stands alone. Without a
  // next step there is neither a reason nor a button.
  return (
    <section class="card mb-2">
      <Beginning why={next && next.what !== 'release' ? next.why : undefined} />
      {next && (
        <div class="mt-3.5">
          <MainButton icon={next.icon} onClick={next.go}>
            {inOneLine(next.name, next.takes ?? '')}
          </MainButton>
        </div>
      )}
    </section>
  );
}

/** The player has never released anything that is still in their catalog. */
const isBeginner = (): boolean => !state.songs.some(wasReleased);

/** `why` is the reason for the next step. */
function Beginning({ why }: { why?: string }) {
  // Songs that came out and were taken down later still count as released, so their artist reads
  // about the next song and not the first.
  const isFirst = isBeginner();
  const planned = plannedWork();
  // A planned release goes before songs that are merely ready, so the player sees the date even if
  // more songs are waiting.
  if (planned) {
    return (
      <Words
        cover={planned.coverArt}
        title={isFirst ? 'Your first release is on its way' : 'Your next release is on its way'}
        why={why}
      >
        {sentence`“${planned.title}” comes out ${untilRelease(planned)}.`}
      </Words>
    );
  }
  // Only the first waiting song is named, however many there are.
  const [ready] = waitingSongs();
  if (ready) {
    return (
      <Words
        cover={ready.coverArt}
        title={isFirst ? 'Your first song is ready' : 'Your next song is ready'}
        why={why}
      >
        {sentence`Release “${ready.title}” and see what the world says.`}
      </Words>
    );
  }
  // This is reached only if nothing is planned or ready. The text after the colon is what
  // `whatHolds` gives for this song.
  const held = workAtLabel();
  if (held) {
    return (
      <Words
        cover={held.coverArt}
        title={isFirst ? 'Your first release has to wait' : 'Your next release has to wait'}
        why={why}
      >
        {sentence`You can't release “${held.title}” yet: ${whatHolds(held)}.`}
      </Words>
    );
  }
  const missing = missingSessionMoney();
  // Missing money for a session goes before the reason of the next step.
  const reason = missing?.line ?? why;
  // A beginner reads the reason as the message itself, with a general sentence if there is none.
  // Others get the fixed text about their songs, and the reason below it. The bar appears only
  // once something has been saved.
  return (
    <>
      {isFirst ? (
        <Words title="Your first song">{reason ?? 'Release it and see what the world says.'}</Words>
      ) : (
        // Only uncleared samples take down everything that an artist has released.
        <Words title="Nothing out right now" why={reason}>
          Your songs were taken down, but your fans are still here. Record a new one, and clear the sample
          this time.
        </Words>
      )}
      {missing && missing.saved > 0 && (
        <div class="mt-2.5">
          <ProgressBar value={missing.saved} />
        </div>
      )}
    </>
  );
}

/**
 * Leaving out `cover` and passing null are different: without it a music note is drawn, while null
 * still goes to `Cover`, for a song that exists but has no picture.
 */
interface WordsProps {
  /** The cover of the song to be recorded or released. */
  cover?: string | null;
  title: string;
  /**
   * The message itself. It stands in a paragraph, with the link to the guide right after it, so it
   * should be text and not blocks.
   */
  children: ComponentChildren;
  /** The reason for the next step. */
  why?: string;
}

/**
 * This asks `isBeginner` itself, so the link to the guide appears with each of the messages
 * without the callers passing anything on.
 */
const Words = ({ cover, title, children, why }: WordsProps) => (
  <>
    <div class="flex items-center gap-3.5">
      {cover === undefined ? (
        <span class="grid size-16 shrink-0 place-items-center rounded-[12px] border border-violet/60 border-dashed bg-violet-soft text-title text-violet-light">
          <Icon name="music" />
        </span>
      ) : (
        <Cover src={cover} size={64} radius={12} />
      )}
      <div class="min-w-0 flex-1">
        <h2 class="title text-[17px]">{title}</h2>
        <p class="mt-1 break-words text-[13px] leading-snug text-ink-2">
          {children}{' '}
          {isBeginner() && (
            <button type="button" class="finger font-semibold text-violet-light" onClick={openGuideHub}>
              How to Play
            </button>
          )}
        </p>
      </div>
    </div>
    {why && <p class="mt-3 break-words text-[13px] leading-snug text-ink-2">{why}</p>}
  </>
);
