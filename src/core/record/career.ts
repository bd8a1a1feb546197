import { type BusinessFields, businessDefaults } from './business';
import { type CatalogueFields, catalogueDefaults } from './catalogue';
import { type ChartFields, chartDefaults } from './chart';
import { type ChirpFields, chirpDefaults } from './chirp';
import { type IdentityFields, identityDefaults } from './identity';
import { type LifeFields, lifeDefaults } from './life';
import { firstReviews, type PressFields, pressDefaults } from './press';
import type { RepairMarks } from './repair-marks';
import type { SettingsFields } from './settings';
import { type SocialFields, socialDefaults } from './social';
import { type StageFields, stageDefaults } from './stage';
import { type StandingFields, standingDefaults } from './standing';
import type { WeekFields } from './week';

/** Everything that makes one career. Plain data; its field names are those of stored careers and never change. */
export interface Career
  extends IdentityFields,
    StandingFields,
    CatalogueFields,
    ChartFields,
    ChirpFields,
    SocialFields,
    PressFields,
    StageFields,
    BusinessFields,
    LifeFields,
    SettingsFields,
    WeekFields,
    RepairMarks {}

/** The record before any career is in it; also what an older career receives for a field it lacks. */
export function blankCareer(): Career {
  return {
    ...identityDefaults(),
    ...standingDefaults(),
    ...catalogueDefaults(),
    ...chartDefaults(),
    ...chirpDefaults(),
    ...socialDefaults(),
    ...pressDefaults(),
    ...stageDefaults(),
    ...businessDefaults(),
    ...lifeDefaults(),
    reviews: firstReviews(),
  };
}
