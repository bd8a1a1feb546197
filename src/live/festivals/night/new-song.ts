import { state } from '../../../core/state';
import { _fesRnd, _fesSeed } from '../seeds';

/** What a field makes of a song that nobody has heard: the same all week. */
export const newSongLands = (fid: string): boolean => _fesRnd(_fesSeed(fid) + state.week + 5) > 0.5;
