import { worded } from '../../common/worded';
import { pick } from '../../core/chance';
import type { Film } from '../../core/record/film';
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { CIN_REVIEW_LINES, type Trait } from './reviews.data';

/** What the critics know of a film. Older careers have stored less about theirs. */
type Seen = Pick<Film, 'criticScore'> & Partial<Film>;

/** Stands for a figure that wasn't stored, so that critics say neither good nor bad of it. */
const UNKNOWN = 60;

function traitsOf(film: Seen): Set<Trait> {
  const { actingPerformance, scriptQuality, roleType, genre, format } = film;
  const acting = actingPerformance || UNKNOWN;
  const script = scriptQuality || UNKNOWN;
  const isLead = roleType === 'lead' || roleType === 'musical';
  const traits: Partial<Record<Trait, boolean | undefined>> = {
    [format === 'Series' ? 'Series' : 'Film']: true,
    [genre ?? 'Drama']: Boolean(genre),
    lead: isLead,
    'small part': roleType === 'cameo' || roleType === 'supporting',
    voice: roleType === 'voice',
    'played well': acting >= 68,
    'played badly': acting < 50,
    // Someone else may lead, and does it as well as the film is.
    'led well': !isLead || acting >= 60,
    'good script': script >= 80,
    'weak script': script < 60,
    'own film': film.isOwnProduction,
    // A new season is none.
    sequel: Boolean(film.sequelOf) && format !== 'Series',
    'with a song': Boolean(film.soundtrackTitle),
    'by a singer': state.songs.some(isReleased),
    hit: film.isHit,
    'in theaters': film.distribution !== 'streaming' && format !== 'Series',
    // Rather than drawn.
    filmed: genre !== 'Animation',
  };
  return new Set((Object.keys(traits) as Trait[]).filter((trait) => traits[trait]));
}

/** Fills the names of the film into a line. */
const lineAbout = ({ director = '', soundtrackTitle = '' }: Partial<Film>, line: string): string =>
  worded(line, { player: state.name, director, song: soundtrackTitle });

/**
 * What the press writes about the film. It says only what is true of it, and repeats the line that was said the longest
 * ago if there is no new one.
 */
export function reviewFor(film: Seen): string {
  const { criticScore } = film;
  const traits = traitsOf(film);
  const lines = CIN_REVIEW_LINES[criticScore >= 78 ? 'high' : criticScore >= 58 ? 'mid' : 'low']
    .filter(([, ...of]) => of.every((trait) => traits.has(trait)))
    .map(([line]) => {
      // The newest film comes first.
      const place = state.movies.findIndex((other) => other.review === lineAbout(other, line));
      return { line, filmsAgo: place < 0 ? Number.POSITIVE_INFINITY : place };
    });
  const longest = Math.max(...lines.map(({ filmsAgo }) => filmsAgo));
  const { line = '' } = pick(lines.filter(({ filmsAgo }) => filmsAgo === longest)) ?? {};
  return lineAbout(film, line);
}
