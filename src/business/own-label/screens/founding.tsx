/*
 * Shows either the form for founding a label or the two requirements with their progress, as
 * isEligible decides when the screen renders. The form gathers its answers in one Foundation
 * object held in component state, and its controls are drawn from that object and write back to it
 * through one merge function. The plan goes to confirmFoundLabel as a whole when the player
 * presses the last button, and until then it exists only in this component.
 */
import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { state } from '../../../core/state';
import { MASTER_GENRES } from '../../../data/genres';
import { sentence } from '../../../i18n/sentence';
import { Icon } from '../../../ui/icon';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { Slider } from '../../../ui/slider';
import { showTab } from '../desk';
import {
  confirmFoundLabel,
  type Foundation,
  isEligible,
  LONGEST_NAME,
  mostSeed,
  newFoundation,
  SEED,
} from '../found';
import { lblMoney } from '../money-text';
import { LBL_FOUND_COST, LBL_MIN_LEVEL, LBL_VIBES } from '../tables.data';
import css from './label.module.css';
import { ChoiceChip, GoButton, Logo, Panel, pickLogo, Room } from './room';

/** Where a label begins, or what is still missing for it. Each visit begins a new plan. */
export function Founding() {
  // There is no label yet to hand to the room, hence the null.
  return (
    <Room label={null} title="Label Division">
      {isEligible() ? <Plan /> : <Requirements />}
    </Room>
  );
}

const Hero = ({
  eyebrow,
  title,
  logo = null,
}: {
  eyebrow: string;
  /**
   * Accepts nodes as well as text, because Plan wraps the typed name in bdi so that a name written
   * right to left does not disturb the text around it.
   */
  title: ComponentChildren;
  logo?: string | null;
}) => (
  <div class="flex flex-col items-center gap-3 py-5 text-center">
    <Logo label={{ logoImage: logo, iconFa: 'fa-crown' }} size={104} />
    <p class={`label ${css.accent}`}>{eyebrow}</p>
    <h2 class="figure max-w-full break-words text-[30px]">{title}</h2>
  </div>
);

function Requirements() {
  const { cash, careerLevel } = state;
  // Levels are shown one higher than they are stored, so the minimum and the player's level are
  // both raised by one. If LBL_MIN_LEVEL were 4, a stored level of 2 would read Level 3 / 5 and
  // fill the bar to 0.6.
  const least = LBL_MIN_LEVEL + 1;
  return (
    <>
      <Hero eyebrow="Label Division" title="Not yet available" />
      <Panel>
        <h2 class="label">Requirements</h2>
        <Requirement
          name="Founding capital"
          value={`${lblMoney(cash)} / ${lblMoney(LBL_FOUND_COST)}`}
          part={cash / LBL_FOUND_COST}
        />
        <Requirement
          name="Career level"
          value={sentence`Level ${careerLevel + 1} / ${least}`}
          part={(careerLevel + 1) / least}
        />
      </Panel>
      <p class="small mt-4 text-center">
        {sentence`Founding a label costs $100,000,000 and the industry standing that comes with Career Level ${least}.`}
      </p>
    </>
  );
}

/**
 * The part is a fraction, and 1 or more means the requirement is met, which turns the figure and
 * the bar green. It is not limited to 1: cash of one and a half times the fee arrives as 1.5.
 */
const Requirement = ({ name, value, part }: { name: string; value: string; part: number }) => (
  <div class="mt-4">
    <p class="mb-2 flex flex-wrap justify-between gap-x-3">
      <span>{name}</span>
      <b class={part >= 1 ? 'text-up' : ''}>{value}</b>
    </p>
    <ProgressBar value={part} colour={part >= 1 ? 'var(--color-up)' : 'var(--color-ink-3)'} />
  </div>
);

/**
 * The rows at the end are worked out on every render from the live cash and the current deposit.
 * With 130 in cash, a fee of 100 and a deposit of 20, the last row reads 10. The upper end of the
 * slider is asked for afresh each time too.
 */
function Plan() {
  // newFoundation is passed, not called, so Preact runs it once for the first render. Calling it
  // here would build a new plan on every render and throw it away.
  const [plan, setPlan] = useState(newFoundation);
  const { name, genre, vibe, deposit, logo } = plan;
  // Merges into the newest plan, not the one this render captured. That matters for the logo,
  // which arrives after a wait: a name typed in the meantime would be lost if the captured plan
  // were spread instead.
  const change = (fields: Partial<Foundation>) => setPlan((now) => ({ ...now, ...fields }));
  const choose = async () => {
    const picture = await pickLogo();
    // An empty result leaves the plan alone, so a logo chosen earlier stays.
    if (picture) change({ logo: picture });
  };
  // The tab is set straight after the call, without reading its result, so that the dashboard is
  // the tab asked for when the headquarters shows the label's rooms.
  const found = () => {
    confirmFoundLabel(plan);
    showTab('dashboard');
  };
  return (
    <>
      <Hero eyebrow="New Venture" title={name ? <bdi>{name}</bdi> : 'Untitled Records'} logo={logo} />
      <Panel>
        <label for="label-name" class="label">
          Label Name
        </label>
        <input
          id="label-name"
          type="text"
          dir="auto"
          maxLength={LONGEST_NAME}
          placeholder="e.g. Nightshift Records"
          class={`${css.field} mt-2.5`}
          value={name}
          onInput={({ currentTarget }) => change({ name: currentTarget.value })}
        />
        <p class="label mt-4 mb-2.5">Logo (optional)</p>
        <PlainButton onClick={choose}>
          <Icon name="image" class="me-2" />
          {logo ? 'Change logo' : 'Upload logo'}
        </PlainButton>
      </Panel>
      <Choice title="Genre Focus">
        <div class="flex flex-wrap gap-2">
          {MASTER_GENRES.slice(0, 10).map((each) => (
            <ChoiceChip key={each} isOn={each === genre} onClick={() => change({ genre: each })}>
              {each}
            </ChoiceChip>
          ))}
        </div>
      </Choice>
      <Choice title="Operating Philosophy">
        {LBL_VIBES.map((each) => (
          <button
            key={each.id}
            type="button"
            aria-pressed={each.id === vibe}
            class={`mt-2 block w-full rounded-tile border p-3 text-start ${each.id === vibe ? 'border-violet bg-violet-soft' : 'border-line'}`}
            onClick={() => change({ vibe: each.id })}
          >
            <b class="block">{each.name}</b>
            <span class="small">{each.desc}</span>
          </button>
        ))}
      </Choice>
      <Choice title="Seed Capital">
        <p class="figure mb-4 text-[34px]">{lblMoney(deposit)}</p>
        <Slider
          label="Seed Capital"
          shown={lblMoney(deposit)}
          least={SEED.least}
          most={mostSeed()}
          step={SEED.step}
          value={deposit}
          onChange={(next) => change({ deposit: next })}
        />
        <p class="small mt-3">
          Moved into the label bank. Staff, scouting, and releases are paid from here, not your personal cash.
        </p>
      </Choice>
      <Panel>
        <Sum name="Founding fee" amount={LBL_FOUND_COST} />
        <Sum name="Seed capital" amount={deposit} />
        <Sum name="Cash remaining" amount={state.cash - LBL_FOUND_COST - deposit} isResult />
      </Panel>
      <div class="mt-4">
        <GoButton onClick={found}>Found Label</GoButton>
      </div>
    </>
  );
}

const Choice = ({ title, children }: { title: string; children: ComponentChildren }) => (
  <Panel>
    <h2 class="label mb-3">{title}</h2>
    {children}
  </Panel>
);

/**
 * isResult changes only the size and colour of the row. The caller does the subtraction, so the
 * amount is printed as it is given.
 */
const Sum = ({ name, amount, isResult }: { name: string; amount: number; isResult?: boolean }) => (
  <p class="flex items-baseline justify-between gap-3 border-line border-b py-2.5 last:border-0">
    <span class={isResult ? 'text-[17px]' : 'text-ink-2'}>{name}</span>
    <b class={isResult ? 'text-[17px] text-up' : ''}>{lblMoney(amount)}</b>
  </p>
);
