import type { Song } from '../../../core/record/song';

const at = (value: number, lines: readonly (readonly [from: number, line: string])[]): string =>
  lines.find(([from]) => value >= from)?.[1] ?? '';

/** What a label mate says about a song with them. */
export const praiseFor = ({ quality }: Pick<Song, 'quality'>): string =>
  at(quality, [
    [85, 'I played it for three people, and all three wanted to hear it twice.'],
    [65, 'The hook still holds, and I hear more of us in it than I remembered.'],
    [45, "It's a little rough, but it's honest."],
    [0, "It's not our best work, but I like how we got there."],
  ]);

/** The reason why a label mate refuses a song, and what would help next time. */
export function goodbyeTo({ quality }: Pick<Song, 'quality'>, relation: number): string {
  if (relation < 40) return 'We hardly know each other, and you can hear it. Talk to me before the next one.';
  if (quality < 50)
    return 'And I think we can write a better song than this. Spend more time in the studio first.';
  return relation < 70
    ? "We get along fine. If we were a bit closer, I'd have said yes without thinking."
    : "It's got nothing to do with you. Ask me again with another song.";
}
