import { keepInCareer } from '../../core/keep-in-career';
import { pickImage, updateUI } from '../../core/page';
import { state } from '../../core/state';

interface SoundWaveFields {
  /** The picture above the profile. */
  scBanner?: string | null;
}

declare module '../../core/record/career' {
  interface Career extends SoundWaveFields {}
}

keepInCareer<SoundWaveFields>({});

/** In pixels. */
const WIDTH = 1_080;

/** The player may open another career while they choose: nothing comes of it then. */
export async function scPickBanner(): Promise<void> {
  const banner = await pickImage({ shape: '16:9', longestEdge: WIDTH });
  if (!banner) return;
  state.scBanner = banner;
  updateUI();
}
