import type { FunctionComponent } from 'preact';
import { isReleased, wasReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { WhatHappened } from '../catalog/what-happened';
import { PlaqueCard } from '../certifications/plaque-card';
import { RadioCampaign } from '../promotion/album-radio/radio-card';
import { AlbumStory } from './album-story';
import { CareerImpact } from './career-impact';
import { NextMoves } from './next-moves';
import { ProjectStatus } from './project-status';
import { Promotion } from './promotion';
import { ReleasePlan } from './release-plan';
import { ReleaseRecord } from './release-record';
import { Reports } from './reports';
import type { SectionProps } from './section-props';
import { SignOffs } from './sign-offs';
import { TopTrack } from './top-track';
import { TrackList } from './track-list';

type Sections = readonly FunctionComponent<SectionProps>[];

/** The sections of the page before the release, from top to bottom. */
const IN_THE_MAKING: Sections = [ProjectStatus, SignOffs, TrackList, Promotion, ReleasePlan, AlbumStory];

const Award: FunctionComponent<SectionProps> = ({ album }) => <PlaqueCard work={album} type="project" />;

/** The sections after the release. */
const RELEASED: Sections = [
  Award,
  CareerImpact,
  TrackList,
  TopTrack,
  ReleaseRecord,
  RadioCampaign,
  Reports,
  NextMoves,
  AlbumStory,
];

/** The sections of an album whose songs were all taken down. What it has reached stays. */
const TAKEN_DOWN: Sections = [
  ({ album }) => <WhatHappened work={album} />,
  Award,
  TrackList,
  ReleaseRecord,
  AlbumStory,
];

export function sectionsOf(album: Project): Sections {
  if (isReleased(album)) return RELEASED;
  return wasReleased(album) ? TAKEN_DOWN : IN_THE_MAKING;
}
