/*
 * Picks one list of lines by the type of a post, and for some types by its subject or the words in
 * its text, then fills the gaps with career figures and the title. A tour question also gets a
 * direct answer in front, chosen by isReadyToTour. That answer is added after worded has run, so
 * it takes its figures straight from words.
 */
import { worded } from '../worded';
import { COMMENTS } from './comment-lines.data';
import { standing } from './standing';
import type { Subject } from './subject';

/**
 * Matches whole words in either case: 'ep' is found in "new EP" but not in "step".
 */
const says = (words: string): RegExp => new RegExp(`\\b(?:${words})\\b`, 'i');

/** The lines that fit a post on this subject. */
export function commentPool(about: Subject): string[] {
  const { isReadyToTour, words } = standing();
  const title = about.subject ? `“${about.subject}”` : 'this post';
  const pool = linesFor(about).map((line) => worded(line, { ...words, title }));
  if (about.type !== 'tourQuestion') return pool;
  const answer = isReadyToTour
    ? `Yes — ${words.venue} fit your current ${words.fans}-fan reach.`
    : 'I would build one more release first, then start with small venues.';
  return [answer, ...pool];
}

function linesFor({ type, subject, text }: Subject): readonly string[] {
  switch (type) {
    case 'tourQuestion':
      return COMMENTS.tour;
    case 'musicQuestion':
      if (subject) return COMMENTS.musicQuestion;
      if (says('album|ep|mixtape').test(text)) return COMMENTS.projectQuestion;
      return says('video|visual').test(text) ? COMMENTS.videoQuestion : COMMENTS.openMusicQuestion;
    case 'music':
      return subject ? COMMENTS.release : COMMENTS.openMusic;
    case 'live':
      return COMMENTS.show;
    case 'question':
      return COMMENTS.plainQuestion;
    case 'general':
      // The first match wins, so "sold out, thank you" gets soldOut and not warm.
      if (says('sold out|sellout').test(text)) return COMMENTS.soldOut;
      if (says('peace|love|grateful|blessed|thank you|thanks').test(text)) return COMMENTS.warm;
      return says('hi|hey|hello|good morning|good night').test(text) ? COMMENTS.greeting : COMMENTS.context;
    default:
      return COMMENTS[type];
  }
}
