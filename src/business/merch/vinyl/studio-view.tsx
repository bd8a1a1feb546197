/*
 * Shows the vinyl studio as a wizard whose whole state, the current step included, lives in the
 * shared draft. Each change to the draft draws the view again, which picks the panel, the button
 * text and the obstacle from it. Without a draft or its album, nothing is drawn.
 */
import type { FunctionComponent } from 'preact';
import type { Project } from '../../../core/record/project';
import { sentence } from '../../../i18n/sentence';
import { ScreenHeader } from '../../../ui/screen-header';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { useLive } from '../../../ui/use-live';
import { Wizard } from '../../../ui/wizard';
import { inWholeDollars } from '../money';
import { DiscPreview } from './disc-preview';
import { albumFor, discColour, draft, type VinylDraft } from './draft';
import { EditionStep } from './edition-step';
import { editionsOf } from './editions';
import { plan, pressingPrice } from './press';
import { PressStep } from './press-step';
import { TracksStep } from './tracks-step';
import { STEPS, type Step, studio } from './visit';

/**
 * Each step needs a panel here, or the types do not fit. All panels take the same two props.
 */
const PANELS: Record<Step, FunctionComponent<{ made: VinylDraft; album: Project }>> = {
  Edition: EditionStep,
  Tracklist: TracksStep,
  Manufacture: PressStep,
};

/** The text of the main button. On the last step, it is the price. */
const ONWARD: Record<Exclude<Step, 'Manufacture'>, string> = {
  Edition: 'Build physical tracklist',
  Tracklist: 'Plan manufacturing',
};

/** The vinyl studio, in which an album becomes a record. */
export function VinylStudio() {
  const made = useLive(draft);
  const album = made && albumFor(made);
  if (!made || !album) return null;
  // Taken out so that it does not reach the wizard with the rest. The arrow in the header closes
  // the studio instead of going back a step.
  const { onBack, ...at } = studio.at(made);
  const { name } = at;
  const Panel = PANELS[name];
  // Worked out on every step, though the button names it on the last one alone.
  const price = pressingPrice(made, plan(made, album).copies);
  // The draft counts steps from 1 and the list from 0, hence the added one. The preview is left
  // out beside the tracklist.
  return (
    <Wizard
      {...at}
      header={<ScreenHeader title="Vinyl Studio" line={<bdi>{album.title}</bdi>} onBack={at.onClose} />}
      progress={
        <SegmentedTabs
          label="Steps"
          tabs={STEPS.map((each) => [each, each] as const)}
          current={name}
          onChange={(next) => draft.change({ step: STEPS.indexOf(next) + 1 })}
        />
      }
      id="vinyl-scroll"
      next={name === 'Manufacture' ? sentence`Manufacture for ${inWholeDollars(price.cash)}` : ONWARD[name]}
      obstacle={studio.obstacle(made)}
    >
      {name !== 'Tracklist' && <Preview made={made} album={album} />}
      <Panel made={made} album={album} />
    </Wizard>
  );
}

/**
 * The number is the one that planning would give the next edition, and an empty name shows the
 * album title.
 */
const Preview = ({ made, album }: { made: VinylDraft; album: Project }) => (
  <DiscPreview
    type={made.editionType}
    colour={discColour(made)}
    cover={made.coverArt}
    name={made.editionName || album.title}
    editionNumber={editionsOf(album).length + 1}
  />
);
