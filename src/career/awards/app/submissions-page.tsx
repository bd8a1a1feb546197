/*
 * Shows the player how they stand at each award show of the current season. The contenders are
 * worked out once, and the same list feeds both the totals in the header and the standing of each
 * show. A card turns its standing into a badge, a dimmed or active look and, if the show can be
 * entered now, a tap that opens its submission.
 */
import { awardSeasonYear, awardWeekOfYear } from '../../../core/award-year';
import { formatCompact, formatMoney } from '../../../core/format';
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
  return (
    <>
      <ScreenHeader title="Submissions" />
      <section class="flex flex-col items-center px-edge pt-5 pb-7 text-center">
        <Trophy showId="grammy" size={110} />
        <p class="label mt-8">{awardSeasonYear()} · Submissions</p>
        <h2 class="figure mt-2 text-[30px]">AWARDS SEASON</h2>
        <p class="small mt-2">
          Week {awardWeekOfYear()} · {season.songs} {season.songs === 1 ? 'song' : 'songs'} ·{' '}
          {formatCompact(season.streams)} streams
        </p>
      </section>
      <ul class="rests-first grid gap-2 px-edge">
        {AWARD_SHOWS.map((show) => (
          <li key={show.id}>
            <Card show={show} standing={standingAt(show, contenders)} />
          </li>
        ))}
      </ul>
    </>
  );
}

interface CardProps {
  show: AwardShow;
  standing: Standing;
}

/**
 * The button has aria-disabled instead of disabled, so it keeps its focus and can still be read
 * out. What stops a tap is the missing click handler.
 */
function Card({ show, standing }: CardProps) {
  const { id, name, categories, cost, eventWeek } = show;
  // While the show is open, the first of the reasons is printed on the card; further ones are not
  // shown.
  const { isOpen, isSubmitted, reasons } = standing;
  // The accent border, the click handler and the chevron all depend on this one value, so a card
  // can't look open and ignore a tap.
  const isEligible = isOpen && !isSubmitted && reasons.length === 0;
  const [badge, look] = badgeOf(show, standing);
  return (
    <button
      type="button"
      aria-disabled={!isEligible}
      class={css.standing}
      data-dim={!isEligible && !isSubmitted}
      style={isEligible ? { borderColor: _aw(id).accent } : undefined}
      onClick={isEligible ? () => _openShowSubmission(id) : undefined}
    >
      <Trophy showId={id} size={36} />
      <span class="min-w-0 flex-1">
        <b class="block font-[700] leading-tight">{name}</b>
        <span class={`mt-0.5 block font-[720] text-[12px] ${look}`}>{badge}</span>
        <span class="small mt-0.5 block">
          {categories.length === 1 ? '1 category' : `${categories.length} categories`} · {formatMoney(cost)} ·
          Wk {eventWeek}
        </span>
        {isOpen && reasons[0] && (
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

/**
 * The order of the checks counts. An entry that was made is named first, whether or not the show
 * is still open, and the reasons only matter once the show is known to be open.
 */
function badgeOf({ submissionWeek }: AwardShow, { isOpen, isSubmitted, reasons }: Standing) {
  if (isSubmitted) return ['✓ Submitted', 'text-app-chirp'] as const;
  if (!isOpen) return [`Opens Wk ${submissionWeek}`, 'text-ink-2'] as const;
  return reasons.length === 0
    ? (['Open Now', 'text-up'] as const)
    : (['Not Eligible', 'text-verdict-hit'] as const);
}
