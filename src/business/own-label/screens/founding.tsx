import type { ComponentChildren } from 'preact';
import { formatMoney } from '../../../core/format';
import { pickImage, updateUI } from '../../../core/page';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { MASTER_GENRES } from '../../../data/genres';
import { sentence } from '../../../i18n/sentence';
import { Chip } from '../../../ui/chip';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
import { Slider } from '../../../ui/slider';
import { Switch } from '../../../ui/switch';
import { useLive } from '../../../ui/use-live';
import { showTab } from '../desk';
import {
  checkFoundation,
  confirmFoundLabel,
  type Foundation,
  foundation,
  isEligible,
  LONGEST_NAME,
  mostSeed,
  newFoundation,
  SEED,
} from '../found';
import { LBL_FOUND_COST, LBL_MIN_LEVEL, LBL_VIBES } from '../tables.data';
import { lblTheme } from '../theme';
import css from './label.module.css';
import { coloursOf, GoButton, Logo, Panel } from './room';

/** Where a label begins, or what is still missing for it. */
export function Founding() {
  const plan = useLive(foundation) ?? newFoundation();
  return (
    <div class={css.room} style={coloursOf(lblTheme(null))}>
      <ScreenHeader title="Label Division" />
      <div class="min-h-0 flex-1 overflow-y-auto px-edge pb-6">
        {isEligible() ? <Plan plan={plan} /> : <Requirements />}
      </div>
      {isEligible() && <Confirm plan={plan} />}
    </div>
  );
}

const Hero = ({
  eyebrow,
  title,
  logo = null,
}: {
  eyebrow: string;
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
  const least = LBL_MIN_LEVEL + 1;
  return (
    <>
      <Hero eyebrow="Label Division" title="Not yet available" />
      <Panel>
        <h2 class="label">Requirements</h2>
        <Requirement
          name="Founding capital"
          value={`${formatMoney(cash)} / ${formatMoney(LBL_FOUND_COST)}`}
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

const Requirement = ({ name, value, part }: { name: string; value: string; part: number }) => (
  <div class="mt-4">
    <p class="mb-2 flex flex-wrap justify-between gap-x-3">
      <span>{name}</span>
      <b class={part >= 1 ? 'text-up' : ''}>{value}</b>
    </p>
    <ProgressBar value={part} colour={part >= 1 ? 'var(--color-up)' : 'var(--color-ink-3)'} />
  </div>
);

/** The first change begins a plan that is kept. */
function change(plan: Foundation, fields: Partial<Foundation>): void {
  foundation.set({ ...plan, ...fields });
}

function Plan({ plan }: { plan: Foundation }) {
  const { name, genre, vibe, deposit, logo, decides } = plan;
  const choose = async () => {
    if (!foundation.value) change(plan, {});
    const picture = await foundation.forThisOne(pickImage());
    if (picture) foundation.change({ logo: picture });
    updateUI();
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
          class="my-2.5 min-h-12 w-full rounded-tile border border-line bg-stage px-4 text-[17px] outline-none focus:border-violet"
          value={name}
          onInput={({ currentTarget }) => change(plan, { name: currentTarget.value })}
        />
        <PlainButton onClick={choose}>{logo ? 'Change logo' : 'Upload logo'}</PlainButton>
      </Panel>
      <Choice title="Genre Focus">
        <div class="flex flex-wrap gap-2">
          {MASTER_GENRES.slice(0, 10).map((each) => (
            <Chip key={each} isOn={each === genre} onClick={() => change(plan, { genre: each })}>
              {each}
            </Chip>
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
            onClick={() => change(plan, { vibe: each.id })}
          >
            <b class="block">{each.name}</b>
            <span class="small">{each.desc}</span>
          </button>
        ))}
      </Choice>
      <Choice title="Seed Capital">
        <p class="figure mb-4 text-[34px]">{formatMoney(deposit)}</p>
        {mostSeed() > SEED.least && (
          <Slider
            label="Seed Capital"
            least={SEED.least}
            most={mostSeed()}
            step={SEED.step}
            value={deposit}
            onChange={(next) => change(plan, { deposit: next })}
          />
        )}
        <p class="small mt-3">
          Moved into the label bank. Staff, scouting, and releases are paid from here, not your personal cash.
        </p>
      </Choice>
      <Panel>
        <p class="flex items-center gap-4">
          <span class="min-w-0 flex-1">
            <b class="block">I approve finished records</b>
            <span class="small">If this is off, your staff release them on their own.</span>
          </span>
          <Switch
            isOn={decides}
            label="I approve finished records"
            onChange={(isOn) => change(plan, { decides: isOn })}
          />
        </p>
      </Panel>
    </>
  );
}

const Choice = ({ title, children }: { title: string; children: ComponentChildren }) => (
  <Panel>
    <h2 class="label mb-3">{title}</h2>
    {children}
  </Panel>
);

function Confirm({ plan }: { plan: Foundation }) {
  const { name, deposit } = plan;
  const price = LBL_FOUND_COST + deposit;
  const found = () => {
    confirmFoundLabel(plan);
    showTab('dashboard');
  };
  const what = name.trim() || 'Label';
  return (
    <div class="border-line border-t px-edge pt-3 pb-[max(env(safe-area-inset-bottom),14px)]">
      <p class="small mb-2 flex justify-between gap-3">
        <span>Cash remaining</span>
        <b class={state.cash < price ? 'text-down' : 'text-up'}>{formatMoney(state.cash - price)}</b>
      </p>
      <GoButton obstacle={whyNot(() => checkFoundation(plan))} onClick={found}>
        {sentence`Found ${what} · ${formatMoney(price)}`}
      </GoButton>
    </div>
  );
}
