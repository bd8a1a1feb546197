import { formatCompact, formatMoney } from '../../../core/format';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SheetRow } from '../../../ui/sheet-row';
import { checkSubmission, submitVideoToNetwatch, videosToLicense } from '../netwatch';
import css from './cinema.module.css';
import { FilmPoster } from './poster';

/** The streaming service for films. */
export function NetwatchPage() {
  const { netwatchLibrary: titles } = state;
  const weekly = titles.reduce((sum, { weeklyRevenue }) => sum + weeklyRevenue, 0);
  const submit = () => {
    checkSubmission();
    openSheet('Submit to Netwatch', Submission);
  };
  return (
    <div class={`${css.netwatch} ${css.netwatchColours}`}>
      <ScreenHeader title={<span class={css.sign}>Netwatch</span>} />
      <div class="px-edge">
        <h2 class="figure mt-4 text-[30px]">Creator Hub</h2>
        <p class="small mt-2">Distribute your content to the world.</p>
        <p class="mt-5 mb-6">
          <b class="figure block text-[44px] text-(--app)">{formatMoney(weekly)}</b>
          <span class="small">last week, for you</span>
        </p>
        <MainButton obstacle={whyNot(checkSubmission)} onClick={submit}>
          Submit Video
        </MainButton>
        <h2 class="title mt-7 mb-3">Your Library</h2>
        {titles.length === 0 && (
          <EmptyState icon="tv" title="No content on Netwatch yet.">
            Films with a hybrid or streaming release end up here, and earn every week.
          </EmptyState>
        )}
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
              <b class="mt-0.5 block text-[13px] text-up">+${formatCompact(weeklyRevenue)} a week</b>
            </li>
          ))}
        </ul>
      </div>
    </div>
  );
}

const Submission = () => (
  <div class={css.netwatchColours}>
    <p class="small mb-2">
      Submit your music videos for licensing.
      <br />
      High views and quality increase approval chance.
    </p>
    {videosToLicense().map(({ id, title, cover, thumbnail, views }) => (
      <SheetRow
        key={id}
        picture={<Cover src={cover ?? thumbnail} size={44} />}
        value={<bdi>{title}</bdi>}
        line={`${formatCompact(views)} Views`}
        onClick={() => {
          submitVideoToNetwatch(id);
          closeBottomSheet();
        }}
      />
    ))}
  </div>
);
