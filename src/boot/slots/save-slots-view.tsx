import { EmptyState } from '../../ui/empty-state';
import { ScreenHeader } from '../../ui/screen-header';

export const SaveSlots = () => (
  <div class="flex h-full flex-col bg-night">
    <ScreenHeader title="Save Slots" />
    <div class="m-auto">
      <EmptyState icon="triangle-exclamation" title="Under Development">
        <p>
          Save Slots are currently being worked on.
          <br />
          This feature will be available in a future update.
        </p>
      </EmptyState>
    </div>
  </div>
);
