/*
 * Draws the training page: average mastery, a card for each skill, and ways to get energy back or
 * to move on to the activities. Levels and prices are read from the training rules at each
 * drawing, and the buttons call `trainSkill` and `recoverEnergy`, which change the state and then
 * ask for an update. Nothing is kept in the components themselves.
 */
import { toPay } from '../../common/price';
import { energyText } from '../../core/energy';
import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import { whyNot } from '../../core/refusal';
import { inSense } from '../../i18n/in-language';
import { About } from '../../ui/about';
import { Icon } from '../../ui/icon';
import { Page } from '../../ui/page';
import { PlainButton } from '../../ui/plain-button';
import { ProgressRing } from '../../ui/progress-ring';
import { SectionTitle } from '../../ui/section-title';
import { SKILLS, type SkillInfo } from './skills.data';
import { BEST, checkNap, levelOf, NAP, recoverEnergy, trainingPrice, trainSkill } from './training';
import css from './training.module.css';

/** Everything that makes the artist better. */
export function SkillLab() {
  // `levelOf` caps each skill at 100, so endless practice in one can't lift the average past the
  // ring's full share of 1. Rounding down keeps 100 for the moment when the last skill is
  // complete. Six skills at 10 and one at 17 make 77 / 7 = 11.
  const mastery = Math.floor(SKILLS.reduce((sum, { id }) => sum + levelOf(id), 0) / SKILLS.length);
  // The nap button gets its obstacle from the same `checkNap` that `recoverEnergy` runs first, so
  // both go by one rule. The 20 in the line below it is plain text and has to match `REST`.
  return (
    <div data-each-tap class="h-full">
      <Page
        title="Skill Lab"
        trailing={
          <span class="rounded-full bg-riser px-2.5 py-1.5 font-bold text-ink">
            <Icon name="bolt" label="Energy" /> <span id="skill-energy-disp">{energyText()}</span>
          </span>
        }
        id="skills-content"
      >
        <section class="card flex items-center gap-4">
          <ProgressRing parts={[{ share: mastery / 100, colour: 'var(--color-violet-light)' }]} size={84}>
            <b class="figure text-[14px]">{mastery}/100</b>
          </ProgressRing>
          <div class="min-w-0 flex-1">
            <p class="label">Overall Mastery</p>
            <p class="mt-1 text-[14px]">Training increases song quality and career potential.</p>
          </div>
        </section>
        <SectionTitle title="Skills" />
        <ul class="grid grid-cols-1 gap-2">
          {SKILLS.map((skill) => (
            <Skill key={skill.id} {...skill} />
          ))}
        </ul>
        <div class="mt-5 grid gap-2">
          <PlainButton onClick={() => open('openActions')}>Activities</PlainButton>
          <PlainButton onClick={recoverEnergy} price={toPay(NAP)} obstacle={whyNot(checkNap)}>
            Take a nap
          </PlainButton>
          <p class="small mt-2 text-center">You'll get 20 energy back.</p>
        </div>
      </Page>
    </div>
  );
}

/** Its button is one of the few that change their text and rest: there's nothing more to learn. */
function Skill({ id, name, line, icon }: SkillInfo) {
  const level = levelOf(id);
  // Matches the limit in `checkTraining`: the button is at rest exactly when `trainSkill` would
  // refuse for the level.
  const isMaxed = level >= BEST;
  // At level 100 this still yields a price of 1,000, which is why the card puts "Training
  // Complete" in its place.
  const { cash, energy } = trainingPrice(id);
  return (
    <li class={`card ${css.skill}`}>
      <span class={`icon-tile ${css.icon}`}>
        <Icon name={icon} />
      </span>
      <div class="flex min-w-0 items-center justify-between gap-3">
        <div class="min-w-0">
          <h3 class="font-[700] text-[16px]">{inSense(name, 'skill')}</h3>
          <p class="small">Level {Math.round(level)}</p>
        </div>
        <b class="figure text-[15px]">{isMaxed ? 'MAXED' : `${level}%`}</b>
      </div>
      <span aria-hidden="true" class={css.levels}>
        <span style={{ width: `${level}%` }} />
      </span>
      <p class="small col-span-2">{line}</p>
      <p class="small col-span-2 flex flex-wrap justify-between gap-x-3">
        <span>Cost per Session</span>
        <b class="text-ink">{isMaxed ? 'Training Complete' : `$${formatCompact(cash)} + ${energy} NRG`}</b>
      </p>
      <div class="col-span-2">
        <PlainButton onClick={() => trainSkill(id)} disabled={isMaxed}>
          {isMaxed ? 'Maxed' : 'Train'}
          <About>{inSense(name, 'skill')}</About>
        </PlainButton>
      </div>
    </li>
  );
}
