import { SoundChoice } from '../details-step';
import type { ProjectDraft } from '../draft';
import { RunningTracklist } from './running-tracklist';
import { laTracklist } from './tracklist';

/** The label sees to the rest. */
export const LabelDetails = ({ album }: { album: ProjectDraft }) => (
  <>
    <SoundChoice album={album} />
    <RunningTracklist tracks={laTracklist(album)} />
  </>
);
