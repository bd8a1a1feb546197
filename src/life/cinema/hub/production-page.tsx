/*
 * Shows the production in progress with its schedule, team and contract, and asks for confirmation
 * before the player leaves it. Both pages read the same `activeProduction` from the state and draw
 * nothing when there is none. The button at the bottom of the first visits the second, and nothing
 * is given up until the player agrees there.
 */
import { capitalised, formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { FactList } from '../../../ui/fact-list';
import { FigureTile } from '../../../ui/figure-tile';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { soundtrackOf } from '../results';
import { cinemaLeaveProductionNow, weeksOnSet } from '../shoot';
import { isLead, Marquee, score, shareFilmed } from './pieces';
import { way } from './way';

export function ProductionPage() {
  const shoot = state.activeProduction;
  // Hooks must run in the same order at each drawing, so this stands above the early return. Moved
  // below it, the hook would be skipped just when the production is gone.
  useLeaveIfGone(shoot);
  if (!shoot) return null;
  // A `productionQuality` of zero or none shows a dash, not 0/100. The script has no such
  // exception and always goes through `score`.
  const { title, weeks, weeksDone, productionQuality } = shoot;
  // Used twice, so the tile and the expected wrap agree. With 3 left in week 12 they read 3 weeks
  // and Week 15; the singular is chosen for exactly 1.
  const left = weeksOnSet();
  // Two cases are kept apart: no song reads Not connected, while a song with an empty title reads
  // Untitled.
  const song = soundtrackOf(shoot);
  return (
    <>
      <ScreenHeader title={<bdi>{title}</bdi>} line="ACTIVE PRODUCTION" />
      <Marquee film={shoot} isStar={isLead(shoot)} />
      <div class="px-edge">
        <div class="mt-5 grid grid-cols-2 gap-2">
          <FigureTile label="Progress" figure={`${shareFilmed(shoot)}%`} />
          <FigureTile label="Remaining" figure={left === 1 ? '1 week' : `${left} weeks`} />
          <FigureTile label={inSense('Script', 'of a film')} figure={score(shoot.scriptQuality)} />
          <FigureTile label="Production" figure={productionQuality ? score(productionQuality) : '—'} />
        </div>
        <SectionTitle title="Schedule" />
        <FactList
          facts={[
            ['Started', `Week ${shoot.startedWeek}`],
            ['Current shoot week', `${weeksDone} of ${weeks}`],
            ['Expected wrap', `Week ${state.week + left}`],
            [inSense('Distribution', 'of a film'), capitalised(shoot.distribution)],
          ]}
        />
        <SectionTitle title="Production Team" />
        <FactList
          facts={[
            ['Your credit', shoot.roleName ?? shoot.role],
            ['Director', shoot.director],
            ['Studio', shoot.studio],
            ['Soundtrack', song ? song.title || 'Untitled' : 'Not connected'],
          ]}
        />
        <SectionTitle title="Contract" />
        <FactList
          facts={[
            ['Guaranteed salary', formatMoney(shoot.salary)],
            ['Backend', `${shoot.backend}%`],
            ['Billing', shoot.billing],
            ['Production budget', formatMoney(shoot.budget)],
          ]}
        />
        <div class="mt-7">
          <PlainButton danger onClick={() => way.visit('leaving')}>
            LEAVE PRODUCTION
          </PlainButton>
        </div>
      </div>
    </>
  );
}

/** Asks whether the player gives up what they are filming. */
export function LeavePage() {
  const shoot = state.activeProduction;
  // The page can be drawn again after the production has ended, and everything below needs its
  // title and poster.
  if (!shoot) return null;
  const leave = () => {
    // Runs while `activeProduction` is still set; giving up the production comes second. Keep
    // Filming does neither and just visits the production page.
    way.begin();
    cinemaLeaveProductionNow();
  };
  return (
    <>
      <ScreenHeader title="Leave Production?" line="CONTRACT DECISION" />
      <Marquee film={shoot}>
        <p class="text-balance">
          {sentence`Leaving ${<bdi class="font-bold">{shoot.title}</bdi>} ends this production immediately. Your existing buzz will not be reduced, but this film will never enter your filmography.`}
        </p>
      </Marquee>
      <div class="mt-6 flex flex-col gap-2 px-edge">
        <PlainButton danger onClick={leave}>
          LEAVE PRODUCTION
        </PlainButton>
        <PlainButton onClick={() => way.visit('production')}>KEEP FILMING</PlainButton>
      </div>
    </>
  );
}
