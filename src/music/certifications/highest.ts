import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { storedLabel } from './check-certifications';
import { _getUsCertificationFromUnits, _miaaAwardValue, _miaaLabel, type Level, levelOf } from './ladder';
import { _miaaAlbumUnits, _miaaSongUnits } from './units';

export interface CertificationBadge {
  level: Level;
  /** The level with its number, such as "3x Platinum". */
  label: string;
  color: string;
  icon: string;
}

const LOOKS: Record<Level, Pick<CertificationBadge, 'color' | 'icon'>> = {
  Diamond: { color: '#67e8f9', icon: 'fa-gem' },
  Platinum: { color: '#e2e8f0', icon: 'fa-compact-disc' },
  Gold: { color: '#fbbf24', icon: 'fa-record-vinyl' },
  Silver: { color: '#94a3b8', icon: 'fa-award' },
  Certified: { color: '#94a3b8', icon: 'fa-award' },
};

const badgeOf = (label: string): CertificationBadge | null => {
  const level = levelOf(label);
  return level ? { level, label, ...LOOKS[level] } : null;
};

/**
 * The highest award of a song or album, from its current units or from an earlier award. So a new level shows up at
 * once, and an award stays even if figures fall.
 */
export function getHighestCertForItem(
  item: Song | Project,
  type: 'song' | 'project',
): CertificationBadge | null {
  const units = type === 'project' ? _miaaAlbumUnits(item) : _miaaSongUnits(item as Song);
  const computed = _miaaLabel(_getUsCertificationFromUnits(units).level, units);
  const stored = storedLabel(item);
  return badgeOf(_miaaAwardValue(stored) > _miaaAwardValue(computed) ? stored : computed);
}
