/*
 * Draws the album creator around the open draft. The album type selects the list of steps and the
 * panels, and `creator.at` tells which of those steps to show, so a change to the draft redraws
 * everything here. No state is kept in this component.
 */
import { openSheet } from '../../shell/overlays/sheet';
import { useLive } from '../../ui/use-live';
import { Wizard } from '../../ui/wizard';
import { draft } from './draft';
import { kindOf, type StepName } from './format-kinds';
import { NumberedSteps } from './numbered-steps';
import { panelOf } from './panels';
import { creator, goOn } from './visit';

const NAMES: Record<StepName, string> = {
  info: 'Info',
  tracks: 'Tracks',
  details: 'Details',
  launch: 'Launch',
};

/** The screen on which the player creates an album, step by step. Its strength and cost are always visible. */
export function ProjectCreator() {
  // The draft becomes null once the album is compiled or given up, which can happen before this
  // screen is gone, so it then draws nothing.
  const album = useLive(draft);
  if (!album) return null;
  const { albumType } = album;
  const { steps } = kindOf(albumType);
  const at = creator.at(album);
  const Content = panelOf(albumType, at.name);
  const Sums = panelOf(albumType, 'sums');
  return (
    <Wizard
      {...at}
      title="New Project"
      line={`Step ${at.step} of ${steps.length}`}
      progress={<NumberedSteps names={steps.map((name) => NAMES[name])} at={at.step} />}
      sums={<Sums album={album} />}
      onSums={() => openSheet('This project', panelOf(albumType, 'account'), { album })}
      back="Back"
      onNext={goOn}
      obstacle={null}
      next={at.isLast ? 'Compile Project' : 'Next'}
    >
      <Content album={album} />
    </Wizard>
  );
}
