/*
 * Shows the player's licensed titles with their weekly revenue, and lets the player offer another
 * video. The button runs a check and opens a modal with the videos that can be licensed. Choosing
 * one closes that modal and hands the id to the submission code, so the verdict is not made here.
 * The library is read from the state at each drawing, and the answer component turns a verdict
 * into words.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { Searchable } from '../../../music/catalog/searchable';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Unrolling } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SheetRow } from '../../../ui/sheet-row';
import { checkSubmission, submitVideoToNetwatch, videosToLicense } from '../netwatch';
import css from './cinema.module.css';
import { FilmPoster } from './poster';

/** The streaming service for films. */
export function NetwatchPage() {
  // Genre and cover may be missing from a title. FilmPoster asks for both as strings, so the list
  // below fills them in before passing them on.
  const { netwatchLibrary: titles } = state;
  // Added up from the titles at each drawing and not stored, so it agrees with the amounts on the
  // shelf. Titles earning 1200 and 800 give 2000; the starting 0 covers an empty library.
  const weekly = titles.reduce((sum, { weeklyRevenue }) => sum + weeklyRevenue, 0);
  return (
    <div class={`${css.netwatch} ${css.netwatchColours}`}>
      <ScreenHeader
        title="Netwatch"
        trailing={
          <b id="netwatch-revenue-display" class="text-(--app)">
            {formatMoney(weekly)}/wk
          </b>
        }
      />
      <div class="px-edge">
        <div class={css.banner}>
          <span aria-hidden="true" class={css.sign}>
            NETWATCH
          </span>
          <h2 class="figure text-[30px]">Creator Hub</h2>
          <p class="small mt-2">Distribute your content to the world.</p>
        </div>
        <div class="mt-6 mb-3 flex items-center justify-between gap-3">
          <h2 class="title">Your Library</h2>
          <button
            type="button"
            class="finger rounded-full bg-(--app) px-4 py-2 font-[680] text-(--on-button) text-[14px]"
            onClick={submit}
          >
            Submit Video
          </button>
        </div>
        {titles.length === 0 && <EmptyState icon="tv" title="No content on Netwatch yet." />}
        <ul class={css.shelf}>
          {titles.map(({ id, title, genre = '', cover, type, totalViews, weeklyRevenue }) => (
            <li key={id}>
              <span class={css.still}>
                <FilmPoster film={{ title, genre, poster: cover ?? '' }} width="100%" />
                <i>HD</i>
              </span>
              <b dir="auto" class="mt-2 line-clamp-2 break-words font-[680] leading-[1.2]">
                {title}
              </b>
              <span class="small mt-1 block">
                {type} • {formatCompact(totalViews)} Views
              </span>
              <b class="mt-0.5 block text-[13px] text-up">+${formatCompact(weeklyRevenue)} / wk</b>
            </li>
          ))}
        </ul>
      </div>
    </div>
  );
}

function submit(): void {
  // Comes before the modal, whose list is fetched when it is drawn. Nothing returned here is read,
  // so the modal follows unless the check throws.
  checkSubmission();
  showModal('Submit to Netwatch', Submission);
}

/**
 * The colour class is repeated here because the modal is not drawn inside the page's own element,
 * where that class is set. `cover` is preferred for the picture, and `thumbnail` steps in when it
 * is null or undefined.
 */
const Submission = () => (
  <div class={css.netwatchColours}>
    <p class="small mb-2">
      Submit your music videos for licensing.
      <br />
      High views and quality increase approval chance.
    </p>
    <Searchable works={videosToLicense()} label="Search this list">
      {(found) => (
        <Unrolling items={found} onePhone={12}>
          {({ id, title, cover, thumbnail, views }) => (
            <SheetRow
              key={id}
              picture={<Cover src={cover ?? thumbnail} size={44} />}
              value={<bdi>{title}</bdi>}
              line={`${formatCompact(views)} Views`}
              onClick={() => {
                // The list has to close first. Closing after the submission would also take away a
                // modal that the submission had opened.
                closeModal();
                // Just the id goes on; the views and title drawn in the row play no part in the
                // call.
                submitVideoToNetwatch(id);
              }}
            />
          )}
        </Unrolling>
      )}
    </Searchable>
  </div>
);

interface NetwatchAnswerProps {
  title: string;
  /**
   * True for a video that was accepted. It switches icon, colour and all the wording at once.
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
