/*
 * Lets the player write a recipe for promotion and apply saved ones to a song or an album. The
 * recipe being written lives only in the component until it is saved; the saved ones are read from
 * the shared state at each render. Saving, applying and deleting go through the functions in
 * blueprints, which change that state and then ask for a redraw. Applying takes two steps: the
 * chosen key is turned into a work, and the work into a target.
 */
import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { formatCompact } from '../../core/format';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { Chip } from '../../ui/chip';
import { MainButton } from '../../ui/main-button';
import { NumberField } from '../../ui/number-field';
import { Page } from '../../ui/page';
import { Pill } from '../../ui/pill';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { TextField } from '../../ui/text-field';
import { ChoiceField } from '../choice/choice-field';
import { optionsOf } from '../choice/choice-sheet';
import { HomeButton } from '../hub/home-button';
import {
  type BlueprintDraft,
  forgetBlueprint,
  mogulApplyBlueprint,
  mogulSaveBlueprint,
  STEPS,
  VIRALITY,
} from './blueprints';
import type { Blueprint } from './record';
import { RoundButton } from './round-button';
import { targetOf, targetOptions, workWithKey } from './target';

/**
 * The same object is the first draft and the draft after each save, so it must not be changed in
 * place.
 */
const EMPTY: BlueprintDraft = { name: '', intensity: 'Balanced', budget: 0, steps: [] };

/** Recipes for promotion, which the player writes once and uses again and again. */
export function BlueprintLibrary({ top }: { top: ComponentChildren }) {
  const [draft, setDraft] = useState(EMPTY);
  const { name, intensity, budget, steps } = draft;
  // Builds on the draft of the current render, so fields that change together belong in one call;
  // a second call in the same event would overwrite the first.
  const change = (fields: Partial<BlueprintDraft>) => setDraft({ ...draft, ...fields });
  // The form can be emptied at once, because saving copies the steps and stores its own record. A
  // blank name is saved as 'Campaign'.
  const save = () => {
    mogulSaveBlueprint(draft);
    setDraft(EMPTY);
  };
  return (
    <Page
      title="Campaigns"
      line="Your own recipes for promotion"
      trailing={<HomeButton />}
      top={top}
      dock={<MainButton onClick={save}>Save blueprint</MainButton>}
    >
      <div class="grid gap-3">
        <TextField
          id="mgs-bp-name"
          label="Name"
          placeholder="Campaign"
          longest={null}
          value={name}
          onChange={(typed) => change({ name: typed })}
        />
        <ChoiceField
          label="Intensity"
          value={intensity}
          options={optionsOf(Object.keys(VIRALITY), 'of a campaign')}
          onChange={(chosen) => change({ intensity: chosen })}
        />
        <NumberField
          id="mgs-bp-budget"
          label="Budget"
          value={budget || null}
          onChange={(typed) => change({ budget: typed ?? 0 })}
        />
        <div class="flex flex-wrap gap-2">
          {STEPS.map((step) => {
            // A tap flips this step and keeps the others as they are. With only 'Press' on,
            // tapping 'Pre-saves' gives 'Pre-saves', 'Press', whichever was tapped first.
            const isOn = steps.includes(step);
            return (
              <Chip
                key={step}
                isOn={isOn}
                // Keeps the order of the list.
                onClick={() =>
                  change({ steps: STEPS.filter((each) => (each === step ? !isOn : steps.includes(each))) })
                }
              >
                {step}
              </Chip>
            );
          })}
        </div>
      </div>
      {state.mogulBlueprints.length > 0 && <Saved />}
    </Page>
  );
}

/**
 * Mounted only while at least one blueprint is saved, so the choice of music starts again at the
 * first option once the library has been empty.
 */
function Saved() {
  const options = targetOptions();
  // Undefined when there is nothing to promote; Apply then has no work to act on.
  const [target, setTarget] = useState(options[0]?.value);
  const apply = ({ id }: Blueprint) => {
    // Without a work for the key, the tap does nothing and shows no message.
    const work = workWithKey(target);
    if (work) mogulApplyBlueprint(id, targetOf(work));
  };
  return (
    <>
      <SectionTitle title="Saved blueprints" />
      <ChoiceField label="Apply to" value={target} options={options} onChange={setTarget} />
      <div class="card mt-2 py-1">
        {state.mogulBlueprints.map((blueprint) => (
          <SheetRow
            key={blueprint.id}
            icon="clipboard-list"
            value={<bdi>{blueprint.name}</bdi>}
            line={lineOf(blueprint)}
            trailing={
              <span class="flex items-center gap-2">
                <Pill onClick={() => apply(blueprint)}>Apply</Pill>
                <RoundButton
                  icon="trash"
                  label={sentence`Delete ${blueprint.name}`}
                  onClick={() => forgetBlueprint(blueprint.id)}
                />
              </span>
            }
          />
        ))}
      </div>
    </>
  );
}

/**
 * A budget of 0 gives false and a recipe without steps gives an empty text; the filter removes
 * both, so no separator is left dangling. The budget is shown as hype and not as money, since
 * applying a blueprint takes no cash.
 */
const lineOf = ({ intensity, budget, steps }: Blueprint): string =>
  [
    inSense(intensity, 'of a campaign'),
    budget > 0 && sentence`${formatCompact(budget)} hype`,
    steps.join(', '),
  ]
    .filter(Boolean)
    .join(' · ');
