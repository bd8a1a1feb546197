import type { FunctionComponent } from 'preact';
import { DetailsStep } from './details-step';
import type { ProjectDraft } from './draft';
import type { StepName } from './format-kinds';
import { InfoStep } from './info-step';
import { LabelDetails } from './label-album/label-details';
import { LabelAccount, LabelSums } from './label-album/label-sums';
import { LabelTracks } from './label-album/label-tracks';
import { LaunchStep } from './launch-step';
import { StrengthSheet } from './strength-sheet';
import { AlbumSums } from './sums';
import { TracksStep } from './tracks-step';

/** The components of each step, the totals above the main button, and the details that a tap on them opens. */
type Panels = Record<StepName | 'sums' | 'account', FunctionComponent<{ album: ProjectDraft }>>;

const PANELS: Panels = {
  info: InfoStep,
  tracks: TracksStep,
  details: DetailsStep,
  launch: LaunchStep,
  sums: AlbumSums,
  account: StrengthSheet,
};

const OF_LABEL: Partial<Panels> = {
  tracks: LabelTracks,
  details: LabelDetails,
  sums: LabelSums,
  account: LabelAccount,
};

/** Components for formats with steps of their own. */
const OTHERS: ReadonlyMap<string, Partial<Panels>> = new Map([['Label Album', OF_LABEL]]);

export const panelOf = (albumType: string, name: keyof Panels) =>
  OTHERS.get(albumType)?.[name] ?? PANELS[name];
