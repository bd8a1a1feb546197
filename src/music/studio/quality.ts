/*
 * Works out the quality of a song from the session and the player's skills. qualityParts computes
 * weighted points for each part, and total adds up whatever fields it returns, so a new field
 * there counts at once. expectedPoints gives that sum unrounded and without limits. rollQuality
 * adds luck, so two calls for the same session can differ.
 */
import { uniform } from '../../core/chance';
import type { Career } from '../../core/record/career';
import { isSameGenre } from '../../data/genres';
import { firstGuests } from '../catalog/guest-lists';
import { masteringOf, takesOf, touchesOf } from './receipt';
import type { Session } from './session';

/**
 * Weighted with the team at 0.35, so each guest adds 1.05 points.
 */
const PER_FEATURE = 3;
export const SAMPLE_POINTS = { cleared: 12, uncleared: 8 };
/** How many points luck can add or take away. */
const LUCK = 5;
const WORST = 10;
const BEST = 100;

/** The points that make up the quality of a song. Only luck is added to their sum. */
function qualityParts(session: Session, skills: Career['skills']) {
  const { credits, collabs, sample } = session;
  const team = Object.values(credits).flat();
  const sum = (points: readonly number[]) => points.reduce((total, each) => total + each, 0);
  const booth = sum([...takesOf(session), ...touchesOf(session)].map(({ qualMod }) => qualMod));
  return {
    skills: averageSkill(skills) * 0.65,
    team: (sum(team.map(({ qm }) => qm)) + PER_FEATURE * firstGuests(collabs).length) * 0.35,
    booth: booth * 0.35,
    sample: sample ? (sample.cleared ? SAMPLE_POINTS.cleared : SAMPLE_POINTS.uncleared) : 0,
    mastering: masteringPoints(session),
  };
}

/** The quality without luck. */
export const expectedPoints = (session: Session, skills: Career['skills']): number =>
  total(qualityParts(session, skills));

const total = (parts: ReturnType<typeof qualityParts>): number =>
  Object.values(parts).reduce((sum, points) => sum + points, 0);

/**
 * Rounds down before limiting: 72.9 gives 72, 8.7 gives 10 and 103.2 gives 100.
 */
const inRange = (quality: number): number => Math.min(BEST, Math.max(WORST, Math.floor(quality)));

export const rollQuality = (session: Session, skills: Career['skills']): number =>
  inRange(expectedPoints(session, skills) + uniform(-LUCK, LUCK));

/**
 * Skills of 40, 0 and 25.9 become 40, 10 and 25, an average of 25, which qualityParts weighs as
 * 16.25.
 */
function averageSkill({ vocals, writing, producing }: Career['skills']): number {
  // An untrained skill counts as 10.
  const points = [vocals, writing, producing].map((skill) => Math.trunc(Number(skill)) || 10);
  return points.reduce((sum, each) => sum + each, 0) / points.length;
}

function masteringPoints(session: Session): number {
  const { quality, genreBonus, genres = [] } = masteringOf(session);
  const isFitting =
    genres.length === 0 || genres.some((genre) => session.genres.some((own) => isSameGenre(own, genre)));
  // A style without genres suits any song and gets its bonus. For an unknown style masteringOf
  // supplies zeros, so this adds nothing.
  return quality + (isFitting ? genreBonus : 0);
}
