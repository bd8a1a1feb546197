import type { LabelMate } from '../../../core/record/business';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { isNew } from '../../../music/release/waiting';
import { generateNPCDiscography, type NpcRelease } from '../../../world/artists/discography';
import { FAKE_ARTISTS } from '../../../world/artists/pool';
import { relationWith } from '../standing';
import { workBefore } from './unanswered';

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

/** What a label mate says when the player visits them. The latest event comes first. */
export function opinionOf(mate: LabelMate): string {
  const { name } = mate;
  const waiting = workBefore(name);
  if (waiting) return `I'm still listening to “${waiting.title}”. You'll hear from me.`;
  const relation = relationWith(mate);
  const together = state.songs.find(
    (song) => isReleased(song) && song.labelCollab && song.collabs.some((guest) => guest.name === name),
  );
  if (together && relation >= 40)
    return `“${together.title}” has both our names on it. I still like the sound of that.`;
  const fresh = state.songs.find((song) => isNew(song) && !song.guestFeature && !song.labelCollab);
  if (fresh) return aboutNewSong(fresh, relation);
  return at(relation, [
    [85, "Whatever you're working on, call me before you call anyone else."],
    [70, "You're one of the good ones here. We should make something."],
    [55, "I like how you work. Play me something when you're ready."],
    [40, 'We nod at each other in the elevator. It could be more than that.'],
    [15, 'I have my own record to finish. Nothing personal.'],
    [0, 'We have nothing to talk about. You know why.'],
  ]);
}

function aboutNewSong({ title, quality }: Song, relation: number): string {
  if (quality >= 70) {
    return relation >= 40
      ? `“${title}” made me go back to the studio.`
      : `“${title}” is good. I hate to say it.`;
  }
  return relation >= 70
    ? `I heard “${title}”. You can do better, and I'd help you.`
    : `I heard “${title}”. It's all right, I suppose.`;
}

/** The artist's best-known song. New ones may not have any. */
export function songOf({ name }: Pick<LabelMate, 'name'>): NpcRelease | undefined {
  return FAKE_ARTISTS.includes(name) ? generateNPCDiscography(name).singles[0] : undefined;
}
