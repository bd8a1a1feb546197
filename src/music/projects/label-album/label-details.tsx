import { SoundChoice } from '../creator/details-step';
import type { ProjectDraft } from '../creator/draft';
import { RunningTracklist } from './running-tracklist';
import { laTracklist } from './tracklist';

/** The label sees to the rest. */
export const LabelDetails = ({ album }: { album: ProjectDraft }) => (
  <>
    <SoundChoice album={album} />
    <RunningTracklist tracks={laTracklist(album)} />
  </>
);
