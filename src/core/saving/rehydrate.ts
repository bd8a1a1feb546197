import { isRecord, type JsonRecord } from '../../platform/store/json';
import { blankCareer, type Career } from '../record/career';
import { completeRecords } from './complete-records';
import { fillDefaults } from './fill-defaults';
import { migrate } from './migrations';
import { relinkSongs } from './relink-songs';
import { repair } from './repair';
import { dropCopiedSongs, makeIdsUnique } from './unique-ids';

/** Turns whatever was stored into a career that the game can play. Changes the stored record in place. */
export function rehydrate(version: number, raw: unknown): Career {
  const issues: string[] = [];
  const career = fillDefaults(storedDefaults(), migrate(version, isRecord(raw) ? raw : {}));
  repair(career, issues);
  career.songs = dropCopiedSongs(career.songs as JsonRecord[], issues);
  for (const name of ['songs', 'projects', 'videos', 'merch', 'posts', 'emails']) {
    makeIdsUnique(career[name] as JsonRecord[], name, issues);
  }
  relinkSongs(career, issues);
  completeRecords(career);
  if (issues.length > 0) console.info('[SaveSystem] repaired on load:', issues);
  return career as unknown as Career;
}

/** The defaults in the form in which a career is stored: the date is text there. */
const storedDefaults = (): JsonRecord => JSON.parse(JSON.stringify(blankCareer()));
