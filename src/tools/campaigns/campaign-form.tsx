/*
 * Collects the choices for a new campaign and hands them to mogulActivateBlueprint, which checks
 * them, stores the campaign and runs its first week. The form keeps raw input, with null for an
 * empty number field, and turns it into a plan only when the player starts. Whatever the caller
 * passes as children, such as the list of campaigns, is drawn below the fields.
 */
import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { state } from '../../core/state';
import { MainButton } from '../../ui/main-button';
import { NumberField } from '../../ui/number-field';
import { Page } from '../../ui/page';
import { ChoiceField } from '../choice/choice-field';
import { optionsOf } from '../choice/choice-sheet';
import { HomeButton } from '../hub/home-button';
import { MOST_WEEKS, mogulActivateBlueprint } from './campaigns';
import { INTENSITIES, type Intensity, PLATFORMS, type Platform } from './record';
import { targetOf, targetOptions, workWithKey } from './target';

interface CampaignFormProps {
  top: ComponentChildren;
  /** Shown below the form. */
  children: ComponentChildren;
}

/**
 * The numbers stay null while their fields are empty, so that the player can clear them. On start,
 * null becomes 0: a budget of 0 is a free campaign, and 0 weeks are taken as 4.
 */
interface Form {
  /** Missing until the player has chosen: the first work of the list. */
  target?: string;
  intensity: Intensity;
  platform: Platform;
  weeklyBudget: number | null;
  weeks: number | null;
}

const NEW_FORM: Form = { intensity: 'Major', platform: 'All platforms', weeklyBudget: null, weeks: 4 };

/** Plans a new campaign. */
export function CampaignForm({ top, children }: CampaignFormProps) {
  const options = targetOptions();
  const [form, setForm] = useState(NEW_FORM);
  const fill = (fields: Partial<Form>) => setForm({ ...form, ...fields });
  // The first option is filled in at each render and not stored, so an untouched form follows the
  // list when its first work changes.
  const { target = options[0]?.value, intensity, platform, weeklyBudget, weeks } = form;
  // Must be the very list of this render, not a copy: starting compares it by identity with the
  // current one, and a second tap before the redraw is ignored.
  const { mogulBlueprintCampaigns: beside } = state;
  const start = () => {
    // Without a work the target is null and starting throws a Refusal. The reset below is then
    // skipped, and the player keeps what they typed.
    const work = workWithKey(target);
    mogulActivateBlueprint({
      intensity,
      platform,
      weeklyBudget: weeklyBudget ?? 0,
      target: work ? targetOf(work) : null,
      weeks: weeks ?? 0,
      beside,
    });
    setForm(NEW_FORM);
  };
  return (
    <Page
      title="Campaigns"
      line="Promotion, week after week"
      trailing={<HomeButton />}
      top={top}
      dock={<MainButton onClick={start}>Start campaign</MainButton>}
    >
      <div class="grid gap-2">
        <ChoiceField
          label="Music"
          value={target}
          options={options}
          onChange={(next) => fill({ target: next })}
        />
        <ChoiceField
          label="Intensity"
          value={intensity}
          options={optionsOf(Object.keys(INTENSITIES), 'of a campaign')}
          onChange={(next) => fill({ intensity: next as Intensity })}
        />
        <ChoiceField
          label="Platform"
          value={platform}
          options={optionsOf(Object.keys(PLATFORMS))}
          onChange={(next) => fill({ platform: next as Platform })}
        />
        <div class="flex gap-2">
          <NumberField
            id="m6-campaign-budget"
            label="Weekly budget in $"
            value={weeklyBudget}
            onChange={(budget) => fill({ weeklyBudget: budget })}
          />
          <NumberField
            id="m6-campaign-weeks"
            label="Weeks"
            most={MOST_WEEKS}
            value={weeks}
            onChange={(count) => fill({ weeks: count })}
          />
        </div>
      </div>
      {children}
    </Page>
  );
}
