import { sameId } from '../../core/ids';
import type { Screens } from '../../core/page';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { CoverGlow } from '../../ui/cover-glow';
import { EmptyState } from '../../ui/empty-state';
import { FactList } from '../../ui/fact-list';
import { Plaque as Framed } from '../../ui/plaque';
import { ScreenHeader } from '../../ui/screen-header';
import { SectionTitle } from '../../ui/section-title';
import { TileLabel } from '../../ui/tile-label';
import { releaseLabelOf } from '../catalog/release-label';
import { type AwardWeek, historyOf } from './award-history';
import { awardWeek, awardWeekText, eventWeek, releaseWeek, weekText } from './award-weeks';
import css from './certifications.module.css';
import { HOME, plaquesOfWork } from './country-plaques';
import { awardLabel, chosenPlaque, hungIn } from './directory';
import { levelOf } from './ladder';
import { coverOf, creditOf, formatOf } from './work-facts';

/** A large plaque, with the history of its awards. */
export function PlaqueView({ id, type, country = null }: Screens['plaque']) {
  const works: readonly (Song | Project)[] = type === 'project' ? state.projects : state.songs;
  const work = works.find((each) => sameId(each.id, id));
  return (
    <div class={css.page}>
      <CoverGlow src={work && coverOf(work, type)} />
      <ScreenHeader
        title={work ? <bdi>{work.title}</bdi> : 'Certification'}
        line={work && <bdi>{creditOf(work, type)}</bdi>}
      />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it takes the focus, and keys have to scroll it. */}
      <div tabIndex={0} class={`custom-scroll -outline-offset-2 ${css.content}`}>
        {work ? (
          <Certificate work={work} type={type} country={country} />
        ) : (
          <EmptyState icon="record-vinyl" title="This release is no longer in your catalog." />
        )}
      </div>
    </div>
  );
}

interface CertificateProps {
  work: Song | Project;
  type: 'song' | 'project';
  country: string | null;
}

function Certificate({ work, type, country }: CertificateProps) {
  const plaque = chosenPlaque(plaquesOfWork(work, type), country);
  const { first, weeks, isIncomplete } = historyOf(work);
  const isAbroad = plaque && plaque.countryCode !== HOME;
  const line = plaque ? hungIn(plaque) : awardWeekText(awardWeek(work));
  const firstWeek = first ? awardWeekText(eventWeek(first)) : 'No MIAA award yet';
  const award = plaque ? awardLabel(plaque) : 'NOT CERTIFIED';
  return (
    <>
      {plaque && (
        <div class={css.lit}>
          <Framed
            metal={plaque.level}
            award={award}
            cover={coverOf(work, type)}
            size="var(--plaque)"
            engraving={{
              title: work.title,
              artist: creditOf(work, type),
              line,
            }}
          />
        </div>
      )}
      <div class="grid grid-cols-2 gap-2 large-text:grid-cols-1">
        <Award title="Current Certification" line={line} award={award} />
        <Award
          title="First Certification"
          line={isAbroad && first ? `General MIAA · ${firstWeek}` : firstWeek}
          award={first?.level ?? '—'}
        />
      </div>
      <div class="mt-2">
        <FactList
          facts={[
            ['Label', releaseLabelOf(work)],
            ['Format', formatOf(work, type)],
            ['Genre', work.genre || state.genre || '—'],
            ['Release week', weekText(releaseWeek(work))],
          ]}
        />
      </div>
      <SectionTitle title="Certification history" aside={isAbroad && 'General MIAA'} />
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

const Award = ({ title, line, award }: { title: string; line: string; award: string }) => (
  <div class="rounded-tile border border-line bg-stage p-3">
    <TileLabel>{title}</TileLabel>
    <p class={`title mt-2 text-[18px] ${css.award}`} data-metal={levelOf(award)}>
      {award}
    </p>
    <p class="small mt-1">{line}</p>
  </div>
);

const HistoryRow = ({ week, levels }: AwardWeek) => (
  <li>
    <span class="small">{awardWeekText(week)}</span>
    <span class={css.levels}>
      {levels.map((level) => (
        <b key={level} class={css.badge} data-metal={levelOf(level)}>
          {level}
        </b>
      ))}
    </span>
  </li>
);
