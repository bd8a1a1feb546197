import { EmptyState } from '../../../ui/empty-state';
import { ScreenHeader } from '../../../ui/screen-header';

/** Every post is a photo, so this page is always empty. */
export const ReelsPage = () => (
  <>
    <ScreenHeader title="Reels" />
    <EmptyState icon="clapperboard" title="No reels yet">
      Video posts you share will show up here.
    </EmptyState>
  </>
);
