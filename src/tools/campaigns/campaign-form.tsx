import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { state } from '../../core/state';
import { DockedPage } from '../../ui/docked-page';
import { MainButton } from '../../ui/main-button';
import { NumberField } from '../../ui/number-field';
import { ChoiceField } from '../choice/choice-field';
import { HomeButton } from '../hub/home-button';
import { MOST_WEEKS, mogulActivateBlueprint } from './campaigns';
import { INTENSITIES, type Intensity, PLATFORMS, type Platform } from './record';
import { targetOf, targetOptions, workWithKey } from './target';

interface CampaignFormProps {
  top: ComponentChildren;
  /** Shown below the form. */
  children: ComponentChildren;
}

const named = <Name extends string>(of: Readonly<Record<Name, number>>) =>
  Object.keys(of).map((name) => ({ value: name, label: name }));

/** Plans a new campaign. */
export function CampaignForm({ top, children }: CampaignFormProps) {
  const options = targetOptions();
  const [target, setTarget] = useState(options[0]?.value);
  const [intensity, setIntensity] = useState<Intensity>('Major');
  const [platform, setPlatform] = useState<Platform>('All platforms');
  const [weeklyBudget, setBudget] = useState<number | null>(null);
  const [weeks, setWeeks] = useState<number | null>(4);
  const { mogulBlueprintCampaigns: beside } = state;
  const start = () => {
    const work = workWithKey(target);
    mogulActivateBlueprint({
      intensity,
      platform,
      weeklyBudget: weeklyBudget ?? 0,
      target: work ? targetOf(work) : null,
      weeks: weeks ?? 0,
      beside,
    });
  };
  return (
    <DockedPage
      title="Campaigns"
      line="Promotion, week after week"
      trailing={<HomeButton />}
      top={top}
      dock={<MainButton onClick={start}>Start campaign</MainButton>}
    >
      <div class="grid gap-2">
        <ChoiceField label="Music" value={target} options={options} onChange={setTarget} />
        <ChoiceField
          label="Intensity"
          value={intensity}
          options={named(INTENSITIES)}
          onChange={(next) => setIntensity(next as Intensity)}
        />
        <ChoiceField
          label="Platform"
          value={platform}
          options={named(PLATFORMS)}
          onChange={(next) => setPlatform(next as Platform)}
        />
        <div class="flex gap-2">
          <NumberField
            id="m6-campaign-budget"
            label="Weekly budget in $"
            value={weeklyBudget}
            onChange={setBudget}
          />
          <NumberField
            id="m6-campaign-weeks"
            label="Weeks"
            most={MOST_WEEKS}
            value={weeks}
            onChange={setWeeks}
          />
        </div>
      </div>
      {children}
    </DockedPage>
  );
}
