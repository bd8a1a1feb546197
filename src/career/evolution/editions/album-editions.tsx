/*
 * Draws the card of one album with a button for each edition. A button without `make` is disabled,
 * which is how editions that exist already or aren't due yet are shown. Deluxe and reissue open a
 * sheet first, while the anniversary is created by the click itself.
 */
import { counted } from '../../../common/counted';
import { open } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import { SongRow } from '../../../ui/song-row';
import { AGAIN, cvtCreateAnniversaryEdition, isMadeAgain } from './again';
import { ceProjectAge } from './albums';
import { openEditionTool } from './edition-sheet';
import css from './editions.module.css';
import { hasExtension } from './extended';

/** An album with the editions that can be made of it. */
export function AlbumEditions({ album }: { album: Project }) {
  const age = ceProjectAge(album);
  const { id } = album;
  return (
    <section class="card mt-2 p-3!">
      <SongRow
        title={album.title}
        cover={album.coverArt}
        line={`${counted(age, 'week')} since release`}
        onClick={() => open('showProjectDetails', { id })}
      />
      <div class="mt-1.5 flex flex-wrap gap-1.5">
        {hasExtension('deluxe', album) ? (
          <Edition name="Deluxe made" />
        ) : (
          <Edition name="Deluxe" make={() => openEditionTool('deluxe', id)} />
        )}
        <Edition name="Reissue" make={() => openEditionTool('reissue', id)} />
        <Anniversary album={album} age={age} />
      </div>
    </section>
  );
}

/**
 * An existing edition is looked for before the age, so it shows as made in any case. At 40 weeks
 * the button counts down 52 - 40 = 12 weeks.
 */
function Anniversary({ album, age }: { album: Project; age: number }) {
  const { age: least } = AGAIN.anniversary;
  if (isMadeAgain('anniversary', album)) return <Edition name="Anniversary made" />;
  if (age < least) return <Edition name={`Anniversary · ${least - age}w`} />;
  // Cash and tracks aren't tested for the button. If they fall short, the click ends in a
  // `Refusal`.
  return <Edition name="Anniversary" make={() => cvtCreateAnniversaryEdition(album.id)} />;
}

const Edition = ({ name, make }: { name: string; make?: () => unknown }) => (
  <button type="button" disabled={!make} class={css.edition} onClick={make}>
    {name}
  </button>
);
