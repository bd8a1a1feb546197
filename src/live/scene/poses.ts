const POSES = ['stands', 'shouts', 'sings', 'dances', 'reaches'] as const;
export type Pose = (typeof POSES)[number];

/** The angle of each joint relative to the one before it, in degrees, for each pose. */
const TURNED = {
  shin: [3, 5, 3, 21, 34],
  thigh: [-4, -9, -5, -48, -80],
  hips: [-5, -2, -6, 34, 39],
  freeThigh: [21, 22, 24, 48, 63],
  freeShin: [-18, -15, -17, -67, -74],
  foot: [2, -2, 1, 35, 16],
  chest: [9, 2, 15, 6, -20],
  head: [-7, -6, 10, -10, 6],
  arm: [23, 168, 53, 133, 108],
  forearm: [-25, -5, 60, -58, -40],
  micArm: [-41, 18, 42, 45, -14],
  micForearm: [180, 161, 160, 153, 167],
  mic: [178, 130, 94, 93, 177],
};
type Turns = Partial<Record<keyof typeof TURNED, number>>;

/** Both hands hold the guitar, but one is sometimes free to wave. */
const ON_THE_NECK: Turns = { micArm: 16, micForearm: -104 };
const ON_THE_STRINGS: Turns = { arm: 12, forearm: -75 };

export function jointsIn(pose: Pose, hasGuitar: boolean): (joint: keyof typeof TURNED) => number {
  const strums = pose === 'stands' || pose === 'dances';
  const held = hasGuitar ? { ...ON_THE_NECK, ...(strums && ON_THE_STRINGS) } : {};
  return (joint) => held[joint] ?? TURNED[joint][POSES.indexOf(pose)]!;
}

const IN_TURN = ['sings', 'dances', 'reaches', 'shouts'] as const;

/** The pose for a song by its place in the show. Neighbouring songs differ. */
export const poseAt = (place: number): Pose => IN_TURN[place % IN_TURN.length]!;
