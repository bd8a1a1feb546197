interface ReportedDevice {
  deviceMemory?: number;
  hardwareConcurrency?: number;
}

/** What the device says of itself: its memory in GB, and its processors. One that keeps it to itself counts as strong. */
export function device(): { memory: number; processors: number } {
  const { deviceMemory, hardwareConcurrency } = (globalThis.navigator ?? {}) as ReportedDevice;
  return { memory: deviceMemory || 8, processors: hardwareConcurrency || 8 };
}
