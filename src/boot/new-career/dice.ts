import { pick } from '../../core/chance';
import { changeDraft, fanbaseOf } from './draft';

const WORDS = [
  'Saint',
  'Echo',
  'Viper',
  'Luna',
  'Kai',
  'Nova',
  'Rico',
  'Sky',
  'Mars',
  'Jinx',
  'Ghost',
  'Ace',
] as const;
const ENDINGS = ['', '', ' X', ' World', ' Boy', ' Girl', ' The Kid'] as const;
const GENRES = ['Pop', 'Hip-Hop', 'Rock', 'R&B', 'Alternative'] as const;

/** Another idea: a stage name, its fanbase and a genre. Everything else stays as the player chose it. */
export function randomizeArtistIdentity(): void {
  const name = pick(WORDS) + pick(ENDINGS);
  changeDraft({ name, fanbaseName: fanbaseOf(name), genre: pick(GENRES) });
}
