import { ScreenHeader } from '../../../ui/screen-header';

/** The channel in figures. */
export const AnalyticsPage = () => <ScreenHeader title="Channel Analytics" />;
