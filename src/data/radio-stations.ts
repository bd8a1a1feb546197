/** Who plays music on the air. A week of medium rotation brings about seven times the impact in plays. */
export const RADIO_STATIONS = [
  { id: 'local', impact: 1_000 },
  { id: 'college', impact: 5_000 },
  { id: 'national', impact: 50_000 },
  { id: 'global', impact: 200_000 },
] as const;
