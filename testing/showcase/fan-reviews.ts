/*
 * Writes a fixed number of reviews for each work by cycling through the templates and the reviewer
 * names, so the same works give the same ratings and texts each time, and counts the stars from
 * the finished list.
 */
import { FAN_REVIEW_TEMPLATES, FAN_REVIEWER_NAMES } from '../../src/apps/chirp/voices/fan-reviews.data';
import { type StarCounts, starsIn } from '../../src/common/fan-rating';
import { worded } from '../../src/common/worded';
import type { Career } from '../../src/core/record/career';
import type { FanReview } from '../../src/core/record/press';
import type { Project } from '../../src/core/record/project';
import type { Song } from '../../src/core/record/song';
import { idIn } from '../world/calendar';

/**
 * Likes fall by 171 with each review, from 1,240 to 214 at the seventh. A ninth review would bring
 * them below zero.
 */
const EACH = 7;

/** What fans wrote about these works, most of it lately. */
export function heardByFans(
  now: number,
  works: readonly (Song | Project)[],
): Pick<Career, 'fanReviews' | 'fanReviewsWritten'> {
  const fanReviews = works.flatMap((work, place) =>
    Array.from({ length: EACH }, (_, turn): FanReview => {
      // Later works score lower, in a cycle of three, and the fourth review of each work loses one
      // more star. For the third work that review gets 5 - 2 - 1 = 2.
      const rating = Math.max(1, 5 - (place % 3) - (turn % 4 === 3 ? 1 : 0)) as keyof StarCounts;
      const { opening, ending } = FAN_REVIEW_TEMPLATES[rating];
      // A running number over all works: the third review of the second work is 1 * 7 + 2 = 9.
      // Endings advance three at a time, so they are paired with openings in a different rhythm.
      const said = place * EACH + turn;
      return {
        id: idIn(now - place, 200 + said),
        songId: work.id,
        songTitle: work.title,
        artistName: 'Nova Reyes',
        isAlbum: 'songs' in work,
        rating,
        text: worded(`${opening[said % opening.length]} ${ending[(said * 3) % ending.length]}`, {
          title: work.title,
          artist: 'Nova Reyes',
        }),
        reviewer: FAN_REVIEWER_NAMES[said % FAN_REVIEWER_NAMES.length]!,
        week: now - place,
        likes: 1_240 - turn * 171,
        isPlayer: true,
        ...(place === 0 && turn === 0 && { isViral: true }),
      };
    }),
  );
  return { fanReviews, fanReviewsWritten: starsIn(fanReviews) };
}
