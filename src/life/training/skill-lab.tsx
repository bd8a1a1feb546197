import { inShort, type Price, toPay, whyNotPay } from '../../common/price';
import { energyText, isEnergyUnlimited } from '../../core/energy';
import { formatCompact } from '../../core/format';
import { whyNot } from '../../core/refusal';
import { inSense } from '../../i18n/in-language';
import { Icon } from '../../ui/icon';
import { PlainButton } from '../../ui/plain-button';
import { ProgressRing } from '../../ui/progress-ring';
import { ScreenHeader } from '../../ui/screen-header';
import { SectionTitle } from '../../ui/section-title';
import { SKILLS, type SkillInfo } from './skills.data';
import {
  checkNap,
  LIVESTREAM,
  levelOf,
  NAP,
  PRACTICE,
  performAction,
  recoverEnergy,
  trainingPrice,
  trainSkill,
} from './training';
import css from './training.module.css';

/** Everything that makes the artist better. */
export function SkillLab() {
  const mastery = Math.floor(SKILLS.reduce((sum, { id }) => sum + levelOf(id), 0) / SKILLS.length);
  return (
    <div id="skills-content" class="flex h-full flex-col">
      <ScreenHeader
        title="Skill Lab"
        trailing={
          <span class="rounded-full bg-riser px-2.5 py-1.5 font-bold text-ink">
            <Icon name="bolt" /> <span id="skill-energy-disp">{energyText()}</span>
          </span>
        }
      />
      <div
        // biome-ignore lint/a11y/noNoninteractiveTabindex: who can't train anything scrolls with keys all the same.
        tabIndex={0}
        class="-outline-offset-2 min-h-0 flex-1 overflow-y-auto overscroll-contain px-edge pb-[max(env(safe-area-inset-bottom),28px)]"
      >
        <section class={`card flex items-center gap-4 ${css.hero}`}>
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
        <SectionTitle title="Activities" />
        <div class="grid grid-cols-1 gap-2">
          <Activity
            name="Vocal practice"
            line="Vocals +1"
            icon="microphone"
            price={PRACTICE}
            run={() => performAction('practice')}
          />
          <Activity
            name="Livestream"
            line="5 to 24 new fans"
            icon="tower-broadcast"
            price={LIVESTREAM}
            run={() => performAction('social')}
          />
        </div>
        <div class="mt-5">
          <PlainButton onClick={recoverEnergy} price={toPay(NAP)} obstacle={whyNot(checkNap)}>
            Take a nap
          </PlainButton>
          <p class="small mt-2 text-center">You'll get 20 energy back.</p>
        </div>
      </div>
    </div>
  );
}

function Skill({ id, name, line, icon }: SkillInfo) {
  const level = Math.round(levelOf(id));
  const isMaxed = level >= 100;
  const { cash, energy } = trainingPrice(id);
  return (
    <li class={`card ${css.skill}`}>
      <span class={`icon-tile ${css.icon}`}>
        <Icon name={icon} />
      </span>
      <div class="flex min-w-0 items-center justify-between gap-3">
        <div class="min-w-0">
          <h3 class="font-[700] text-[16px]">{inSense(name, 'skill')}</h3>
          <p class="small">Level {level}</p>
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
        </PlainButton>
      </div>
    </li>
  );
}

interface ActivityProps {
  name: string;
  line: string;
  icon: string;
  price: Price;
  run: () => void;
}

function Activity({ name, line, icon, price, run }: ActivityProps) {
  const obstacle = whyNotPay(price);
  return (
    <button
      type="button"
      class={`card flex items-center gap-3 text-start ${obstacle ? 'opacity-60' : ''}`}
      onClick={run}
    >
      <span class={`icon-tile ${css.icon}`}>
        <Icon name={icon} />
      </span>
      <span class="min-w-0 flex-1">
        <b class="block">{name}</b>
        <span class="small">{obstacle ?? line}</span>
      </span>
      <b class={`text-small ${isEnergyUnlimited() ? 'text-up' : ''}`}>{obstacle ? '' : inShort(price)}</b>
    </button>
  );
}
