/*
 * Draws the hours before the show: the day's running order, who plays around the player, and the
 * ways to spend the time. The order, the act to watch and the effects of a choice all come from
 * site.ts. One click on a choice ends this part of the day, because fesNightSiteChoice moves the
 * night on to the backstage step.
 */
import { energyText } from '../../../core/energy';
import { formatNumber } from '../../../core/format';
import { inLanguage } from '../../../i18n/in-language';
import { SectionTitle } from '../../../ui/section-title';
import { Face } from '../pieces/face';
import type { NightHere } from './night';
import css from './night.module.css';
import { Choice, NightFrame } from './pieces';
import { actToWatch, fesNightSiteChoice, fesRunningOrder, neighboursIn } from './site';

export function SiteBeat({ festival, night }: NightHere) {
  // Uses the year of the night, as actToWatch does, so both work from the same bill. The list and
  // the sentence about the neighbours share this one result and can't disagree.
  const order = fesRunningOrder(festival, night.year);
  // Undefined if the player is alone on the bill, and the choice to watch is then left out. The
  // watch choice in site.ts works out the act again from the same seed, so the text afterwards
  // names the act on the button.
  const watched = actToWatch({ festival, night });
  return (
    <NightFrame
      festival={festival}
      kicker={`On site · ${festival.city}`}
      title={festival.name}
      sub={`${formatNumber(festival.cap)} through the gates today`}
      told={night.log.at(-1)}
    >
      <SectionTitle title="Today's running order" />
      <ol>
        {order.map((act) => (
          <li key={act.time} class={css.slot} data-you={act.isPlayer}>
            <time>{act.time}</time>
            <Face act={act} size={26} />
            <span class="flex min-w-0 flex-1 items-center justify-between gap-3 large-text:block">
              <b dir="auto" class="line-clamp-2 min-w-0 break-words font-[660] leading-tight">
                {act.name}
                {act.isPlayer && ` ${inLanguage('— you')}`}
              </b>
              <span class="label shrink-0 text-[10px]">{act.billing}</span>
            </span>
          </li>
        ))}
      </ol>
      <p class="mt-3 text-[14px] text-ink-2">{neighboursIn(order)}</p>
      <SectionTitle title="You have hours to kill" aside={`Energy ${energyText()}`} />
      <div class={css.choices}>
        {watched && (
          <Choice
            label={`Watch ${watched.name}’s set`}
            blurb="From the side of the stage. You may learn something, or psych yourself out."
            onClick={() => fesNightSiteChoice('watch')}
          />
        )}
        <Choice
          label="Walk the site"
          blurb="Merch stands and food trucks. Get seen, shake hands."
          onClick={() => fesNightSiteChoice('walk')}
        />
        <Choice
          label="Stay in the trailer"
          blurb="Door shut, phone off. Run the set in your head."
          onClick={() => fesNightSiteChoice('rest')}
        />
        <Choice
          label="Soundcheck again"
          blurb="Drag the crew back out for one more run. They will hate you for it."
          onClick={() => fesNightSiteChoice('check')}
        />
      </div>
    </NightFrame>
  );
}
