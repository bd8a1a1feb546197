import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { ScreenHeader } from '../../../ui/screen-header';
import { fesAgo, fesYear } from '../calendar';
import { fesById } from '../catalogue.data';
import { fesPendingNight } from '../night/night';
import { FestivalArt } from '../pieces/art';
import type { FestivalArticle } from '../record';
import css from './paper.module.css';
import { way } from './way';

const ON_THE_FRONT_PAGE = 20;
const TEASER = 150;

/** All articles, newest first. */
export function PaperPage() {
  const news = state.fes.news.slice(0, ON_THE_FRONT_PAGE);
  return (
    <div class={`on-paper ${css.paper}`} data-theme="light">
      <ScreenHeader
        title="THE MUSIC WIRE"
        trailing={
          <button type="button" class={`finger ${css.dark}`} onClick={() => way.goToTab('season')}>
            SEASON
          </button>
        }
      />
      <div class={css.body}>
        <Tonight />
        <h2 class={css.title}>Music festivals</h2>
        <p class={css.date}>
          Week {state.week} · {fesYear()}
        </p>
        {news.length > 0 ? (
          news.map((article, place) => <Story key={article.id} article={article} isLead={place === 0} />)
        ) : (
          <div class={css.nothing}>
            <b>Nothing on the wire yet</b>
            <p>
              The desk covers festivals as they happen in your world — applications opening, lineups landing,
              who got booked. It fills up on its own.
            </p>
            <button type="button" class={`${css.dark} ${css.wide}`} onClick={() => way.goToTab('season')}>
              See the season
            </button>
          </div>
        )}
      </div>
    </div>
  );
}

/** A button to the festival at which the player is expected now. Nobody would look for it in the news. */
function Tonight() {
  const festival = fesById(fesPendingNight() ?? '');
  if (!festival) return null;
  return (
    <button
      type="button"
      class={css.tonight}
      style={{ '--accent': festival.accent }}
      onClick={() => open('goToFestival')}
    >
      <span>
        <b>You are on today</b>
        {festival.name}, {festival.city}
      </span>
      <Icon name="arrow-right" />
    </button>
  );
}

interface StoryProps {
  article: FestivalArticle;
  /** The newest article is shown in full width. */
  isLead: boolean;
}

function Story({ article, isLead }: StoryProps) {
  const { id, headline, week, accent, aboutPlayer } = article;
  return (
    <button
      type="button"
      class={`${css.story} ${isLead ? css.lead : ''}`}
      onClick={() => way.visit('article', { id })}
    >
      <span dir="auto" class={css.headline}>
        {headline}
      </span>
      <FestivalArt festival={pictured(article)} isThumb={!isLead} class={css.thumb} />
      <span class={css.teaser}>{teaserOf(article)}</span>
      <span class={css.meta}>
        {fesAgo(week)}
        {aboutPlayer && (
          <>
            {' · '}
            <b style={{ '--accent': accent }}>You</b>
          </>
        )}
      </span>
    </button>
  );
}

/** If a festival no longer exists, its name in the article is used. */
export const pictured = ({ fid, fname }: FestivalArticle) => fesById(fid) ?? { name: fname, accent: '#888' };

function teaserOf({ blocks }: FestivalArticle): string {
  const text = blocks.find(({ p }) => p)?.p ?? '';
  return text.length > TEASER ? `${text.slice(0, TEASER)}…` : text;
}
