/*
 * Offers one work to the award shows that take entries now. The sheet first finds the work among
 * the season's contenders, and explains itself if the work isn't there or no show is open.
 * Otherwise each open show lists the categories that fit, with a button for each free one and a
 * shared button where the work is the best pick in several. The whole ranked list travels down to
 * every show, because the best pick can only be found by comparing all works.
 */
import { untilWeekOfYear } from '../../../common/distance';
import { priced, whyNotPay } from '../../../common/price';
import { awardSeasonYear } from '../../../core/award-year';
import { sameId } from '../../../core/ids';
import { sentence } from '../../../i18n/sentence';
import { ownSongs } from '../../../music/catalog/ownership';
import { EmptyState } from '../../../ui/empty-state';
import { MainButton } from '../../../ui/main-button';
import type { AwardShow } from '../award-shows.data';
import { SHOWS_OF_THE_YEAR } from '../calendar';
import { type Contender, contendersOf } from '../contender';
import { _awardCategoryEligible } from '../eligibility';
import { entryFee, entryIn } from '../entries';
import { isSubmissionOpen, phaseOf } from '../phase';
import { Trophy } from '../pieces/trophy';
import { strongestFirst } from '../score';
import { _confirmShowSubmission, confirmSubmission } from '../submissions';
import { theShow } from '../the-show';
import { bestPicks } from '../worth-entering';
import css from './awards.module.css';
import { Chance } from './chance';
import { FeeLine } from './fee-line';
import { Status } from './status';

interface WorkSheetProps {
  type: Contender['type'];
  id: number;
}

/** All categories in which one work can be entered now. */
export function WorkSheet({ type, id }: WorkSheetProps) {
  const contenders = strongestFirst(contendersOf(awardSeasonYear()));
  // The type has to match as well as the id, so a song is not taken for another kind of work with
  // the same id.
  const contender = contenders.find((each) => each.type === type && sameId(each.id, id));
  const open = SHOWS_OF_THE_YEAR.filter((show) => isSubmissionOpen(show));
  if (!contender) {
    // Only a song can be refused for its owner here. A work of another type that isn't a contender
    // gets the message about its age.
    const isOfOthers = type === 'song' && !ownSongs().some((song) => sameId(song.id, id));
    return isOfOthers ? (
      <EmptyState icon="user" title="Not your song">
        Only the main artist can enter this song.
      </EmptyState>
    ) : (
      <EmptyState icon="clock" title="Too old for this season">
        It must be from this year, or from last year but less than 12 months old.
      </EmptyState>
    );
  }
  // This comes after the check of the work, so a work that can't compete is told its own reason
  // even when no show is open.
  if (open.length === 0) return <NothingOpen />;
  return (
    <div class="space-y-6 text-ink">
      {open.map((show) => (
        <ShowOffer key={show.id} show={show} contender={contender} contenders={contenders} />
      ))}
    </div>
  );
}

function NothingOpen() {
  const next = SHOWS_OF_THE_YEAR.filter((show) => phaseOf(show) === 'idle');
  // Keeps the show with the lowest submission week: of weeks 41 and 37 it is 37, and in a tie the
  // one listed first. Without a start value, reduce would throw on an empty list, so the first
  // show of the year steps in when none is idle.
  const first = next.reduce(
    (earliest, show) => (show.submissionWeek < earliest.submissionWeek ? show : earliest),
    next[0] ?? SHOWS_OF_THE_YEAR[0]!,
  );
  return (
    <EmptyState icon="lock" title="No show is taking entries right now">
      {sentence`Entries for ${theShow(first)} open ${untilWeekOfYear(first.submissionWeek)}.`}
    </EmptyState>
  );
}

interface ShowOfferProps {
  show: AwardShow;
  contender: Contender;
  /** All works of the season, the strongest first. */
  contenders: readonly Contender[];
}

function ShowOffer({ show, contender, contenders }: ShowOfferProps) {
  const { id, name, categories } = show;
  // The result may be empty. The show is still listed then, with a line that says so and without
  // the chance.
  const fitting = categories.filter((each) => _awardCategoryEligible(each, contender, awardSeasonYear()));
  const fee = entryFee(show);
  // Where another work has the better chance, this one must not take its place in one tap.
  const best = bestPicks(show, contenders);
  // Maps the id of a category to the id of the work. If five categories fit, this work is the best
  // pick in three and one of those already has an entry, two remain and the button reads "Enter 2
  // categories". With a single pick there is no shared button, since the row of that category has
  // its own.
  const picks = new Map(
    fitting
      .filter((each) => sameId(best.get(each.id), contender.id) && !entryIn(show, each))
      .map((each) => [each.id, contender.id]),
  );
  return (
    <section>
      <div class="flex items-center gap-3 large-text:flex-wrap">
        <Trophy showId={id} size={54} />
        <span class="min-w-0 flex-1">
          <b class="block font-[720] leading-tight">{name}</b>
          <span class="small mt-0.5 block">
            <FeeLine show={show} />
          </span>
        </span>
        {fitting.length > 0 && <Chance show={show} contender={contender} />}
      </div>
      {fitting.length === 0 && <p class="small mt-2">None of their categories fit this one.</p>}
      {picks.size > 1 && (
        <div class="my-3">
          <MainButton obstacle={whyNotPay(fee)} onClick={() => _confirmShowSubmission(show, picks)}>
            {priced(sentence`Enter ${picks.size} categories`, fee)}
          </MainButton>
        </div>
      )}
      {fitting.map((category) => {
        // The entry may belong to another of the player's works. Its title is then shown, and the
        // category offers no button because its place is taken.
        const entry = entryIn(show, category);
        return (
          <div key={category.id} class={css.category}>
            <span class="flex-1">
              <b class="block font-[640] leading-tight">{category.name}</b>
              {entry && !sameId(entry.workId, contender.id) && (
                <span dir="auto" class="small mt-0.5 line-clamp-1">
                  {entry.title}
                </span>
              )}
            </span>
            {entry ? (
              <Status of={entry} />
            ) : (
              <button
                type="button"
                class={css.submit}
                aria-label={sentence`Submit to ${category.name}`}
                onClick={() => confirmSubmission(show, category, contender.id)}
              >
                Submit
              </button>
            )}
          </div>
        );
      })}
    </section>
  );
}
