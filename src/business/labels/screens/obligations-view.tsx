/*
 * Lists what the signed contract still demands and, once nothing is left, shows the label's
 * decision with the buttons to renew or leave. ObligationsView adds up what is left across the
 * list from obligations(), and that single sum picks the pill, the headline and whether Decision
 * or a waiting note stands at the bottom. Each obligation goes to a DeliverableCard, which looks
 * up its wording in ROWS. Decision turns the renewal grade into text through VERDICTS. Nothing is
 * stored here: state.label and the renewal functions are read afresh on each render.
 */
import { open } from '../../../core/page';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { Page } from '../../../ui/page';
import { Pill } from '../../../ui/pill';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { type Deliverable, type Obligation, obligations, songToFilm } from '../obligations';
import {
  checkMeeting,
  type Grade,
  leaveAfterContract,
  renewalGrade,
  renewalOffer,
  triggerContractRenewalMeeting,
} from '../renewal';

/**
 * The fixed wording and colour for one kind of deliverable. The open text is a function because it
 * has to contain the number left, while the finished text never changes.
 */
interface Row {
  title: string;
  colour: string;
  todo: (left: number) => string;
  done: string;
}

/**
 * Keyed by Deliverable, so adding a kind to that type stops compilation until it has a row here.
 * The colour only fills the bar while something is left; a finished deliverable switches to the
 * common "up" colour.
 */
const ROWS: Readonly<Record<Deliverable, Row>> = {
  albums: {
    title: 'Studio Albums',
    colour: 'var(--color-violet-light)',
    // Called only while something is left, so zero needs no wording of its own. With 1 left it
    // reads "1 more approved album", with 3 left "3 more approved albums".
    todo: (left) =>
      `Record and release ${left} more approved album${left === 1 ? '' : 's'}. Submit a project from the Studio for A&R approval.`,
    done: 'Album obligation complete.',
  },
  singles: {
    title: 'Singles',
    colour: '#60a5fa',
    todo: (left) => `Release ${left} more approved single${left === 1 ? '' : 's'} since your signing date.`,
    done: 'Singles quota met.',
  },
  eps: {
    title: 'EPs',
    colour: 'var(--color-verdict-modest)',
    todo: (left) =>
      `Release ${left} more EP${left === 1 ? '' : 's'}. Create an EP project from the Studio and get A&R sign-off.`,
    done: 'EP obligation complete.',
  },
  videos: {
    title: 'Music Videos',
    colour: '#f472b6',
    todo: (left) =>
      `Shoot ${left} more music video${left === 1 ? '' : 's'}. Go to your song, open the video tab, and produce a visual.`,
    done: 'Music video obligation complete.',
  },
};

/** What the contract still asks for, and the label's opinion at the end. */
export function ObligationsView() {
  // The default covers a label record without a week count, which then reads "0 weeks into the
  // contract" instead of "undefined weeks".
  const { signed, name, weeksSigned = 0 } = state.label;
  const all = obligations();
  // Two albums and one video outstanding give 3, shown as "3 remaining". The sum starts at 0, so a
  // contract with an empty list counts as fulfilled and goes straight to the decision, without the
  // "Deliverables" heading.
  const left = all.reduce((sum, obligation) => sum + obligation.left, 0);
  return (
    <Page
      title="Contract Obligations"
      line={signed && <bdi>{name}</bdi>}
      trailing={
        signed && (
          <Pill dot={left ? 'var(--color-down)' : 'var(--color-up)'}>
            {left ? `${left} remaining` : 'All Complete'}
          </Pill>
        )
      }
    >
      {signed ? (
        <>
          <section class="card">
            <p class={`title ${left ? 'text-gold' : 'text-up'}`}>
              {left
                ? `${left} obligation${left === 1 ? '' : 's'} still outstanding.`
                : 'Every obligation has been fulfilled.'}
            </p>
            <p class="small mt-1">
              {weeksSigned === 1
                ? '1 week into the contract'
                : sentence`${weeksSigned} weeks into the contract`}
            </p>
          </section>
          {all.length > 0 && <SectionTitle title="Deliverables" />}
          <div class="grid gap-2">
            {all.map((obligation) => (
              <DeliverableCard key={obligation.what} obligation={obligation} />
            ))}
          </div>
          {left === 0 ? (
            <Decision />
          ) : (
            <p class="small mt-4 text-ink-3">
              Complete all deliverables above before the label will schedule a renewal meeting. It will then
              look at how you did, and decide whether to offer a new deal or let you go.
            </p>
          )}
        </>
      ) : (
        <EmptyState icon="file-signature" title="You don't owe anyone anything." />
      )}
    </Page>
  );
}

/**
 * Surplus work is capped in the figures: 5 done out of 3 reads "3 / 3 — Done". Whether the card
 * looks finished depends on left alone, not on comparing done with total. Only videos get a
 * button, since it can take the player directly to the video creator with the song that songToFilm
 * picks; without such a song the id is undefined.
 */
function DeliverableCard({ obligation: { what, total, done, left } }: { obligation: Obligation }) {
  // The row's finished text is renamed because the obligation's own done, a number, already uses
  // that name in this scope.
  const { title, colour, todo, done: isDone } = ROWS[what];
  return (
    <section class="card py-3.5">
      <p class="flex items-baseline justify-between gap-3">
        <b class={`font-[680] ${left ? '' : 'text-ink-3'}`}>{title}</b>
        <span class={`font-[680] ${left ? '' : 'text-up'}`}>
          {Math.min(done, total)} / {total}
          {left === 0 && ' — Done'}
        </span>
      </p>
      <ProgressBar value={done / total} colour={left ? colour : 'var(--color-up)'} class="mt-2.5 mb-2" />
      <p class="small">{left ? todo(left) : isDone}</p>
      {what === 'videos' && left > 0 && (
        <Pill
          icon="video"
          class="mt-3"
          onClick={() => open('openFullVideoCreator', { songId: songToFilm()?.id, type: 'music_video' })}
        >
          Shoot one
        </Pill>
      )}
    </section>
  );
}

/**
 * The order inside each tuple matters, as Decision unpacks it by position: headline, explanation,
 * colour. The colour paints both the small dot and the headline.
 */
const VERDICTS: Readonly<Record<Grade, readonly [verdict: string, why: string, colour: string]>> = {
  premium: [
    'The label wants to renew — premium offer on the table.',
    'You have exceeded expectations. The label is offering better royalties and a larger advance.',
    'var(--color-up)',
  ],
  improved: [
    'The label is willing to renew on improved terms.',
    'Your performance has been solid. They are offering a step up from your current deal.',
    'var(--color-violet-light)',
  ],
  standard: [
    'The label will renew — same terms as before.',
    'Your output was acceptable. They will keep you on but expect more next cycle.',
    'var(--color-gold)',
  ],
  'not renewing': [
    'The label is not renewing your deal.',
    'You fulfilled your obligations but the label has decided to move on. You are free to go independent.',
    'var(--color-down)',
  ],
};

/** The premium offer to somebody whose royalty can't rise any more. */
const LARGER_ADVANCE = 'You have exceeded expectations. The label is offering a larger advance.';

/** The meeting takes place on the label's page. */
function callMeeting(): void {
  // The page changes before the meeting starts. In the opposite order, the page change would come
  // on top of a meeting that had already begun.
  open('openLabelHub');
  triggerContractRenewalMeeting();
}

/**
 * Rendered only when nothing is left to deliver. A grade of "not renewing" leaves a single way
 * out, going independent; the other grades offer the meeting as well, with any refusal from
 * checkMeeting passed to the button as its obstacle.
 */
function Decision() {
  const grade = renewalGrade();
  const [verdict, why, colour] = VERDICTS[grade];
  // True when the premium offer brings no rise, for instance 30% now and 30% offered. The usual
  // premium text promises better royalties, which would then be untrue, so the text about the
  // advance replaces it. An offer of 35% against 30% keeps the usual text.
  const isHighest = grade === 'premium' && renewalOffer()?.newRoyalty === state.label.royaltyRate;
  return (
    <>
      <SectionTitle title="What Happens Next" />
      <section class="card">
        <p class="label flex items-center gap-2">
          <Icon name="circle" class="text-[8px]" style={{ color: colour }} />
          Label Decision
        </p>
        <p class="title mt-2" style={{ color: colour }}>
          {verdict}
        </p>
        <p class="mt-1.5 text-[14px] text-ink-2">{isHighest ? LARGER_ADVANCE : why}</p>
        <div class="mt-4 grid gap-2">
          {grade === 'not renewing' ? (
            <MainButton onClick={leaveAfterContract}>Accept — Go Independent</MainButton>
          ) : (
            <>
              <MainButton obstacle={whyNot(checkMeeting)} onClick={callMeeting}>
                Call Renewal Meeting
              </MainButton>
              <PlainButton onClick={leaveAfterContract}>Leave and Go Independent</PlainButton>
            </>
          )}
        </div>
      </section>
    </>
  );
}
