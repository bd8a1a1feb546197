import { isRecord, type JsonRecord } from '../../platform/store/json';
import { NO_CAREER } from '../record/identity';
import { fieldText, joinFields, simpleFieldsText } from './career-text';

/** Raise this when stored fields move or change their type, and add a step to `migrations` in `rehydrate.ts`. */
export const CURRENT_VERSION = 2;

/** The stored form of a career. */
export interface SaveEnvelope {
  saveVersion: number;
  /** Missing in past weeks of the timeline, whose key has the time. */
  savedAt?: number;
  /** The career without its pictures. */
  state: object;
  /**
   * Pictures that have come into the career lately, by their keys in the image store. They are written in one go with
   * whatever shows them, so it never comes back without them, whenever the game ends.
   */
  pictures?: NewPictures;
}

/** Null means that a picture has been removed. */
export type NewPictures = Readonly<Record<string, string | null>>;

export interface UnwrappedCareer {
  version: number;
  state: JsonRecord;
  /** Missing in very old saves, which had no envelope. */
  savedAt?: number;
  pictures?: NewPictures;
}

/** Finds the career in a stored value. The oldest saves are the bare career, without an envelope. */
export function unwrap(raw: unknown): UnwrappedCareer | null {
  if (!isRecord(raw)) return null;
  if (typeof raw.saveVersion === 'number' && isRecord(raw.state)) {
    return {
      version: raw.saveVersion,
      state: raw.state,
      savedAt: typeof raw.savedAt === 'number' ? raw.savedAt : 0,
      ...(isRecord(raw.pictures) && { pictures: raw.pictures as NewPictures }),
    };
  }
  const isBareCareer = Object.hasOwn(raw, 'name') || Object.hasOwn(raw, 'week') || Array.isArray(raw.songs);
  return isBareCareer ? { version: 1, state: raw } : null;
}

/** Whether this is a career that somebody created, and not the blank record of a new page. */
export function looksLikeRealSave(career: unknown): boolean {
  return (
    isRecord(career) &&
    typeof career.name === 'string' &&
    career.name !== '' &&
    career.name !== NO_CAREER &&
    Object.hasOwn(career, 'week')
  );
}

/** The career in a stored value, or null if nobody has created one. */
export function careerIn(raw: unknown): UnwrappedCareer | null {
  const found = unwrap(raw);
  return found && looksLikeRealSave(found.state) ? found : null;
}

/**
 * The stored form of a career as text, in pieces, or null if it can't be written. If the career has already been written
 * as text, pass that.
 */
export function writeEnvelope(
  { state, pictures = {}, ...head }: SaveEnvelope,
  text = careerText(state),
): string[] | null {
  // The launcher reads the beginning, so the pictures come last.
  const fields = Object.entries(pictures).map(([key, value]) => simpleFieldsText({ [key]: value }));
  const artwork = fields.length > 0 && joinFields(fields);
  const end = artwork ? [',"pictures":', ...artwork, '}'] : ['}'];
  return text && [JSON.stringify(head).slice(0, -1), ',"state":', ...text, ...end];
}

/** The career as JSON, in pieces. Null if it can't be written. */
export const careerText = (career: object): string[] | null =>
  joinFields(Object.entries(career).map(([name, value]) => fieldText(name, value)));
