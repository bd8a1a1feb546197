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

/** The fields that all subsystems share. */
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
 * Everything that makes up one career, as plain data. Stored careers use the field names, so they never change. A field
 * that only one feature reads is declared in that feature's folder, which also calls `keepInCareer`:
 *
 *     declare module './career' {
 *       interface Career extends TarotFields {}
 *     }
 *
 * Fields that lower floors read, too, such as `movies` and `ownedLabel`, stay here: the launcher has a career before any
 * feature is loaded.
 */
export interface Career extends SharedFields {}

/** What the player chose for this career. */
export interface Settings {
  /** Notices go into the history without being shown. */
  notificationsOff?: boolean;
  disableNPCChirps?: boolean;
  homeBgImage?: string | null;
  /** Unset means on. */
  imageCropEnabled?: boolean;
  autoSubmitAwards?: boolean;
  autoSubmitMode?: 'best' | 'balanced' | 'lower';
  /** Unset means on. */
  mogulInfiniteEnergy?: boolean;
  /** The energy that was left when it became unlimited. */
  mogulStoredEnergy?: number;
  /** The shining look. Unset means on. */
  mogulTheme?: boolean;
  /** A code such as "pt", or "auto" for the language of the phone. */
  language?: string;
  uiFont?: string;
  textSize?: string | number;
  performanceProfile?: string;
  /** Holiday decoration. */
  christmas?: boolean;
  /** The gold look. */
  vipTheme?: boolean;
  [field: string]: unknown;
}

/** One-time repairs that this career has already been through. */
export interface RepairMarks {
  /** The first repaired views on VidTube, the second likes and subscribers. */
  _ytFixV1?: boolean;
  _ytFixV2?: boolean;
  _socialCounterRepairV1?: boolean;
  _flopRecapV1?: boolean;
  _revaluedV2?: boolean;
  _streamsMigrated?: boolean;
}

/** The record before a career is loaded or created. Older careers also take their defaults from it. */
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

/** Only `keepInCareer` calls this. */
export function addToBlankCareer(blank: () => object): void {
  fromFeatures.push(blank);
}
