/*
 * The trades that weekly job offers are made from, and the words that open an offer's title. A row
 * sets the middle of the wage and may add a gate: skill points or fans through `needs`, or a
 * weekly raid through `risk`. The offer generator filters the rows by base wage, picks one for
 * each offer and copies its terms. The trade's name ends the full job name, and the job sign uses
 * that ending to find its way back to the row.
 */
import type { JobOffer } from './record';

/**
 * One trade. An entry without `needs` is open to anybody. If an entry had both `needs` and `risk`,
 * the offer would carry both, but the sign would show it as a crime, because it looks at `risk`
 * first.
 */
export interface JobTemplate {
  /**
   * Also the key by which the sign of a job finds its trade. After a rename, jobs already named
   * with the old ending match nothing and get the briefcase. A name that is itself the ending of
   * another name could match the wrong trade.
   */
  name: string;
  icon: string;
  /**
   * The middle of the pay, in dollars a week. An offer draws 0.7 to 1.3 times this and is then
   * held within limits: 8_000 gives about 5_600 to 10_400. It also picks the first word of the
   * title and decides at which career levels the trade is offered.
   */
  baseWage: number;
  desc: string;
  /** The total skill points or the number of fans that the job requires. */
  needs?: { reqType: Exclude<JobOffer['reqType'], 'none'>; reqVal: number };
  /** The job is illegal. The chance of a raid each week, in percent. */
  risk?: number;
}

/**
 * Without `as const` the type of `reqType` would widen to `string`, which doesn't fit `needs`. The
 * number is compared with vocals, writing and production added together, not with a single skill.
 */
const skill = (reqVal: number) => ({ reqType: 'skill' as const, reqVal });
const fans = (reqVal: number) => ({ reqType: 'fans' as const, reqVal });

/**
 * The first entry is also the fallback when the generator's pick yields nothing, so it should stay
 * a trade without requirements or risk.
 */
export const JOB_TEMPLATES: readonly JobTemplate[] = [
  { name: 'Barista', icon: 'mug-hot', baseWage: 1_500, desc: 'Brew coffee for impatient customers.' },
  { name: 'Flyer Distributor', icon: 'scroll', baseWage: 1_000, desc: 'Hand out club flyers in the cold.' },
  { name: 'Rideshare Chauffeur', icon: 'taxi', baseWage: 2_500, desc: 'Drive strangers around the city.' },
  { name: 'Retail Worker', icon: 'shirt', baseWage: 2_000, desc: 'Fold clothes at a mall boutique.' },
  {
    name: 'Bartender',
    icon: 'martini-glass-citrus',
    baseWage: 3_500,
    desc: 'Pour drinks at a busy local dive bar.',
  },
  {
    name: 'Wedding Singer',
    icon: 'champagne-glasses',
    baseWage: 8_000,
    needs: skill(30),
    desc: 'Sing covers at expensive weddings.',
  },
  {
    name: 'Session Musician',
    icon: 'guitar',
    baseWage: 10_000,
    needs: skill(40),
    desc: 'Play background instruments on records.',
  },
  {
    name: 'Vocal Coach',
    icon: 'microphone-lines',
    baseWage: 12_000,
    needs: skill(60),
    desc: 'Teach rich kids how to sing.',
  },
  {
    name: 'Studio Engineer',
    icon: 'sliders',
    baseWage: 15_000,
    needs: skill(50),
    desc: 'Mix and master tracks for locals.',
  },
  {
    name: 'Ghostwriter',
    icon: 'ghost',
    baseWage: 20_000,
    needs: skill(70),
    desc: 'Write lyrics without getting credit.',
  },
  {
    name: 'Club Promoter',
    icon: 'bullhorn',
    baseWage: 12_000,
    needs: fans(10_000),
    desc: 'Bring your fans to the club.',
  },
  {
    name: 'Brand Ambassador',
    icon: 'bolt',
    baseWage: 16_000,
    needs: fans(50_000),
    desc: 'Post ads for energy drinks.',
  },
  {
    name: 'Fashion Model',
    icon: 'vest',
    baseWage: 18_000,
    needs: fans(500_000),
    desc: 'Walk the runway for designer brands.',
  },
  {
    name: 'Perfume Face',
    icon: 'spray-can-sparkles',
    baseWage: 20_000,
    needs: fans(2_000_000),
    desc: 'The face of a luxury fragrance.',
  },
  {
    name: 'Booster (Shoplifter)',
    icon: 'bag-shopping',
    baseWage: 10_000,
    risk: 10,
    desc: 'Steal designer clothes to resell.',
  },
  {
    name: 'Scammer',
    icon: 'fish',
    baseWage: 18_000,
    risk: 15,
    desc: 'Run phishing links and fake profiles.',
  },
  {
    name: 'Credit Card Fraud',
    icon: 'credit-card',
    baseWage: 25_000,
    risk: 20,
    desc: 'Clone cards and cash out ATMs.',
  },
  {
    name: 'Drug Dealer',
    icon: 'pills',
    baseWage: 32_000,
    risk: 30,
    desc: 'Move packages on the street corner.',
  },
  {
    name: 'Gun Runner',
    icon: 'truck-fast',
    baseWage: 38_000,
    risk: 45,
    desc: 'Smuggle weapons across state lines.',
  },
  {
    name: 'Gang Enforcer',
    icon: 'hand-fist',
    baseWage: 42_000,
    risk: 55,
    desc: 'Collect debts and protect territory.',
  },
  {
    name: 'Bank Heist Crew',
    icon: 'mask',
    baseWage: 46_000,
    risk: 70,
    desc: 'Armed robbery of major banks.',
  },
  {
    name: 'Cartel Boss',
    icon: 'ship',
    baseWage: 50_000,
    risk: 85,
    desc: 'Run an international smuggling ring.',
  },
];

/** First words of job titles, by wage. */
export const JOB_PREFIXES = {
  low: ['Part-Time', 'Junior', 'Night-Shift', 'Temporary', 'Assistant', 'Apprentice'],
  mid: ['Senior', 'Professional', 'Lead', 'Full-Time', 'Corporate', 'Freelance'],
  high: ['Executive', 'Luxury', 'Celebrity', 'High-End', 'Elite', 'Global'],
  illegal: ['Shady', 'Underground', 'Cartel', 'Dark Web', 'Rogue', 'Notorious'],
} as const;
