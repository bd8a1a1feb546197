import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { toPay } from '../../common/price';
import { whyNot } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { AmountField } from '../../ui/amount-field';
import { DockedPage } from '../../ui/docked-page';
import { MainButton } from '../../ui/main-button';
import { SectionTitle } from '../../ui/section-title';
import { ChoiceField } from '../choice/choice-field';
import { SliderRow } from '../choice/slider-row';
import { MOST_WEEKS, mogulActivateBlueprint, mostForWeek, refuseSixth } from './campaigns';
import { INTENSITIES, type Intensity, PLATFORMS, type Platform } from './record';
import { canAfford, weekOfCampaign } from './run-campaigns';
import { targetOf, workOf, worksToPush } from './target';
import { TargetField } from './target-field';

interface CampaignFormProps {
  top: ComponentChildren;
  /** Shown above the form. */
  children: ComponentChildren;
}

const named = <Name extends string>(of: Readonly<Record<Name, number>>) =>
  Object.keys(of).map((name) => ({ value: name, label: name }));

/** Plans a new campaign. */
export function CampaignForm({ top, children }: CampaignFormProps) {
  const works = worksToPush();
  const first = works[0]!;
  const [target, setTarget] = useState(targetOf(first));
  const [intensity, setIntensity] = useState<Intensity>('Major');
  const [platform, setPlatform] = useState<Platform>('All platforms');
  const [typed, setTyped] = useState<number | null>(null);
  const [weeks, setWeeks] = useState(4);
  const weeklyBudget = Math.min(typed ?? 0, mostForWeek());
  const work = workOf(target) ?? first;
  const price = weekOfCampaign(weeklyBudget);
  const { mogulBlueprintCampaigns: beside } = state;
  const start = () =>
    mogulActivateBlueprint({ intensity, platform, weeklyBudget, target: targetOf(work), weeks, beside });
  return (
    <DockedPage
      title="Campaigns"
      top={top}
      dock={
        <MainButton
          price={toPay(price)}
          obstacle={whyNot(refuseSixth) ?? (canAfford(weeklyBudget) ? null : "You're in debt")}
          onClick={start}
        >
          Start campaign
        </MainButton>
      }
    >
      {children}
      <div class="grid gap-2">
        <TargetField works={works} chosen={work} onChange={(next) => setTarget(targetOf(next))} />
        <ChoiceField
          label="How hard"
          value={intensity}
          options={named(INTENSITIES)}
          onChange={(next) => setIntensity(next as Intensity)}
        />
        <ChoiceField
          label="Where"
          value={platform}
          options={named(PLATFORMS)}
          onChange={(next) => setPlatform(next as Platform)}
        />
      </div>
      <SectionTitle title="Weekly budget" />
      <AmountField label="Weekly budget" value={typed} onChange={setTyped} />
      <SliderRow
        label="For how long"
        shown={weeks === 1 ? '1 week' : sentence`${weeks} weeks`}
        least={1}
        most={MOST_WEEKS}
        value={weeks}
        onChange={setWeeks}
      />
    </DockedPage>
  );
}
