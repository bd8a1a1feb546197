/*
 * Fills the modal that follows a release, either of an album or of an artist's first single. The
 * exported functions hand showModal a component and its props, and that component looks the song
 * or album up by id when it renders. Both kinds then share one frame with the sleeve, title,
 * credit and a button that closes the modal. The figures for buzz and presales arrive with the
 * news; only the presale money is worked out here, as units times PRESALE_PRICE.
 */
import type { ComponentChildren } from 'preact';
import { counted } from '../../../common/counted';
import { albumCredit, songArtists } from '../../../common/credits';
import { formatCompact, formatMoney } from '../../../core/format';
import { sentence } from '../../../i18n/sentence';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { MainButton } from '../../../ui/main-button';
import { Pill } from '../../../ui/pill';
import { SheetRow } from '../../../ui/sheet-row';
import { textSize } from '../../../ui/text-size';
import { projectWith, songWith } from '../../catalog/find';
import css from './album-release.module.css';
import { RecordSleeve } from './record-sleeve';
import { PRESALE_PRICE, type ReleaseNews } from './release-album';

/** Shows a message after a release. If several albums came out by themselves, the messages follow one after another. */
export const celebrateRelease = (news: ReleaseNews): void =>
  showModal('Release Successful', ReleaseSuccessful, news);

/** The first song of an artist gets the card of an album. */
export const celebrateFirstSingle = ({ id }: { id: number }): void =>
  showModal('Release Successful', FirstSingleOut, { id });

/**
 * Renders nothing if songWith finds no song for the id.
 */
function FirstSingleOut({ id }: { id: number }) {
  const song = songWith(id);
  return (
    song && (
      <Celebration cover={song.coverArt} title={song.title} artists={songArtists(song)}>
        <p class="mt-4 text-ink">The whole world can hear your first song.</p>
      </Celebration>
    )
  );
}

/**
 * The block under the pills opens if presales or beatsBuzz is above 0, and each row then checks
 * its own figure. With presales 0 and beatsBuzz 80 the sum is 80, so the rollout row stands there
 * alone.
 */
function ReleaseSuccessful({ id, buzzGain, presales, beats, beatsBuzz }: ReleaseNews) {
  const project = projectWith(id);
  if (!project) return null;
  return (
    <Celebration cover={project.coverArt} title={project.title} artists={albumCredit(project)}>
      <div class="mt-4 flex flex-wrap justify-center gap-2">
        <Pill icon="arrow-trend-up">Audience Growing</Pill>
        <Pill icon="fire">+{buzzGain} Buzz</Pill>
      </div>
      {presales + beatsBuzz > 0 && (
        <div class="mt-4 text-start">
          {presales > 0 && (
            <SheetRow
              icon="bookmark"
              value={sentence`${formatCompact(presales)} presale units sold`}
              line={`Pre-saves · +${formatMoney(presales * PRESALE_PRICE)}`}
            />
          )}
          {beatsBuzz > 0 && (
            <SheetRow
              icon="bullhorn"
              value={`+${beatsBuzz} buzz`}
              line={`From ${counted(beats, 'beat')} of the rollout`}
            />
          )}
        </div>
      )}
      <p class="small mt-4 text-balance">You'll see how it did on the album chart after its first week.</p>
    </Celebration>
  );
}

interface CelebrationProps {
  /**
   * Handed on to RecordSleeve as it is, null included.
   */
  cover: string | null;
  title: string;
  artists: string;
  children: ComponentChildren;
}

/**
 * Spreading the title counts code points, so a simple emoji counts once and not twice: up to 18
 * get size 30, longer titles 21. The title and the credit each take their direction from their own
 * text, so one can run right to left without the other.
 */
const Celebration = ({ cover, title, artists, children }: CelebrationProps) => (
  <div class={css.night}>
    <RecordSleeve cover={cover} out={1} />
    <h3
      dir="auto"
      class="figure mt-5 leading-[1.12] break-words text-balance text-ink"
      style={{ fontSize: textSize([...title].length <= 18 ? 30 : 21) }}
    >
      🚀 {title}
    </h3>
    <p dir="auto" class="mt-2 break-words">
      {artists}
    </p>
    {children}
    <div class="mt-3">
      <MainButton onClick={closeModal}>Continue</MainButton>
    </div>
  </div>
);
