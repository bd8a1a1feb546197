/*
 * Shows one song or album with its facts, its current and first award and its history by week.
 * PlaqueView finds the work in the career by id and type, and Certificate gathers what the page
 * needs: the plaque for the wanted country, the history and the week texts. Award and HistoryRow
 * only draw what they are handed. The plaque depends on the country, while weeks and history
 * belong to the work as a whole.
 */
import { useEffect } from 'preact/hooks';
import { sameId } from '../../core/ids';
import type { Screens } from '../../core/page';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { textOrName } from '../../i18n/in-language';
import { goBack, stepOut } from '../../shell/router/path';
import { Page } from '../../ui/page';
import { SectionTitle } from '../../ui/section-title';
import { TileLabel } from '../../ui/tile-label';
import { releaseLabelOf } from '../catalog/release-label';
import { type AwardWeek, historyOf } from './award-history';
import { awardWeek, eventWeek, releaseWeek, weekText } from './award-weeks';
import css from './certifications.module.css';
import { type Plaque, plaquesOfWork } from './country-plaques';
import { artistName, awardLabel, chosenPlaque, formatOf } from './directory';
import { levelOf } from './ladder';
import { Medal } from './medal';

/** A song or album with all its awards, week by week. */
export function PlaqueView({ id, type, country = null }: Screens['plaque']) {
  // The type picks the list to search, so an id passed with the wrong type finds nothing or
  // another work.
  const works: readonly (Song | Project)[] = type === 'project' ? state.projects : state.songs;
  const work = works.find((each) => sameId(each.id, id));
  // A release that was deleted has nothing to show.
  useEffect(() => void (work || stepOut()), [work]);
  // Has to stay below the effect, as hooks must run in the same order on each drawing. It also
  // keeps the page empty until stepOut has taken the player away.
  if (!work) return null;
  return (
    <div class={css.page}>
      <Page
        title={<bdi>{work.title}</bdi>}
        line={<bdi>{artistName()}</bdi>}
        closes="Close details"
        onBack={goBack}
      >
        <Certificate work={work} type={type} country={country} />
      </Page>
    </div>
  );
}

interface CertificateProps {
  work: Song | Project;
  type: 'song' | 'project';
  country: string | null;
}

function Certificate({ work, type, country }: CertificateProps) {
  // A plaque of the wanted country wins even over a higher one elsewhere: for JP, a Gold from
  // there beats a Platinum from the US. If that country has none, the highest of all is shown.
  // Without any plaque the result is undefined and the page says "NOT CERTIFIED".
  const plaque = chosenPlaque(plaquesOfWork(work, type), country);
  // An empty list of weeks is replaced by a sentence below. The note about missing weeks is
  // separate and can appear along with recorded ones.
  const { first, weeks, isIncomplete } = historyOf(work);
  // A work without a genre falls back to that of the career, then to a dash.
  const facts = [
    ['Label', releaseLabelOf(work)],
    ['Format', formatOf(work, type)],
    ['Genre', work.genre || state.genre || '—'],
    ['Release week', weekText(releaseWeek(work))],
  ] as const;
  return (
    <>
      <dl class="mb-2 grid grid-cols-2 gap-2">
        {facts.map(([name, value]) => (
          <div key={name} class="min-w-0 rounded-tile bg-stage p-3">
            <dt class="small">{name}</dt>
            <dd dir="auto" class="mt-1 break-words font-[640] text-[14px]">
              {textOrName(value)}
            </dd>
          </div>
        ))}
      </dl>
      <div class="grid grid-cols-2 gap-2 large-text:grid-cols-1">
        <Award
          title="Current Certification"
          week={awardWeek(work)}
          award={plaque ? awardLabel(plaque) : 'NOT CERTIFIED'}
          plaque={plaque}
        />
        <Award
          title="First Certification"
          week={first ? eventWeek(first) : null}
          award={first?.level ?? '—'}
        />
      </div>
      <SectionTitle title="Certification history" />
      {weeks.length > 0 ? (
        <ol class={css.history}>
          {weeks.map((each, place) => (
            <HistoryRow key={place} {...each} />
          ))}
        </ol>
      ) : (
        <p class="small">No certification history is recorded yet.</p>
      )}
      {isIncomplete && (
        <p class="small mt-3 text-ink-3">Some older milestone weeks were not recorded in this save.</p>
      )}
    </>
  );
}

interface AwardProps {
  title: string;
  week: number | null;
  award: string;
  /**
   * Given for the current award only, which is why the first one is drawn without a medal.
   */
  plaque?: Plaque;
}

/**
 * The metal is read back from the text, so "2× PLATINUM" is coloured as Platinum. For a dash
 * levelOf finds no level, and the attribute is left out.
 */
const Award = ({ title, week, award, plaque }: AwardProps) => (
  <section class="label-tile">
    <TileLabel>{title}</TileLabel>
    <div class="min-w-0">
      <p class="small">Week</p>
      <p class="text-[14px] leading-tight">{weekText(week)}</p>
      <p class={`title mt-2 text-[18px] ${css.award}`} data-metal={levelOf(award)}>
        {award}
      </p>
      {plaque && (
        <div class="mt-3">
          <Medal level={plaque.level} award={award} />
        </div>
      )}
    </div>
  </section>
);

/**
 * The level is the key of its badge, so a week must not name the same level twice. The weeks
 * themselves are keyed by place, because a week can be null.
 */
const HistoryRow = ({ week, levels }: AwardWeek) => (
  <li>
    <span class="small">{weekText(week)}</span>
    <span class={css.levels}>
      {levels.map((level) => (
        <b key={level} class={css.badge} data-metal={levelOf(level)}>
          {level}
        </b>
      ))}
    </span>
  </li>
);
