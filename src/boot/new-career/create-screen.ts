import { onDemand } from '../../shell/on-demand';

/** The screen for creating a career. It is loaded before the launcher closes. */
export const CreateScreen = onDemand(async () => (await import('./create-view')).CreateView);
