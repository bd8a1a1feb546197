import { openSheet } from '../../shell/overlays/sheet';
import { useLive } from '../../ui/use-live';
import { Wizard } from '../../ui/wizard';
import { creatorStep, draft } from './draft';
import { kindOf, type StepName } from './format-kinds';
import { choices } from './label-album/choices';
import { panelOf } from './panels';
import { attemptClose, chooseCover, goOn, missingFor, stepBack } from './visit';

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
  // A label's answer can be what is missing for the next step, so redraw when it changes.
  useLive(choices);
  if (!album) return null;
  const { albumType } = album;
  const { steps } = kindOf(albumType);
  const Content = panelOf(albumType, steps[step - 1]!);
  const Sums = panelOf(albumType, 'sums');
  const isLast = step === steps.length;
  // With a title, only the cover is missing on the first step. The button then leads to it.
  const needsCover = step === 1 && album.title.trim() !== '' && !album.cover;
  return (
    <Wizard
      title="New Project"
      onClose={attemptClose}
      steps={steps.map((name) => NAMES[name])}
      step={step}
      sums={<Sums album={album} />}
      onSums={() => openSheet('This project', panelOf(albumType, 'account'), { album })}
      onBack={stepBack}
      onNext={needsCover ? chooseCover : goOn}
      obstacle={needsCover ? null : missingFor(album, step)}
      next={needsCover ? 'Add Cover' : isLast ? 'Compile Project' : 'Next'}
      isLast={isLast}
    >
      <Content album={album} />
    </Wizard>
  );
}
