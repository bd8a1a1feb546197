import type { ComponentChildren } from 'preact';
import { formatMoney } from '../../core/format';
import { isReleased } from '../../core/record/is-it-out';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { AmountField } from '../../ui/amount-field';
import { Chip } from '../../ui/chip';
import { Cover } from '../../ui/cover';
import { DockedPage } from '../../ui/docked-page';
import { Fold } from '../../ui/fold';
import { MainButton } from '../../ui/main-button';
import { Pill } from '../../ui/pill';
import { SectionTitle } from '../../ui/section-title';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { SheetRow } from '../../ui/sheet-row';
import { TextField } from '../../ui/text-field';
import { useLive } from '../../ui/use-live';
import { openChoice } from '../choice/choice-sheet';
import { mogulApplyBlueprint, mogulSaveBlueprint, STEPS, VIRALITY } from './blueprints';
import { type Blueprint, blueprintDraft } from './record';
import { isAlbum, targetOf, worksToPush } from './target';

const INTENSITIES = (Object.keys(VIRALITY) as (keyof typeof VIRALITY)[]).map((name) => [name, name] as const);

/** All of it is free, so a new blueprint begins with the most. */
const FRESH = { name: '', intensity: 'Major', budget: 0, steps: [...STEPS] as string[] };

/** Recipes for promotion before a release, which the player writes once and uses again and again. */
export function BlueprintLibrary({ top }: { top: ComponentChildren }) {
  const draft = useLive(blueprintDraft) ?? FRESH;
  const { name, intensity, budget, steps } = draft;
  const change = (fields: Partial<typeof FRESH>) => blueprintDraft.set({ ...draft, ...fields });
  const { mogulBlueprints: saved } = state;
  const save = () => {
    mogulSaveBlueprint({ name, intensity, budget, steps });
    change({ name: '' });
  };
  return (
    <DockedPage title="Campaigns" top={top} dock={<MainButton onClick={save}>Save blueprint</MainButton>}>
      <p class="small">A blueprint gets unreleased music ready for its release. It costs nothing.</p>
      {saved.length > 0 && (
        <>
          <SectionTitle title="Saved blueprints" />
          <div class="card py-1">
            {saved.map((blueprint) => (
              <SheetRow
                key={blueprint.id}
                icon="clipboard-list"
                value={<bdi>{blueprint.name}</bdi>}
                line={lineOf(blueprint)}
                trailing={<Pill onClick={() => chooseWork(blueprint)}>Apply</Pill>}
              />
            ))}
          </div>
        </>
      )}
      <SectionTitle title="New blueprint" />
      <TextField
        id="mgs-bp-name"
        label="Name"
        placeholder="Campaign"
        longest={40}
        value={name}
        onChange={(typed) => change({ name: typed })}
      />
      <p class="small mt-3 mb-1.5">Hype for songs, up to the amount of cash you have</p>
      <AmountField label="Hype" value={budget || null} onChange={(typed) => change({ budget: typed ?? 0 })} />
      <Fold title="Details">
        {() => (
          <>
            <p class="small mt-3 mb-1.5">Intensity</p>
            <SegmentedTabs
              label="Intensity"
              tabs={INTENSITIES}
              current={intensity}
              onChange={(chosen) => change({ intensity: chosen })}
            />
            <p class="small mt-3 mb-1.5">Steps</p>
            <div class="flex flex-wrap gap-2">
              {STEPS.map((step) => {
                const isOn = steps.includes(step);
                return (
                  <Chip
                    key={step}
                    isOn={isOn}
                    // Keeps the order of the list.
                    onClick={() =>
                      change({
                        steps: STEPS.filter((each) => (each === step ? !isOn : steps.includes(each))),
                      })
                    }
                  >
                    {step}
                  </Chip>
                );
              })}
            </div>
          </>
        )}
      </Fold>
    </DockedPage>
  );
}

const lineOf = ({ intensity, budget, steps }: Blueprint): string =>
  [intensity, budget > 0 && sentence`${formatMoney(budget)} hype`, steps.join(', ')]
    .filter(Boolean)
    .join(' · ');

function chooseWork(blueprint: Blueprint): void {
  const works = worksToPush().filter((work) => !isReleased(work));
  if (works.length === 0) throw new Refusal('Nothing to prepare', 'All of your music is out.');
  openChoice(sentence`Apply ${blueprint.name}`, {
    options: works.map((work, place) => ({
      value: String(place),
      label: work.title || 'Untitled',
      line: isAlbum(work) ? 'Album' : 'Song',
      picture: () => <Cover src={work.coverArt} size={44} />,
    })),
    chosen: [],
    onDone: ([place]) => mogulApplyBlueprint(blueprint.id, targetOf(works[Number(place)]!)),
  });
}
