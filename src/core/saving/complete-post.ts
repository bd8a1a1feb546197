/*
 * Repairs a post in place, one attachment at a time, and leaves its own text alone. A damaged
 * picture becomes null; a poll, quote or chart that can't be used becomes undefined.
 */
import { isRecord, type JsonRecord } from '../../platform/store/json';
import { count, readNumber } from '../numbers';

const PICTURES = ['pfp', 'postImg', 'teaserImg'];

/** What a stored post carries beside its text: a card must be able to show it, or it is taken away. */
export function completePost(post: JsonRecord): void {
  for (const field of PICTURES) if (post[field] && typeof post[field] !== 'string') post[field] = null;
  // Posts without a poll are skipped, so they don't gain an empty `pollData` field.
  if (post.pollData !== undefined) post.pollData = pollOf(post.pollData);
  if (post.quotedPost !== undefined) post.quotedPost = quoteOf(post.quotedPost);
  if (post.chartSnapshot !== undefined) post.chartSnapshot = rowsOf(post.chartSnapshot);
}

function pollOf(poll: unknown): JsonRecord | undefined {
  if (!isRecord(poll) || !Array.isArray(poll.options)) return undefined;
  const votes = Array.isArray(poll.votes) ? poll.votes : [];
  // Votes are matched to options by place, so both lists end up equally long: with two options and
  // votes [4, 2, 9], the 9 is dropped.
  return {
    ...poll,
    options: poll.options.map(String),
    votes: poll.options.map((_, place) => count(votes[place])),
    closeWeek: readNumber(poll.closeWeek) ?? undefined,
  };
}

function quoteOf(quote: unknown): JsonRecord | undefined {
  if (!isRecord(quote)) return undefined;
  const [user, handle, text] = [quote.user, quote.handle, quote.text].map((value) => String(value ?? ''));
  return { ...quote, user, handle, text, pfp: typeof quote.pfp === 'string' ? quote.pfp : null };
}

/**
 * A list without usable rows stays, as an empty list.
 */
const rowsOf = (rows: unknown): unknown[] | undefined =>
  Array.isArray(rows) ? rows.filter(isRecord) : undefined;
