/*
 * Draws the award of one work on its own page and leads to its plaque page. The badge comes from
 * getHighestCertForItem, so it follows current units and never falls below an award already
 * stored.
 */
import { open } from '../../core/page';
import { wasReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { Icon } from '../../ui/icon';
import { Plaque } from '../../ui/plaque';
import { RowText } from '../../ui/row-text';
import { albumCoverOf } from '../catalog/album-facts';
import css from './certifications.module.css';
import { getHighestCertForItem } from './highest';

/** A card on the page of a song or album with its plaque, if it has one. */
export function PlaqueCard({ work, type }: { work: Song | Project; type: 'song' | 'project' }) {
  // Release is checked first: music that is not out yet gets no card, whatever its figures are.
  const badge = wasReleased(work) && getHighestCertForItem(work, type);
  if (!badge) return null;
  // For "3x Platinum" the label keeps the number, while the level is plain Platinum and picks the
  // metal.
  const { level, label, color, icon } = badge;
  return (
    <div class="card relative mt-3 flex items-center gap-4">
      <Plaque
        metal={level}
        award={label}
        cover={'songs' in work ? albumCoverOf(work) : work.coverArt}
        size={88}
      />
      <RowText onClick={() => open('plaque', { id: work.id, type })}>
        <b class={`title block text-[17px] ${css.award}`} data-metal={level}>
          <Icon name={icon} style={{ color }} /> {label} certification
        </b>
        <span class="small mt-1 block">US MIAA award · matches your certification directory</span>
      </RowText>
    </div>
  );
}
