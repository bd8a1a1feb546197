import { state } from '../../../core/state';
import { _fesRnd, _fesSeed } from '../seeds';

/** Whether the audience likes an unreleased song. The answer stays the same all week. */
export const newSongLands = (fid: string): boolean => _fesRnd(_fesSeed(fid) + state.week + 5) > 0.5;
