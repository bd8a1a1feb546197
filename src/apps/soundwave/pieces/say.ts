import { showToast } from '../../../core/page';

/** Nothing is really played or shared in the app, so most buttons only answer. */
export const say = (message: string) => (): void => showToast('SoundWave', message, 'info');
