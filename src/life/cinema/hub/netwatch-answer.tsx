/*
 * Draws the reply to a submitted video as the content of a modal, which its button closes. It
 * decides nothing itself: the caller hands in the title and the outcome.
 */
import { sentence } from '../../../i18n/sentence';
import { closeModal } from '../../../shell/overlays/modal';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';

interface NetwatchAnswerProps {
  title: string;
  /**
   * Picks icon, colour, headline and both texts together, so the parts of the answer cannot
   * contradict each other.
   */
  isLicensed: boolean;
}

/** What Netwatch says to a video. */
export const NetwatchAnswer = ({ title, isLicensed }: NetwatchAnswerProps) => (
  <div class="text-center">
    <Icon
      name={isLicensed ? 'tv' : 'film'}
      class={`my-2 text-[34px] ${isLicensed ? 'text-up' : 'text-ink-3'}`}
    />
    <p class="title my-3">{isLicensed ? '“We love it!”' : '“Not for us.”'}</p>
    <p>
      {isLicensed
        ? sentence`“${<bdi>{title}</bdi>}” has been added to the Netwatch library.`
        : sentence`Netwatch declined to license “${<bdi>{title}</bdi>}”.`}
    </p>
    <p class="small mt-3 mb-4">
      {isLicensed ? 'Starting Revenue: Active Next Week' : 'Try again when the video has more views.'}
    </p>
    <MainButton onClick={closeModal}>OK</MainButton>
  </div>
);
