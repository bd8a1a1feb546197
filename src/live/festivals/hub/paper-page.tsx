/*
 * Draws the front page of the in-game newspaper from the articles in the shared state. `PaperPage`
 * takes the first articles of the list, and `Story` draws each as a button that opens the article
 * by its id. The page only reads the state. Its header leads out of the hub or over to the season
 * tab.
 */
import { firstLetters } from '../../../core/format';
import { state } from '../../../core/state';
import { stepOut } from '../../../shell/router/path';
import { ScreenHeader } from '../../../ui/screen-header';
import { fesAgo, fesWeekOfYear, fesYear } from '../calendar';
import { fesById } from '../catalogue.data';
import { FestivalArt } from '../pieces/art';
import type { FestivalArticle } from '../record';
import css from './paper.module.css';
import { way } from './way';

/**
 * Limits how many stories are drawn, not how many are stored.
 */
const ON_THE_FRONT_PAGE = 20;
/**
 * The longest teaser that is shown uncut, measured by the string's `length`.
 */
const TEASER = 150;

/** All articles, newest first. */
export function PaperPage() {
  // The list isn't sorted here. Newest first depends on `state.fes.news` being kept in that order,
  // and appending new articles at its end would hide them once there are more than 20.
  const news = state.fes.news.slice(0, ON_THE_FRONT_PAGE);
  return (
    <div class={`on-paper ${css.paper}`} data-theme="light">
      <ScreenHeader
        title="THE MUSIC WIRE"
        closes
        onBack={stepOut}
        trailing={
          <button type="button" class={`finger ${css.dark}`} onClick={() => way.goToTab('season')}>
            SEASON
          </button>
        }
      />
      <div class={css.body}>
        <h2 class={css.title}>Music festivals</h2>
        <p class={css.date}>
          Week {fesWeekOfYear()} · {fesYear()}
        </p>
        {news.length > 0 ? (
          news.map((article) => <Story key={article.id} article={article} />)
        ) : (
          <div class={css.nothing}>
            <b>Nothing on the wire yet</b>
            <p>
              The desk covers festivals as they happen in your world — applications opening, lineups landing,
              who got booked. It fills up on its own.
            </p>
          </div>
        )}
      </div>
    </div>
  );
}

function Story({ article }: { article: FestivalArticle }) {
  const { id, headline, week, accent, aboutPlayer } = article;
  // Only the id is passed on, not the article. The picture comes through `pictured`, so a story
  // about a festival that has left the catalogue still has a name and a colour to draw with.
  return (
    <button type="button" class={css.story} onClick={() => way.visit('article', { id })}>
      <span dir="auto" class={css.headline}>
        {headline}
      </span>
      <FestivalArt festival={pictured(article)} isThumb class={css.thumb} />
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
  // Takes the first block that has a non-empty `p` and passes over other blocks. An article
  // without one gets an empty teaser.
  const text = blocks.find(({ p }) => p)?.p ?? '';
  // With the limit of 150, a text of length 150 stays whole, and one of 151 is shortened and gets
  // an ellipsis.
  return text.length > TEASER ? `${firstLetters(text, TEASER)}…` : text;
}
