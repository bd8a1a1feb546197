/** The first word of a generated job title, by what the job pays. */
export const JOB_PREFIXES = {
  low: ['Part-Time', 'Junior', 'Night-Shift', 'Temporary', 'Assistant', 'Apprentice'],
  mid: ['Senior', 'Professional', 'Lead', 'Full-Time', 'Corporate', 'Freelance'],
  high: ['Executive', 'Luxury', 'Celebrity', 'High-End', 'Elite', 'Global'],
  illegal: ['Shady', 'Underground', 'Cartel', 'Dark Web', 'Rogue', 'Notorious'],
} as const;
