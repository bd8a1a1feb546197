import type { ComponentType } from 'preact';
import { careerMemory } from '../../core/this-career';

interface RowBase {
  icon: string;
  label: string;
  /** A short explanation, or how it stands now. */
  detail?: string | (() => string);
  id?: string;
  /** It depends on another row. */
  isShown?: () => boolean;
}

/** A line of the settings: something to do, to switch, or a page to open. */
export type SettingsRow = RowBase &
  (
    | { run: () => unknown; danger?: boolean /** To another screen. */; leads?: boolean }
    | { isOn: () => boolean; set: (isOn: boolean) => void }
    | { opens: string }
    | {
        choices: readonly (readonly [id: string, name: string])[];
        chosen: () => string;
        choose: (id: string) => void;
      }
  );

export interface SettingsSection {
  title: string;
  /** What takes more than a row, above them. */
  first?: ComponentType;
  rows: readonly SettingsRow[];
}

export interface SettingsDirectory {
  front: readonly (readonly SettingsRow[])[];
  sections: readonly SettingsSection[];
}

let directory: SettingsDirectory = { front: [], sections: [] };

export const settingsDirectory = (): SettingsDirectory => directory;

/** Subsystems keep their own settings; the list of them is put together in wiring/. */
export function provideSettings(next: SettingsDirectory): void {
  directory = next;
}

/** The title of the section on show; empty on the front page. */
export const openSettingsSection = careerMemory(() => '');

/** False on the front page. */
export function leaveSettingsSection(): boolean {
  const wasInside = openSettingsSection.value !== '';
  openSettingsSection.set('');
  return wasInside;
}
