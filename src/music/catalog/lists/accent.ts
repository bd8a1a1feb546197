import { albumAccent } from '../album-facts';

const COLOURED: readonly string[] = ['Hip-Hop', 'Pop', 'R&B', 'Electronic', 'Rock'];

/** In long lists, only the common genres have their own colour. */
export const genreAccent = (genre = ''): string => albumAccent(COLOURED.includes(genre) ? genre : '');
