import { openSheet } from '../../shell/overlays/sheet';
import { useLive } from '../../ui/use-live';
import { Wizard } from '../../ui/wizard';
import { creatorStep, draft } from './draft';
import { kindOf, type StepName } from './format-kinds';
import { NumberedSteps } from './numbered-steps';
import { panelOf } from './panels';
import { attemptClose, goOn, stepBack } from './visit';

const NAMES: Record<StepName, string> = {
  info: 'Info',
  tracks: 'Tracks',
  details: 'Details',
  launch: 'Launch',
};

/** The screen on which the player creates an album, step by step. Its strength and cost are always visible. */
export function ProjectCreator() {
  const album = useLive(draft);
  const step = useLive(creatorStep);
  if (!album) return null;
  const { albumType } = album;
  const { steps } = kindOf(albumType);
  const Content = panelOf(albumType, steps[step - 1]!);
  const Sums = panelOf(albumType, 'sums');
  const isLast = step === steps.length;
  return (
    <Wizard
      title="New Project"
      onClose={attemptClose}
      line={`Step ${step} of ${steps.length}`}
      progress={<NumberedSteps names={steps.map((name) => NAMES[name])} at={step} />}
      step={step}
      sums={<Sums album={album} />}
      onSums={() => openSheet('This project', panelOf(albumType, 'account'), { album })}
      onBack={stepBack}
      back="Back"
      onNext={goOn}
      obstacle={null}
      next={isLast ? 'Compile Project' : 'Next'}
      isLast={isLast}
    >
      <Content album={album} />
    </Wizard>
  );
}
