/**
 * Turns a company's name into a headline. The two lists are kept apart because the weekly news
 * picks from the good one when a price jumps and from the bad one when it drops.
 */
type Headline = (company: string) => string;

export const STOCK_GOOD_NEWS: readonly Headline[] = [
  (company) => `${company} smashes earnings expectations`,
  (company) => `${company} announces a blockbuster partnership`,
  (company) => `Analysts upgrade ${company} to Strong Buy`,
  (company) => `${company} unveils a breakout new product`,
  (company) => `${company} reports record growth`,
];

export const STOCK_BAD_NEWS: readonly Headline[] = [
  (company) => `${company} misses revenue targets`,
  (company) => `Regulators open a probe into ${company}`,
  (company) => `${company} hit by a data breach`,
  (company) => `Analysts downgrade ${company}`,
  (company) => `${company} warns of weak guidance`,
];
