import { EmptyState } from '../../../ui/empty-state';
import { ScreenHeader } from '../../../ui/screen-header';
import { CreateButton } from '../pieces/create-button';

/** Every post is a photo, so this page is always empty. */
export const ReelsPage = () => (
  <>
    <ScreenHeader title="Reels" trailing={<CreateButton />} />
    <EmptyState icon="clapperboard" title="No reels yet">
      Video posts you share will show up here.
    </EmptyState>
  </>
);
