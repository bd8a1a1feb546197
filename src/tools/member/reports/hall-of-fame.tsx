import { RecordCards } from '../../../career/achievements/record-cards';
import { ScreenHeader } from '../../../ui/screen-header';

export const HallOfFame = () => (
  <div class="flex h-full flex-col bg-night">
    <ScreenHeader title="Global Rankings" />
    {/* biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it takes the focus, and keys have to scroll it. */}
    <div tabIndex={0} class="-outline-offset-2 custom-scroll min-h-0 flex-1 px-edge pb-8">
      <h2 class="figure mt-3 text-[32px]">Hall of Fame</h2>
      <p class="mt-2 mb-5 text-balance text-ink-2">Compare your career against the greatest to ever do it.</p>
      <RecordCards />
    </div>
  </div>
);
