/*
 * Holds what the cards say about raids, verdicts, releases and cell songs. Fixed news stands in
 * NEWS, while news with a number or a title in it is built by the functions at the end.
 * `satisfies` checks every entry but keeps the exact keys, so a misspelt one fails to compile.
 * News that leaves the artist in prison, such as a denied appeal, has no `leadsTo`.
 */
import type { News } from './news';

/** Everything that the police, the courts and a prison can decide about the artist. */
export const NEWS = {
  escaped: {
    title: 'Escaped! 🏃💨',
    headline: 'You hopped a fence and lost the cops in an alley.',
    text: 'Your illegal operation was shut down and you lost the job, but you kept your freedom.',
    tone: 'up',
    leadsTo: 'life outside',
  },
  /** The police came in the last week of the job, when it was done and paid. */
  escapedWithPay: {
    title: 'Escaped! 🏃💨',
    headline: 'You hopped a fence and lost the cops in an alley.',
    text: 'You had your last pay in your pocket, and you kept your freedom.',
    tone: 'up',
    leadsTo: 'life outside',
  },
  bribed: {
    title: 'Bribed! 💸',
    headline: 'The cops took the cash and looked the other way.',
    text: 'Your operation is burned, but you avoided jail time.',
    tone: 'up',
    leadsTo: 'the review',
  },
  denied: {
    title: 'Motion Denied ❌',
    headline: 'Appeal Rejected',
    text: 'The judge was not convinced by your defense. Your sentence remains unchanged.',
    tone: 'down',
  },
  pardoned: {
    title: 'CASE DISMISSED! ⚖️',
    headline: 'Full Pardon Granted',
    text: 'Your legal team pulled off a miracle. You are free to go.',
    tone: 'up',
    leadsTo: 'life outside',
  },
  released: {
    title: 'Released',
    headline: 'FREEDOM.',
    text: 'You survived your sentence. Time to get back to the studio.',
    tone: 'up',
    leadsTo: 'life outside',
  },
  brokenOut: {
    title: 'PRISON BREAK! 🚨',
    headline: 'You escaped in the chaos!',
    text: '+10,000 Buzz! You are an absolute legend.',
    tone: 'up',
    leadsTo: 'life outside',
  },
} satisfies Record<string, News>;

/**
 * `weeks` is what was taken off, not what remains. It arrives rounded down: a quarter off 23 weeks
 * is told as 5.
 */
export const sentenceReduced = (weeks: number): News => ({
  title: 'Appeal Won! ⚖️',
  headline: 'Sentence Reduced!',
  text: `The judge ruled in your favor. -${weeks} Weeks off your time.`,
  tone: 'up',
});

/**
 * The limit is exclusive: a quality of 50 still has the "down" tone, 51 has "up".
 */
export const songRecorded = (title: string, quality: number): News => ({
  title: 'Track Recorded! 🎙️',
  headline: `"${title}"`,
  text: 'The streets are going to love this.',
  tone: quality > 50 ? 'up' : 'down',
  figure: { label: 'Quality Score', text: `${quality}/100` },
  note: 'Saved to Vault. Drop it when you get out or schedule it via the Music tab.',
});
