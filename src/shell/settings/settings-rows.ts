import type { ComponentType } from 'preact';
import { careerMemory } from '../../core/this-career';

interface RowBase {
  icon: string;
  label: string;
  /** A short explanation, or the current state. */
  detail?: string | (() => string);
  id?: string;
  /** Shows the row only under this condition. */
  isShown?: () => boolean;
}

/** A row of the settings: an action, a switch, or a way to another page. */
export type SettingsRow = RowBase &
  (
    | { run: () => unknown; danger?: boolean }
    | { isOn: () => boolean; set: (isOn: boolean) => void }
    | { opens: string }
    /** A choice that has a form of its own. */
    | { draws: ComponentType }
    | {
        choices: readonly (readonly [id: string, name: string])[];
        chosen: () => string;
        choose: (id: string) => void;
      }
  );

export interface SettingsSection {
  title: string;
  /** Shown above the rows, for anything that doesn't fit into one. */
  first?: ComponentType;
  rows: readonly SettingsRow[];
}

export interface SettingsDirectory {
  front: readonly (readonly SettingsRow[])[];
  sections: readonly SettingsSection[];
}

let directory: SettingsDirectory = { front: [], sections: [] };

export const settingsDirectory = (): SettingsDirectory => directory;

/** Sets the contents of the settings. `wiring/` collects them from all subsystems. */
export function provideSettings(next: SettingsDirectory): void {
  directory = next;
}

/** The title of the open section. Empty on the first page of the settings. */
export const openSettingsSection = careerMemory(() => '');

/** Closes the open section. False if none is open. */
export function leaveSettingsSection(): boolean {
  const wasInside = openSettingsSection.value !== '';
  openSettingsSection.set('');
  return wasInside;
}
