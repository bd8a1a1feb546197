import type { ComponentType } from 'preact';
import { DetailsStep } from './details-step';
import type { ProjectDraft } from './draft';
import type { StepName } from './format-kinds';
import { InfoStep } from './info-step';
import { LaunchStep } from './launch-step';
import { AlbumSums } from './sums';
import { TracksStep } from './tracks-step';

/** What stands on each step, and what it comes to above the main button. */
type Panels = Record<StepName | 'sums', ComponentType<{ album: ProjectDraft }>>;

const PANELS: Panels = {
  info: InfoStep,
  tracks: TracksStep,
  details: DetailsStep,
  launch: LaunchStep,
  sums: AlbumSums,
};

/** Of the formats with a way of their own: what differs. */
const OTHERS: ReadonlyMap<string, Partial<Panels>> = new Map();

export const panelOf = (albumType: string, name: keyof Panels) =>
  OTHERS.get(albumType)?.[name] ?? PANELS[name];
