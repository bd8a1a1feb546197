/*
 * Shows a card with a suggested date for each release that could be scheduled. TimingCard takes
 * the list from releaseCandidates, and each Candidate row asks timingAdvice about its own release.
 * Nothing is stored here: the button only hands the release's key to openScheduler.
 */
import { counted } from '../../../common/counted';
import { sentence } from '../../../i18n/sentence';
import { About } from '../../../ui/about';
import { Cover } from '../../../ui/cover';
import { openScheduler, releaseCandidates, timingAdvice } from '../advice/timing';
import { type CampaignTarget, nameOf } from '../work/campaign-target';
import { CardTitle } from './pieces';

/** Suggested dates for the next releases. The player sets them on another screen. */
export function TimingCard() {
  // Read again on each render. An empty list leaves the card in place with one sentence instead of
  // rows.
  const candidates = releaseCandidates();
  return (
    <section class="card">
      <CardTitle title="Release timing" badge="YOU CONFIRM" />
      <p class="small mt-2">
        Your manager suggests a lead time using readiness, campaign hype and your own scheduled releases. It
        does not predict a guaranteed hit or schedule anything automatically.
      </p>
      {candidates.length === 0 && (
        <p class="mt-3 text-[14px]">No unscheduled releases are ready for a timing review.</p>
      )}
      {candidates.map((target) => (
        <Candidate key={target.key} target={target} />
      ))}
    </section>
  );
}

/**
 * One row of the card. The button repeats the release's name inside About, because its own text is
 * the same in each row.
 */
function Candidate({ target }: { target: CampaignTarget }) {
  // The reason is shown either way. Date, weeks and button appear only when ready is true, so a
  // release that isn't ready still explains itself.
  const { ready, date, weeks, reason } = timingAdvice(target);
  return (
    <div class="mt-3.5 flex gap-3 border-line border-t pt-3.5">
      <Cover src={target.work.coverArt} size={44} class="self-start" />
      <div class="min-w-0 flex-1 text-[14px]">
        <b dir="auto" class="line-clamp-2 break-words leading-tight">
          {nameOf(target)}
        </b>
        {ready && (
          <p class="mt-1 text-violet-pale">{sentence`Suggested: ${date} · ${counted(weeks, 'week')} out.`}</p>
        )}
        <p class="small mt-0.5">{reason}</p>
        {ready && (
          <button
            type="button"
            class="finger mt-2.5 rounded-full bg-riser px-3.5 py-2 font-[660] text-[13px] active:opacity-60"
            onClick={() => openScheduler(target.key)}
          >
            Review & choose date
            <About>
              <bdi>{nameOf(target)}</bdi>
            </About>
          </button>
        )}
      </div>
    </div>
  );
}
