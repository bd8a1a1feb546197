/** What the rest of the game needs to store a career and to have it back. */
export { saveToSQLite, whenIdle } from './commit-queue';
export {
  CURRENT_VERSION,
  looksLikeRealSave,
  safeStringify,
  type UnwrappedCareer,
  unwrap,
} from './envelope';
export { loadFromSQLite } from './read-career';
export { rehydrate } from './rehydrate';
