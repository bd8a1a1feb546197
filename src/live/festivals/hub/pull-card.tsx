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
import css from './hub.module.css';

/** Shows how attractive the player is for this festival. A tap explains how to improve that. */
export function PullCard({ festival }: { festival: Festival }) {
  const { score } = fesPull();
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
      <span class="small block">{words}</span>
    </button>
  );
}

/** The next goal: first an even chance of being booked, then a better place on the poster. */
function nextGoal(festival: Festival, score: number): { pull: number; words: string } {
  const even = evenPull(festival);
  if (score < even) return { pull: even, words: `At ${Math.ceil(even)}, you have an even chance here.` };
  const today = `You'd get the ${slotFor(festival, score).toLowerCase()}.`;
  const above = slotAbove(festival, score);
  if (!above) return { pull: score, words: today };
  const next = `At ${Math.ceil(above.from)}, it's the ${above.slot.toLowerCase()}.`;
  return { pull: above.from, words: `${today} ${next}` };
}

const NAMES: Readonly<Record<keyof typeof PULL_POINTS, string>> = {
  fans: 'Fans',
  buzz: 'Buzz',
  charted: 'Songs in the top 40',
  labelT: 'Label',
  lvl: 'Career level',
};

function Reasons({ festival }: { festival: Festival }) {
  const { score, ...draw } = fesPull();
  const points = pullPoints(draw);
  const counted = Object.keys(NAMES) as (keyof typeof NAMES)[];
  return (
    <div class="text-ink">
      <div class="flex items-end gap-4 large-text:block">
        <Figure size={56} class="w-22 shrink-0">
          {Math.floor(score)}
        </Figure>
        <p class="small min-w-0 flex-1 pb-1">
          {nextGoal(festival, score).words} Your genre and your history with {festival.short} count too.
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
