/*
 * Chooses the component that fills a place in the creator, by album format. One table covers all
 * places, and a second one replaces some of them for a label album.
 */
import type { FunctionComponent } from 'preact';
import { AlbumSums, StrengthSheet } from './album-sums';
import { DetailsStep } from './details-step';
import type { ProjectDraft } from './draft';
import type { StepName } from './format-kinds';
import { InfoStep } from './info-step';
import { LabelDetails, LabelTracks } from './label-album/label-steps';
import { LabelAccount, LabelSums } from './label-album/label-sums';
import { LaunchStep } from './launch-step';
import { TracksStep } from './tracks-step';

/** The components of each step, the totals above the main button, and the details that a tap on them opens. */
type Panels = Record<StepName | 'sums' | 'account', FunctionComponent<{ album: ProjectDraft }>>;

/**
 * Has to stay complete, because `panelOf` falls back on it.
 */
const PANELS: Panels = {
  info: InfoStep,
  tracks: TracksStep,
  details: DetailsStep,
  launch: LaunchStep,
  sums: AlbumSums,
  account: StrengthSheet,
};

/**
 * `info` and `launch` are left out, so a label album shares those steps with the other formats.
 */
const OF_LABEL: Partial<Panels> = {
  tracks: LabelTracks,
  details: LabelDetails,
  sums: LabelSums,
  account: LabelAccount,
};

export const panelOf = (albumType: string, name: keyof Panels) =>
  (albumType === 'Label Album' && OF_LABEL[name]) || PANELS[name];
