import { untilWeekOfYear, weeksUntil } from '../../../common/distance';
import { awardSeasonYear } from '../../../core/award-year';
import { formatCompact, formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { ScreenHeader } from '../../../ui/screen-header';
import { AWARD_SHOWS, type AwardShow } from '../award-shows.data';
import { contendersOf } from '../contender';
import { _aw } from '../palette';
import { Trophy } from '../pieces/trophy';
import { type Standing, seasonSoFar, standingAt } from '../standing';
import { _openShowSubmission } from '../way';
import css from './awards.module.css';

/** The state of the player's entries at all shows. */
export function SubmissionsPage() {
  const contenders = contendersOf(awardSeasonYear());
  const season = seasonSoFar(contenders);
  const standings = AWARD_SHOWS.map((show) => ({ show, standing: standingAt(show, contenders) }));
  // Shows that the player can enter now come first, then those that open next.
  standings.sort(
    (one, other) =>
      Number(isWaiting(other.standing)) - Number(isWaiting(one.standing)) ||
      weeksUntil(one.show.submissionWeek) - weeksUntil(other.show.submissionWeek),
  );
  return (
    <>
      <ScreenHeader title="Submissions" />
      <section class="flex flex-col items-center px-edge pt-5 pb-7 text-center">
        <Trophy showId="grammy" size={110} />
        <p class="label mt-8">{awardSeasonYear()} · Submissions</p>
        <h2 class="figure mt-2 text-[30px]">AWARDS SEASON</h2>
        <p class="small mt-2">
          Week {state.week} · {season.songs} {season.songs === 1 ? 'song' : 'songs'} ·{' '}
          {formatCompact(season.streams)} streams
        </p>
      </section>
      <ul class="rests-first grid gap-2 px-edge">
        {standings.map(({ show, standing }, place) => (
          <li key={show.id}>
            <Card show={show} standing={standing} isNext={place === 0} />
          </li>
        ))}
      </ul>
    </>
  );
}

const isWaiting = ({ isOpen, isSubmitted }: Standing): boolean => isOpen && !isSubmitted;

interface CardProps {
  show: AwardShow;
  standing: Standing;
  isNext: boolean;
}

function Card({ show, standing, isNext }: CardProps) {
  const { id, name, categories, cost, eventWeek } = show;
  const { isOpen, isSubmitted, reasons } = standing;
  const isEligible = isOpen && !isSubmitted && reasons.length === 0;
  const [badge, look] = badgeOf(show, standing);
  return (
    <button
      type="button"
      aria-disabled={!isEligible}
      class={css.standing}
      data-dim={!isEligible && !isSubmitted && !isNext}
      style={isEligible ? { borderColor: _aw(id).accent } : undefined}
      onClick={isEligible ? () => _openShowSubmission(id) : undefined}
    >
      <Trophy showId={id} size={54} />
      <span class="min-w-0 flex-1">
        <span class={`block font-[720] text-[12px] ${look}`}>{badge}</span>
        <b class="block font-[700] leading-tight">{name}</b>
        <span class="small mt-0.5 block">
          {categories.length} categories · {formatMoney(cost)} · show {untilWeekOfYear(eventWeek)}
        </span>
        {isOpen && !isSubmitted && reasons[0] && (
          <span class="small mt-0.5 block font-[640] text-verdict-hit">{reasons[0]}</span>
        )}
      </span>
      {isSubmitted ? (
        <Icon name="check" class="text-up" />
      ) : (
        isEligible && <Icon name="chevron-right" class="text-ink-3" />
      )}
    </button>
  );
}

function badgeOf({ submissionWeek }: AwardShow, { isOpen, isSubmitted, reasons }: Standing) {
  if (isSubmitted) return ['✓ Submitted', 'text-app-chirp'] as const;
  if (!isOpen) return [`Opens ${untilWeekOfYear(submissionWeek)}`, 'text-ink-2'] as const;
  return reasons.length === 0
    ? (['Open Now', 'text-up'] as const)
    : (['Not Eligible', 'text-verdict-hit'] as const);
}
