import { open } from '../../core/page';
import { appState, saveGlobalAppState } from '../../core/slots/app-state';
import { state } from '../../core/state';
import { careerMemory, forThisCareer } from '../../core/this-career';
import { redrawDataUrl } from '../../platform/pictures';
import { bury, lifeSoFar, type PastLife } from './past-life';

/** The life that has just ended, while the player takes leave of it. */
export const mourned = careerMemory<PastLife | null>(() => null);

/** What the player sees of the farewell. */
type Farewell = 'grave' | 'reaction' | 'recap';
export const farewell = careerMemory<Farewell>(() => 'grave');

/** Ends the life of the artist. The career itself stays as it is until the player begins another one. */
export function triggerDeathSequence(): void {
  if (mourned.value) return;
  const life = lifeSoFar();
  bury(life);
  void saveGlobalAppState();
  mourned.set(life);
  open('rest-in-peace');
  void keepPortrait(life);
}

const PORTRAIT = { longestEdge: 160, quality: 0.8 };

/** Adds the artist's picture to the grave. All graves are written at every save, so it has to be a small one. */
async function keepPortrait(life: PastLife): Promise<void> {
  const { avatar } = state;
  if (life.pfp || !avatar) return;
  try {
    const pfp = await forThisCareer(redrawDataUrl(avatar, PORTRAIT));
    const grave = appState.graveyard.find(({ mark }) => mark === life.mark);
    if (grave) grave.pfp = pfp;
    void saveGlobalAppState();
  } catch (error) {
    console.info('The grave has no picture', error);
  }
}
