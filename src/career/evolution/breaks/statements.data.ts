/*
 * Gives each way of announcing a career break its name and, where the break is public, its
 * wording.
 */
import type { BreakStatement } from '../../../core/record/career-evolution';

/**
 * Code that shows a statement has to allow for the missing texts, as in `private`, which has a
 * name alone.
 */
interface Statement {
  name: string;
  /** The artist's post and the comment on it. Private breaks have neither. */
  post?: string;
  reaction?: string;
}

/**
 * The Record type demands an entry for each BreakStatement, so a new kind doesn't compile until it
 * is described here.
 */
export const STATEMENTS: Record<BreakStatement, Statement> = {
  private: { name: 'Private Reset' },
  health: {
    name: 'Health Break',
    post: 'I am stepping away for a while to protect my health and return stronger. Thank you for understanding.',
    reaction: 'Fans send support and ask the industry to respect the break.',
  },
  creative: {
    name: 'Creative Break',
    post: 'This chapter is complete. I am taking time away to live, create and discover what comes next.',
    reaction: 'Fans begin discussing what the next era could sound like.',
  },
  shutdown: {
    name: 'Aggressive Shutdown',
    post: 'I am shutting everything down. No music, posts, videos, shows, ceremonies or film work until I decide the next chapter.',
    reaction: 'The announcement dominates Chirp and fans call it the end of an era.',
  },
};
