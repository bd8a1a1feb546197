/** The settings for the checksum of backups. Never change them, or all existing backups count as damaged. */
export const SEAL = {
  /** Only ASCII characters. */
  keyText: 'corvanta.backup/stage-door-key/7Qm2xV9tLr4K',
  seeds: [0x811c9dc5, 0x9e3779b9, 0x7f4a7c15],
  multipliers: [0x01000193, 0x85ebca6b, 0xc2b2ae35],
} as const;
