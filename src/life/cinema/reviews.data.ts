/** Lines from film critics, by how much they liked it. */
export const CIN_REVIEW_LINES = {
  high: [
    'A confident production anchored by a commanding performance.',
    'Sharp direction and a lead performance with real emotional weight.',
    'A polished, memorable film that earns its biggest moments.',
  ],
  mid: [
    'An uneven film lifted by a committed cast.',
    'Familiar material, performed with enough conviction to work.',
    'The ambition is visible even when the execution slips.',
  ],
  low: [
    'A strained production that never finds a clear rhythm.',
    'The cast works hard, but the script gives them little room.',
    'Big intentions are buried under an unfocused production.',
  ],
} as const;
