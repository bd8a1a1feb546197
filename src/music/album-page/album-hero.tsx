/*
 * Draws the top of the album page from the album and its tracks: cover, stage, facts, label,
 * partners and, once it is out, the verdicts. Most of the values come from the shared catalog
 * functions, and the optional lines are left out when they have nothing to say. A vinyl disc
 * tinted by genre is handed over to stand in for the cover.
 */
import { counted } from '../../common/counted';
import { albumPartners } from '../../common/credits';
import { together } from '../../common/together';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { asNamed } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { Pill } from '../../ui/pill';
import { WorkHero } from '../../ui/work-page';
import { albumAccent, albumCoverOf, albumGenreOf, albumStageOf, albumTypeOf } from '../catalog/album-facts';
import { Verdicts } from '../catalog/verdicts';
import type { SectionProps } from './section-props';

export function AlbumHero({ album, tracks }: SectionProps) {
  const { title } = album;
  const partners = albumPartners(album);
  const genre = albumGenreOf(album);
  const stage = albumStageOf(album);
  // Joined with dots into one line, in the order type, genre and number of tracks.
  const facts = [albumTypeOf(album), genre, counted(tracks.length, 'track')];
  // Null unless this is a label album with a name to show. `billedTo` goes before `labelName`, and
  // an empty one falls through to the next.
  const label = albumLabelOf(album);
  return (
    <WorkHero
      title={title}
      cover={albumCoverOf(album, tracks)}
      alt="Album cover"
      isBig
      instead={<span class="vinyl w-4/5" style={{ '--label': albumAccent(genre) }} />}
      badge={<Pill dot={stage.colour}>{stage.name}</Pill>}
    >
      <p class="small mt-1.5 break-words text-[13px]">{facts.join(' · ')}</p>
      {label && <p class="small mt-1.5 break-words text-[13px]">{label}</p>}
      {partners.length > 0 && (
        <p class="mt-2 break-words font-[620]">{sentence`With ${together(partners.map(asNamed))}`}</p>
      )}
      {isReleased(album) && <Verdicts work={album} />}
    </WorkHero>
  );
}

/** The label of a label album. */
const albumLabelOf = ({ isLabelAlbum, billedTo, labelName }: Project): string | null =>
  (isLabelAlbum && (billedTo || labelName)) || null;
