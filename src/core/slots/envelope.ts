import { isRecord, type JsonRecord } from '../../platform/store/json';
import { NO_CAREER } from '../record/identity';
import { fieldText, joinFields } from './career-text';

/** Raise it when stored fields move or change their shape, and add the step to `migrations` in `rehydrate.ts`. */
export const CURRENT_VERSION = 2;

/** How a career lies in the store. */
export interface SaveEnvelope {
  saveVersion: number;
  savedAt: number;
  /** The career without its pictures. */
  state: object;
}

export interface UnwrappedCareer {
  version: number;
  state: JsonRecord;
  /** Absent for careers from before there were envelopes. */
  savedAt?: number;
}

/** Finds the career in a stored value, be it an envelope or a bare record of the oldest saves. */
export function unwrap(raw: unknown): UnwrappedCareer | null {
  if (!isRecord(raw)) return null;
  if (typeof raw.saveVersion === 'number' && isRecord(raw.state)) {
    return {
      version: raw.saveVersion,
      state: raw.state,
      savedAt: typeof raw.savedAt === 'number' ? raw.savedAt : 0,
    };
  }
  const isBareCareer = Object.hasOwn(raw, 'name') || Object.hasOwn(raw, 'week') || Array.isArray(raw.songs);
  return isBareCareer ? { version: 1, state: raw } : null;
}

/** Whether somebody created this career, as opposed to the record that every page starts with. */
export function looksLikeRealSave(career: unknown): boolean {
  return (
    isRecord(career) &&
    typeof career.name === 'string' &&
    career.name !== '' &&
    career.name !== NO_CAREER &&
    Object.hasOwn(career, 'week')
  );
}

/** The career of a player in a stored value, or null. */
export function careerIn(raw: unknown): UnwrappedCareer | null {
  const found = unwrap(raw);
  return found && looksLikeRealSave(found.state) ? found : null;
}

/** The stored form of a career as text, or null when it cannot be written. Whoever has written the career gives its text. */
export function writeEnvelope({ state, ...head }: SaveEnvelope, text = careerText(state)): string | null {
  return text && [JSON.stringify(head).slice(0, -1), ',"state":', ...text, '}'].join('');
}

const careerText = (career: object): string[] | null =>
  joinFields(Object.entries(career).map(([name, value]) => fieldText(name, value)));
