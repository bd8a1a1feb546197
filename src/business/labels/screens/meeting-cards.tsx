import { inShort, whyNotPay } from '../../../common/price';
import { quoted } from '../../../common/quoted';
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { isScheduled } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { songWith } from '../../../music/catalog/find';
import { OneSong } from '../../../music/catalog/pick-song';
import { untilRelease } from '../../../music/release/release-date';
import { closeModal } from '../../../shell/overlays/modal';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { SheetRow } from '../../../ui/sheet-row';
import { canDoWithout, isHeard, meetingOdds, songsToPlay, submitToAR } from '../meeting';
import { objectionsTo } from '../objections';
import {
  acceptAnrRejection,
  canRevise,
  FOUGHT,
  fightAnrDecision,
  REVISED,
  reviseForAnr,
  revisionPrice,
} from '../rejection';
import { LABEL_PITCH, pitchItemToLabel, songOdds } from '../review';
import { executiveName, shelvedBy } from '../standing';
import { Executive } from './executive';
import css from './talks.module.css';

const percent = (odds: number): string => `${Math.round(Math.min(100, Math.max(0, odds)))}%`;

function standingOf(song: Song): string {
  if (song.approvalStatus === 'approved') return 'Already approved';
  if (isHeard(song)) return 'They passed. Try again next week';
  return `${percent(meetingOdds(song))} likely · ${opinionOf(song)}`;
}

function opinionOf(song: Song): string {
  // If they refuse the song now, the review ends, although it may have promised more.
  if (song.approvalStatus === 'pending') return `Under review: ${percent(songOdds(song))}`;
  return song.approvalStatus === 'rejected' ? 'They passed before' : "They haven't heard it yet";
}

/** Lets the player choose a song to play to the label. */
export function Meeting() {
  const play = (id: number) => {
    closeModal();
    submitToAR(id);
  };
  return (
    <>
      <p class="text-[14px]">
        Play an unreleased track for the executives. If they like it, they will fund the rollout.
      </p>
      <p class="small mt-2">
        You get an answer right away, and it's mostly about the song. The A&R review on the song's page takes
        up to two weeks, and how well you get along counts too.
      </p>
      <div class="mt-2">
        <OneSong
          songs={songsToPlay()}
          line={(song) => `${song.quality}% Q · ${standingOf(song)}`}
          isClosed={isHeard}
          isLast={canDoWithout}
        >
          {(song) => (
            <MainButton
              obstacle={song ? null : "They've heard them all"}
              onClick={() => song && play(song.id)}
            >
              Play it
            </MainButton>
          )}
        </OneSong>
      </div>
    </>
  );
}

const answering = (act: () => unknown) => () => {
  closeModal();
  act();
};

export function Verdict({ id, isLiked }: { id: number; isLiked: boolean }) {
  const song = songWith(id);
  if (!song) return null;
  const { title } = song;
  return (
    <>
      <Said posture={isLiked ? 0 : 3} heading={isLiked ? 'They love it!' : `“I don't hear a hit.”`} />
      <p class="mt-4 text-[14px]">
        {isLiked
          ? `The label has approved "${title}" for release and funded a $10k marketing campaign.`
          : `The A&R passed on "${title}". You cannot release this officially right now.`}
      </p>
      {!isLiked && <Why song={song} />}
      {isLiked && isScheduled(song) && (
        <p class="mt-2 text-[14px]">It comes out {untilRelease(song)}, as you planned.</p>
      )}
      <div class="mt-5 grid gap-2 text-ink">
        {isLiked && isScheduled(song) ? (
          <MainButton onClick={closeModal}>Good</MainButton>
        ) : isLiked ? (
          <MainButton onClick={answering(() => open('openReleaseStrategy', { id }))}>
            Set Release Date
          </MainButton>
        ) : (
          <>
            <MainButton onClick={answering(() => open('openAnrRejectionOptions', { id }))}>
              What can I do?
            </MainButton>
            <PlainButton onClick={answering(() => open('leakSnippet', { id }))}>
              Leak it anyway (Rebel)
            </PlainButton>
          </>
        )}
      </div>
    </>
  );
}

const Said = ({ posture, heading }: { posture: number; heading: string }) => (
  <div class="flex items-center gap-4 large-text:flex-wrap">
    <Executive name={executiveName()} posture={posture} />
    <div class="min-w-0">
      <p class="title text-balance text-ink">{heading}</p>
      <p class="label mt-1">{executiveName()}</p>
    </div>
  </div>
);

/** The reasons for the label's answer, the most important first. */
const Why = ({ song }: { song: Song }) => (
  <ul class="mt-4 grid gap-3 text-[14px]">
    {objectionsTo(song).map(({ why, remedy }) => (
      <li key={why} class={css.objection}>
        <b class="font-[620] text-ink">{quoted(why)}</b>
        <span class="small mt-0.5 block">{remedy}</span>
      </li>
    ))}
  </ul>
);

/** Lets the player react to a refusal. */
export function RejectionOptions({ id }: { id: number }) {
  const song = songWith(id);
  if (song?.approvalStatus !== 'rejected' || !state.label.signed) return null;
  const price = revisionPrice();
  const better = Math.min(100, song.quality + REVISED);
  return (
    <>
      <Said posture={2} heading={`About “${song.title}”`} />
      <p class="mt-4 text-[14px]">
        The label's A&R team has rejected this release.{' '}
        {canRevise(song) ? 'You have four options.' : 'You have two options.'}
      </p>
      <Why song={song} />
      <div class="mt-3 text-ink">
        {canRevise(song) && (
          <SheetRow
            icon="headphones"
            value="Pitch It Again"
            line={
              <>
                Back to A&R review as it is. You'll hear within two weeks.{' '}
                <b class="text-up">{percent(songOdds(song))} likely to be approved</b>
              </>
            }
            obstacle={whyNotPay(LABEL_PITCH)}
            trailing={inShort(LABEL_PITCH)}
            onClick={() => {
              closeModal();
              pitchItemToLabel('song', id);
              open('openLabelHub');
            }}
          />
        )}
        {canRevise(song) && (
          <SheetRow
            icon="sliders"
            colour="var(--color-violet)"
            value="Revise and Resubmit"
            line={
              <>
                Pay to re-record and re-polish. Track quality improves and goes back to review.{' '}
                <b class="text-up">
                  Quality {song.quality} → {better}, {percent(songOdds({ quality: better }))} likely to be
                  approved
                </b>
              </>
            }
            obstacle={whyNotPay(price)}
            trailing={`$${formatCompact(price.cash)}`}
            onClick={() => {
              reviseForAnr(id);
              closeModal();
            }}
          />
        )}
        <SheetRow
          icon="hand-fist"
          colour="var(--color-down)"
          value="Fight the Decision"
          line={
            <>
              {`Go over the A&R head. Relationship ${FOUGHT.relationship} but ${
                state.label.creativeControl
                  ? 'you have the last word: your contract leaves you creative control.'
                  : '50% chance track gets forced through.'
              }`}
              <b class="block text-down empty:hidden">{shelvedBy(-FOUGHT.relationship)}</b>
            </>
          }
          onClick={() => {
            closeModal();
            fightAnrDecision(id);
          }}
        />
        <SheetRow
          icon="box-archive"
          value="Accept and Shelve"
          line="Remove from the queue. No penalty but the track is shelved indefinitely."
          onClick={() => {
            closeModal();
            acceptAnrRejection(id);
          }}
        />
      </div>
    </>
  );
}
