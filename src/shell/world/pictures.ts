import { incomingOffers } from '../../common/label-offers';
import { state } from '../../core/state';
import { LABELS } from '../../data/labels.data';
import { moodFace } from '../../data/moods';
import { scoutOffice, scoutPicture } from '../../data/scouts';

/** The hall that suits an artist with this many fans. */
const HALLS = [
  [2_000_000, 'stadium'],
  [300_000, 'arena'],
  [30_000, 'theater'],
  [2_000, 'club'],
] as const;

export const hallPicture = (): string =>
  `assets/concertstype/${HALLS.find(([fans]) => state.fans >= fans)?.[1] ?? 'dive'}.png`;

/** The person at the player's label, or at the biggest one that wants to sign them. */
export function scoutPictures(): readonly string[] {
  const { signed, execName, id } = state.label;
  const [suitor] = incomingOffers();
  const name = signed
    ? (execName ?? LABELS.find((label) => label.id === id)?.execName ?? '')
    : (suitor ?? LABELS.at(-1)!).execName;
  const person = scoutPicture(name);
  return person
    ? [scoutOffice(name), person, moodFace(signed || suitor ? 'eager' : 'hesitant')]
    : [scoutOffice(name)];
}

/** The cover of the number one. */
export const numberOneCover = (): string =>
  state.chartHistory.hot100.at(-1)?.[0]?.cover || 'assets/trophies/charts.jpg';
