/*
 * Shows the sample state of the session being made: without a sample, a row that opens the
 * browser, otherwise a card with title, rights status, fee and quality bonus. The component keeps
 * no state of its own. Its buttons call clearSampleLicense and removeSample, which change the
 * session, and the card is drawn from the session it is given.
 */
import { canPay } from '../../../common/price';
import { formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { inSense } from '../../../i18n/in-language';
import { Icon } from '../../../ui/icon';
import { SheetRow } from '../../../ui/sheet-row';
import { SAMPLE_POINTS } from '../quality';
import type { Session } from '../session';
import { clearSampleLicense, licenceFee, removeSample } from './samples';

/** The sample of the song, and whether its rights were bought. */
export function SampleBlock({ made: { sample } }: { made: Session }) {
  // Nothing chosen yet, so there is no fee or status to show and the whole block is the way into
  // the browser.
  if (!sample)
    return (
      <SheetRow
        icon="compact-disc"
        value="Sample a Track"
        line="Flip an existing song from the charts"
        chevron
        onClick={() => open('openSampleBrowser')}
      />
    );
  const { songTitle, artistName, cleared, ownSong, clearanceFee } = sample;
  // ownSong has to be tested first. chooseSample stores an own song as cleared too, so with the
  // tests swapped it would read "License paid" although nothing was paid.
  const fee = ownSong
    ? 'Your own song — free'
    : cleared
      ? 'License paid'
      : `Clearance: ${formatMoney(clearanceFee)}`;
  return (
    <div class="sheet-row items-start">
      <span class="icon-tile mt-0.5">
        <Icon name="compact-disc" />
      </span>
      <div class="min-w-0 flex-1">
        <p class="small flex justify-between gap-2">
          Sample Selected
          <b class={cleared ? 'text-up' : 'text-down'}>
            {cleared ? inSense('CLEARED', 'sample') : 'UNCLEARED'}
          </b>
        </p>
        <p dir="auto" class="truncate pt-0.5 leading-[1.25] font-[620]">
          "{songTitle}"
        </p>
        <p dir="auto" class="small truncate">
          {artistName}
        </p>
        <p class="small">
          {fee} · <span class="text-up">+{SAMPLE_POINTS[cleared ? 'cleared' : 'uncleared']} quality</span>
        </p>
        {!cleared && (
          <p class="small mt-1 text-balance">If you don't clear it, the song can be taken down.</p>
        )}
        <div class="mt-2.5 flex flex-wrap-reverse gap-2">
          {!cleared && (
            <SmallButton isMain isDim={!canPay(licenceFee(sample))} onClick={clearSampleLicense}>
              CLEAR SAMPLE
            </SmallButton>
          )}
          {/* Never where the other one was, so that nobody who goes on tapping throws away what they have just paid for. */}
          <span class="ml-auto">
            <SmallButton onClick={removeSample}>REMOVE</SmallButton>
          </span>
        </div>
      </div>
    </div>
  );
}

interface SmallButtonProps {
  children: string;
  isMain?: boolean;
  /**
   * Only changes the look. A dimmed button still takes taps, so clearSampleLicense runs and its
   * payment step answers a player who is short of cash.
   */
  isDim?: boolean;
  onClick: () => void;
}

/**
 * isMain picks the violet colours over the plain ones, and isDim adds its class on top of either.
 */
function SmallButton({ children, isMain, isDim, onClick }: SmallButtonProps) {
  return (
    <button
      type="button"
      class={`finger min-h-9 rounded-full px-4 text-[12px] font-bold tracking-wide active:opacity-60 ${isMain ? 'bg-violet-soft text-violet-pale' : 'bg-riser text-ink-2'} ${isDim ? 'out-of-reach' : ''}`}
      onClick={onClick}
    >
      {children}
    </button>
  );
}
