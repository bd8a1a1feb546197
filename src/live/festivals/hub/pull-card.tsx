/*
 * Shows the player's pull as a card with a progress bar, and explains it in a modal when tapped.
 * `nextGoal` turns the score and a festival into a target and its wording; the card uses both, the
 * modal only the words. `Reasons` fetches the pull again instead of receiving it from the card, so
 * it works with the festival alone.
 */
import { Fragment } from 'preact';
import { sentence } from '../../../i18n/sentence';
import { showModal } from '../../../shell/overlays/modal';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { PointBars } from '../../../ui/point-bars';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import type { Festival } from '../catalogue.data';
import { evenPull, fesPull, PULL_POINTS, pullPoints, slotAbove, slotFor } from '../pull';
import { pullLifts } from '../pull-lifts';
import type { FestivalSlot } from '../record';
import css from './hub.module.css';

/** Shows how attractive the player is for this festival. A tap explains how to improve that. */
export function PullCard({ festival }: { festival: Festival }) {
  const { score } = fesPull();
  // `pull` is the target of the bar, not the player's own value, which is `score`.
  const { pull, words } = nextGoal(festival, score);
  return (
    <button type="button" class={css.pull} onClick={() => showModal('Your pull', Reasons, { festival })}>
      <span class="flex items-baseline justify-between gap-3">
        <span>
          Your pull <b class="figure text-[17px]">{Math.floor(score)}</b>
        </span>
        <span class="small">
          What raises it <Icon name="chevron-right" />
        </span>
      </span>
      <ProgressBar value={score / pull} colour={festival.accent} class="my-2.5" />
      <span class="small block">
        <InARow texts={words} />
      </span>
    </button>
  );
}

/**
 * Keyed by slot type, so a new slot doesn't compile until it has a sentence.
 */
const TODAY: Readonly<Record<FestivalSlot, string>> = {
  Undercard: "You'd be on the undercard.",
  'Main Stage': "You'd get the main stage.",
  Headline: "You'd headline.",
};

/** The next goal: first an even chance of being booked, then a better place on the poster. */
function nextGoal(festival: Festival, score: number): { pull: number; words: readonly string[] } {
  // The order matters: below an even chance, a place on the poster isn't mentioned at all. If
  // `even` is 41.3, a score of 40 gives "At 42" and a bar of 40 / 41.3, about 97%. The text rounds
  // up because 41 wouldn't be enough.
  const even = evenPull(festival);
  if (score < even)
    return { pull: even, words: [sentence`At ${Math.ceil(even)}, you have an even chance here.`] };
  const today = TODAY[slotFor(festival, score)];
  const above = slotAbove(festival, score);
  // Nothing is left to reach, so the target equals the score and the bar is full.
  if (!above) return { pull: score, words: [today] };
  // The rounded number is only for the text. The exact threshold is returned for the bar, so it
  // fills up precisely when the slot is reached.
  const pull = Math.ceil(above.from);
  // Two wordings are enough because the slot above is either the headline or the main stage; the
  // undercard is the lowest.
  const next =
    above.slot === 'Headline'
      ? sentence`At ${pull}, you headline.`
      : sentence`At ${pull}, it's the main stage.`;
  return { pull: above.from, words: [today, next] };
}

/** One text after the other, because each is translated by itself. */
const InARow = ({ texts }: { texts: readonly string[] }) =>
  texts.map((text, place) => (
    <Fragment key={text}>
      {place > 0 && ' '}
      <span>{text}</span>
    </Fragment>
  ));

/**
 * The order of these keys is the order of the bars in the modal. The type requires a name for each
 * key of PULL_POINTS, so a new source of points can't be left without a label.
 */
const NAMES: Readonly<Record<keyof typeof PULL_POINTS, string>> = {
  fans: 'Fans',
  buzz: 'Buzz',
  charted: 'Songs in the top 40',
  labelT: 'Label',
  lvl: 'Career level',
};

function Reasons({ festival }: { festival: Festival }) {
  // Separates the total from the remaining values, which `pullPoints` then converts into points
  // per source.
  const { score, ...draw } = fesPull();
  // Points by source, each drawn against its maximum from PULL_POINTS. In the list of lifts
  // further down, `points` is a single number that hides this one.
  const points = pullPoints(draw);
  // `Object.keys` returns plain strings, hence the cast, which holds because NAMES has exactly the
  // keys of PULL_POINTS.
  const counted = Object.keys(NAMES) as (keyof typeof NAMES)[];
  return (
    <div class="text-ink">
      <div class="flex items-end gap-4 large-text:block">
        <Figure size={56} class="w-22 shrink-0">
          {Math.floor(score)}
        </Figure>
        <p class="small min-w-0 flex-1 pb-1">
          <InARow
            texts={[
              ...nextGoal(festival, score).words,
              sentence`Your genre and your history with ${festival.short} count too.`,
            ]}
          />
        </p>
      </div>
      <SectionTitle title="What festivals see" />
      <PointBars
        points={counted.map((name) => ({ name: NAMES[name], has: points[name], most: PULL_POINTS[name] }))}
      />
      <SectionTitle title="What would raise it" aside="By" />
      {pullLifts().map(({ icon, what, how, points }) => (
        <SheetRow
          key={what}
          icon={icon}
          value={what}
          line={how}
          trailing={<b class="figure text-[17px] text-up">+{Math.round(points)}</b>}
        />
      ))}
    </div>
  );
}
