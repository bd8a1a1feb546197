/** A moment on the red carpet, with a safe and a bold answer. */
interface Moment {
  /**
   * The scene that the two answers below respond to.
   */
  says: string;
  /**
   * The choice comes first and a short hint about it second, as in 'Stay humble' and 'Safe &
   * professional'. The tuple labels are mere names, so position alone tells the two apart.
   */
  safe: readonly [answer: string, line: string];
  bold: readonly [answer: string, line: string];
}

/**
 * A night stores its moment as a place in this list and stays in the career, so new moments belong
 * at the end. One inserted further up would give a night in progress a different scene.
 */
export const MOMENTS: readonly Moment[] = [
  {
    says: 'A reporter thrusts a mic in your face — the cameras are rolling.',
    safe: ['Stay humble', 'Safe & professional'],
    bold: ['Create a viral moment', 'High risk — High reward'],
  },
  {
    says: 'Your biggest rival steps onto the carpet right beside you.',
    safe: ['Ignore and walk on', 'Maintain composure'],
    bold: ['Pose together', 'Networking opportunity'],
  },
  {
    says: 'Paparazzi are screaming your name from every direction!',
    safe: ['Smile and wave', 'Classic, clean image'],
    bold: ['Mysterious pose', 'Bold statement look'],
  },
  {
    says: 'A director wants to film you for a documentary segment.',
    safe: ['Decline gracefully', 'Keep the mystique'],
    bold: ['Say yes on camera', 'Massive exposure'],
  },
  {
    says: "You're seated at the same table as an industry legend.",
    safe: ['Listen and observe', 'Absorb their wisdom'],
    bold: ['Pitch your story', 'Bold career move'],
  },
  {
    says: 'A major brand exec approaches you about a deal.',
    safe: ['Exchange contacts', 'Professional & clean'],
    bold: ['Negotiate on the spot', 'Risk it for the bag'],
  },
];
