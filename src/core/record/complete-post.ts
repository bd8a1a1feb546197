/*
 * Changes a stored post in place. Attachments of the wrong type are cleared, while polls, quotes
 * and comments are replaced by copies in which the repaired fields overwrite the stored ones.
 */
import { isRecord, type JsonRecord } from '../../platform/store/json';
import { count, readNumber } from '../numbers';

const PICTURES = ['pfp', 'postImg', 'teaserImg'];

/** Repairs what a stored post has attached, such as a poll or a chart. Whatever its card can't show is removed. */
export function completePost(post: JsonRecord): void {
  for (const field of PICTURES) if (post[field] && typeof post[field] !== 'string') post[field] = null;
  // An absent field stays absent, but a stored null goes through the repair: it becomes undefined
  // here, and an empty list for comments.
  if (post.pollData !== undefined) post.pollData = pollOf(post.pollData);
  if (post.quotedPost !== undefined) post.quotedPost = quoteOf(post.quotedPost);
  if (post.chartSnapshot !== undefined) post.chartSnapshot = rowsOf(post.chartSnapshot);
  if (post.chirpComments !== undefined) post.chirpComments = commentsOf(post.chirpComments);
}

function pollOf(poll: unknown): JsonRecord | undefined {
  if (!isRecord(poll) || !Array.isArray(poll.options)) return undefined;
  const votes = Array.isArray(poll.votes) ? poll.votes : [];
  // Votes are matched to options by position: with three options and two votes, the third is
  // counted from undefined, and surplus votes are dropped.
  return {
    ...poll,
    options: poll.options.map(String),
    votes: poll.options.map((_, place) => count(votes[place])),
    closeWeek: readNumber(poll.closeWeek) ?? undefined,
  };
}

function quoteOf(quote: unknown): JsonRecord | undefined {
  if (!isRecord(quote)) return undefined;
  return { ...quote, ...saidBy(quote), pfp: typeof quote.pfp === 'string' ? quote.pfp : null };
}

const saidBy = ({ user, handle, text }: JsonRecord): JsonRecord => ({
  user: String(user ?? ''),
  handle: String(handle ?? ''),
  text: String(text ?? ''),
});

const rowsOf = (rows: unknown): unknown[] | undefined =>
  Array.isArray(rows) ? rows.filter(isRecord) : undefined;

/**
 * Replies go through the same repair at every depth. A comment without a list of them gets an
 * empty one, which ends the recursion.
 */
const commentsOf = (comments: unknown): JsonRecord[] =>
  !Array.isArray(comments)
    ? []
    : comments.filter(isRecord).map((comment) => ({
        ...comment,
        ...saidBy(comment),
        likes: count(comment.likes),
        week: count(comment.week),
        replies: commentsOf(comment.replies),
      }));
