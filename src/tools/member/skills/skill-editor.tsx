/*
 * Shows one slider for each editable skill and keeps the chosen levels as a draft in the
 * component. The sliders and the button for the maximum replace that draft and leave the career
 * alone. Saving hands the draft to `premiumSaveSkills` and then goes back, so a player who leaves
 * in another way loses it.
 */
import { useState } from 'preact/hooks';
import { inSense } from '../../../i18n/in-language';
import { goBack } from '../../../shell/router/path';
import { MainButton } from '../../../ui/main-button';
import { Page } from '../../../ui/page';
import { PlainButton } from '../../../ui/plain-button';
import { Slider } from '../../../ui/slider';
import { allMaxed, currentSkills, EDITABLE_SKILLS, premiumSaveSkills } from './edit-skills';

export function SkillEditor() {
  // `currentSkills` is passed without being called, so Preact runs it for the first render only.
  // Later renders keep the draft instead of reading the career again.
  const [levels, set] = useState(currentSkills);
  const save = () => {
    premiumSaveSkills(levels);
    goBack();
  };
  return (
    <Page
      title="Skill editor"
      line="Nothing changes until you save"
      dock={
        <div class="grid grid-cols-2 gap-2">
          <PlainButton onClick={() => set(allMaxed())}>Max all</PlainButton>
          <MainButton onClick={save}>Save skills</MainButton>
        </div>
      }
    >
      <ul>
        {EDITABLE_SKILLS.map(({ id, name, line }) => (
          <li key={id} class="border-line border-b py-3.5">
            <p class="flex items-baseline justify-between gap-3">
              <b class="font-[680]">{inSense(name, 'skill')}</b>
              <b id={`pmx-${id}-value`} class="figure text-[20px]">
                {levels[id]}
              </b>
            </p>
            <p class="small mt-0.5 mb-2">{line}</p>
            <Slider
              id={`pmx-${id}`}
              label={inSense(name, 'skill')}
              least={0}
              most={100}
              step={1}
              value={levels[id]}
              onChange={(level) => set({ ...levels, [id]: level })}
            />
          </li>
        ))}
      </ul>
    </Page>
  );
}
