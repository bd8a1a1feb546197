import { SoundChoice } from '../details-step';
import type { ProjectDraft } from '../draft';
import { RunningTracklist } from './running-tracklist';
import { laTracklist } from './tracklist';

/** The label takes care of distribution and promotion. */
export const LabelDetails = ({ album }: { album: ProjectDraft }) => (
  <>
    <SoundChoice album={album} />
    <RunningTracklist tracks={laTracklist(album)} />
  </>
);
