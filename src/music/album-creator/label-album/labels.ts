/*
 * Builds the list of labels from the career state, afresh on each call. Own imprint and signed
 * label store their artists differently, so both are mapped to one shape with a comparable power.
 */
import { within } from '../../../core/numbers';
import { state } from '../../../core/state';
import { ownLabelName } from '../../catalog/release-label';

/** An artist who can be on an album of this label. */
export interface LabelArtist {
  /**
   * Contributions refer to an artist by this name, so it works as a key.
   */
  name: string;
  img: string;
  genre: string;
  /** From 20 to 100. */
  power: number;
}

/** A label that can release the album. */
export interface LabelChoice {
  id: 'own' | 'signed';
  name: string;
  kind: 'Your imprint' | 'Your label';
  roster: readonly LabelArtist[];
}

export function laAvailableLabels(): LabelChoice[] {
  const { label, ownedLabel, genre: playersGenre } = state;
  const own = ownLabelName();
  const labels: LabelChoice[] = [];
  if (own) {
    // Talent 80 with 1,000,000 weekly streams gives 56 + 30 = 86. A talent of 0 counts as 50, like
    // a missing one.
    const roster = (ownedLabel?.roster ?? []).map(({ name, img, genre, talent, weeklyStreams }) => ({
      name,
      img: img || '',
      genre: genre || playersGenre || 'Pop',
      power: power((talent || 50) * 0.7 + Math.log10((weeklyStreams || 1_000) + 10) * 5),
    }));
    labels.push({ id: 'own', name: own, kind: 'Your imprint', roster });
  }
  if (label.signed && label.name) {
    // Buzz 300 and rel 60 give 40 + 10 + 15 = 65.
    const roster = label.mates.map(({ name, img, genre, buzz, rel }) => ({
      name,
      img: img || '',
      genre: genre || 'Pop',
      power: power(40 + (buzz || 0) / 30 + (rel || 45) * 0.25),
    }));
    labels.push({ id: 'signed', name: label.name, kind: 'Your label', roster });
  }
  return labels;
}

const power = (points: number): number => within(20, Math.round(points), 100);
