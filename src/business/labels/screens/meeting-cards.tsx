/*
 * Covers the talks about a single song: the player picks a track to play, reads the answer, and
 * chooses how to react to a refusal. The cards pass the song's id to the rules and to the next
 * page, and Verdict and RejectionOptions look the song up again by that id on each render. The
 * choices run rules from the meeting and rejection modules or open another page, mostly through
 * the shared answering wrapper.
 */
import { whyNotPay } from '../../../common/price';
import { qualityText } from '../../../common/quality-text';
import { quoted } from '../../../common/quoted';
import { formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { songWith } from '../../../music/catalog/find';
import { closeModal } from '../../../shell/overlays/modal';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { SheetRow } from '../../../ui/sheet-row';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { songsToPlay, submitToAR } from '../meeting';
import { objectionsTo } from '../objections';
import { acceptAnrRejection, canRevise, fightAnrDecision, reviseForAnr, revisionPrice } from '../rejection';
import { executiveName } from '../standing';
import { Executive } from './executive';
import { answering } from './pieces';
import css from './talks.module.css';

/** A tap on a song plays it to the label. */
export const Meeting = () => (
  <>
    <p class="text-[14px]">
      Play an unreleased track for the executives. If they like it, they will fund the rollout.
    </p>
    <div class="mt-2 text-ink">
      <LongList
        items={songsToPlay()}
        {...SONG_ROWS}
        above={150}
        keyOf={(song) => song.id}
        label="Songs"
        row={(song) => (
          <SongRow
            title={song.title}
            cover={song.coverArt}
            isExplicit={song.explicit}
            line={qualityText(Math.round(song.quality))}
            onClick={answering(() => submitToAR(song.id))}
          />
        )}
      />
    </div>
  </>
);

/**
 * Only tells the result, which the caller has already settled and passes in. The answer selects
 * the pose, the heading, the text and the one main button: a release date for an approved song, a
 * leak for a refused one.
 */
export function Verdict({ id, isLiked }: { id: number; isLiked: boolean }) {
  const song = songWith(id);
  // The id may no longer lead to a song, and then there is no title to show.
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
      <div class="mt-5 grid gap-2 text-ink">
        {isLiked ? (
          <MainButton onClick={answering(() => open('openReleaseStrategy', { id }))}>
            Set Release Date
          </MainButton>
        ) : (
          <MainButton onClick={answering(() => open('leakSnippet', { id }))}>
            Leak it anyway (Rebel)
          </MainButton>
        )}
      </div>
    </>
  );
}

/**
 * The executive's picture beside what they say. The posture is a place in MOODS, so changing the
 * order of that list also changes which pose the 0 and the 3 in Verdict stand for.
 */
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
  // This also covers an unknown id, since the status of a missing song is undefined and differs
  // from "rejected". The options vanish as well once the song has another status or the contract
  // is over, so no choice is offered for a refusal that no longer counts.
  if (song?.approvalStatus !== 'rejected' || !state.label.signed) return null;
  // Serves the shown amount and the obstacle. The rule gets just the id of the song, so this price
  // is not what it is told to charge. Whether a revision is possible at all is asked of canRevise
  // in three places, which keeps "three options", the row itself and the list of reasons in step.
  const price = revisionPrice();
  return (
    <>
      <p class="text-[14px]">
        The label's A&R team has rejected this release.{' '}
        {canRevise(song) ? 'You have three options.' : 'You have two options.'}
      </p>
      <div class="mt-3 text-ink">
        <SheetRow
          icon="box-archive"
          value="Accept and Shelve"
          line="Remove from the queue. No penalty but the track is shelved indefinitely."
          onClick={answering(() => acceptAnrRejection(id))}
        />
        {canRevise(song) && (
          <SheetRow
            icon="sliders"
            colour="var(--color-violet)"
            value="Revise and Resubmit"
            line="Pay to re-record and re-polish. Track quality improves and goes back to review."
            obstacle={whyNotPay(price)}
            trailing={formatMoney(price.cash)}
            onClick={() => {
              // The revision comes first and the sheet closes after it. The other two choices go
              // through the answering wrapper instead.
              reviseForAnr(id);
              closeModal();
            }}
          />
        )}
        <SheetRow
          icon="hand-fist"
          colour="var(--color-down)"
          value="Fight the Decision"
          line="Go over the A&R head. Relationship -20 but 50% chance track gets forced through."
          onClick={answering(() => fightAnrDecision(id))}
        />
      </div>
      {canRevise(song) && <Why song={song} />}
    </>
  );
}
