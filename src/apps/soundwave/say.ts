import { showToast } from '../../core/page';

/** Many buttons here only say something. */
export const say = (what: string): void => showToast('SoundWave', what, 'info');
