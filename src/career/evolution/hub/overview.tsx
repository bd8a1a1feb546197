/*
 * Renders the summary section of the career hub: the level, four totals, the songs that are
 * popular again and three rows that open other career pages. The figures are worked out from the
 * current state during rendering and nothing is stored here. The level comes from ce2CareerLevel,
 * the trend from the career record, and the comebacks from the resurgences in that same record.
 */
import { formatCompact, withSign } from '../../../core/format';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { OwnSong } from '../../../music/catalog/own-song';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { RowFigure } from '../../../ui/song-row';
import { getPlayerAwardWinCount } from '../../awards/award-history';
import css from '../evolution.module.css';
import { cvtEnsureCareerEvolution } from '../record';
import { comebacksNow, resurging } from '../resurgences';
import { ce2CareerLevel } from './status';

/** Where the career stands, and the way to its trend, regions and festivals. */
export const Overview = () => (
  <>
    <SectionTitle title="Career Overview" />
    <Level />
    <dl class={css.records}>
      <Count name="Released songs" of={releasedSongs().length} />
      <Count name="Albums & projects" of={state.projects.filter(isReleased).length} />
      <Count name="Music videos" of={state.videos.length} />
      <Count name="Awards won" of={getPlayerAwardWinCount()} />
    </dl>
    <Resurgences />
    <div class="card mt-2 py-1">
      <SheetRow
        icon="tower-broadcast"
        value="Dynamic Industry Trends"
        line={cvtEnsureCareerEvolution().trend.name}
        chevron
        onClick={() => open('career-trends')}
      />
      <SheetRow
        icon="earth-americas"
        value="Regional Popularity"
        line="Countries and campaigns"
        chevron
        onClick={() => open('career-regions')}
      />
      <SheetRow
        icon="music"
        value="Festival System"
        line="Play for people who don't know you yet"
        chevron
        onClick={() => open('career-festivals')}
      />
    </div>
  </>
);

/**
 * Shows the result of ce2CareerLevel. The percentage is divided by 100 because the bar takes a
 * fraction: 50 becomes 0.5. Nothing is missing only on the last rung, since below it the next
 * threshold is always above the fans, so zero can stand for the highest level.
 */
function Level() {
  const { name, colour, missing, percent } = ce2CareerLevel();
  return (
    <section class="card">
      <p class="label">Current level</p>
      <div class="mt-2 mb-3 flex flex-wrap items-baseline justify-between gap-x-3">
        <p class="figure text-[28px] leading-tight" style={{ color: colour }}>
          {name}
        </p>
        <p class="figure text-[17px]">{percent}%</p>
      </div>
      <ProgressBar value={percent / 100} colour={colour} />
      <p class="small mt-2.5">
        {missing > 0
          ? sentence`${formatCompact(missing)} fans until the next career level.`
          : 'You have reached the highest career level.'}
      </p>
    </section>
  );
}

/**
 * One pair of figure and name. It belongs directly inside a dl, as in Overview, where HTML allows
 * a div around each pair.
 */
const Count = ({ name, of }: { name: string; of: number }) => (
  <div class="card">
    <dd class="figure text-[21px]">{formatCompact(of)}</dd>
    <dt class="small leading-tight">{name}</dt>
  </div>
);

/** Old songs that are successful again. */
function Resurgences() {
  // The number and the rows come from different lists. This set holds the ids of songs with an
  // active resurgence, while comebacksNow also drops songs that are gone or not released, so the
  // number can be higher than the rows. A new resurgence starts with a peakBoost of 0 and shows no
  // figure until playResurgences has counted its first streams.
  const count = resurging().size;
  return (
    <section class={`card mt-2 ${css.comeback}`}>
      <p class="font-[680]">
        {count === 1 ? '1 active catalog resurgence' : sentence`${count} active catalog resurgences`}
      </p>
      <p class="small mt-1.5">
        Catalog campaigns, fan loyalty and editions continue using the original Career Evolution systems.
      </p>
      {comebacksNow().map(({ song, resurgence: { id, icon, reason, peakBoost } }) => (
        <OwnSong
          key={id}
          song={song}
          line={`${icon} ${reason}`}
          trailing={
            peakBoost > 0 && <RowFigure figure={withSign(peakBoost)} unit="best week" tone="text-up" />
          }
        />
      ))}
    </section>
  );
}
