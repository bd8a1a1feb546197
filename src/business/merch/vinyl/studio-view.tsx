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
import { STEPS, studio } from './visit';

const ONWARD = ['', 'Build physical tracklist', 'Plan manufacturing'];

/** The vinyl studio, in which an album becomes a record. */
export function VinylStudio() {
  const made = useLive(draft);
  const album = made && albumFor(made);
  if (!made || !album) return null;
  const { onBack, ...at } = studio.at(made);
  const { step } = at;
  const price = pressingPrice(made, plan(made, album).copies);
  return (
    <Wizard
      {...at}
      header={<ScreenHeader title="Vinyl Studio" line={<bdi>{album.title}</bdi>} onBack={at.onClose} />}
      progress={
        <SegmentedTabs
          label="Steps"
          tabs={STEPS.map((name) => [name, name] as const)}
          current={STEPS[step - 1]!}
          onChange={(name) => draft.change({ step: STEPS.indexOf(name) + 1 })}
        />
      }
      id="vinyl-scroll"
      next={ONWARD[step] ?? sentence`Manufacture for ${inWholeDollars(price.cash)}`}
    >
      {step !== 2 && <Preview made={made} album={album} />}
      {step === 1 && <EditionStep made={made} album={album} />}
      {step === 2 && <TracksStep made={made} album={album} />}
      {step === 3 && <PressStep made={made} album={album} />}
    </Wizard>
  );
}

const Preview = ({ made, album }: { made: VinylDraft; album: Project }) => (
  <DiscPreview
    type={made.editionType}
    colour={discColour(made)}
    cover={made.coverArt}
    name={made.editionName || album.title}
    editionNumber={editionsOf(album).length + 1}
  />
);
