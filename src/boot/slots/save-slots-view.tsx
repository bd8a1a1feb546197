/*
 * Shows a page with a fixed notice that save slots are still being worked on, without reading or
 * changing a career.
 */
import { EmptyState } from '../../ui/empty-state';
import { Page } from '../../ui/page';

export const SaveSlots = () => (
  <Page title="Save Slots">
    <div class="grid h-full place-content-center">
      <EmptyState icon="triangle-exclamation" title="Under Development">
        <p>
          Save Slots are currently being worked on.
          <br />
          This feature will be available in a future update.
        </p>
      </EmptyState>
    </div>
  </Page>
);
