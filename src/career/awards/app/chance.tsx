/*
 * Shows the player's odds at an award show as a tappable figure, and opens a sheet that breaks
 * that figure down. The button and the sheet each turn the contender and the campaign into points
 * with pointsOf, then derive both chances from those points, so nothing computed is handed from
 * one to the other. The tap passes the sheet's component and the raw props to showModal. In both
 * places an undefined chance to win means that the nomination isn't certain yet, and it switches
 * the wording.
 */
import { chanceText } from '../../../common/likely';
import { withArticle } from '../../../core/format';
import { sentence } from '../../../i18n/sentence';
import { showModal } from '../../../shell/overlays/modal';
import { Figure } from '../../../ui/figure';
import { PointBars } from '../../../ui/point-bars';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import type { AwardCategory, AwardShow } from '../award-shows.data';
import { chanceOfNomination, chanceOnceSure, liftsFor } from '../chances';
import type { Contender } from '../contender';
import { POINTS, type Points, pointsOf } from '../score';

interface ChanceProps {
  show: AwardShow;
  contender: Contender;
  /** The strength of the campaign for this entry. Missing if the work hasn't been entered. */
  campaign?: number;
  /** Where the work competes, if that is known. */
  category?: Pick<AwardCategory, 'type' | 'name'>;
}

/** The chance of a nomination at the moment and, if that is certain, to win. A tap explains it. */
export function Chance({ show, contender, campaign = 0, category }: ChanceProps) {
  const points = pointsOf(contender, campaign);
  const chance = chanceText(chanceOfNomination(show, points));
  // Undefined as long as the nomination isn't certain. The checks below compare with undefined
  // instead of testing for truth, so a chance of 0 would still be shown as a chance to win.
  const win = chanceOnceSure(show, points, category);
  return (
    <button
      type="button"
      class="finger min-w-12 text-right active:opacity-60"
      aria-label={
        win === undefined
          ? sentence`${chance} chance of a nomination for ${contender.title}`
          : sentence`${contender.title} is sure of a nomination, with ${withArticle(chanceText(win))} chance to win`
      }
      onClick={() => showModal('Chance of a nomination', Reasons, { show, contender, campaign, category })}
    >
      <span class="block text-[15px] leading-[1.2]">{chance}</span>
      <span class="small block font-normal leading-[1.2]">
        {win === undefined ? 'chance' : sentence`${chanceText(win)} to win`}
      </span>
    </button>
  );
}

/**
 * The type asks for a label for each kind of points, so a new kind in Points fails to compile
 * until it is named here. The order of the bars comes from POINTS, not from this list.
 */
const NAMES: Readonly<Record<keyof Points, string>> = {
  quality: 'Quality',
  reach: 'Streams and views',
  peak: 'Chart peak',
  campaign: 'Campaign',
  fans: 'Fans',
  buzz: 'Buzz',
};

function Reasons({ show, contender, campaign = 0, category }: ChanceProps) {
  const points = pointsOf(contender, campaign);
  const win = chanceOnceSure(show, points, category);
  // Fans and buzz are shown for an artist only, so a song gets no bars for them. This only hides
  // the bars: the full points still go into both chances.
  const counted = (Object.keys(POINTS) as (keyof Points)[]).filter(
    (name) => contender.type === 'artist' || (name !== 'fans' && name !== 'buzz'),
  );
  // Takes the contender and the campaign, not the finished points. When it finds nothing to
  // improve, the section disappears together with its title.
  const lifts = liftsFor(show, contender, campaign);
  return (
    <div class="text-ink">
      <div class="flex items-end gap-4 large-text:block">
        <Figure size={56} class="w-34 shrink-0">
          {chanceText(chanceOfNomination(show, points))}
        </Figure>
        <p class="small min-w-0 flex-1 pb-1">
          <b dir="auto" class="block truncate text-[15px] text-ink">
            {contender.title}
          </b>
          at the {show.name.replace(/^The /, '')}, as things stand
          {win !== undefined && <b class="block text-ink">{sentence`${chanceText(win)} chance to win`}</b>}
        </p>
      </div>
      <SectionTitle title="What the jury sees" />
      <PointBars
        points={counted.map((name) => ({ name: NAMES[name], has: points[name], most: POINTS[name] }))}
      />
      {lifts.length > 0 && (
        <>
          <SectionTitle title="How to improve it" aside="To" />
          {lifts.map(({ icon, what, how, chance }) => (
            <SheetRow
              key={what}
              icon={icon}
              value={what}
              line={how}
              trailing={<b class="figure text-[17px] text-up">{chanceText(chance)}</b>}
            />
          ))}
        </>
      )}
    </div>
  );
}
