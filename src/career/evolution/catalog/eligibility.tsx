/*
 * Shows which editions the oldest released albums have, can have now or must wait for, and offers
 * the remaster. It reads the projects from the career state, so the filters of the song list have
 * no effect here. Ages and limits are both in weeks, and the limits come from AGAIN.
 */
import { counted } from '../../../common/counted';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { deluxeStateOf, reissueOf } from '../../../music/editions/deluxe-state';
import { EmptyState } from '../../../ui/empty-state';
import { Below } from '../../../ui/growing';
import { MainButton } from '../../../ui/main-button';
import { SectionTitle } from '../../../ui/section-title';
import { SongRow } from '../../../ui/song-row';
import { AGAIN, ce3CreateRemaster, isMadeAgain } from '../editions/again';
import { ceProjectAge, oldestFirst } from '../editions/albums';
import css from './catalog.module.css';

/**
 * The most albums shown, so newer ones may be missing from a large catalogue.
 */
const ALBUMS = 12;

/** The oldest albums, with the editions that each can have. Remasters are made here. */
export function EditionEligibility() {
  // The cut comes after the sorting, or it would keep the first albums in the career's order
  // instead of the oldest.
  const albums = oldestFirst(state.projects.filter(isReleased)).slice(0, ALBUMS);
  return (
    <>
      <SectionTitle title="Edition eligibility" aside="All timing uses game weeks" />
      {albums.length === 0 ? (
        <EmptyState icon="compact-disc" title="No released albums">
          Released projects will show their edition eligibility here.
        </EmptyState>
      ) : (
        <Below>
          {albums.map((album) => (
            <Album key={album.id} album={album} />
          ))}
        </Below>
      )}
    </>
  );
}

function Album({ album }: { album: Project }) {
  const age = ceProjectAge(album);
  const { remaster, anniversary } = AGAIN;
  // Used twice: for the Remaster cell and to hide the button once there is a remaster.
  const isRemastered = isMadeAgain('remaster', album);
  // Each cell has a name, whether the edition exists, and the age it needs. A limit of 0 means no
  // wait. An existing edition comes before any limit; otherwise a limit of 20 at an age of 15
  // would show 5w left.
  const cells = [
    ['Deluxe', deluxeStateOf(album).kind === 'exists', 0],
    ['Reissue', reissueOf(album) !== undefined, 0],
    ['Remaster', isRemastered, remaster.age],
    ['Anniversary', isMadeAgain('anniversary', album), anniversary.age],
  ] as const;
  // The price on the button is fixed text, so it doesn't follow a change of the remaster's cost.
  return (
    <section class="card mt-2 p-3!">
      <SongRow
        title={album.title || 'Untitled project'}
        cover={album.coverArt}
        line={`${counted(age, 'week')} since release`}
      />
      <dl class={css.cells}>
        {cells.map(([name, made, from]) => (
          <div key={name}>
            <dt class="font-[660]">{name}</dt>
            <dd class="text-ink-2">
              {made ? inSense('Created', 'an edition') : age >= from ? 'Available' : `${from - age}w left`}
            </dd>
          </div>
        ))}
      </dl>
      {age >= remaster.age && !isRemastered && (
        <div class="mt-2.5">
          <MainButton onClick={() => ce3CreateRemaster(album.id)}>CREATE REMASTER · $10K</MainButton>
        </div>
      )}
    </section>
  );
}
