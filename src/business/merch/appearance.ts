import { pickImage, showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { adviceOn } from '../../platform/hidden-drawings';

/** Colours for the store. The first one is the default. */
export const PAGE_COLORS = [
  ['#fff5d6', 'Butter'],
  ['#f8e7e2', 'Rose'],
  ['#eaf4e9', 'Mint'],
  ['#e9edfa', 'Lilac'],
  ['#e5f3f6', 'Sky'],
  ['#f3efe8', 'Stone'],
] as const;

export const pageColor = (): string =>
  PAGE_COLORS.find(([colour]) => colour === state.merchPageColor)?.[0] ?? PAGE_COLORS[0][0];

export function ms4SetPageColor(colour: string): void {
  if (!PAGE_COLORS.some(([known]) => known === colour)) return;
  state.merchPageColor = colour;
  updateUI();
}

const picks = careerMemory(() => 0);

/** Lets the player choose a photo for the top of the store. If several are loading, the last choice counts. */
export async function pickMerchBannerImage(): Promise<void> {
  const pick = picks.value + 1;
  picks.set(pick);
  const banner = await pickImage({
    longestEdge: 1_600,
    quality: 0.88,
    onUnreadable: (error) =>
      showToast('Store cover', adviceOn(error, 'That image could not be opened. Try another file.'), 'error'),
  });
  if (!banner || picks.value !== pick) return;
  state.merchBannerImg = banner;
  updateUI();
}
