/*
 * Shows one work with its score, the share of each band and a line from each magazine. Only the
 * score is stored with the work: `panelOf` derives the five single scores from it, and `bandOf`
 * turns each into a colour and a sentence. The work is looked up afresh by kind and id on every
 * draw.
 */
import { open } from '../../core/page';
import { asNamed } from '../../i18n/in-language';
import { useLeaveIfGone } from '../../shell/phone/app-pages';
import { Cover } from '../../ui/cover';
import { BarButton, PictureBar } from '../../ui/picture-bar';
import { ratedWork } from './filters';
import { MAGAZINES, SAID } from './magazines.data';
import { ScoreTile } from './pieces';
import css from './ratecritic.module.css';
import { aboutWork, type Band, bandOf, panelOf, releaseText, verdictOn } from './scores';
import { type Pages, way } from './way';

/**
 * Every band gets its row, even one that no magazine falls into, which then shows 0%.
 */
const BANDS: readonly (readonly [Band, string])[] = [
  ['positive', 'Positive Ratings'],
  ['mixed', 'Mixed Ratings'],
  ['negative', 'Negative Ratings'],
];

/** One work, with what each magazine makes of it. */
export function ScoresPage({ kind, id }: Pages['scores']) {
  const work = ratedWork(kind, id);
  // Must run on every draw, so it stands before the return for a missing work.
  useLeaveIfGone(work);
  if (!work) return null;
  const { title, artist, genre, cover, score } = work;
  // Sorted from strict to kind, as MAGAZINES is, and of the same length. The list at the bottom
  // pairs the two by index, so a sixth magazine would need a sixth score in `panelOf`.
  const panel = panelOf(score);
  // Albums are kept as projects, so each kind has its own details page and the id alone wouldn't
  // tell which to open.
  const openWork = () =>
    kind === 'album' ? open('showProjectDetails', { id: work.id }) : open('showSongDetails', { id: work.id });
  return (
    <div class={css.page}>
      <PictureBar title={asNamed(title)} class={css.plain}>
        <BarButton label="Exit review" icon="xmark" onClick={() => way.returnTo('list')} />
      </PictureBar>
      <header class={css.top}>
        <button type="button" aria-label={`Open ${title}`} onClick={openWork}>
          <Cover src={cover} size={168} radius={6} />
        </button>
        <h1 dir="auto">{title}</h1>
        <p>
          <bdi>{artist}</bdi> | Released {releaseText(work)}
        </p>
      </header>
      <section class={css.verdict}>
        <ScoreTile score={score} isBig />
        <div>
          <b class={css.word}>Critic score</b>
          <span>{panel.length} simulated reviews</span>
        </div>
      </section>
      <p class={css.story}>
        <span>
          Genre: <b>{genre || 'Music'}</b>
          <br />
          Release type: <b>{kind}</b>
        </span>
        {aboutWork(work)}
      </p>
      <h2>Critic Reviews ({panel.length})</h2>
      <section class={css.verdict}>
        <ScoreTile score={score} />
        <div>
          <span>Critic score</span>
          <b class={`${css.word} ${css[`${bandOf(score)}Text`]}`}>{verdictOn(score)}</b>
        </div>
      </section>
      {BANDS.map(([band, name]) => {
        // A score of 81 gives the panel 69, 75, 81, 87, 93: four are positive and one is mixed.
        const count = panel.filter((each) => bandOf(each) === band).length;
        // The panel is never empty, so the division holds. With five scores the shares go in steps
        // of 20 and add up to 100, here 80%, 20% and 0%.
        const percent = Math.round((100 * count) / panel.length);
        return (
          <div key={band} class={css.share}>
            <span>
              {count} {name}
            </span>
            <span class={css.track}>
              <i class={css[band]} style={{ width: `${percent}%` }} />
            </span>
            <b>{percent}%</b>
          </div>
        );
      })}
      <p class={css.note}>
        A simulated critic panel derived from this release’s quality. These are game reviews, not real
        publications.
      </p>
      <ul class={css.magazines}>
        {MAGAZINES.map((name, place) => (
          <li key={name}>
            <ScoreTile score={panel[place]!} />
            <span>
              <b>{name}</b>
              {SAID[bandOf(panel[place]!)]}
            </span>
          </li>
        ))}
      </ul>
    </div>
  );
}
