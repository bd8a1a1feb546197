import { reachOfOthers } from '../../../common/post-reach';
import { type Account, postOfOthers } from '../../../common/posts';
import { conversationIn } from '../../../common/read-lately';
import { worded } from '../../../common/worded';
import { chance, pick, uniform } from '../../../core/chance';
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { CHARTS_OUT } from '../chart-posts';
import type { Happening, Lines } from './happenings';

export interface Speaker {
  account: Account;
  says: Lines;
  /** How many people may read the post. Without it, the people around the player. */
  audience?: number;
}

/** Writes the posts of one week, one after the other. */
export interface Talk {
  /**
   * Posts about one of these events, most likely one of the first, and returns the event. Posts nothing if all texts of
   * the speaker were read by the player lately.
   */
  speak(speaker: Speaker, happenings: readonly Happening[]): Happening | undefined;
  /** Shares one of the week's earlier posts with a comment. */
  answer(account: Account, wordsTo: (post: ChirpPost) => readonly string[] | undefined): void;
}

export function beginTalk(): Talk {
  const conversation = conversationIn(`Chirp, week ${state.week}`);
  const posts: ChirpPost[] = [];
  let minutesAgo = 60 * CHARTS_OUT;

  function post({ account, audience }: Omit<Speaker, 'says'>, text: string, marks: Partial<ChirpPost>): void {
    minutesAgo = Math.max(1, minutesAgo * uniform(0.68, 0.95));
    posts.push(
      postOfOthers(account, text, { ...marks, time: ageOf(minutesAgo), stats: reachOfOthers(audience) }),
    );
  }

  return {
    speak(speaker, happenings) {
      const { account, says } = speaker;
      const open = happenings.flatMap((happening) => {
        const { occasion, stage } = happening;
        const fitting = [stage && says[stage], says[occasion]].map((lines) =>
          conversation.newOf(lines ?? []),
        );
        const lines = fitting.find(({ length }) => length > 0);
        return lines ? [{ happening, lines }] : [];
      });
      const chosen = open.find(() => chance(0.6)) ?? open[0];
      if (!chosen) return undefined;
      const { happening, lines } = chosen;
      const line = pick(lines)!;
      conversation.say(line);
      const marks = account.verified && happening.cover ? { postImg: happening.cover } : {};
      post(speaker, worded(line, happening.words), marks);
      return happening;
    },
    answer(account, wordsTo) {
      const quoted = pick(posts.filter((each) => conversation.newOf(wordsTo(each) ?? []).length > 0));
      const line = quoted && pick(conversation.newOf(wordsTo(quoted) ?? []));
      if (!line) return;
      conversation.say(line);
      const { id, user, handle, text, verified } = quoted;
      post({ account }, line, { quotedPost: { id, user, handle, text, verified } });
      posts.splice(posts.indexOf(quoted), 1);
    },
  };
}

const ageOf = (minutes: number): string =>
  minutes < 59.5 ? `${Math.round(minutes)}m` : `${Math.round(minutes / 60)}h`;
