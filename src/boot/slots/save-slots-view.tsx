import { Icon } from '../../ui/icon';
import { ScreenHeader } from '../../ui/screen-header';

export function SaveSlotsView() {
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Save Slots" />
      <div class="flex flex-1 flex-col items-center justify-center px-8 pb-24 text-center">
        <Icon name="triangle-exclamation" class="text-[56px] text-hype" />
        <h2 class="title mt-5">Under Development</h2>
        <p class="mt-2 text-body text-ink-2">
          Save Slots are currently being worked on.
          <br />
          This feature will be available in a future update.
        </p>
      </div>
    </div>
  );
}
