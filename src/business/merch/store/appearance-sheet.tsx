/*
 * Opens a sheet where the player picks the background of the merch page from PAGE_COLORS. A tap on
 * a colour applies it at once through ms4SetPageColor, with no button to confirm. The last row
 * leads on to the full store.
 */
import { open } from '../../../core/page';
import { closeBottomSheet, openPaperSheet } from '../../../shell/overlays/sheet';
import { SheetRow } from '../../../ui/sheet-row';
import { Tick } from '../../../ui/tick';
import { ms4SetPageColor, PAGE_COLORS, pageColor } from '../appearance';

/** Lets the player change the look of the store. */
export const openAppearance = (): void =>
  openPaperSheet(pageColor, ['STORE SETTINGS', 'Make it yours'], AppearanceSheet);

function AppearanceSheet() {
  // The current colour decides which tile is ticked. If it isn't in PAGE_COLORS, no tile is.
  const shown = pageColor();
  // Closes the sheet first, so that it doesn't stay open over the page that follows.
  const showAll = () => {
    closeBottomSheet();
    open('openMerchWardrobe');
  };
  return (
    <>
      <p class="text-ink-2">Choose the background colour for your merch page.</p>
      <div class="mt-4 mb-5 grid grid-cols-3 gap-3">
        {PAGE_COLORS.map(([colour, label]) => (
          <button
            key={colour}
            type="button"
            aria-pressed={colour === shown}
            class="relative h-[72px] rounded-tile border border-line p-2 text-left font-[640] text-[#110e18] text-small"
            style={{ background: colour }}
            onClick={() => ms4SetPageColor(colour)}
          >
            {label}
            <span class="absolute right-2 bottom-2">{colour === shown && <Tick isOn />}</span>
          </button>
        ))}
      </div>
      <SheetRow
        icon="shirt"
        value="Full Store"
        line="Every product with its stock, on one page"
        chevron
        onClick={showAll}
      />
    </>
  );
}
