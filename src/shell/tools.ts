import type { ComponentType } from 'preact';

/**
 * The two tabs of the Memberships screen and their sections. The tabs have the keys by which other screens ask for
 * them.
 */
export const TOOL_SECTIONS = {
  premium: ['Member rewards', 'Weekly creator controls', 'Creator suite', 'Protection & style'],
  mogul: ['Your music', 'Perks', 'Your career', 'Cash & reach', 'Style'],
} as const;

export type ToolTab = keyof typeof TOOL_SECTIONS;

interface ToolPlace {
  section: (typeof TOOL_SECTIONS)[ToolTab][number];
  /** The order in its section, lowest first. Use steps of ten to leave room for others. */
  place: number;
  isShown?: () => boolean;
}

interface ToolRow extends ToolPlace {
  icon: string;
  name: string;
  /** What the tool does, or how it is set now. */
  line: string | (() => string);
}

/** An entry of the Memberships screen: a tool that opens, a switch, or a card that draws itself. */
export type Tool =
  | (ToolRow & { opens: () => unknown })
  | (ToolRow & { isOn: () => boolean; set: (isOn: boolean) => void })
  | (ToolPlace & { draw: ComponentType });
