import { type BusinessFields, businessDefaults } from './business';
import { type CatalogueFields, catalogueDefaults } from './catalogue';
import { type ChartFields, chartDefaults } from './chart';
import { type ChirpFields, chirpDefaults } from './chirp';
import { type IdentityFields, identityDefaults } from './identity';
import { type LifeFields, lifeDefaults } from './life';
import { firstReviews, type PressFields, pressDefaults } from './press';
import { type SocialFields, socialDefaults } from './social';
import { type SoundifyFields, soundifyDefaults } from './soundify';
import { type StageFields, stageDefaults } from './stage';
import { type StandingFields, standingDefaults } from './standing';
import { type WeekFields, weekDefaults } from './week';

/** What all subsystems share. */
export interface SharedFields
  extends IdentityFields,
    StandingFields,
    CatalogueFields,
    ChartFields,
    ChirpFields,
    SocialFields,
    SoundifyFields,
    PressFields,
    StageFields,
    BusinessFields,
    LifeFields,
    WeekFields,
    RepairMarks {
  settings: Settings;
}

/**
 * Everything that makes one career. Plain data; its field names are those of stored careers and never change. What only
 * one feature reads stands in its own folder, which adds it here and calls `keepInCareer`:
 *
 *     declare module './career' {
 *       interface Career extends TarotFields {}
 *     }
 */
export interface Career extends SharedFields {}

/** What the player chose for this career. */
export interface Settings {
  /** Notices are kept in the history but not shown. */
  notificationsOff?: boolean;
  disableNPCChirps?: boolean;
  homeBgImage?: string | null;
  /** On unless it says false. */
  imageCropEnabled?: boolean;
  autoSubmitAwards?: boolean;
  autoSubmitMode?: 'best' | 'balanced' | 'lower';
  /** On unless it says false. */
  mogulInfiniteEnergy?: boolean;
  /** What was left when energy became unlimited. */
  mogulStoredEnergy?: number;
  mogulTheme?: boolean;
  uiFont?: string;
  textSize?: string | number;
  performanceProfile?: string;
  /** Holiday decoration. */
  christmas?: boolean;
  /** The gold look. */
  vipTheme?: boolean;
  [field: string]: unknown;
}

/** The repairs that a career has been through. Each runs once in its life. */
export interface RepairMarks {
  /** VidTube: views, then likes and subscribers. */
  _ytFixV1?: boolean;
  _ytFixV2?: boolean;
  _socialCounterRepairV1?: boolean;
  _flopRecapV1?: boolean;
  _revaluedV2?: boolean;
  _streamsMigrated?: boolean;
  _qualityHeardV1?: boolean;
}

/** The record before any career is in it; also what an older career receives for a field it lacks. */
export function blankCareer(): Career {
  const shared: SharedFields = {
    ...identityDefaults(),
    ...standingDefaults(),
    ...catalogueDefaults(),
    ...chartDefaults(),
    ...chirpDefaults(),
    ...socialDefaults(),
    ...soundifyDefaults(),
    ...pressDefaults(),
    ...stageDefaults(),
    ...businessDefaults(),
    ...lifeDefaults(),
    ...weekDefaults(),
    settings: {},
    reviews: firstReviews(),
  };
  return Object.assign(shared, ...fromFeatures.map((blank) => blank()));
}

const fromFeatures: (() => object)[] = [];

/** `keepInCareer` calls it. */
export function addToBlankCareer(blank: () => object): void {
  fromFeatures.push(blank);
}
