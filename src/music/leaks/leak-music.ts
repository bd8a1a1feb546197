/*
 * Turns a candidate into a running leak and applies its first effects. incidentOf rolls the size
 * and mood of the leak, then leakMusic stores the incident, marks the music, raises buzz and hype,
 * and posts the news. It doesn't check whether the candidate may leak; eligible has to be asked
 * before.
 */
import { addPostToFeed } from '../../common/posts';
import { chance, uniform, whole } from '../../core/chance';
import { now } from '../../core/clock';
import { count } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { LeakIncident } from '../catalog/leak';
import { collaboratorsOf, type LeakCandidate } from './leak-candidates';

/** The share of streams that is left in the first four weeks of a leaked song. */
const DEBUT_LEFT = { album: 0.74, song: 0.82, snippets: 0.91 };

/** Starts a leak. The player is asked about it after the weekly review. */
export function leakMusic(candidate: LeakCandidate): LeakIncident {
  // Built before the buzz rises below, because reachOf reads the buzz and would otherwise count
  // this leak's own attention.
  const incident = incidentOf(candidate);
  const { id, kind, fullLeak, reach, hypeChange } = incident;
  // The newest leak goes to the front of the list.
  state.leakIncidents.unshift(incident);

  // An album takes 0.74. A song takes 0.82 if it leaked in full and 0.91 if just snippets are out.
  const leakDebutFactor = DEBUT_LEFT[kind === 'song' && !fullLeak ? 'snippets' : kind];
  // If a track of a leaked album leaks again on its own, this replaces its link and its factor
  // with those of the newer leak.
  for (const track of candidate.tracks)
    Object.assign(track, { leaked: true, leakIncidentId: id, leakDebutFactor });
  if (candidate.album) candidate.album.leaked = true;

  // A reach of 10,000 gives 2.5, rounded to 3. A small leak still adds 1.
  state.buzz += Math.max(1, Math.round(reach / 4_000));
  // Hype grows only when the fans take the leak well; a hypeChange of -8 takes nothing from the
  // pool.
  if (hypeChange > 0) state.hypePool = count(state.hypePool) + 12;
  const artist = state.name || 'an artist';
  addPostToFeed(
    'Music News',
    kind === 'album'
      ? sentence`An unreleased album by ${artist} is circulating online.`
      : sentence`An unreleased track by ${artist} is circulating online.`,
  );
  return incident;
}

function incidentOf(candidate: LeakCandidate): LeakIncident {
  const { album, tracks } = candidate;
  const [song] = tracks;
  const kind = album ? 'album' : 'song';
  const isShared = collaboratorsOf(candidate) > 0;
  const reach = reachOf(kind);
  const sentiment = sentimentOf(song);
  return {
    id: `leak-${now()}-${whole(0, 9_999)}`,
    kind,
    songId: album ? null : song.id,
    projectId: album ? album.id : song.project,
    trackIds: tracks.map(({ id }) => id),
    title: (album ?? song).title || 'Untitled',
    sourceType: song.status === 'scrapped' && !album ? 'demo' : isShared ? 'collaboration' : 'vault',
    week: state.week,
    date: today(),
    reach,
    plays: Math.round(reach * 0.73),
    mentions: Math.round(reach * 0.035),
    sentiment,
    hypeChange: sentiment >= 65 ? 12 : -8,
    status: 'unresolved',
    response: '',
    history: [],
    fullLeak: kind === 'album' || chance(0.45),
    source: isShared ? 'A collaborator or shared file' : 'An unsecured studio copy',
  };
}

function reachOf(kind: LeakIncident['kind']): number {
  const { fans, buzz } = state;
  // With 100,000 fans and no buzz, a song gets 3,500 + 12,000 = 15,500, which the random factor
  // spreads from about 8,500 to 24,000. An album starts from 21,000.
  const curious = count(fans) * (kind === 'album' ? 0.09 : 0.035) + count(buzz) * 22 + 12_000;
  return Math.max(1_200, Math.round(curious * uniform(0.55, 1.55)));
}

/**
 * A quality of 50 gives 60, moved by up to 14 either way, so it can land on both sides of the 65
 * that decides the hype change. A quality of zero or none counts as 55.
 */
const sentimentOf = ({ quality }: Song): number =>
  Math.min(94, Math.max(25, Math.round(48 + 0.24 * (quality || 55) + uniform(-14, 14))));

/**
 * An invalid date would print as "Invalid Date", so the week number takes its place.
 */
const today = (): string =>
  Number.isNaN(state.date.getTime())
    ? `Week ${state.week}`
    : state.date.toLocaleDateString('en-US', { month: 'long', day: 'numeric', year: 'numeric' });
