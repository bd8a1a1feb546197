import { useState } from 'preact/hooks';
import { chanceText, roughly } from '../../../common/likely';
import { inOneLine } from '../../../common/price';
import { formatCompact, formatMoney } from '../../../core/format';
import type { MusicVideo } from '../../../core/record/catalogue';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Fold } from '../../../ui/fold';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SheetRow } from '../../../ui/sheet-row';
import {
  chanceOfLicense,
  checkSubmission,
  firstYear,
  submitVideoToNetwatch,
  termsOfVideo,
  videosToLicense,
} from '../netwatch';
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

/**
 * Offers the video that Netwatch would most probably take, and says what it brings. Every video brings the same, so the
 * others are folded away.
 */
function Submission() {
  const [first, ...others] = videosToLicense();
  const [chosenId, choose] = useState(first?.id);
  if (!first) return null;
  const chosen = others.find(({ id }) => id === chosenId) ?? first;
  const submit = () => {
    submitVideoToNetwatch(chosen.id);
    closeBottomSheet();
  };
  const row = (video: MusicVideo, onClick?: () => void) => (
    <SheetRow
      key={video.id}
      picture={<Cover src={video.cover ?? video.thumbnail} size={44} />}
      value={<bdi>{video.title}</bdi>}
      line={`${formatCompact(video.views)} Views`}
      trailing={<b class="figure text-[17px]">{chanceText(chanceOfLicense(video))}</b>}
      onClick={onClick}
    />
  );
  return (
    <div class={`flex flex-col gap-2 ${css.netwatchColours}`}>
      <p class="small mb-2">
        Submit your music videos for licensing. High views and buzz increase the approval chance. Netwatch
        looks at one video every twelve weeks.
      </p>
      <div>{row(chosen)}</div>
      {others.length > 0 && (
        <Fold title="Other videos">
          {() =>
            [first, ...others]
              .filter((video) => video !== chosen)
              .map((video) => row(video, () => choose(video.id)))
          }
        </Fold>
      )}
      <div class="sheet-dock">
        <SubmitButton chance={chanceOfLicense(chosen)} onClick={submit} />
      </div>
    </div>
  );
}

/** A sure no isn't what a bright button should lead to. */
const SubmitButton = ({ chance, onClick }: { chance: number; onClick: () => void }) =>
  chance > 0 ? (
    <MainButton onClick={onClick}>
      {inOneLine('Submit', sentence`about +$${roughly(firstYear(termsOfVideo()))} in a year`)}
    </MainButton>
  ) : (
    <PlainButton onClick={onClick}>{inOneLine('Submit', chanceText(0))}</PlainButton>
  );
