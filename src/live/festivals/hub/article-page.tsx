/*
 * Shows one stored article as a magazine page. The texts come finished from the article, while the
 * venue, city and flag are looked up in the catalogue by the festival's id.
 */
import { state } from '../../../core/state';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { ScreenHeader } from '../../../ui/screen-header';
import { fesAgo, fesWoyOf } from '../calendar';
import { fesById } from '../catalogue.data';
import { FestivalArt } from '../pieces/art';
import css from './paper.module.css';
import { pictured } from './paper-page';
import { type Pages, showFestival } from './way';

export function ArticlePage({ id }: Pages['article']) {
  const article = state.fes.news.find((each) => each.id === id);
  // The list of news has a maximum length, so an open article can drop out of it. The hook has to
  // run before the early return, because hooks must be called in the same order on every render.
  useLeaveIfGone(article);
  if (!article) return null;
  const { fid, fname, accent, outlet, headline, standfirst, blocks, week, year } = article;
  // If the catalogue has no such festival, the caption shows the name stored with the article.
  const festival = fesById(fid);
  // The first block with a paragraph becomes the lede, even if a heading stands before it. The
  // list below leaves out that same object, so the text doesn't appear twice.
  const lede = blocks.find(({ p }) => p);
  return (
    <div class={`on-paper ${css.paper}`} data-theme="light">
      <ScreenHeader title={outlet.toUpperCase()} isMasthead />
      <FestivalArt festival={pictured(article)} class={css.banner} />
      <article class={css.body}>
        <p class={css.caption}>
          {festival ? (
            <>
              <bdi>{festival.venue}</bdi>, {festival.city} {festival.flag}
            </>
          ) : (
            fname
          )}
        </p>
        <span class={css.pill} style={{ '--accent': accent }}>
          {fname}
        </span>
        <h1 dir="auto" class={css.title}>
          {headline}
        </h1>
        <p dir="auto" class={css.standfirst}>
          {standfirst}
        </p>
        {lede && (
          <p dir="auto" class={css.lede}>
            {lede.p}
          </p>
        )}
        {blocks
          .filter((block) => block !== lede)
          .map(({ h, p }, place) =>
            h ? (
              <h2 key={place} dir="auto">
                {h}
              </h2>
            ) : (
              <p key={place} dir="auto">
                {p}
              </p>
            ),
          )}
        <p class={css.imprint}>
          {outlet} · {fesAgo(week)} · Week {fesWoyOf(week)}, {year}
        </p>
        <button type="button" class={`${css.dark} ${css.wide}`} onClick={() => showFestival(fid)}>
          Open {fname}
        </button>
      </article>
    </div>
  );
}
