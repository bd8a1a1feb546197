import { onDemand } from '../../shell/on-demand';

/** Where a career begins. The launcher fetches it before it gives way. */
export const CreateScreen = onDemand(async () => (await import('./create-view')).CreateView);
