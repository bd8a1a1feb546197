/** What the player chose for this career. Absent until something was chosen. */
export interface Settings {
  /** Notices are kept in the history but not shown. */
  notificationsOff?: boolean;
  disableNPCChirps?: boolean;
  homeBgImage?: string | null;
  autoSubmitAwards?: boolean;
  /** On unless it says false. */
  mogulInfiniteEnergy?: boolean;
  mogulTheme?: boolean;
  uiFont?: string;
  textSize?: string | number;
  performanceProfile?: string;
  [field: string]: unknown;
}

export interface SettingsFields {
  settings?: Settings;
}
